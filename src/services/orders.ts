import { getItem } from '../platform/keyValueStore';
import type { LatestOrder } from '../types/home';
import type { Order } from '../types/orders';
import type { Numeric } from '../types/values';
import { MainApi, ScqApi } from './clients';
import { ErrorHandling } from './errorReport';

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
