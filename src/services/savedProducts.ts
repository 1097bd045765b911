import { getItem } from '../platform/keyValueStore';
import type { Numeric } from '../types/values';
import { ApiV2, MainApi } from './clients';
import { getDeviceID, getUserData } from './userData';

type Position = { lat?: Numeric | null; lng?: Numeric | null };

const storedId = async (key: string) =>
  Number.parseInt((await getItem(`@Saluvia: ${key}`)) ?? '', 10) || null;

/** Puts a product among the user's favourites or takes it out; fails unless the service says that it did. */
export async function saveFavorite(
  id: Numeric,
  isFavorite: boolean,
  { lat, lng }: Position,
  partnerId?: Numeric,
): Promise<void> {
  const { data } = await ApiV2.post('/favorites/', {
    user_id: await storedId('user_id'),
    lat,
    lng,
    id_apresentacao: id,
    ic_usuario: await storedId('user_ic'),
    st_ativo: isFavorite ? 1 : 0,
    pid: partnerId,
  });
  if (data?.success !== true) throw new Error('The favourite was not saved');
}

/** Notes in the user's history that a product was looked at. */
export async function saveViewedProduct(id: Numeric, partnerId: Numeric): Promise<void> {
  const idDevice = await getDeviceID();
  const user = await getUserData();
  const params = { pid: partnerId, idUsuario: user?.id ?? 0, ia: id, idDevice };
  await MainApi.post('/historico/inserir', undefined, { params });
}
