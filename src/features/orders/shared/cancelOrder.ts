/*
 * Cancels an order by way of `changeOrder`, which checks whether it is already cancelled and tells
 * the user of failures. `endOrder` adds the alert of a success and works with any `send`.
 * `cancelOrder` supplies one that repeats the request until the service answers clearly or the
 * order reads as cancelled.
 */
import { showAlert } from '../../../platform/alert';
import {
  type ActionMessage,
  type Cancellation,
  readOrder,
  requestCancellation,
} from '../../../services/orders';
import { Refusal } from '../../../services/replies';
import { type CancelReason, type Order, OrderStatus } from '../../../types/orders';
import type { Numeric } from '../../../types/values';
import { hasStatus } from '../status/statusRules';
import { OTHER_REASON } from './cancelRules';
import { changeOrder, orderIs } from './changeOrder';

const MAX_REQUESTS = 10;

export const mapCancelIds = (reasons: CancelReason[] | undefined, note?: string): ActionMessage[] =>
  (reasons ?? []).map(({ id, nm_action_message }) => ({
    id,
    tx_note: nm_action_message === OTHER_REASON ? (note ?? null) : null,
  }));

type Request = Omit<Cancellation, 'messages'> & {
  ids: CancelReason[];
  note?: string;
  purchaseId: Numeric;
};

export const isCancelled = (order: Order) => hasStatus(order, OrderStatus.cancelled);

/** Cancels an order, and tells the user the outcome. `send` returns the service's message. Never fails. */
export async function endOrder(id: Numeric, send: () => Promise<string | undefined>) {
  // `changeOrder` returns only the outcome, so the message is carried out through this variable.
  // It stays undefined if `send` never ran, and the default text is shown.
  let words: string | undefined;
  const outcome = await changeOrder({
    id,
    contents: 'cancel',
    isDone: orderIs(id, isCancelled),
    send: async () => {
      words = await send();
    },
    failed: 'Ocorreu um erro ao realizar esta operação. Tente novamente.',
    report: 'Erro ao cancelar pedido',
  });
  if (outcome === 'done') showAlert('Saluvia', words || 'Pedido cancelado com sucesso!');
}

export const cancelOrder = ({ ids, note, purchaseId, ...refund }: Request): Promise<void> =>
  endOrder(purchaseId, async () => {
    const cancellation = { messages: mapCancelIds(ids, note), ...refund };
    for (let requests = 1; ; requests++) {
      const { st, ms } = await requestCancellation(purchaseId, cancellation);
      // With a message, a positive `st` refuses and 0 confirms. Anything else, such as -1, a
      // missing `st` or an empty message, is settled by reading the order.
      if (ms && Number(st) > 0) throw new Refusal(ms);
      if (ms && Number(st) === 0) return ms;
      // The service sometimes cancels without a message, or only after the request is repeated.
      if (isCancelled(await readOrder(purchaseId))) return undefined;
      // Checked after the reading, so the tenth request can still succeed.
      if (requests === MAX_REQUESTS) {
        throw new Refusal('Ocorreu um erro ao realizar o cancelamento do pedido. Tente novamente.');
      }
    }
  });
