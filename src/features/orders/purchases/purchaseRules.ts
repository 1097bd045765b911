import type { PurchaseListType } from '../../../services/orders';
import { type Order, OrderStatus } from '../../../types/orders';
import { PaymentType } from '../../../types/payment';
import { isOn } from '../../../utils/amounts';
import { hasStatus } from '../status/statusRules';

export const emptyTexts: Record<PurchaseListType, string> = {
  A: 'Aqui estarão seus pedidos em andamento',
  F: 'Aqui estarão seus pedidos finalizados',
  Z: 'Aqui estarão seus pedidos manipulados',
};

/** The first line of the explanation; dots say that there are more. */
export function shortNote({ status_note }: Order): string {
  if (!status_note) return 'Seu pedido está sendo registrado no sistema, agradecemos o aguardo :)';
  const [first, ...more] = status_note.split('<br>');
  return more.length ? `${first}...` : first;
}

export const isFinished = ({ st_ret }: Order) => Number(st_ret) === 0;

/** The label of the button that opens an order in progress: what the user can do there. */
export function progressLabel(order: Order): string {
  if (isOn(order.is_editing) && hasStatus(order, OrderStatus.placed)) return 'Verificar alteração';
  if (!hasStatus(order, OrderStatus.awaitsPayment)) return 'Acompanhar';
  if (Number(order.brand_tp_payment_id) === PaymentType.pix) return 'Pagar com Pix';
  return isOn(order.st_other_payments) ? 'Pagar Taxa de Entrega' : 'Pagar Boleto';
}
