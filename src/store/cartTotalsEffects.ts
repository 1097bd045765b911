import { call, put, select } from 'redux-saga/effects';
import { readAmount, toCents } from '../utils/amounts';
import { formatMoney } from '../utils/formatMoney';
import { Creators as AppActions } from './app';
import { Creators as CartActions } from './cart';
import { cartTotals } from './cartRules/cartTotals';
import type { RootState } from './rootReducer';

/** Calculates and stores the cart's totals. */
export function* updateTotals() {
  const { cart, user, store, persistedCart }: RootState = yield select();
  const totals = cartTotals({
    lines: cart.cart,
    consent: cart.cpfPermissions,
    coupon: cart.coupon,
    deliveryType: cart.deliveryType,
    user,
    freeBalance: store.vl_refund_free,
    useSubsidyForDelivery: persistedCart.useSubsidyForDelivery,
  });
  yield put(CartActions.setProductsInformation(totals));
}

/** Updates the totals. If lines were added or removed, also chooses the delivery type again. */
export function* calculateTotal() {
  const { cart }: RootState = yield select();
  yield call(updateTotals);
  if (cart.cartSize !== cart.cart.length || cart.cartSize === 0) yield put(CartActions.verifyDeliveryType());
}

/** Updates the totals if the user chose the type: only then it has no flags. The automatic choice updates them itself. */
export function* deliveryTypeSaga(action: ReturnType<typeof CartActions.setDeliveryType>) {
  const { deliveryType: _, ...offered } = action.payload;
  if (Object.values(offered).every(value => value === undefined)) yield call(calculateTotal);
}

/** Tells the user, once, that the cart uses up the subsidy. */
export function* verifyRefundLimit() {
  const { cart, store, app }: RootState = yield select();
  const limit = readAmount(store.vl_refund_limit);
  if (!limit) return;
  const wasTold = app.messages.refund_limit_reached;
  const isReached = toCents(cart.totalSubsidyValue) === toCents(readAmount(store.vl_refund_free));
  if (isReached && !wasTold) {
    const message = [
      `O seu limite de ${formatMoney(limit)} de subsídio foi alcançado.`,
      ...(store.dt_refund_renew ? [`O seu limite será renovado no dia ${store.dt_refund_renew}`] : []),
    ];
    yield put(AppActions.setMessage({ message, messageName: 'refund_limit_reached' }));
  }
  if (!isReached && wasTold) yield put(AppActions.clearMessage('refund_limit_reached'));
}
