/*
 * Tracks a lookup requested by `idpav`, with action types, answers and reducer all built under the
 * one name `communityLike`.
 */
import { lookupAnswers, lookupReducer, lookupTypes } from './lookup';

/** Likes of a reported price. */
export const Types = lookupTypes('communityLike');
const { success, failure } = lookupAnswers('communityLike');

export const Creators = {
  getRequest: (idpav: number) => ({ type: Types.GET_REQUEST, payload: { idpav } }),
  getSuccess: success,
  getFailure: failure,
};

export default lookupReducer('communityLike');
