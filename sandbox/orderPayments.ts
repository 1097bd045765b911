/*
 * Lets a user pay an order that is already placed, or change how it is paid. Each order has at
 * most one charge, kept in `state.charges` under the order's id, which the handlers create,
 * replace or read. Before anything is changed, `refusalOf` decides whether the order still awaits
 * money. The four change handlers share `changing`, which finds the order, applies that test and
 * turns a returned text into a failure.
 */
import type { OrderPaymentInfo } from '../src/types/orders';
import { PaymentType } from '../src/types/payment';
import { roundToCents } from '../src/utils/amounts';
import { type Charge, newPix } from './data/charges';
import type { Order } from './data/orders';
import { findOrder, moveOrder, recordOf, totalOf } from './orders';
import { payFromBalances, paymentNames, shortageOf } from './purchases';
import { done, failure, type Handler, refused, type SandboxRequest, success } from './routes';
import type { State } from './state';

// How an order that is already placed gets paid.

const awaitsMoney = ({ status_id }: Order) => ['13', '16'].includes(String(status_id));

/**
 * The id is taken from the body if it is there, otherwise from the query, so one lookup serves
 * both kinds of request.
 */
const orderOf = (state: State, { body, query }: SandboxRequest) =>
  state.orders.find(({ id }) => id === Number(body?.request_id ?? query.request_id));

/** Returns why an order can't be paid; `undefined` if it can. */
function refusalOf(order: Order | undefined): string | undefined {
  if (!order) return 'Pedido não encontrado.';
  // Has to come before the next test, which would report a cancelled order as paid.
  if (order.status_id === '7') return 'Este pedido foi cancelado.';
  if (!awaitsMoney(order)) return 'Este pedido já foi pago.';
}

const written = (date: Date) => date.toLocaleString('pt-BR', { dateStyle: 'short', timeStyle: 'short' });

export const findPayment: Handler = (state, request) => {
  const order = orderOf(state, request);
  const refusal = refusalOf(order);
  // `refusalOf` already gives a text for a missing order; testing `order` again is what lets the
  // compiler rely on it below.
  if (!order || refusal) return failure(refusal ?? '');
  // A charge is created on the first request only, so asking again shows the same code and due
  // date.
  state.charges[order.id] ??= newPix();
  const charge = state.charges[order.id];
  // Each request uses up one refusal: with 2 of them, the first two requests fail and the third
  // gets the payment.
  if (charge.refusals) {
    charge.refusals--;
    return failure('Pagamento ainda não disponível.');
  }
  const { delivery_fee } = recordOf(order);
  // A charge for the delivery fee shows that fee as its amount, any other the order's total with
  // the service fee. Its `other_payment_id` is derived from the order, so order 35 gives 350.
  const info: OrderPaymentInfo = {
    request_id: order.id,
    brand_tp_payment_id: charge.type,
    origin_type: charge.isDeliveryFee ? 'OTHER_PAYMENT' : 'REQUEST',
    nm_amount: charge.isDeliveryFee ? delivery_fee : totalOf(order).toFixed(2),
    vl_payment: delivery_fee,
    dt_due_date: charge.due.toISOString(),
    due_date_formated: written(charge.due),
    ds_gateway_charge_id: charge.code,
    ds_url_qrcode: `/files/qr-codes/${charge.code}.png`,
    other_payment_id: charge.isDeliveryFee ? order.id * 10 : undefined,
    forma_pagamento_id: charge.card?.id,
    credit_card_number: charge.card?.data.display_number,
  };
  return success({ data: info });
};

export const findUsedCard: Handler = (state, request) => {
  // Without an order or a card the fields are undefined, and the answer is still a success.
  const card = state.charges[orderOf(state, request)?.id ?? 0]?.card;
  const request_info = { forma_pagamento_id: card?.id, credit_card_number: card?.data.display_number };
  return success({ request_info });
};

export const renewPix: Handler = (state, request) => {
  const order = orderOf(state, request);
  const refusal = refusalOf(order);
  if (!order || refusal) return refused(refusal ?? '');
  // Replaces the whole charge, and with it the due date, not just the code.
  state.charges[order.id] = newPix();
  return done({ success: true });
};

/** Returns an order's amounts without installments and their interest. */
function paidAtOnce(order: Order) {
  const rate = order.interestRate ?? 0;
  const record = recordOf(order);
  // Interest is simple: a rate of 0.02 over 5 installments gives 1.1. A total of 110 then becomes
  // 100, and a service fee of 2.04, which bears the rate once, becomes 2. `vl_total` is thus 98,
  // because `totalOf` adds the service fee again. With the rate set to 0, a second pass changes
  // nothing.
  const withInterest = 1 + rate * Number(record.qtd_installment);
  const vl_service_fee = roundToCents(Number(record.vl_service_fee) / (1 + rate));
  return {
    vl_total: roundToCents(totalOf(order) / withInterest - vl_service_fee),
    vl_service_fee,
    delivery_fee: roundToCents(Number(record.delivery_fee) / withInterest),
    qtd_installment: 1,
    interestRate: 0,
  };
}

/** Sets how an order is to be paid, and has the balances pay their part. Cards and Pix are charged later. */
function payWith(state: State, order: Order, type: number, card?: Charge['card']): string | undefined {
  // The change is tried on a copy, so a shortage of balance leaves the stored order as it was.
  const changed = {
    ...order,
    ...(type !== PaymentType.card && paidAtOnce(order)),
    brand_tp_payment_id: type,
    nm_tp_pg: paymentNames[type],
  };
  const shortage = shortageOf(state, changed);
  if (shortage) return shortage;
  // `Object.assign` writes the change into the order held in the state and passes that same order
  // on to be paid.
  payFromBalances(state, Object.assign(order, changed));
  // Other types borrow the remaining fields of a new Pix charge, such as its due date, but carry
  // no code.
  state.charges[order.id] = type === PaymentType.pix ? newPix() : { ...newPix(), type, code: '', card };
}

/**
 * Wraps a change that returns a text when it can't be made and undefined when it is done. It
 * doesn't run at all if the order is refused first.
 */
const changing =
  (change: (state: State, order: Order, body: SandboxRequest['body']) => string | undefined): Handler =>
  (state, request) => {
    const order = findOrder(state, request.body.user_id, request.body.request_id);
    const refusal = refusalOf(order) ?? (order && change(state, order, request.body));
    return refusal ? failure(refusal) : success();
  };

const cardOf = (state: State, { user_id, credit_card_id }: SandboxRequest['body']) =>
  state.cards[Number(user_id)]?.find(({ id }) => id === credit_card_id);

const NO_CARD = 'Não encontramos o seu cartão. Escolha outra forma de pagamento.';

export const changePayment = changing((state, order, body) =>
  payWith(state, order, body.brand_tp_payment_id),
);

export const changeCard = changing((state, order, body) => {
  const card = cardOf(state, body);
  // A missing card is reported before `payWith` runs, so nothing has changed by then.
  return card ? payWith(state, order, PaymentType.card, card) : NO_CARD;
});

export const changeFeePayment = changing((state, order) => {
  // Only the charge changes; the order keeps its own payment type. The code stays empty until
  // `chargeFee` supplies one.
  state.charges[order.id] = { ...newPix(), isDeliveryFee: true, code: '' };
  return undefined;
});

export const changeFeeCard = changing((state, order, body) => {
  const card = cardOf(state, body);
  if (!card) return NO_CARD;
  // Ends without a return value, which `changing` takes as success.
  state.charges[order.id] = { ...newPix(), type: PaymentType.card, isDeliveryFee: true, code: '', card };
});

/** Charges the delivery fee: a card at once, Pix with a code. */
export const chargeFee: Handler = (state, request) => {
  const order = orderOf(state, request);
  const refusal = refusalOf(order);
  if (!order || refusal) return { success: false, ms: refusal };
  const charge = state.charges[order.id];
  // With Pix the order stays where it is and the charge gets a code, keeping its other fields. In
  // every other case, even without a charge, the order moves on at once.
  if (charge?.type === PaymentType.pix) Object.assign(charge, { code: newPix().code });
  else moveOrder(order, String(recordOf(order).next_status_id));
  return { success: true, ms: '' };
};
