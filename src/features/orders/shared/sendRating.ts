import { rateOrder } from '../../../services/evaluations';
import { fetchOrder } from '../../../services/orders';
import { Refusal } from '../../../services/replies';
import type { Numeric } from '../../../types/values';

/** An order that can't be read counts as not rated. */
const isRated = async (id: Numeric) =>
  Number((await fetchOrder(id).catch(() => undefined))?.qtd_evaluation) > 0;

/** Rates an order; fails if it wasn't rated. Without an answer, the order is read to find out. */
export async function sendRating(...rating: Parameters<typeof rateOrder>): Promise<void> {
  try {
    await rateOrder(...rating);
  } catch (cause) {
    if (cause instanceof Refusal || !(await isRated(rating[0]))) throw cause;
  }
}
