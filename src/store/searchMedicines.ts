/*
 * Holds two lists, `data` and `searchData`, with one loading flag and one error for both. REQUEST
 * turns the flag on; LOADSUCCESS then fills `data`, SUCCESS fills `searchData`, and LOCALFILES
 * ends the loading without touching either list. A failure keeps both lists.
 */
import type { ActionOf } from './actions';

export const Types = {
  REQUEST: 'searchMedicines/REQUEST',
  REQUESTSECOND: 'searchMedicines/REQUESTSECOND',
  LOADSUCCESS: 'searchMedicines/LOADSUCCESS',
  SUCCESS: 'searchMedicines/SUCCESS',
  LOCALFILES: 'searchMedicines/LOCALFILES',
  FAILURE: 'searchMedicines/FAILURE',
  SETLOADING: 'searchMedicines/SETLOADING',
} as const;

export interface SearchMedicinesState {
  data: unknown[];
  searchData: unknown[];
  loading: boolean;
  error: string | null;
}

const initialState: SearchMedicinesState = { data: [], searchData: [], loading: false, error: null };

export const Creators = {
  searchRequest: (term?: string) => ({ type: Types.REQUEST, payload: { term } }),
  loadSuccess: (data: unknown[]) => ({ type: Types.LOADSUCCESS, payload: { data } }),
  Searchuccess: (result: unknown[]) => ({ type: Types.SUCCESS, payload: { result } }),
  SearchuccessLocal: () => ({ type: Types.LOCALFILES }),
  searchFailure: (error: string) => ({ type: Types.FAILURE, payload: { error } }),
};

/**
 * SETLOADING has no creator here, so its shape is added by hand for the reducer to read
 * `payload.loading`.
 */
type Action = ActionOf<typeof Creators> | { type: typeof Types.SETLOADING; payload: { loading: boolean } };

export default function searchMedicines(
  state: SearchMedicinesState = initialState,
  action: Action,
): SearchMedicinesState {
  switch (action.type) {
    case Types.REQUEST:
      // The term isn't stored, and the last error stays until LOADSUCCESS, SUCCESS or LOCALFILES
      // clears it.
      return { ...state, loading: true };
    case Types.LOADSUCCESS:
      return { ...state, data: action.payload.data, loading: false, error: null };
    case Types.SUCCESS:
      return { ...state, searchData: action.payload.result, loading: false, error: null };
    case Types.LOCALFILES:
      return { ...state, loading: false, error: null };
    case Types.FAILURE:
      return { ...state, loading: false, error: action.payload.error };
    case Types.SETLOADING:
      // Changes the flag alone, so unlike the successes it leaves an error in place.
      return { ...state, loading: action.payload.loading };
    default:
      return state;
  }
}
