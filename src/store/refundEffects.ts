import { call, put, select } from 'redux-saga/effects';
import { getRefundDependents } from '../services/refundPeople';
import type { RefundPerson } from '../types/user';
import { Creators as RefundActions } from './refund';
import type { RootState } from './rootReducer';

const userId = (state: RootState) => state.user.id;

export function* fetchRefundPeople() {
  try {
    const asker: number = yield select(userId);
    const people: RefundPerson[] = yield call(getRefundDependents);
    // Meanwhile the user may have signed out: their family is nobody else's business.
    const userNow: number = yield select(userId);
    if (userNow === asker) yield put(RefundActions.setRefundPeople(people));
  } catch (cause) {
    yield put(RefundActions.onErrorRefundPeople((cause as Error).message));
  }
}
