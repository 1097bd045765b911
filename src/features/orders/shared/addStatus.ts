import { showAlert } from '../../../platform/alert';
import { changeOrderStatus } from '../../../services/orders';
import { Refusal } from '../../../services/replies';
import type { Numeric } from '../../../types/values';

/** Moves an order to another status. Tells the user when that is refused; fails without an answer. */
export async function addStatus(st: Numeric, id: Numeric): Promise<boolean> {
  try {
    await changeOrderStatus(id, st);
    return true;
  } catch (cause) {
    if (!(cause instanceof Refusal)) throw cause;
    showAlert('Saluvia', cause.message || 'Ocorreu um erro ao realizar esta operação');
    return false;
  }
}
