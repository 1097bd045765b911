/*
 * Ties the shared lookup slice to the prefix `genericMedicines`: the request carries a medicine's
 * id, and a failure leaves the earlier data in place.
 */
import { lookupAnswers, lookupReducer, lookupTypes } from './lookup';

/** Generics of a medicine. */
export const Types = lookupTypes('genericMedicines');
const { success, failure } = lookupAnswers('genericMedicines');

export const Creators = {
  getGenericMedicinesRequest: (medicineId: number) => ({
    type: Types.GET_REQUEST,
    payload: { medicineId },
  }),
  getGenericMedicinesSuccess: success,
  getGenericMedicinesFailure: failure,
};

export default lookupReducer('genericMedicines');
