/*
 * Tracks the comments looked up for one reported price and the sending of a new one. The reducer
 * handles the sending actions and leaves the others to the reducer from `lookupReducer`, so both
 * share one `loading` flag.
 */
import type { ReportedPrice } from './communityColaboration';
import {
  emptyLookup,
  type LookupAction,
  type LookupState,
  lookupAnswers,
  lookupReducer,
  lookupTypes,
} from './lookup';

/** Comments on a reported price. */
export const Types = {
  ...lookupTypes('communityComments'),
  REQUEST_COMMENT: 'communityComments/REQUEST_COMMENT',
  SUCCESS_COMMENT: 'communityComments/SUCCESS_COMMENT',
  FAILURE_COMMENT: 'communityComments/FAILURE_COMMENT',
} as const;
const { success, failure } = lookupAnswers('communityComments');

export const Creators = {
  getRequest: (item: ReportedPrice) => ({ type: Types.GET_REQUEST, payload: { item } }),
  getSuccess: success,
  getFailure: failure,
  requestComment: (idUser: number, idAvalicao: number, comment: string) => ({
    type: Types.REQUEST_COMMENT,
    payload: { idUser, idAvalicao, comment },
  }),
  successComment: () => ({ type: Types.SUCCESS_COMMENT }),
  failureComment: () => ({ type: Types.FAILURE_COMMENT }),
};

const lookup = lookupReducer('communityComments');

export default function communityComments(
  state: LookupState = emptyLookup,
  action: LookupAction,
): LookupState {
  switch (action.type) {
    case Types.REQUEST_COMMENT:
      return { ...state, loading: true };
    case Types.SUCCESS_COMMENT:
    case Types.FAILURE_COMMENT:
      // The result actions carry no payload, so a comment that was just sent is not in the state
      // yet; only the flag changes here.
      return { ...state, loading: false };
    default:
      return lookup(state, action);
  }
}
