import type { CompoundedQuotes, NegotiationInfo, NegotiationLine, Order } from '../types/orders';
import type { Numeric } from '../types/values';
import { ApiV2, DrugstoreApi, MainApi } from './clients';
import { readList, readReply } from './replies';

/** Whoever sends an answer that gets no reply looks whether it was done. */
const answerTimeoutMs = 60_000;

export type ChangedOrder = { store_id: number; info: NegotiationInfo; list: NegotiationLine[] };

/** An order that waits for the user's answer, as it would be now. */
export async function fetchChangedOrder(id: Numeric): Promise<ChangedOrder> {
  const { data } = await MainApi.get('/userv2/order-changed', { params: { id } });
  if (!Array.isArray(data?.dd)) throw new Error('The reply has no lines');
  const {
    coupon_info,
    tp_request,
    delivery_fee_origin,
    tp_pgto,
    prior_value,
    description_change,
    action_change_id,
    ds_action_change,
    total_installment,
    ds_reason_change,
    ds_reason_change_message,
    vl_partner_refund,
  } = data;
  return {
    store_id: data.store_id,
    list: readList(data.dd),
    info: {
      coupon_info,
      tp_request,
      delivery_fee_origin,
      tp_pgto,
      prior_value,
      description_change,
      action_change_id,
      ds_action_change,
      total_installment,
      ds_reason_change,
      ds_reason_change_message,
      vl_partner_refund,
    },
  };
}

export type ChangeReply = { success?: boolean; message?: { title?: string; description?: string } };

/** Accepts a change by the pharmacy. */
export async function acceptOrderChange(answer: object): Promise<ChangeReply> {
  const { data } = await DrugstoreApi.post('partner/order-request-change', answer, {
    timeout: answerTimeoutMs,
  });
  return data ?? {};
}

/** Confirms a quote, or what an order holds without its refused prescriptions. */
export async function sendConfirmation(answer: object): Promise<{ st?: Numeric; ms?: string }> {
  const { data } = await MainApi.post('/usuario/order-add-status', answer, { timeout: answerTimeoutMs });
  if (typeof data !== 'object' || !data) throw new Error('The reply can’t be read');
  return data;
}

/** What the pharmacies answered to a request for a compounded medicine. */
export async function getCompoundedPartners({ id }: Pick<Order, 'id'>): Promise<CompoundedQuotes> {
  const { data } = await ApiV2.get('users/get-budget-request', { params: { request_id: id } });
  const quotes = readReply<Partial<CompoundedQuotes> | null>(data);
  return {
    req_waiting_user_confirmation: readList(quotes?.req_waiting_user_confirmation),
    req_prescription_problem: readList(quotes?.req_prescription_problem),
    req_waiting_partner_confirmation: readList(quotes?.req_waiting_partner_confirmation),
  };
}
