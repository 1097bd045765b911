import type {
  CompoundedQuote,
  CompoundedQuotes,
  NegotiationInfo,
  NegotiationItemOption,
  NegotiationLine,
  Order,
} from '../types/orders';
import type { Numeric } from '../types/values';
import { readAmount } from '../utils/amounts';
import { ApiV2, DrugstoreApi, MainApi } from './clients';
import type { ActionMessage } from './orders';
import { readList, readReply, requireList, withLists } from './replies';
import { getUserId } from './userData';

export type ChangedOrder = { store_id: number; info: NegotiationInfo; list: NegotiationLine[] };

const numbers = new Set(['vl', 'vl_origin', 'qtd', 'q', 'v']);

/** Converts prices and quantities that come as texts: otherwise "2" + 1 would be "21". */
const withNumbers = <Entry extends object>(entry: Entry) =>
  Object.fromEntries(
    Object.entries(entry).map(([field, value]) => [
      field,
      numbers.has(field) && value != null ? readAmount(value) : value,
    ]),
  ) as Entry;

const readOption = (option: NegotiationItemOption): NegotiationItemOption => ({
  // Without a new price, the earlier one still holds.
  ...withNumbers({ ...option, vl: option.vl ?? option.vl_origin }),
  json_pbm: readList<object>(option.json_pbm).map(withNumbers) as NegotiationItemOption['json_pbm'],
});

const readLine = (line: NegotiationLine): NegotiationLine => ({
  ...withNumbers(line),
  item_options: readList<NegotiationItemOption>(line.item_options).map(readOption),
});

/** An order as the pharmacy has changed it, which waits for the user's answer. */
export async function fetchChangedOrder(id: Numeric): Promise<ChangedOrder> {
  const { data } = await MainApi.get('/userv2/order-changed', { params: { id } });
  const list = requireList<NegotiationLine>(data?.dd).map(readLine);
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
    list,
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

/** Sends the user's answer to the pharmacy's change, and returns the service's message. Fails if refused. */
export async function answerOrderChange(
  answer: object,
): Promise<{ title?: string; description?: string } | undefined> {
  const { data } = await DrugstoreApi.post('partner/order-request-change', answer);
  readReply(data);
  return data.message;
}

/** Declines the pharmacy's change, and returns the service's message. */
export const refuseOrderChange = async (requestId: Numeric, actionMessages: ActionMessage[], note: string) =>
  answerOrderChange({
    requestId,
    order: {
      userId: String(await getUserId()),
      actionMessages,
      note,
      descriptionAccept: '',
      stAccept: '0',
    },
  });

/**
 * Confirms a quote, or an order without the items whose prescriptions were refused. Fails if refused, or if the reply
 * doesn't say whether it was: then the order's status tells.
 */
export async function sendConfirmation(answer: object): Promise<void> {
  readReply((await MainApi.post('/usuario/order-add-status', answer)).data);
}

/** What the pharmacies answered to a request for a compounded medicine. */
export async function getCompoundedPartners({ id }: Pick<Order, 'id'>): Promise<CompoundedQuotes> {
  const { data } = await ApiV2.get('users/get-budget-request', { params: { request_id: id } });
  const quotes = readReply<Partial<CompoundedQuotes> | null>(data) ?? {};
  const read = (group: keyof CompoundedQuotes) =>
    readList<CompoundedQuote>(quotes[group]).map(quote => withLists(quote, 'delivery_modes'));
  // An empty group may be left out, but not all of them.
  if (!Object.values(quotes).some(Array.isArray)) throw new Error('The reply holds no quotes');
  return {
    req_waiting_user_confirmation: read('req_waiting_user_confirmation'),
    req_prescription_problem: read('req_prescription_problem'),
    req_waiting_partner_confirmation: read('req_waiting_partner_confirmation'),
  };
}
