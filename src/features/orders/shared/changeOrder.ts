import { showAlert } from '../../../platform/alert';
import { makeChange, type Outcome, tellUnknown } from '../../../services/changes';
import { reportError } from '../../../services/errorReport';
import { readOrder } from '../../../services/orders';
import { Refusal } from '../../../services/replies';
import type { Order } from '../../../types/orders';
import type { Numeric } from '../../../types/values';

/** All changes of an order share this name, so that only one runs at a time. Lists use `ORDERS`, which covers all. */
export const matterOf = (orderId: Numeric | undefined) => `${ORDERS} ${orderId}`;
export const ORDERS = 'order';

/** Returns a function that reads the order again and tests it. */
export const orderIs = (id: Numeric, test: (order: Order) => boolean) => async () =>
  test(await readOrder(id));

type Change = {
  id: Numeric;
  /** What the user asked for; tells a repeated request from a different one. */
  contents: unknown;
  /** Asks the services whether the change is already made: then nothing more is sent. */
  isDone: () => Promise<boolean>;
  send: () => Promise<unknown>;
  /** The alert's text if the change fails and the service gives no reason. */
  failed: string;
  failedTitle?: string;
  /** Name of the error report. */
  report: string;
};

/**
 * Changes an order once. Shows an alert if the change wasn't made, or if that isn't known; telling the user of a
 * success is up to the caller. Never fails.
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
