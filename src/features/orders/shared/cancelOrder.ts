import { reportError } from '../../../services/errorReport';
import {
  type ActionMessage,
  type Cancellation,
  fetchOrder,
  requestCancellation,
} from '../../../services/orders';
import { alertsForUser } from '../../../store/isSignedIn';
import type { CancelReason } from '../../../types/orders';
import type { Numeric } from '../../../types/values';
import { OTHER_REASON } from './cancelRules';

const MAX_REQUESTS = 10;
const CANCELLED = '7';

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

/** An order that nobody can read counts as not cancelled. */
const isCancelled = async (id: Numeric) =>
  (await fetchOrder(id).catch(() => undefined))?.[0]?.status_id === CANCELLED;

/** Cancels an order and tells the user how it went. Never fails. */
export async function cancelOrder({ ids, note, purchaseId, ...refund }: Request): Promise<void> {
  const tell = alertsForUser();
  const cancellation = { messages: mapCancelIds(ids, note), ...refund };
  try {
    // The service refuses now and then what it accepts a moment later.
    for (let requests = 0; requests < MAX_REQUESTS; requests++) {
      const { st, ms } = await requestCancellation(purchaseId, cancellation);
      if (ms && Number(st) >= 0) return tell('Saluvia', ms);
    }
    tell('Saluvia', 'Ocorreu um erro ao realizar o cancelamento do pedido. Tente novamente.');
  } catch (cause) {
    reportError('Erro ao cancelar pedido', cause);
    // It may have been done although no answer came; the order then says so itself.
    if (await isCancelled(purchaseId)) return;
    tell('Saluvia', 'Ocorreu um erro ao realizar esta operação. Tente novamente.');
  }
}
