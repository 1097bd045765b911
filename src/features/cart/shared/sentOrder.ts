import { getItem, removeItem, setItem } from '../../../platform/keyValueStore';
import { fetchPurchases } from '../../../services/orders';
import { perSession } from '../../../services/session';
import { getUserId } from '../../../services/userData';
import { catchUp, persistor, store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import type { SentOrder } from '../../../store/cart/lines';
import { withoutUnits } from '../../../store/cartRules/cartLine';
import { unansweredOrder } from '../../../store/cartRules/unansweredOrder';
import type { Purchase } from '../../../types/checkout';

// An order is noted before it is sent. The note stays until the answer is known, for a day at most, also when the cart is
// emptied. Without an answer the order may exist all the same: the next purchase finds the note, and doesn't buy the same
// products twice.

/**
 * Holds the mark of the next order, milliseconds since 1970. The orders service makes one order for each mark, so an
 * order whose answer was lost can be sent again with its mark.
 */
const MARK_KEY = '@Saluvia: cart_timestamp';

/** Key of a copy of the cart's note: signing out empties the cart, but the buyer may sign in again and buy the same. */
const noteKey = async () => `unanswered_order: ${await getUserId()}`;

/** Called when the cart opens: makes a mark for its order, and restores a note that the cart lost in a sign-out. */
export async function beginPurchase() {
  await catchUp();
  const note = await getItem(await noteKey());
  if (note && !store.getState().cart.unanswered) {
    store.dispatch(CartActions.orderSent(JSON.parse(note)));
    await persistor.flush();
  }
  // When the storage is full, the order gets its mark in `newOrder`.
  await setItem(MARK_KEY, String(Date.now())).catch(() => undefined);
}

/** Requests for compounded medicines have a form of their own, and leave the cart alone. */
export const isOfCart = ({ request_type }: Purchase) => request_type !== 'manipulado';

/** How long a purchase waits for the lists that it reads before its order is sent. It can do without them. */
export const beforeSending = { timeout: 10_000 };

/** The ids of all the buyer's orders, or `undefined` if the service fails or is slow. */
const fetchOrderIds = () =>
  fetchPurchases(beforeSending)
    .then(orders => orders.map(({ id }) => id))
    .catch(() => undefined);

/** An order before its first try. */
export type NewOrder = Omit<SentOrder, 'sentAt'>;

export async function newOrder(purchase: Purchase): Promise<NewOrder> {
  const units = purchase.cart.map(({ ia, qtd }) => ({ ia, qtd }));
  const newMark = String(Date.now());
  if (!isOfCart(purchase)) return { units, mark: newMark };
  // The older orders are listed now, because later this order may be among them.
  return { units, mark: (await getItem(MARK_KEY)) || newMark, olderIds: await fetchOrderIds() };
}

/** The notes of compounded requests. */
const requests = perSession(() => new Map<string, SentOrder | undefined>());

/** Tells requests apart: one with other files, another place or another text is a new request, and is sent as well. */
const contentsOfRequest = ({ prescriptions, delivery, deliveryType, obs }: Purchase) =>
  JSON.stringify([
    prescriptions?.list.map(({ id }) => id),
    delivery.id,
    delivery.address_id,
    deliveryType?.id,
    obs,
  ]);

/** The noted order that has no answer yet: the cart's last one, or the same compounded request. */
export const notedOrder = (purchase: Purchase) =>
  isOfCart(purchase) ? unansweredOrder(store.getState().cart) : requests().get(contentsOfRequest(purchase));

/** Notes an order that is about to be sent. */
export async function noteOrder(purchase: Purchase, order: SentOrder | undefined) {
  if (!isOfCart(purchase)) {
    requests().set(contentsOfRequest(purchase), order);
    return;
  }
  store.dispatch(CartActions.orderSent(order));
  const key = await noteKey();
  // The files go with the session, and the phone's next user must not read their names.
  const copy = JSON.stringify({ ...order, files: undefined });
  await (order ? setItem(key, copy).catch(() => undefined) : removeItem(key));
  // The noted order uses the mark. With the same mark the service would take the next order for this one.
  await removeItem(MARK_KEY);
  await persistor.flush();
}

/** Called once it is known whether the order exists. */
export const dropNote = (purchase: Purchase) => noteOrder(purchase, undefined);

/** Whether the cart still holds what its buyer has confirmed. Products may have been added since. */
export async function isStillInCart(purchase: Purchase): Promise<boolean> {
  await catchUp();
  const { cart, cartNumber } = store.getState().cart;
  // Emptied and filled again with the same products, it is another cart.
  const isSameCart = cartNumber === purchase.cartNumber && withoutUnits(purchase.cart, cart).length === 0;
  return isSameCart || !isOfCart(purchase);
}

/** Takes ordered products out of the cart, and what was chosen for them. */
export function takeFromCart({ units, files }: Pick<SentOrder, 'units' | 'files'>) {
  const { cart, prescriptions } = store.getState().cart;
  const hasProducts = cart.some(({ ia }) => units.some(unit => unit.ia === ia));
  const hasFiles = prescriptions?.list.some(({ id }) => files?.some(file => file.id === id));
  // Otherwise what was chosen for another cart would be reset.
  if (!hasProducts && !hasFiles) return;
  const isEmptied = withoutUnits(cart, units).length === 0;
  store.dispatch(isEmptied ? CartActions.eraseCard() : CartActions.takeOrdered(units, files));
}
