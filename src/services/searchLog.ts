import { platformName } from '../platform/device';
import { getItem } from '../platform/keyValueStore';
import type { DeliveryChoice } from '../types/delivery';
import type { Numeric } from '../types/values';
import { MainApi } from './clients';
import { getUserId } from './userData';

/**
 * The user, phone and position for the marketplace's logs of viewed products and prices: seven fields in one text. It
 * holds the push token and a position, so keep it out of error reports.
 */
export async function getLogHeader(
  userId: Numeric | null,
  place: { lat?: Numeric | null; lng?: Numeric | null },
): Promise<string> {
  const platform = platformName === 'ios' ? 2 : 1;
  const pushToken = await getItem('@Saluvia: push_notificaion');
  return [platform, 2, pushToken, userId, Number(place.lat), Number(place.lng), 'imei']
    .map(String)
    .join('.@.');
}

async function logLookUp(
  origin: 'detail' | 'purchase',
  userId: Numeric | null,
  id: number,
  pid: number | undefined,
  place: DeliveryChoice | null,
) {
  const logHeader = await getLogHeader(userId, place ?? {});
  const uf = place?.uf ?? null;
  await MainApi.post('/medicamento/gravar-log-consulta-apresentacao', { uf, id, origin, pid, logHeader });
}

/** Logs that a partner's product was put into the cart. */
export const logPurchase = async (id: number, pid: number | undefined, place: DeliveryChoice) =>
  logLookUp('purchase', await getUserId(), id, pid, place);

/** Logs that the page of a product was opened. */
export const logView = (
  userId: number | undefined,
  id: number,
  pid: number | undefined,
  place: DeliveryChoice | null,
) => logLookUp('detail', userId ?? '', id, pid, place);
