import { changeOrderStatus } from '../../../services/orders';
import type { Order } from '../../../types/orders';
import type { Numeric } from '../../../types/values';
import { changeOrder, orderIs } from './changeOrder';

/** Moves an order to another status. Returns whether that succeeded; if not, the user was told. */
export async function addStatus(st: Numeric, id: Numeric): Promise<boolean> {
  let before: Order['status_id'];
  const outcome = await changeOrder({
    id,
    contents: ['status', Number(st)],
    // The order may already be past status `st`.
    isDone: orderIs(id, ({ status_id }) => {
      before ??= status_id;
      return String(status_id) === String(st) || status_id !== before;
    }),
    send: () => changeOrderStatus(id, st),
    failed: 'Ocorreu um erro ao realizar esta operação. Tente novamente.',
    report: 'Erro ao atualizar status do pedido',
  });
  return outcome === 'done' || outcome === 'earlier';
}
