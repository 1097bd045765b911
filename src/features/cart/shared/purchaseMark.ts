import { getItem, setItem } from '../../../platform/keyValueStore';
import { perSession } from '../../../services/session';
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
export const beginPurchase = () =>
  setItem(MARK_KEY, unansweredOrder(store.getState().cart)?.mark ?? newMark());

/** Requests for compounded medicines that got no answer. They have no lines, and an emptied cart is none of theirs. */
const requests = perSession(() => new Map<string, string>());

const requestOf = ({ prescriptions }: Purchase) => prescriptions?.list.map(({ id }) => id).join(' ') ?? '';

/** The purchase's mark, and whether an order with it may exist already. */
export async function markOf(purchase: Purchase): Promise<{ mark: string; isSent: boolean }> {
  const { sentOrders } = store.getState().cart;
  const isOfCart = purchase.request_type !== 'manipulado';
  const known = isOfCart ? sentOrders[contentsOf(purchase.cart)]?.mark : requests().get(requestOf(purchase));
  if (known) return { mark: known, isSent: true };
  const ofCart = isOfCart ? await getItem(MARK_KEY) : null;
  // The lines may have changed after an order that got no answer; its mark stays its own.
  const isFree = ofCart && !Object.values(sentOrders).some(({ mark }) => mark === ofCart);
  return { mark: isFree ? ofCart : newMark(), isSent: false };
}

/**
 * Notes, before the order goes out, that it may exist from now on; of a cart's order also after a restart. `before`:
 * the orders that the buyer had then.
 */
export async function noteSent(purchase: Purchase, mark: string, before: number[]) {
  if (purchase.request_type === 'manipulado') {
    requests().set(requestOf(purchase), mark);
    return;
  }
  const contents = contentsOf(purchase.cart);
  const known = store.getState().cart.sentOrders[contents];
  store.dispatch(
    CartActions.orderSent(contents, { mark, sentAt: Date.now(), before: known?.before ?? before }),
  );
  await persistor.flush();
}

export function noteAnswered(purchase: Purchase) {
  if (purchase.request_type === 'manipulado') requests().delete(requestOf(purchase));
  else store.dispatch(CartActions.orderAnswered(contentsOf(purchase.cart)));
}
