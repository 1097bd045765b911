import { getItem } from '../platform/keyValueStore';
import type { OrderedItem } from '../types/cart';
import type { LatestOrder } from '../types/home';
import type { Order } from '../types/orders';
import type { Flag, Numeric } from '../types/values';
import { MainApi, ScqApi } from './clients';
import { ErrorHandling } from './errorReport';
import { readReply } from './replies';

/** What the user bought last. Fails without an answer. */
export async function getLastOrders(): Promise<LatestOrder[]> {
  const params = { user_id: await getItem('@Saluvia: user_id') };
  const { data } = await ScqApi.get('get-latest-orders', { params });
  if (!data.success) throw new Error('Success false');
  return data.data;
}

const COMPOUNDED = 7;

/** The last ten orders of compounded medicines; none when they can't be loaded. */
export async function getManipulatedOrders(userId: Numeric | null): Promise<Order[]> {
  const params = { iu: userId, request_type_id: COMPOUNDED, pg: 1, tpg: 10 };
  try {
    return (await MainApi.get('/usuario/order', { params })).data.dd ?? [];
  } catch (error) {
    ErrorHandling('Erro em listar lista de pedidos manipulados', error, error);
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

/** Sends an order. A failure doesn't say that there is none. */
export const postOrder = async (order: object): Promise<OrderReply> =>
  (await ScqApi.post('pedido', order)).data ?? {};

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
