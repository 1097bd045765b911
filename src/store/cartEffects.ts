import { put, select } from 'redux-saga/effects';
import { Creators as CartActions, type CartState } from './cart';
import type { RootState } from './rootReducer';

/** 0.33 hours. */
const longestCartAgeMs = 1_188_000;

/** Prices and stock move on: an old cart is emptied. A clock that was set back counts as well. */
export function* verifyCartTime() {
  const cartTime: CartState['cartTime'] = yield select((state: RootState) => state.cart.cartTime);
  if (!cartTime) return;
  if (Math.abs(Date.now() - new Date(cartTime).getTime()) >= longestCartAgeMs)
    yield put(CartActions.eraseCard());
}
