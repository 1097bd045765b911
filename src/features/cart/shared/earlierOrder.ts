import { showAlert } from '../../../platform/alert';
import { lookFor } from '../../../services/changes';
import { fetchPurchases } from '../../../services/orders';
import { catchUp, store } from '../../../store';
import type { SentOrder } from '../../../store/cart/lines';
import type { Units } from '../../../store/cartRules/cartLine';
import { contentsOf, unansweredOrder } from '../../../store/cartRules/unansweredOrder';
import type { Purchase } from '../../../types/checkout';
import type { Order } from '../../../types/orders';
import { isCancelled } from '../../orders/shared/cancelOrder';
import { noteOrder, takeOrdered } from './purchaseMark';

/** The ids of all orders; nothing when they can't be read. */
export const ordersNow = () =>
  fetchPurchases()
    .then(orders => orders.map(({ id }) => id))
    .catch(() => undefined);

/** Gifts may stand beside what was in the cart. */
const has = ({ itens }: Order, units: Units[]) =>
  units.every(({ ia, qtd }) =>
    itens?.some(item => Number(item.ia) === Number(ia) && Number(item.qtd) === qtd),
  );

/** The newest order that can be the one that was sent. `waits`: until it can't arrive any more. */
async function find({ units, before, sentAt }: SentOrder, waits: boolean) {
  let alike: Order[] = [];
  const found = await lookFor(waits ? sentAt : 0, async () => {
    const orders = (await fetchPurchases()).filter(({ id }) => !before?.includes(id));
    alike = orders.filter(order => has(order, units)).sort((one, other) => other.id - one.id);
    if (before && orders.length && !alike.length) throw new Error('The pharmacy may have changed the order');
    // An older one may look like it, and the last one still be on its way.
    return before && alike[0];
  });
  return found === 'missing' && alike[0] ? alike[0] : found;
}

/**
 * Whether the cart's order may go out; if not, its buyer has been told. The last one may exist although it got no
 * answer, and what it holds would come twice: it is looked for first. `exists`: the orders service has it.
 */
export async function mayGoOut(purchase: Purchase, exists = false): Promise<boolean> {
  await catchUp();
  const { cart } = store.getState();
  const contents = contentsOf(purchase.cart);
  // In another tab, or while the last order was waited for.
  if (!exists && contentsOf(cart.cart) !== contents) {
    const text =
      'O seu carrinho mudou, e o pedido não foi enviado. Confira os produtos antes de finalizar a compra.';
    showAlert('Saluvia', text);
    return false;
  }
  const sent = unansweredOrder(cart);
  if (!sent) return !exists;
  // With its mark the same order isn't made twice.
  const isRepeated = !exists && contentsOf(sent.units) === contents;
  // Where the orders before it aren't known, any older one may look like it.
  if (isRepeated && !sent.before) return true;
  const found = await find(sent, !isRepeated && !exists);
  await catchUp();
  // Another tab has settled it meanwhile, or sent it once more.
  if (unansweredOrder(store.getState().cart)?.sentAt !== sent.sentAt) return mayGoOut(purchase, exists);
  const order = typeof found === 'object' ? found : undefined;
  if (!order && isRepeated) return true;
  if (order ? isCancelled(order) : found === 'missing' && !exists) {
    await noteOrder();
    return mayGoOut(purchase);
  }
  if (!order || !sent.before) return askAbout(purchase, order);
  await takeOrdered(sent.units);
  const isMore = store.getState().cart.cart.length > 0;
  showAlert(
    'Saluvia',
    `O seu último pedido foi registrado com o número ${order.id}, e não fizemos outro. Confira nele a entrega e o pagamento.${isMore ? ' O que está no carrinho ainda não foi pedido.' : ''}`,
    [{ text: 'Ver pedido', onPress: () => purchase.openOrder?.(order.id) }, { text: 'OK' }],
  );
  return false;
}

/** The order that looks like the last one may be an older one: only its buyer can tell whether to go on. */
const askAbout = ({ openOrder }: Purchase, order?: Order) =>
  new Promise<boolean>(answer => {
    const number = order ? ` com o número ${order.id}` : '';
    const see = () => {
      answer(false);
      openOrder?.(order?.id);
    };
    showAlert(
      'Saluvia',
      `O seu último pedido ficou sem confirmação, e pode ter sido registrado${number}. Confira antes de continuar, para não comprar duas vezes.`,
      [
        { text: order ? 'Ver pedido' : 'Ver pedidos', onPress: see },
        { text: 'Comprar assim mesmo', onPress: () => answer(noteOrder().then(() => true)) },
      ],
    );
  });
