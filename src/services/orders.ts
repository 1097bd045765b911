import { getItem } from '../platform/keyValueStore';
import type { OrderedItem } from '../types/cart';
import type { LatestOrder } from '../types/home';
import { type CancelReason, type Order, OrderStatus } from '../types/orders';
import type { Flag, Numeric } from '../types/values';
import { MainApi, ScqApi } from './clients';
import { reportError } from './errorReport';
import { readList, readRecords, readReply, requireList, withLists } from './replies';
import { getUserId } from './userData';

/** The user's latest orders. Fails without an answer. */
export async function getLastOrders(): Promise<LatestOrder[]> {
  const params = { user_id: await getUserId() };
  const { data } = await ScqApi.get('get-latest-orders', { params });
  if (!data.success) throw new Error('Success false');
  return requireList<LatestOrder>(data.data).map(order => ({ ...order, items: readList(order.items) }));
}

const readOrders = (list: unknown): Order[] =>
  readList<Order>(list).map(order =>
    withLists(order, 'itens', 'reverse_itens', 'statuses', 'prescriptions', 'delivery_modes'),
  );

/** The order; `undefined` if the reply has no list. Fails if the service knows no such order. */
export async function fetchOrder(id: Numeric): Promise<Order | undefined> {
  const params = { iu: await getUserId(), id };
  const { data } = await MainApi.get('/usuario/order', { params });
  if (!Array.isArray(data?.dd)) return undefined;
  const [order] = readOrders(data.dd);
  if (!order?.id) throw new Error('The service knows no such order');
  return order;
}

/** Like `fetchOrder`, but fails if the reply has no list. */
export async function readOrder(id: Numeric): Promise<Order> {
  const order = await fetchOrder(id);
  if (!order) throw new Error('The reply holds no order');
  return order;
}

/** The reasons that the user can choose from to cancel an order. */
export async function fetchCancelReasons(): Promise<CancelReason[]> {
  const params = { status_id: OrderStatus.cancelled, req_type: 2, tp_action_message: 'client' };
  const { data } = await ScqApi.get('/get-order-messages/', { params });
  return requireList(readReply(data));
}

/** The `request_type_id` of compounded medicines. */
export const COMPOUNDED = 7;

/** A in progress, F finished, Z compounded medicines. */
export type PurchaseListType = 'A' | 'F' | 'Z';

async function askForOrders(type?: PurchaseListType, timeout?: number): Promise<unknown> {
  const { data } = await MainApi.get('/usuario/order', {
    params: {
      iu: await getUserId(),
      pg: 1,
      tpg: 1000,
      st: type,
      list: true,
      ...(type === 'Z' && { request_type_id: COMPOUNDED }),
    },
    timeout,
  });
  return data;
}

/** All orders of the user. Fails on a refusal or an unreadable reply: an order missing here could be placed again. */
export const fetchPurchases = async ({ timeout }: { timeout?: number } = {}) =>
  readOrders(readRecords(await askForOrders(undefined, timeout)));

/** The orders of one list, to show them. Returns all orders in the reply, even if it reports an error. */
export async function fetchPurchaseList(type: PurchaseListType): Promise<Order[]> {
  const reply = await askForOrders(type);
  if (!reply || typeof reply !== 'object') throw new Error('The reply can’t be read');
  return readOrders(requireList((reply as { dd?: unknown }).dd ?? []));
}

/** Moves an order to another status. `byUser`: the user confirms that they received it. Fails if refused. */
export async function changeOrderStatus(id: Numeric, st: Numeric, { byUser = false } = {}) {
  const iu = await getUserId();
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

/** Requests a cancellation once. The reply says whether it was made. */
export async function requestCancellation(
  id: Numeric,
  { messages, st_pix_refund, pix, name }: Cancellation,
): Promise<{ st?: Numeric; ms?: string }> {
  const iu = Number(await getUserId());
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

/** The latest ten orders of compounded medicines; an empty list if they can't be loaded. */
export async function getManipulatedOrders(userId: Numeric | null): Promise<Order[]> {
  const params = { iu: userId, request_type_id: COMPOUNDED, pg: 1, tpg: 10 };
  try {
    return readOrders((await MainApi.get('/usuario/order', { params })).data?.dd);
  } catch (error) {
    reportError('Erro em listar lista de pedidos manipulados', error);
    return [];
  }
}

/** The orders service's answer to a new order. */
export interface OrderReply {
  success?: boolean;
  data?: { requestId?: Numeric; store_open?: Numeric } | null;
  errors?: { error?: string }[] | OrderRefusal | null;
  message?: { description?: string } | null;
}

/** How many units of a product the company pays in a month. */
export type ItemLimit = { nm: string; quantity_limit: Numeric; exceeded_limit?: Flag };

export interface OrderRefusal {
  error?: string;
  rule?: ItemLimit[];
}

/** Shorter than for other changes: an order can be sent again, since the service recognises it by its mark. */
const orderTimeoutMs = 60_000;

/** Sends an order. Even if this fails, the order may have been placed. */
export async function postOrder(order: object): Promise<OrderReply> {
  return (await ScqApi.post('pedido', order, { timeout: orderTimeoutMs })).data ?? {};
}

/** Tells the support that a purchase can't be sent. */
export const reportBrokenPurchase = async (purchase: object) =>
  MainApi.post('/usuario/ajuda', {
    nm: 'Erro na compra',
    em: `Usuário: ${await getUserId()}`,
    cel: '',
    msg: JSON.stringify(purchase),
  });

/** The items of an order that the partner still sells in the state. Fails without an answer. */
export async function fetchItemsToBuyAgain(id: number, pid: number | undefined, uf: string | undefined) {
  const [iu, is] = await Promise.all([getUserId(), getItem('@Saluvia: id_store')]);
  const params = { iu, id, pid, is, uf };
  const { data } = await MainApi.get('/userv2/order-items-now-v2', { params });
  const items = requireList<OrderedItem>(readReply(data) ?? []);
  return { items, isComplete: Number(data.qtd) === Number(data.qtd_ok) };
}
