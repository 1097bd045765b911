import type { AxiosResponse } from 'axios';
import { setItem } from '../platform/keyValueStore';
import type { ProductDetail } from '../types/catalogue';
import type { DeliveryChoice } from '../types/delivery';
import type { Numeric } from '../types/values';
import { MainApi } from './clients';
import { geoLocation } from './position';
import { withParts } from './productQuery';
import { readList, requireList } from './replies';
import { getLogHeader } from './searchLog';
import { inSession } from './session';
import { getUserData, getUserId } from './userData';

/** Stores the current user's id, which logs contain, and their position. */
async function refreshUserAndPosition() {
  const user = await inSession(getUserData());
  if (user?.id) await setItem('@Saluvia: user_id', String(user.id));
  const { lat, lng } = await inSession(geoLocation());
  await setItem('@Saluvia: latitude', String(lat));
  await setItem('@Saluvia: longitude', String(lng));
}

/** A presentation at the partner, followed by its other offers. */
export async function fetchPresentation(
  id: Numeric,
  partnerId: Numeric | null | undefined,
  place: DeliveryChoice,
): Promise<AxiosResponse<{ dd?: ProductDetail[] }>> {
  refreshUserAndPosition().catch(() => undefined);
  const logHeader = await getLogHeader((await getUserId()) || 0, place);
  const params = { pid: partnerId || place.pid || 0, uf: place.uf, id, logHeader };
  const reply = await MainApi.get('medicamento/listarapresentacoesmedicamentosidsaluvia', { params });
  return { ...reply, data: { ...reply.data, dd: readList<ProductDetail>(reply.data?.dd).map(withParts) } };
}

/** The presentations with this bar code, at the partner; an empty list if the catalogue doesn't know the code. */
export async function fetchByBarcode(
  ean: string,
  partnerId: Numeric | null | undefined,
  place: DeliveryChoice,
): Promise<ProductDetail[]> {
  const params = {
    pid: partnerId || place.pid || 0,
    uf: place.uf,
    iu: await getUserId(),
    ean,
  };
  const { data } = await MainApi.get('/medicamento/listarapresentacoesmedicamentoseansaluvia', { params });
  return requireList<ProductDetail>(data?.dd).map(withParts);
}
