/*
 * Tracks a lookup together with the likes a user adds or removes. The reducer handles the like
 * actions itself and passes the others to the reducer from `lookupReducer`. Both work on one
 * `LookupState`, so a like in progress and a load in progress share the same `loading` flag.
 */
import {
  emptyLookup,
  type LookupAction,
  type LookupState,
  lookupAnswers,
  lookupReducer,
  lookupTypes,
} from './lookup';

/** Prices reported around the delivery place. */
export const Types = {
  ...lookupTypes('communityColaboration'),
  LIKE_GET_REQUEST: 'communityColaboration/LIKE_GET_REQUEST',
  LIKE_GET_SUCCESS: 'communityColaboration/LIKE_GET_SUCCESS',
  LIKE_GET_FAILURE: 'communityColaboration/LIKE_GET_FAILURE',
  DESLIKE_GET_REQUEST: 'communityColaboration/DESLIKE_GET_REQUEST',
} as const;
const { success, failure } = lookupAnswers('communityColaboration');

/** `idpav` is the id of a reported price. */
export interface ReportedPrice {
  idpav: number;
}

export const Creators = {
  getRequest: () => ({ type: Types.GET_REQUEST }),
  getSuccess: success,
  getFailure: failure,
  likeGetRequest: (item: ReportedPrice) => ({ type: Types.LIKE_GET_REQUEST, payload: { item } }),
  deslikeGetRequest: (item: ReportedPrice) => ({ type: Types.DESLIKE_GET_REQUEST, payload: { item } }),
  /** Results of saving a like as well as of removing one. */
  likeGetSuccess: () => ({ type: Types.LIKE_GET_SUCCESS }),
  likeGetFailure: () => ({ type: Types.LIKE_GET_FAILURE }),
};

const lookup = lookupReducer('communityColaboration');

export default function communityColaboration(
  state: LookupState = emptyLookup,
  action: LookupAction,
): LookupState {
  switch (action.type) {
    case Types.LIKE_GET_REQUEST:
    case Types.DESLIKE_GET_REQUEST:
      // Spreading the state keeps what was loaded before, so it is still there while the like is
      // being saved.
      return { ...state, loading: true };
    case Types.LIKE_GET_SUCCESS:
    case Types.LIKE_GET_FAILURE:
      // A failed like ends as a saved one does: the state keeps no trace of the failure.
      return { ...state, loading: false };
    default:
      return lookup(state, action);
  }
}
