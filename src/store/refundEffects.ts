/*
 * Loads the refund people and puts either the list or the error's message into the refund slice,
 * so a failed call also ends the loading state.
 */
import { call, put } from 'redux-saga/effects';
import { getRefundDependents } from '../services/benefits';
import type { RefundPerson } from '../types/user';
import { Creators as RefundActions } from './refund';

export function* fetchRefundPeople() {
  try {
    const people: RefundPerson[] = yield call(getRefundDependents);
    yield put(RefundActions.setRefundPeople(people));
  } catch (cause) {
    yield put(RefundActions.onErrorRefundPeople((cause as Error).message));
  }
}
