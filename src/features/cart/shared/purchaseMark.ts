import { getItem, removeItem, setItem } from '../../../platform/keyValueStore';
import { perSession } from '../../../services/session';
import { getUserId } from '../../../services/userData';
import { persistor, store } from '../../../store';
import { Creators as CartActions, type CartState } from '../../../store/cart';
import type { SentOrder } from '../../../store/cart/lines';
import { type Units, withoutUnits } from '../../../store/cartRules/cartLine';
import { contentsOf, unansweredOrder } from '../../../store/cartRules/unansweredOrder';
import type { PrescriptionFile } from '../../../types/cart';
import type { Purchase } from '../../../types/checkout';

/**
 * Every purchase has a mark (milliseconds since 1970) that goes out with its order. When no answer comes nobody
 * knows whether the order exists: sent again with the same mark, it is recognised and not made twice.
 */
const MARK_KEY = '@Saluvia: cart_timestamp';

/** What is noted of the last order outlives a sign-out: whoever signs in again to repair things would buy it twice. */
const ownKey = async () => `unanswered_order: ${await getUserId()}`;

/** The cart is opened: a new purchase. Where the storage is full, its order gets the mark when it goes out. */
export async function beginPurchase() {
  const kept = await getItem(await ownKey());
  if (kept && !store.getState().cart.unanswered) store.dispatch(CartActions.orderSent(JSON.parse(kept)));
  await setItem(MARK_KEY, String(Date.now())).catch(() => undefined);
}

export const isOfCart = ({ request_type }: Purchase) => request_type !== 'manipulado';

export const newMark = async (purchase: Purchase) =>
  (isOfCart(purchase) && (await getItem(MARK_KEY))) || String(Date.now());

/** Requests for compounded medicines that got no answer. They have no lines, and an emptied cart is none of theirs. */
const requests = perSession(() => new Map<string, SentOrder | undefined>());

/** With another note or place it is another one: the pharmacies would never read of the change. */
const requestOf = ({ prescriptions, delivery, deliveryType, obs }: Purchase) =>
  JSON.stringify([
    prescriptions?.list.map(({ id }) => id),
    delivery.id,
    delivery.address_id,
    deliveryType?.id,
    obs,
  ]);

/** The purchase's order, if it went out before and may exist. */
export const sentBefore = (purchase: Purchase) =>
  isOfCart(purchase) ? unansweredOrder(store.getState().cart) : requests().get(requestOf(purchase));

/** Notes that the purchase's order may exist from now on; nothing once it is known what became of it. */
export const noteSent = async (purchase: Purchase, order?: SentOrder) =>
  isOfCart(purchase) ? noteOrder(order) : requests().set(requestOf(purchase), order);

/** The same of the cart's order, for after a restart, too, and for other tabs. */
export async function noteOrder(order?: SentOrder) {
  store.dispatch(CartActions.orderSent(order));
  const key = await ownKey();
  await (order ? setItem(key, JSON.stringify(order)).catch(() => undefined) : removeItem(key));
  // The mark is this order's from now on: with the same one the next would pass for it.
  await removeItem(MARK_KEY);
  await persistor.flush();
}

/** An order has these: they leave the cart, with what was chosen for them. */
export function takeOrdered(units: Units[], files?: PrescriptionFile[]) {
  const { cart } = store.getState().cart;
  const isShared = cart.some(({ ia }) => units.some(unit => unit.ia === ia));
  const isAll = withoutUnits(cart, units).length === 0;
  if (isShared) store.dispatch(isAll ? CartActions.eraseCard() : CartActions.takeOrdered(units, files));
  return noteOrder();
}

/** The order of this cart is answered. One that was begun since keeps what it has. */
export function takeAnswered(ordered: Pick<CartState, 'cart' | 'cartNumber'>, files?: PrescriptionFile[]) {
  const { unanswered, cartNumber } = store.getState().cart;
  if (unanswered && contentsOf(unanswered.units) === contentsOf(ordered.cart))
    takeOrdered(cartNumber === ordered.cartNumber ? ordered.cart : [], files);
}
