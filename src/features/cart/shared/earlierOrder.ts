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
import { dropNote, isOfCart, notedOrder, takeFromCart } from './sentOrder';

/**
 * Finds out whether an earlier order exists whose answer was lost, so that its products aren't bought twice. Returns
 * whether the new order may be sent; if not, the buyer has been told why.
 */
export async function settleEarlier(purchase: Purchase): Promise<boolean> {
  const earlier = isOfCart(purchase) && notedOrder(purchase);
  if (!earlier) return true;
  const isSame = contentsOf(earlier.units) === contentsOf(purchase.cart);
  // Without `olderIds`, an older order could pass for the earlier one. Sending that again is safe, since it keeps its mark.
  if (isSame && !earlier.olderIds) return true;
  const found = await findOrder(earlier, { waits: !isSame });
  if (typeof found === 'object') {
    return earlier.olderIds ? settleFound(purchase, earlier, found) : askAboutDoubt(purchase, found);
  }
  if (isSame) return true;
  if (found === 'unknown') return askAboutDoubt(purchase);
  await dropNote(purchase);
  return true;
}

/** Does the same for an earlier order that exists for certain: the service recognised it when it was sent again. */
export async function settleKnown(purchase: Purchase, earlier: SentOrder): Promise<boolean> {
  const found = earlier.olderIds && (await findOrder(earlier, { waits: false }));
  if (typeof found === 'object') return settleFound(purchase, earlier, found);
  // The buyer may have seen that order, and want the same products once more.
  const isWanted = await askBuyer(
    purchase,
    'O seu último pedido, com estes mesmos produtos, já foi registrado.',
  );
  if (!isWanted) await takeOrdered(purchase, earlier);
  return isWanted;
}

/** The earlier order exists: unless it was cancelled, its products leave the cart, and the buyer is led to it. */
async function settleFound(purchase: Purchase, earlier: SentOrder, found: Order): Promise<boolean> {
  if (isCancelled(found)) {
    await dropNote(purchase);
    return true;
  }
  await takeOrdered(purchase, earlier);
  const isMore = store.getState().cart.cart.length > 0;
  showAlert(
    'Saluvia',
    `O seu último pedido foi registrado com o número ${found.id}, e não fizemos outro. Confira nele a entrega e o pagamento.${isMore ? ' O que está no carrinho ainda não foi pedido.' : ''}`,
    [{ text: 'Ver pedido', onPress: () => purchase.openOrder?.(found.id) }, { text: 'OK' }],
  );
  return false;
}

async function takeOrdered(purchase: Purchase, { units }: SentOrder) {
  await catchUp();
  takeFromCart(units);
  await dropNote(purchase);
}

/** Asks whether to go on in spite of an earlier order, which may be `found` or another one. */
const askBuyer = (purchase: Purchase, fact: string, found?: Order) =>
  new Promise<boolean>(answer => {
    const see = () => {
      answer(false);
      purchase.openOrder?.(found?.id);
    };
    showAlert('Saluvia', `${fact} Confira antes de continuar, para não comprar duas vezes.`, [
      { text: found ? 'Ver pedido' : 'Ver pedidos', onPress: see },
      { text: 'Comprar assim mesmo', onPress: () => answer(dropNote(purchase).then(() => true)) },
    ]);
  });

/** Nobody but the buyer can tell whether `found` is the earlier order or an older one with the same products. */
const askAboutDoubt = (purchase: Purchase, found?: Order) =>
  askBuyer(
    purchase,
    `O seu último pedido ficou sem confirmação, e pode ter sido registrado${found ? ` com o número ${found.id}` : ''}.`,
    found,
  );

/** An order may hold gifts beside what was in the cart. */
const holds = ({ itens }: Order, units: Units[]) =>
  units.every(({ ia, qtd }) =>
    itens?.some(item => Number(item.ia) === Number(ia) && Number(item.qtd) === qtd),
  );

/**
 * Looks for a noted order among the buyer's: the newest that isn't in `olderIds` and has the same products. `waits`: looks
 * again until the order can't arrive any more.
 */
async function findOrder({ units, olderIds, sentAt }: SentOrder, { waits }: { waits: boolean }) {
  let newest: Order | undefined;
  // What was sent long ago, at 0, is looked for only once.
  const found = await lookFor(waits ? sentAt : 0, async () => {
    const orders = (await fetchPurchases()).filter(({ id }) => !olderIds?.includes(id));
    [newest] = orders.filter(order => holds(order, units)).sort((one, other) => other.id - one.id);
    // After a failure the result is "unknown", not "missing".
    if (olderIds && orders.length > 0 && !newest) throw new Error('The pharmacy may have changed the order');
    // Without `olderIds`, `newest` may be an older order: keep looking, because the noted one may still arrive.
    return olderIds && newest;
  });
  return found === 'missing' && newest ? newest : found;
}
