import { showAlert } from '../../platform/alert';
import { refuseOrderChange } from '../../services/orderChanges';
import { changeOrderStatus } from '../../services/orders';
import { type CancelReason, type Order, OrderStatus } from '../../types/orders';
import type { Numeric } from '../../types/values';
import { isOn } from '../../utils/amounts';
import { hasPrescriptionProblem } from './details/detailRules';
import { mapCancelIds } from './shared/cancelOrder';
import { changeOrder, orderIs } from './shared/changeOrder';

/** Records that the user has received the order. */
export const confirmReceipt = ({ id, tp_req }: Order) =>
  changeOrder({
    id,
    contents: 'received',
    isDone: orderIs(id, ({ st_ret }) => !isOn(st_ret)),
    send: () =>
      changeOrderStatus(id, tp_req === 'P' ? OrderStatus.pickedUp : OrderStatus.received, { byUser: true }),
    failed: 'Ocorreu um erro ao realizar esta operação',
    report: 'Erro atualizar status do pedido',
  });

/** Declines a change by the pharmacy, and tells the user the outcome. Returns whether the change is now answered. */
export async function refuseChange(id: Numeric, reasons: CancelReason[], note: string): Promise<boolean> {
  let isSent = false;
  let message: { title?: string; description?: string } | undefined;
  const outcome = await changeOrder({
    id,
    contents: 'refuse the change',
    isDone: orderIs(id, order => !isOn(order.is_editing)),
    send: async () => {
      isSent = true;
      message = await refuseOrderChange(id, mapCancelIds(reasons, note), note);
    },
    failedTitle: 'Ops!',
    failed: 'Algum problema interno ocorreu. Tente novamente mais tarde!',
    report: 'Erro ao recusar a alteração do pedido',
  });
  if (outcome !== 'done') return false;
  // If nothing was sent, the change was answered before, perhaps accepted on another phone or in another tab.
  const answered = isSent
    ? 'A sua resposta foi recebida.'
    : 'Esta alteração já tinha sido respondida, e nada mais foi enviado.';
  showAlert(
    message?.title || 'Saluvia',
    message?.description || `${answered} Confira como ficou o pedido #${id}.`,
  );
  return true;
}

/** Continues an order after new prescriptions were sent for it. */
export async function resumeOrder(order: Order): Promise<void> {
  const { id, request_type_id, next_status_prescription_problem } = order;
  const isCompounded = Number(request_type_id) === 7;
  const next = isCompounded ? OrderStatus.prescriptionSent : Number(next_status_prescription_problem);
  if (!next) return;
  await changeOrder({
    id,
    contents: 'new prescriptions',
    isDone: orderIs(id, now => !hasPrescriptionProblem(now)),
    send: () => changeOrderStatus(id, next),
    failed:
      'Suas receitas foram enviadas, mas não foi possível atualizar o pedido. Verifique a sua conexão e envie novamente.',
    report: 'Erro ao atualizar status do pedido',
  });
}
