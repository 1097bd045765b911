/*
 * Reads how a placed order is paid, and changes that to Pix, payroll deduction or a saved card;
 * the delivery fee, a payment of its own, can go to Pix or a card. The changes go through `put`,
 * which adds the user and turns a refusal into an error. Choosing how to pay and charging are
 * separate requests, so a successful choice doesn't mean that anything was paid. An order that
 * can't be paid can be cancelled here, too.
 */
import type { OrderPaymentInfo } from '../types/orders';
import { PaymentType, type SavedCard } from '../types/payment';
import type { Numeric } from '../types/values';
import { ApiV2, DrugstoreApi, MainApi } from './clients';
import type { ActionMessage } from './orders';
import { Refusal, readReply } from './replies';
import { getUserId } from './userData';

// Payments of orders that are already placed. All functions here throw if the service refuses.

export async function fetchPaymentInfo(orderId: Numeric): Promise<OrderPaymentInfo> {
  const params = { request_id: orderId };
  const { data } = await ApiV2.get('/partner-v2/order-payment-info', { params });
  const info = readReply<{ data?: OrderPaymentInfo } | null>(data)?.data;
  // A record without `request_id` is no payment: an empty one fails here instead of reaching the
  // screen.
  if (!info?.request_id) throw new Error('The reply holds no payment');
  return info;
}

/** The card that an order was charged to. */
export type UsedCard = { id?: SavedCard['id'] | null; number?: string | null };

export async function fetchUsedCard(orderId: Numeric): Promise<UsedCard> {
  const { data } = await ApiV2.get('users/order-info', { params: { request_id: orderId } });
  type Info = { forma_pagamento_id?: SavedCard['id']; credit_card_number?: string };
  const info = readReply<{ request_info?: Info } | null>(data)?.request_info;
  // Only a missing `request_info` fails. An order without card fields gives an `id` and a `number`
  // that are undefined.
  if (!info) throw new Error('The reply holds no payment');
  return { id: info.forma_pagamento_id, number: info.credit_card_number };
}

export async function renewPixCode(orderId: Numeric) {
  const body = { request_id: orderId, gateway: 'iugu' };
  const { data } = await MainApi.post('/partner/generate-pix-request', body);
  // This flag alone settles success, before `readReply` sees the rest. A reply without it counts
  // as refused even if `readReply` accepts it.
  if (data?.dd?.success === true) return;
  readReply(data);
  throw new Refusal(data.ms ?? '');
}

/**
 * The keys are also the types that `payOrderBy` accepts, so a new entry here permits another way
 * to pay. Cards go through `payOrderWithCard`, which needs the card's id.
 */
const justifications = {
  [PaymentType.pix]: 'Alteração do método de pagamento para PIX',
  [PaymentType.payroll]: 'Alteração do método de pagamento para Desconto em Folha',
};

/**
 * `user_id` comes after the fields, so the signed-in user replaces one that a caller might pass.
 */
const put = async (path: string, fields: object) => {
  const body = { ...fields, user_id: await getUserId() };
  return readReply((await ApiV2.put(path, body)).data);
};

/** Changes how an order is paid. It is charged only after its status is changed, too. */
export const payOrderBy = (orderId: Numeric, type: keyof typeof justifications) =>
  put('partner-v2/change-order-tp-payment', {
    request_id: orderId,
    brand_tp_payment_id: type,
    justification: justifications[type],
  });

export const payOrderWithCard = (orderId: Numeric, credit_card_id: SavedCard['id']) =>
  put('users/order-credit-card', { request_id: orderId, credit_card_id });

/**
 * The fee has its own id beside the order's. A whole `OrderPaymentInfo` can be passed, since the
 * functions pick out what they send.
 */
type Fee = Pick<OrderPaymentInfo, 'request_id' | 'other_payment_id'>;

/** Chooses Pix for the delivery fee; `chargeDeliveryFee` then charges it. */
export const payDeliveryFeeByPix = ({ request_id, other_payment_id }: Fee) =>
  put('partner-v2/change-order-tp-other-payment', {
    other_payment_id,
    request_id,
    brand_tp_payment_id: PaymentType.pix,
    justification: justifications[PaymentType.pix],
  });

export const payDeliveryFeeWithCard = (
  { request_id, other_payment_id }: Fee,
  credit_card_id: SavedCard['id'],
) => put('partner-v2/other-payment-credit-card', { other_payment_id, request_id, credit_card_id });

/**
 * The request names neither a method nor a card, so the choice has to be made before this call.
 */
export const chargeDeliveryFee = async ({ request_id }: Fee) =>
  readReply((await DrugstoreApi.post('store/generate-request-other-payments', { request_id })).data);

/** Cancels an order that couldn't be paid, and returns the service's message. */
export async function cancelUnpaidOrder(id: Numeric, reasons?: ActionMessage[]): Promise<string | undefined> {
  const iu = await getUserId();
  // An empty list still counts as reasons and is sent as it is; only without a list does the fixed
  // note take its place.
  const why = reasons
    ? { actions_messages: { user_id: Number(iu), messages: reasons } }
    : { note: 'Problema no pagamento' };
  const { data } = await MainApi.delete('/user/order', { data: { iu, ...why, id } });
  readReply(data);
  return data.ms;
}
