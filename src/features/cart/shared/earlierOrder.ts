import { showAlert } from '../../../platform/alert';
import { lookFor } from '../../../services/changes';
import { fetchPurchases } from '../../../services/orders';
import { catchUp, store } from '../../../store';
import type { SentOrder } from '../../../store/cart/lines';
import type { Units } from '../../../store/cartRules/cartLine';
import { contentsOf } from '../../../store/cartRules/unansweredOrder';
import type { Purchase } from '../../../types/checkout';
import type { Order } from '../../../types/orders';
import { isCancelled } from '../../orders/shared/cancelOrder';
import { notedOrder, noteOrder, takeFromCart } from './sentOrder';

/** Whether the cart's order may be sent; otherwise its buyer has been told why not. */
export const mayBeSent = async (purchase: Purchase): Promise<boolean> =>
  (await isAsConfirmed(purchase)) &&
  (await isEarlierSettled(purchase)) &&
  // The buyer may have changed the cart while the earlier order was looked for.
  (await isAsConfirmed(purchase));

/** The cart may have changed in another tab since its buyer confirmed the order. */
async function isAsConfirmed(purchase: Purchase): Promise<boolean> {
  await catchUp();
  if (contentsOf(store.getState().cart.cart) === contentsOf(purchase.cart)) return true;
  showAlert(
    'Saluvia',
    'O seu carrinho mudou, e o pedido não foi enviado. Confira os produtos antes de finalizar a compra.',
  );
  return false;
}

/** An earlier order that got no answer may exist: what it holds must not be bought twice. */
async function isEarlierSettled(purchase: Purchase): Promise<boolean> {
  const earlier = notedOrder(purchase);
  if (!earlier) return true;
  const isSame = contentsOf(earlier.units) === contentsOf(purchase.cart);
  // Without `before`, an older order could pass for the earlier one. Sending that again is safe, since it keeps its mark.
  if (isSame && !earlier.before) return true;
  const found = await findOrder(earlier, { waits: !isSame });
  if (typeof found === 'object') return settle(purchase, earlier, found);
  if (isSame) return true;
  if (found === 'unknown') return askBuyer(purchase);
  await noteOrder(purchase);
  return true;
}

/** Whether a new order may be sent although the service already has the earlier one, with the same products. */
export async function isWantedAgain(purchase: Purchase, earlier: SentOrder): Promise<boolean> {
  const found = await findOrder(earlier, { waits: false });
  return settle(purchase, earlier, typeof found === 'object' ? found : undefined);
}

/** Whether a new order may be sent beside `found`, which is the earlier order or looks like it. */
async function settle(purchase: Purchase, earlier: SentOrder, found?: Order): Promise<boolean> {
  if (found && isCancelled(found)) {
    await noteOrder(purchase);
    return true;
  }
  if (!found || !earlier.before) return askBuyer(purchase, found);
  await catchUp();
  takeFromCart(earlier.units);
  await noteOrder(purchase);
  const isMore = store.getState().cart.cart.length > 0;
  showAlert(
    'Saluvia',
    `O seu último pedido foi registrado com o número ${found.id}, e não fizemos outro. Confira nele a entrega e o pagamento.${isMore ? ' O que está no carrinho ainda não foi pedido.' : ''}`,
    [{ text: 'Ver pedido', onPress: () => purchase.openOrder?.(found.id) }, { text: 'OK' }],
  );
  return false;
}

/** Nobody but the buyer can tell whether `found` is the earlier order or an older one with the same products. */
const askBuyer = (purchase: Purchase, found?: Order) =>
  new Promise<boolean>(answer => {
    const number = found ? ` com o número ${found.id}` : '';
    const see = () => {
      answer(false);
      purchase.openOrder?.(found?.id);
    };
    showAlert(
      'Saluvia',
      `O seu último pedido ficou sem confirmação, e pode ter sido registrado${number}. Confira antes de continuar, para não comprar duas vezes.`,
      [
        { text: found ? 'Ver pedido' : 'Ver pedidos', onPress: see },
        { text: 'Comprar assim mesmo', onPress: () => answer(noteOrder(purchase).then(() => true)) },
      ],
    );
  });

/** An order may hold gifts beside what was in the cart. */
const holds = ({ itens }: Order, units: Units[]) =>
  units.every(({ ia, qtd }) =>
    itens?.some(item => Number(item.ia) === Number(ia) && Number(item.qtd) === qtd),
  );

/**
 * Looks for a noted order among the buyer's: the newest that came after `before` and has the same products. `waits`:
 * looks again until the order can't arrive any more.
 */
async function findOrder({ units, before, sentAt }: SentOrder, { waits }: { waits: boolean }) {
  let newest: Order | undefined;
  const found = await lookFor(waits ? sentAt : 0, async () => {
    const orders = (await fetchPurchases()).filter(({ id }) => !before?.includes(id));
    [newest] = orders.filter(order => holds(order, units)).sort((one, other) => other.id - one.id);
    if (before && orders.length > 0 && !newest) throw new Error('The pharmacy may have changed the order');
    // Without `before`, `newest` may be an older order: keep looking, because the noted one may still arrive.
    return before && newest;
  });
  return found === 'missing' && newest ? newest : found;
}
