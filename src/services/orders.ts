import { getItem } from '../platform/keyValueStore';
import type { OrderedItem } from '../types/cart';
import type { LatestOrder } from '../types/home';
import type { CancelReason, Order } from '../types/orders';
import type { Flag, Numeric } from '../types/values';
import { DrugstoreApi, MainApi, ScqApi } from './clients';
import { reportError } from './errorReport';
import { readList, readReply } from './replies';

/** What the user bought last. Fails without an answer. */
export async function getLastOrders(): Promise<LatestOrder[]> {
  const params = { user_id: await getItem('@Saluvia: user_id') };
  const { data } = await ScqApi.get('get-latest-orders', { params });
  if (!data.success) throw new Error('Success false');
  return readList(data.data);
}

/** The order, as the first of a list; nothing when the service answers without one. */
export async function fetchOrder(id: Numeric): Promise<Order[] | undefined> {
  const params = { iu: await getItem('@Saluvia: user_id'), id };
  const { data } = await MainApi.get('/usuario/order', { params });
  return Array.isArray(data?.dd) ? readList(data.dd) : undefined;
}

/** For which reasons the user may cancel an order. */
export async function fetchCancelReasons(): Promise<CancelReason[]> {
  const params = { status_id: 7, req_type: 2, tp_action_message: 'client' };
  return readReply(await ScqApi.get('/get-order-messages/', { params }).then(({ data }) => data));
}

const COMPOUNDED = 7;

/** A in progress, F finished, Z compounded medicines. */
export type PurchaseListType = 'A' | 'F' | 'Z';

export async function fetchPurchases(type: PurchaseListType): Promise<Order[]> {
  const { data } = await MainApi.get('/usuario/order', {
    params: {
      iu: await getItem('@Saluvia: user_id'),
      pg: 1,
      tpg: 1000,
      st: type,
      list: true,
      ...(type === 'Z' && { request_type_id: COMPOUNDED }),
    },
  });
  // Without orders the list is missing; anything that isn't the service's own reply is a failure.
  if (typeof data !== 'object' || data === null) throw new Error('The reply can’t be read');
  return readList(data.dd);
}

/** Moves an order to another status. `byUser`: the user says that it was received. Fails when refused. */
export async function changeOrderStatus(id: Numeric, st: Numeric, { byUser = false } = {}) {
  const iu = await getItem('@Saluvia: user_id');
  const body = { iu, id, st, ...(byUser && { st_status: 1 }) };
  const { data } = await MainApi.post('usuario/order-add-status', body);
  return readReply(data);
}

export interface Cancellation {
  messages: ActionMessage[];
  /** 0 for a voucher, 1 for a refund by Pix; left out where there is no choice. */
  st_pix_refund?: number;
  pix?: string | null;
  name?: string | null;
}

/** Why an order is cancelled or refused. */
export type ActionMessage = { id: number; tx_note: string | null };

/** Asks once; the answer says whether it was done. */
export async function requestCancellation(
  id: Numeric,
  { messages, st_pix_refund, pix, name }: Cancellation,
): Promise<{ st?: Numeric; ms?: string }> {
  const iu = Number(await getItem('@Saluvia: user_id'));
  const { data } = await MainApi.delete('/user/order', {
    data: {
      iu,
      actions_messages: { user_id: iu, messages },
      id,
      st_pix_refund,
      pix_refund_key: pix || null,
      nm_holder_pix_refund_key: name || null,
    },
  });
  return data ?? {};
}

type ChangeReply = { success?: boolean; message?: { title?: string; description?: string } };

/** Turns a change by the pharmacy down. */
export async function refuseOrderChange(
  requestId: Numeric,
  actionMessages: ActionMessage[],
  note: string,
): Promise<ChangeReply> {
  const userId = String(await getItem('@Saluvia: user_id'));
  const order = { userId, actionMessages, note, descriptionAccept: '', stAccept: '0' };
  const { data } = await DrugstoreApi.post('partner/order-request-change', { requestId, order });
  return data ?? {};
}

/** The last ten orders of compounded medicines; none when they can't be loaded. */
export async function getManipulatedOrders(userId: Numeric | null): Promise<Order[]> {
  const params = { iu: userId, request_type_id: COMPOUNDED, pg: 1, tpg: 10 };
  try {
    return readList((await MainApi.get('/usuario/order', { params })).data?.dd);
  } catch (error) {
    reportError('Erro em listar lista de pedidos manipulados', error);
    return [];
  }
}

/** The orders service's answer to a new order. */
export interface OrderReply {
  data?: { requestId?: Numeric; store_open?: Numeric } | null;
  errors?: { error?: string }[] | OrderRefusal | null;
  message?: { description?: string } | null;
}

export interface OrderRefusal {
  error?: string;
  /** Monthly limits, of products that the company pays. */
  rule?: { nm: string; quantity_limit: Numeric; exceeded_limit?: Flag }[];
}

/** Unlike other writes an order can be sent again, since the service knows it by its mark. */
const orderTimeoutMs = 60_000;

/** Sends an order. A failure doesn't say that there is none. */
export async function postOrder(order: object): Promise<OrderReply> {
  return (await ScqApi.post('pedido', order, { timeout: orderTimeoutMs })).data ?? {};
}

/** Tells the support that a purchase can't be sent. */
export const reportBrokenPurchase = async (purchase: object) =>
  MainApi.post('/usuario/ajuda', {
    nm: 'Erro na compra',
    em: `Usuário: ${await getItem('@Saluvia: user_id')}`,
    cel: '',
    msg: JSON.stringify(purchase),
  });

/** What is still sold of an order, by the partner and in the state. Fails without an answer. */
export async function fetchItemsToBuyAgain(id: number, pid: number | undefined, uf: string | undefined) {
  const [iu, is] = await Promise.all([getItem('@Saluvia: user_id'), getItem('@Saluvia: id_store')]);
  const params = { iu, id, pid, is, uf };
  const { data } = await MainApi.get('/userv2/order-items-now-v2', { params });
  const items = readReply<OrderedItem[] | null>(data) ?? [];
  return { items, isComplete: Number(data.qtd) === Number(data.qtd_ok) };
}
