import { showAlert } from '../../../platform/alert';
import { makeChange, type Outcome, tellUnknown } from '../../../services/changes';
import { reportError } from '../../../services/errorReport';
import { readOrder } from '../../../services/orders';
import { Refusal } from '../../../services/replies';
import type { Order } from '../../../types/orders';
import type { Numeric } from '../../../types/values';

/** Whatever is done to an order shares this name, so that one thing is done at a time. Lists follow all: `ORDERS`. */
export const matterOf = (orderId: Numeric | undefined) => `${ORDERS} ${orderId}`;
export const ORDERS = 'order';

/** Reads the order anew. */
export const orderIs = (id: Numeric, test: (order: Order) => boolean) => async () =>
  test(await readOrder(id));

type Change = {
  id: Numeric;
  /** What the person asked for. */
  contents: unknown;
  /** What the services say. Once it is so, nothing more is sent. */
  isDone: () => Promise<boolean>;
  send: () => Promise<unknown>;
  /** Words for a change that was not made, where the service gave no reason. */
  failed: string;
  failedTitle?: string;
  /** Name of the error report. */
  report: string;
};

/**
 * Changes an order once, and tells the person whatever keeps it from being done; that it was done is the caller's to
 * tell. Never fails.
 */
export async function changeOrder({
  id,
  isDone,
  failed,
  failedTitle = 'Saluvia',
  report,
  ...change
}: Change): Promise<Outcome | 'refused' | 'failed'> {
  try {
    const traces = async () => ((await isDone()) ? ['done'] : []);
    const outcome = await makeChange({ ...change, about: matterOf(id), isFinal: true, traces });
    if (outcome === 'unknown') tellUnknown();
    if (outcome === 'earlier') {
      showAlert(
        'Saluvia',
        `Uma solicitação anterior sua já mudou o pedido #${id}, e nada mais foi enviado. Confira como ele ficou.`,
      );
    }
    return outcome;
  } catch (cause) {
    if (cause instanceof Refusal) {
      showAlert(cause.title || 'Saluvia', cause.message || failed);
      return 'refused';
    }
    reportError(report, cause);
    showAlert(failedTitle, failed);
    return 'failed';
  }
}
