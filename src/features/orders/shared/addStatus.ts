import { showAlert } from '../../../platform/alert';
import { changeOrderStatus, fetchOrder } from '../../../services/orders';
import { Refusal } from '../../../services/replies';
import type { Numeric } from '../../../types/values';

/** Moves an order to another status. Tells the user when that is refused; fails when nobody knows whether it was done. */
export async function addStatus(st: Numeric, id: Numeric): Promise<boolean> {
  try {
    await changeOrderStatus(id, st);
    return true;
  } catch (cause) {
    if (cause instanceof Refusal) {
      showAlert('Saluvia', cause.message || 'Ocorreu um erro ao realizar esta operação');
      return false;
    }
    // It may have been done although no answer came; the order then says so itself.
    const order = (await fetchOrder(id).catch(() => undefined))?.[0];
    if (String(order?.status_id) !== String(st)) throw cause;
    return true;
  }
}
