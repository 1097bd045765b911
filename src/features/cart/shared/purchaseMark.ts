import { getItem, setItem } from '../../../platform/keyValueStore';
import { persistor, store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { contentsOf, unansweredOrder } from '../../../store/cartRules/unansweredOrder';
import type { Purchase } from '../../../types/checkout';

/**
 * Every purchase has a mark (milliseconds since 1970) that goes out with its order. When no answer comes nobody
 * knows whether the order exists: sent again with the same mark, it is recognised and not made twice.
 */
export const MARK_KEY = '@Saluvia: cart_timestamp';

const newMark = () => String(Date.now());

/** The cart is opened: a new purchase, unless these lines were sent before and never answered. */
export const beginPurchase = () => setItem(MARK_KEY, unansweredOrder(store.getState().cart) ?? newMark());

/** What makes it the same purchase. A compounded medicine has no lines yet, but its prescriptions. */
export const contentsOfPurchase = ({ cart, prescriptions, request_type }: Purchase) =>
  request_type === 'manipulado'
    ? `manipulado ${prescriptions?.list.map(({ id }) => id).join(' ')}`
    : contentsOf(cart);

/** The purchase's mark, and whether an order with it may exist already. */
export async function markOf(purchase: Purchase): Promise<{ mark: string; isSent: boolean }> {
  const { unansweredOrders } = store.getState().cart;
  const known = unansweredOrders[contentsOfPurchase(purchase)];
  if (known) return { mark: known, isSent: true };
  const ofCart = purchase.request_type === 'manipulado' ? null : await getItem(MARK_KEY);
  // The lines may have changed after an order that got no answer; its mark stays its own.
  const isFree = ofCart && !Object.values(unansweredOrders).includes(ofCart);
  return { mark: isFree ? ofCart : newMark(), isSent: false };
}

/**
 * Notes, before the order goes out, that it may exist from now on. The note survives a restart. `before`: the orders
 * that the buyer had then.
 */
export async function noteSent(purchase: Purchase, mark: string, before?: number[]) {
  store.dispatch(CartActions.orderSent(contentsOfPurchase(purchase), mark, before));
  await persistor.flush();
}

export const noteAnswered = (purchase: Purchase) =>
  store.dispatch(CartActions.orderAnswered(contentsOfPurchase(purchase)));
