import { lookFor } from '../../../services/changes';
import { fetchPurchases } from '../../../services/orders';
import { store } from '../../../store';
import type { Order } from '../../../types/orders';

/** The ids of the orders under way; without an answer none are known. */
export const ordersUnderWay = (): Promise<number[]> =>
  fetchPurchases('A').then(
    orders => orders.map(({ id }) => id),
    () => [],
  );

const has = ({ itens }: Order, contents: string) =>
  // Gifts may stand beside what was in the cart.
  contents.split(' ').every(part => itens?.some(({ ia, qtd }) => part === `${Number(qtd)}x${ia}`));

/**
 * Orders went out and were never answered, and since then other lines are in the cart: bought now, what both hold would
 * come twice. Answers the one that exists, with its contents.
 */
export async function findEarlierOrder(): Promise<
  { order: Order; contents: string } | 'missing' | 'unknown'
> {
  const sent = Object.entries(store.getState().cart.sentOrders);
  if (sent.length === 0) return 'missing';
  return lookFor(Math.max(...sent.map(([, { sentAt }]) => sentAt)), async () => {
    const orders = await fetchPurchases('A');
    for (const [contents, { before }] of sent) {
      const order = orders.find(each => !before.includes(each.id) && has(each, contents));
      if (order) return { order, contents };
    }
  });
}
