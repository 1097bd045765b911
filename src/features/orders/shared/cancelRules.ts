import type { CancelReason, Order } from '../../../types/orders';
import { PaymentType } from '../../../types/payment';
import { isInPreparation } from '../status/statusRules';

export const OTHER_REASON = 'Outro motivo';

const isOther = ({ nm_action_message }: CancelReason) => nm_action_message === OTHER_REASON;

export const takesNote = (ticked: CancelReason[]) => ticked.some(isOther);

/** Adds or removes a reason. They stay in the order in which they were ticked. */
export const toggleReason = (ticked: CancelReason[], reason: CancelReason) =>
  ticked.some(({ id }) => id === reason.id)
    ? ticked.filter(({ id }) => id !== reason.id)
    : [...ticked, reason];

export const refundMethods = [
  { id: 0, nm_action_message: 'Gerar voucher' },
  { id: 1, nm_action_message: 'Pedir reembolso' },
];

type RefundFacts = Pick<Order, 'new_dt_delivery' | 'brand_tp_payment_id' | 'status_id'>;

/** Whether the user can choose how to be refunded: after a payment by Pix, if the delivery is postponed. */
export const offersRefund = (order: RefundFacts) =>
  Boolean(order.new_dt_delivery) &&
  Number(order.brand_tp_payment_id) === PaymentType.pix &&
  isInPreparation(order);

export type CancelAnswer = {
  ticked: CancelReason[];
  note: string;
  /** Missing without a refund by Pix. */
  refund?: { pixKey: string; holderName: string };
};

/** The text that asks for the first missing answer; `undefined` if none is missing. */
export function lackOf({ ticked, note, refund }: CancelAnswer): string | undefined {
  if (!ticked.length) return 'É nescessário selecionar pelo menos um motivo para cancelar o pedido!';
  if (takesNote(ticked) && !note) return 'É nescessário digitar o motivo do cancelamento do pedido!';
  if (refund && !(refund.pixKey && refund.holderName))
    return 'É nescessário preencher os campos de nome do titular e chave pix';
}
