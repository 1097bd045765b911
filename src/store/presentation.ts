/*
 * Keeps the result of a medicine lookup together with the details of one presentation. GET_DETAIL
 * is handled here and starts again from the empty lookup, while other actions go to the reducer
 * that `lookupReducer` builds for the name "presentation".
 */
import {
  emptyLookup,
  type LookupAction,
  type LookupState,
  lookupAnswers,
  lookupReducer,
  lookupTypes,
} from './lookup';

/** Forms of a medicine. */
export const Types = {
  ...lookupTypes('presentation'),
  GET_DETAIL: 'presentation/GET_DETAIL',
} as const;
const { success, failure } = lookupAnswers('presentation');

export interface PresentationState extends LookupState {
  /** Details of one presentation; removed by the next response. */
  detail?: unknown[];
}

const initialState: PresentationState = { ...emptyLookup, detail: [] };

export const Creators = {
  getPresentationRequest: ({ nm, cc }: { nm: string; cc: string }) => ({
    type: Types.GET_REQUEST,
    payload: { nm, cc },
  }),
  getPresentationSuccess: success,
  getPresentationFailure: failure,
  getDetail: ({ nm, bottle, dosage }: { nm: string; bottle: string; dosage: string }) => ({
    type: Types.GET_DETAIL,
    payload: { nm, bottle, dosage },
  }),
};

const lookup = lookupReducer('presentation');

export default function presentation(
  state: PresentationState = initialState,
  action: LookupAction & { payload?: { detail?: unknown[] } },
): PresentationState {
  // The lookup reducer gets the whole state, `detail` included.
  if (action.type !== Types.GET_DETAIL) return lookup(state, action);
  // Drops the former lookup state; an action without `detail` in its payload gives an empty list
  // rather than undefined.
  return { ...emptyLookup, detail: action.payload?.detail ?? [] };
}
