import { getItem } from '../platform/keyValueStore';
import type { DeliveryChoice } from '../types/delivery';
import type { StoreInfo } from '../types/store';
import type { Numeric } from '../types/values';
import { MainApi } from './clients';
import { readRecords, withLists } from './replies';
import { getUserId } from './userData';

/** The id of the partner's store that delivers to the place; `undefined` if none does. */
export async function fetchDeliveringStore(
  userId: string,
  partnerId: number,
  { lat, lng }: DeliveryChoice,
): Promise<number | undefined> {
  // The service wants the text "null" from users without a company.
  const ic = String(await getItem('@Saluvia: user_ic'));
  const params = { pg: 1, tp: 'd', pid: partnerId, tpg: 999999, iu: userId, lat, lng, ic };
  const { data } = await MainApi.get('/beneficio/get-stores-from-request-v2', { params });
  return readRecords<{ id: number }>(data)[0]?.id;
}

/** A store's settings, with the user's benefit balances there. */
export async function fetchStoreInfo(storeId: Numeric | null): Promise<StoreInfo> {
  const params = { is: storeId, iu: await getUserId() };
  const { data } = await MainApi.get('/partner/store-info', { params });
  const [store] = readRecords<StoreInfo>(data);
  if (!store) throw new Error('The store is not known');
  // The cart waits for the settings of this very store.
  return { ...withLists(store, 'tx_juros', 'tx_service'), id: store.id ?? Number(storeId) };
}
