/*
 * Sends the requests by which a user pays a pending order or delivery fee, changes how it is paid,
 * or cancels it. The caller picks a group by what is being paid, and each payment function there
 * describes its request as a list of steps with a test of success. `changePayment` folds the steps
 * into one `send` and hands the whole to `changeOrder`. Cancelling has no steps and goes through
 * `endOrder` instead. The order of the steps matters, since a later one builds on what an earlier
 * one has set.
 */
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
import { changeOrderStatus } from '../../../services/orders';
import { type CancelReason, type Order, type OrderPaymentInfo, OrderStatus } from '../../../types/orders';
import { PaymentType, type SavedCard } from '../../../types/payment';
import type { Numeric } from '../../../types/values';
import { endOrder, mapCancelIds } from '../shared/cancelOrder';
import { changeOrder, orderIs } from '../shared/changeOrder';
import { awaitsPayment, hasStatus } from '../status/statusRules';
import { isDeliveryFee } from './paymentRules';

// These functions never fail: they tell the user if a request had no success.

type Payment = {
  id: Numeric;
  /** How the user wants to pay; tells a repeated request from a different one. */
  contents: unknown;
  /** Requests sent one after the other, until one fails. */
  steps: (() => Promise<unknown>)[];
  /**
   * Asks the service anew whether the change has taken effect, instead of relying on the reply to
   * a step.
   */
  isDone: () => Promise<boolean>;
  report: string;
};

/**
 * `report` differs from request to request, while the text in `failed` is the same for all of
 * them.
 */
const changePayment = ({ steps, ...payment }: Payment) =>
  changeOrder({
    ...payment,
    // A step that rejects ends the loop, so the steps after it aren't sent, but those before it
    // aren't undone. If a card is refused in `payOrderWithCard`, the status stays as it was. If
    // only the change of status fails, the new kind of payment remains with the old status.
    send: async () => {
      for (const step of steps) await step();
    },
    failed: 'Ocorreu um erro ao realizar esta operação. Tente novamente.',
  });

/**
 * Tests that the order has stopped awaiting a payment, not that money has arrived.
 */
const isPaid = (id: Numeric) => orderIs(id, order => !awaitsPayment(order));

type CancelRequest = { ids?: CancelReason[]; note?: string; purchaseId: Numeric };

/**
 * The reasons are mapped inside the callback, so nothing is prepared or sent until `endOrder`
 * calls it.
 */
export const cancelWithReasons = ({ ids, note, purchaseId }: CancelRequest) =>
  endOrder(purchaseId, () => cancelUnpaidOrder(purchaseId, mapCancelIds(ids, note)));

export const pixPaymentRequests = {
  // The known charge is part of `contents`: once a new code is loaded, asking for yet another one
  // is a different request.
  reinviteCode: (info: OrderPaymentInfo) =>
    changePayment({
      id: info.request_id,
      contents: ['new code', info.ds_gateway_charge_id],
      steps: [() => (isDeliveryFee(info) ? chargeDeliveryFee(info) : renewPixCode(info.request_id))],
      // `info` holds the charge from before the request. If that was "a1", reading "a1" again
      // means that no new code exists yet, and "b2" means that it does.
      isDone: async () =>
        (await fetchPaymentInfo(info.request_id)).ds_gateway_charge_id !== info.ds_gateway_charge_id,
      report: 'Erro ao reenviar código PIX',
    }),
};

/** Pays a delivery fee separately from its order. */
export const otherPaymentRequests = {
  // The fee is switched to Pix first and charged second. It still has to be paid afterwards, so
  // `isPaid` would be the wrong test here: the kind of payment is compared instead, as a number
  // because it may come as text.
  pixPayment: (info: OrderPaymentInfo) =>
    changePayment({
      id: info.request_id,
      contents: 'fee by Pix',
      steps: [() => payDeliveryFeeByPix(info), () => chargeDeliveryFee(info)],
      isDone: async () =>
        Number((await fetchPaymentInfo(info.request_id)).brand_tp_payment_id) === PaymentType.pix,
      report: 'Erro ao trocar pagamento para PIX',
    }),
  // With the card in `contents`, a try with another card isn't taken for a repetition of the
  // first.
  creditCardPayment: (info: OrderPaymentInfo, cardId: SavedCard['id']) =>
    changePayment({
      id: info.request_id,
      contents: ['fee by card', cardId],
      steps: [() => payDeliveryFeeWithCard(info, cardId), () => chargeDeliveryFee(info)],
      isDone: isPaid(info.request_id),
      report: 'Erro ao pagar com cartão de credito na modal de problema de pagamento',
    }),
};

/** Pays the order itself. */
export const problemPaymentRequests = {
  // Both the status and the kind are tested, as the first step alone may have got through: the
  // kind is then Pix already, but the status may not have followed.
  pixPayment: ({ id }: Order) =>
    changePayment({
      id,
      contents: 'Pix',
      steps: [() => payOrderBy(id, PaymentType.pix), () => changeOrderStatus(id, OrderStatus.awaitsPayment)],
      // An order that was paid meanwhile counts as done, too: this change would make it await a payment again.
      isDone: orderIs(
        id,
        order =>
          !awaitsPayment(order) ||
          (hasStatus(order, OrderStatus.awaitsPayment) &&
            Number(order.brand_tp_payment_id) === PaymentType.pix),
      ),
      report: 'Erro ao trocar para Pix',
    }),
  // Needs an order that has its `next_status_id`: `Number` makes NaN of undefined and 0 of null.
  payrollDeductionPayment: ({ id, next_status_id }: Order) =>
    changePayment({
      id,
      contents: 'payroll',
      steps: [() => payOrderBy(id, PaymentType.payroll), () => changeOrderStatus(id, Number(next_status_id))],
      isDone: isPaid(id),
      report: 'Erro ao trocar para Desconto em Folha',
    }),
  creditCardPayment: ({ id, next_status_id }: Order, cardId: SavedCard['id']) =>
    changePayment({
      id,
      contents: ['card', cardId],
      steps: [() => payOrderWithCard(id, cardId), () => changeOrderStatus(id, Number(next_status_id))],
      isDone: isPaid(id),
      report: 'Erro ao pagar com cartão de credito na modal de problema de pagamento',
    }),
  cancelOrder: ({ id }: Order) => endOrder(id, () => cancelUnpaidOrder(id)),
};
