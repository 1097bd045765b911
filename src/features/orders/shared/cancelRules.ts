import type { CancelReason, Order } from '../../../types/orders';
import { PaymentType } from '../../../types/payment';
import { isInPreparation } from '../status/statusRules';

export const OTHER_REASON = 'Outro motivo';

const isOther = ({ nm_action_message }: CancelReason) => nm_action_message === OTHER_REASON;

export const takesNote = (ticked: CancelReason[]) => ticked.some(isOther);

/** In the order in which they were ticked. */
export const toggleReason = (ticked: CancelReason[], reason: CancelReason) =>
  ticked.some(({ id }) => id === reason.id)
    ? ticked.filter(({ id }) => id !== reason.id)
    : [...ticked, reason];

export const refundMethods = [
  { id: 0, nm_action_message: 'Gerar voucher' },
  { id: 1, nm_action_message: 'Pedir reembolso' },
];

type RefundFacts = Pick<Order, 'new_dt_delivery' | 'brand_tp_payment_id' | 'status_id'>;

/** Whoever paid by Pix, and now has to wait longer, chooses how the money comes back. */
export const offersRefund = (order: RefundFacts) =>
  Boolean(order.new_dt_delivery) &&
  Number(order.brand_tp_payment_id) === PaymentType.pix &&
  isInPreparation(order);

export type CancelAnswer = {
  ticked: CancelReason[];
  note: string;
  /** Empty without a refund by Pix. */
  refund?: { pixKey: string; holderName: string };
};

/** What the answer still lacks, in words for the user. */
export function lackOf({ ticked, note, refund }: CancelAnswer): string | undefined {
  if (!ticked.length) return 'É nescessário selecionar pelo menos um motivo para cancelar o pedido!';
  if (takesNote(ticked) && !note) return 'É nescessário digitar o motivo do cancelamento do pedido!';
  if (refund && !(refund.pixKey && refund.holderName))
    return 'É nescessário preencher os campos de nome do titular e chave pix';
}
