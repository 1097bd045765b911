import { rateOrder } from '../../../services/evaluations';
import { fetchOrder } from '../../../services/orders';
import { Refusal } from '../../../services/replies';
import type { Numeric } from '../../../types/values';

/** An order that nobody can read counts as not rated. */
const isRated = async (id: Numeric) =>
  Number((await fetchOrder(id).catch(() => undefined))?.qtd_evaluation) > 0;

/** Rates an order; fails when it was not rated. Without an answer the order itself tells whether it was. */
export async function sendRating(...rating: Parameters<typeof rateOrder>): Promise<void> {
  try {
    await rateOrder(...rating);
  } catch (cause) {
    if (cause instanceof Refusal || !(await isRated(rating[0]))) throw cause;
  }
}
