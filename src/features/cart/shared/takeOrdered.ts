import { removeItem } from '../../../platform/keyValueStore';
import { persistor, store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { type Units, withoutUnits } from '../../../store/cartRules/cartLine';
import { contentsOf } from '../../../store/cartRules/unansweredOrder';
import type { PrescriptionFile } from '../../../types/cart';
import { MARK_KEY } from './purchaseMark';

/** An order has these: they leave the cart. What was added since it went out stays, and so does a cart begun anew. */
export function takeOrdered(units: Units[], files?: PrescriptionFile[]) {
  const { cart } = store.getState();
  if (!(contentsOf(units) in cart.sentOrders)) return;
  const isAll = withoutUnits(cart.cart, units).length === 0;
  store.dispatch(isAll ? CartActions.eraseCard() : CartActions.takeOrdered(units, files));
  // What is left is another purchase: with the same mark it would pass for this one.
  removeItem(MARK_KEY).catch(() => undefined);
  // At once: another tab may be in use.
  persistor.flush();
}
