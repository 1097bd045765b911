/*
 * Ties the shared lookup slice to the prefix `dosage`: the request carries a search term, and a
 * success replaces the data.
 */
import { lookupAnswers, lookupReducer, lookupTypes } from './lookup';

/** Strengths of a medicine. */
export const Types = lookupTypes('dosage');
const { success, failure } = lookupAnswers('dosage');

export const Creators = {
  getDosageRequest: (term: string) => ({ type: Types.GET_REQUEST, payload: { term } }),
  getDosageSuccess: success,
  getDosageFailure: failure,
};

export default lookupReducer('dosage');
