import { reportError } from '../../../services/errorReport';
import {
  cancelUnpaidOrder,
  chargeDeliveryFee,
  fetchPaymentInfo,
  payDeliveryFeeByPix,
  payDeliveryFeeWithCard,
  payOrderBy,
  payOrderWithCard,
  renewPixCode,
} from '../../../services/orderPayments';
import { changeOrderStatus, fetchOrder } from '../../../services/orders';
import { Refusal } from '../../../services/replies';
import { alertsForUser } from '../../../store/isSignedIn';
import type { CancelReason, Order, OrderPaymentInfo } from '../../../types/orders';
import { PaymentType, type SavedCard } from '../../../types/payment';
import type { Numeric } from '../../../types/values';
import { mapCancelIds } from '../shared/cancelOrder';
import { isDeliveryFee } from './paymentRules';

// None of these fails. They tell the user when nothing came of a request, and answer whether the order may have
// changed: then it must be read again before anybody may try once more.

const AWAITS_PAYMENT = '13';
const CANCELLED = '7';
const PAYMENT_FAILED = '16';

const failed = 'Ocorreu um erro ao realizar esta operação. Tente novamente.';

/** It may have been done although no answer came. Where that can't be read, the reload that follows says so. */
async function settle(
  tell: ReturnType<typeof alertsForUser>,
  cause: unknown,
  report: string,
  isDone: () => Promise<boolean>,
) {
  reportError(report, cause);
  if (!(await isDone().catch(() => true))) tell('Saluvia', failed);
  return true;
}

type Change = {
  /** Sent one after the other, up to the first that is refused. */
  steps: (() => Promise<unknown>)[];
  report: string;
  isDone: () => Promise<boolean>;
};

async function change({ steps, report, isDone }: Change): Promise<boolean> {
  const tell = alertsForUser();
  let accepted = 0;
  try {
    for (const step of steps) {
      await step();
      accepted++;
    }
    return true;
  } catch (cause) {
    if (!(cause instanceof Refusal)) return settle(tell, cause, report, isDone);
    tell('Saluvia', cause.message || failed);
    return accepted > 0;
  }
}

async function readOrder(id: Numeric): Promise<Order> {
  const order = (await fetchOrder(id))?.[0];
  if (!order) throw new Error('The reply holds no order');
  return order;
}
const isCancelled = async (id: Numeric) => (await readOrder(id)).status_id === CANCELLED;
const isPaid = async (id: Numeric) =>
  ![AWAITS_PAYMENT, PAYMENT_FAILED].includes(String((await readOrder(id)).status_id));

export type CancelRequest = {
  ids?: CancelReason[];
  note?: string;
  purchaseId: Numeric;
};

const cancelReport = 'Erro ao cancelar pedido com problema de pagamento';

export async function cancelWithReasons({ ids, note, purchaseId }: CancelRequest): Promise<boolean> {
  const tell = alertsForUser();
  try {
    const { ms } = await cancelUnpaidOrder(purchaseId, mapCancelIds(ids, note));
    tell('Saluvia', ms || 'Erro ao solicitar cancelamento. Tente novamente.');
    return true;
  } catch (cause) {
    return settle(tell, cause, cancelReport, () => isCancelled(purchaseId));
  }
}

export const pixPaymentRequests = {
  reinviteCode: (info: OrderPaymentInfo) =>
    change({
      steps: [() => (isDeliveryFee(info) ? chargeDeliveryFee(info) : renewPixCode(info.request_id))],
      report: 'Erro ao reenviar código PIX',
      isDone: async () =>
        (await fetchPaymentInfo(info.request_id)).ds_gateway_charge_id !== info.ds_gateway_charge_id,
    }),
};

/** Of a delivery fee that is paid apart from its order. */
export const otherPaymentRequests = {
  pixPayment: (info: OrderPaymentInfo) =>
    change({
      steps: [() => payDeliveryFeeByPix(info), () => chargeDeliveryFee(info)],
      report: 'Erro ao trocar pagamento para PIX',
      isDone: async () =>
        Number((await fetchPaymentInfo(info.request_id)).brand_tp_payment_id) === PaymentType.pix,
    }),
  creditCardPayment: (info: OrderPaymentInfo, cardId: SavedCard['id']) =>
    change({
      steps: [() => payDeliveryFeeWithCard(info, cardId), () => chargeDeliveryFee(info)],
      report: 'Erro ao pagar com cartão de credito na modal de problema de pagamento',
      isDone: () => isPaid(info.request_id),
    }),
};

/** Of the order itself. */
export const problemPaymentRequests = {
  pixPayment: ({ id }: Order) =>
    change({
      steps: [() => payOrderBy(id, PaymentType.pix), () => changeOrderStatus(id, Number(AWAITS_PAYMENT))],
      report: 'Erro ao trocar para Pix',
      isDone: async () => {
        const { status_id, brand_tp_payment_id } = await readOrder(id);
        return status_id === AWAITS_PAYMENT && Number(brand_tp_payment_id) === PaymentType.pix;
      },
    }),
  payrollDeductionPayment: ({ id, next_status_id }: Order) =>
    change({
      steps: [() => payOrderBy(id, PaymentType.payroll), () => changeOrderStatus(id, Number(next_status_id))],
      report: 'Erro ao trocar para Desconto em Folha',
      isDone: () => isPaid(id),
    }),
  creditCardPayment: ({ id, next_status_id }: Order, cardId: SavedCard['id']) =>
    change({
      steps: [() => payOrderWithCard(id, cardId), () => changeOrderStatus(id, Number(next_status_id))],
      report: 'Erro ao pagar com cartão de credito na modal de problema de pagamento',
      isDone: () => isPaid(id),
    }),
  cancelOrder: async ({ id }: Order) => {
    const tell = alertsForUser();
    try {
      const { st, ms } = await cancelUnpaidOrder(id);
      if (Number(st) !== 0) tell('Saluvia', ms || failed);
      return true;
    } catch (cause) {
      return settle(tell, cause, cancelReport, () => isCancelled(id));
    }
  },
};
