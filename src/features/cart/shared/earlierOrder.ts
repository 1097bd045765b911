import { showAlert } from '../../../platform/alert';
import { lookFor } from '../../../services/changes';
import { COMPOUNDED, fetchPurchases } from '../../../services/orders';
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
  // The same order may be sent again: its mark keeps it from being made twice. Without `olderIds`, looking for it first
  // wouldn't tell it from an older one.
  const isSame = contentsOf(earlier.units) === contentsOf(purchase.cart);
  if (isSame && !earlier.olderIds) return true;
  const result = await findOrder(earlier, { waits: !isSame });
  switch (result.is) {
    case 'found':
      return settleFound(purchase, earlier, result.order);
    case 'perhaps':
      return isSame || askAboutDoubt(purchase, result.order);
    case 'unknown':
      return isSame || askAboutDoubt(purchase);
    case 'missing':
      if (!isSame) await dropNote(purchase);
      return true;
  }
}

/** Does the same for an earlier order that exists for certain: the service recognised it when it was sent again. */
export async function settleKnown(purchase: Purchase, earlier: SentOrder): Promise<boolean> {
  const result = earlier.olderIds && (await findOrder(earlier, { waits: false }));
  if (result?.is === 'found') return settleFound(purchase, earlier, result.order);
  // The buyer may have seen that order, and want the same products once more.
  const isWanted = await askBuyer(
    purchase,
    'O seu último pedido, com estes mesmos produtos, já foi registrado. Deseja comprá-los mais uma vez?',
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
  const isNew = ({ id }: { id: string }) => earlier.files?.every(file => file.id !== id);
  const hasNewFiles = purchase.prescriptions?.list.some(isNew);
  showAlert(
    'Saluvia',
    `O seu último pedido foi registrado com o número ${found.id}, e não fizemos outro. Confira nele a entrega e o pagamento.${hasNewFiles ? ' A receita que você anexou depois não foi enviada: anexe-a no pedido.' : ''}${isMore ? ' O que está no carrinho ainda não foi pedido.' : ''}`,
    [{ text: 'Ver pedido', onPress: () => purchase.openOrder?.(found.id) }, { text: 'OK' }],
  );
  return false;
}

async function takeOrdered(purchase: Purchase, earlier: SentOrder) {
  await catchUp();
  takeFromCart(earlier);
  await dropNote(purchase);
}

/** Asks whether to buy in spite of an earlier order, which is or may be `found`. Otherwise the buyer is led to it. */
const askBuyer = (purchase: Purchase, text: string, found?: Order) =>
  new Promise<boolean>(answer => {
    const see = () => {
      answer(false);
      purchase.openOrder?.(found?.id);
    };
    showAlert('Saluvia', text, [
      { text: found ? 'Ver pedido' : 'Ver pedidos', onPress: see },
      { text: 'Comprar assim mesmo', onPress: () => answer(dropNote(purchase).then(() => true)) },
    ]);
  });

/** Only the buyer can tell whether `found` is the earlier order. */
const askAboutDoubt = (purchase: Purchase, found?: Order) =>
  askBuyer(
    purchase,
    `O seu último pedido ficou sem confirmação, e pode ter sido registrado${found ? ` com o número ${found.id}` : ''}. Confira antes de continuar, para não comprar duas vezes.`,
    found,
  );

/** An order may hold gifts beside what was in the cart. */
const holds = ({ itens }: Order, units: Units[]) =>
  units.every(({ ia, qtd }) =>
    itens?.some(item => Number(item.ia) === Number(ia) && Number(item.qtd) === qtd),
  );

/** "perhaps": the order has the same products but may be older, or is new but has other products. */
type Result = { is: 'found' | 'perhaps'; order: Order } | { is: 'missing' | 'unknown' };

const LONG_AGO = 0;

/** Looks for a noted order among the buyer's. `waits`: looks again until the order can't arrive any more. */
async function findOrder(
  { units, olderIds, sentAt }: SentOrder,
  { waits }: { waits: boolean },
): Promise<Result> {
  let candidate: Order | undefined;
  const look = async () => {
    const orders = (await fetchPurchases())
      .filter(({ id, request_type_id }) => !olderIds?.includes(id) && Number(request_type_id) !== COMPOUNDED)
      .sort((one, other) => other.id - one.id);
    const same = orders.find(order => holds(order, units));
    // The pharmacy may have changed the products of a new order.
    candidate = same ?? (olderIds && orders[0]);
    // Without `olderIds`, `same` may be an older order, while the noted one still arrives.
    return olderIds && same;
  };
  // An order that was sent long ago is looked for only once.
  const found = await lookFor(waits ? sentAt : LONG_AGO, look);
  if (typeof found === 'object') return { is: 'found', order: found };
  return found === 'missing' && candidate ? { is: 'perhaps', order: candidate } : { is: found };
}
