/*
 * Holds one API error, or false while there is none. `setApiError` replaces it with whatever value
 * is given, and `resetApiError` goes back to the initial state; an unrelated action returns the
 * same state object.
 */
import type { ActionOf } from './actions';

export const Types = { SET_API_ERROR: 'apiErrors/SET_API_ERROR', RESET: 'apiErrors/RESET' } as const;

export interface ApiErrorsState {
  api_error: unknown;
}

const initialState: ApiErrorsState = { api_error: false };

export const Creators = {
  setApiError: (api_error: unknown) => ({ type: Types.SET_API_ERROR, payload: { api_error } }),
  resetApiError: () => ({ type: Types.RESET }),
};

export default function apiErrors(
  state: ApiErrorsState = initialState,
  action: ActionOf<typeof Creators>,
): ApiErrorsState {
  switch (action.type) {
    case Types.SET_API_ERROR:
      return { ...state, api_error: action.payload.api_error };
    case Types.RESET:
      return initialState;
    default:
      return state;
  }
}
