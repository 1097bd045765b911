/*
 * Tracks a lookup requested without arguments, with action types, answers and reducer all built
 * under the one name `communityRaking`.
 */
import { lookupAnswers, lookupReducer, lookupTypes } from './lookup';

/** The users who reported the most prices. */
export const Types = lookupTypes('communityRaking');
const { success, failure } = lookupAnswers('communityRaking');

export const Creators = {
  getRequest: () => ({ type: Types.GET_REQUEST }),
  getSuccess: success,
  getFailure: failure,
};

export default lookupReducer('communityRaking');
