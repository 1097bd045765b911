import { getItem } from '../platform/keyValueStore';
import type { Numeric } from '../types/values';
import { ApiV2, MainApi, reading } from './clients';
import { requireList } from './replies';
import { getDeviceID, getUserData, getUserId } from './userData';

/** A product that the user viewed or saved as a favourite. "-1" stands for a missing strength or form. */
export type SavedProduct = {
  ia: number;
  /** The partner at which it was viewed or saved. */
  pid: number;
  /** DD/MM/YYYY. */
  dt?: string;
  nm: string;
  fab?: string;
  cc?: string;
  fm?: string;
};
export type HistoryEntry = SavedProduct & { id: number };
export type FavoriteEntry = SavedProduct & { lat?: Numeric | null; lng?: Numeric | null };

type Position = { lat?: Numeric | null; lng?: Numeric | null };

const readId = (stored: string | null) => Number.parseInt(stored ?? '', 10) || null;

/** Adds a product to the user's favourites or removes it; fails unless the service confirms it. */
export async function saveFavorite(
  id: Numeric,
  isFavorite: boolean,
  { lat, lng }: Position,
  partnerId?: Numeric,
): Promise<void> {
  const favorite = {
    user_id: readId(await getUserId()),
    lat,
    lng,
    id_apresentacao: id,
    ic_usuario: readId(await getItem('@Saluvia: user_ic')),
    st_ativo: isFavorite ? 1 : 0,
    pid: partnerId,
  };
  const { data } = await ApiV2.post('/favorites/', favorite, reading);
  if (data?.success !== true) throw new Error('The favourite was not saved');
}

/** Adds a product to the history of those that the user viewed. */
export async function saveViewedProduct(id: Numeric, partnerId: Numeric): Promise<void> {
  const idDevice = await getDeviceID();
  const user = await getUserData();
  const params = { pid: partnerId, idUsuario: user?.id ?? 0, ia: id, idDevice };
  await MainApi.post('/historico/inserir', undefined, { params });
}

/** The products that the user viewed, the latest first. */
export async function fetchViewedProducts(): Promise<HistoryEntry[]> {
  const params = { idUsuario: (await getUserData())?.id ?? 0 };
  return requireList((await MainApi.get('/historico/listar', { params })).data?.dd);
}

/** Deletes an entry from the history and returns the remaining ones. */
export async function deleteViewedProduct(id: number): Promise<HistoryEntry[]> {
  const user = await getUserData();
  const params = { idUsuario: user?.id, idHistorico: id, idDevice: user?.iv };
  return requireList((await MainApi.delete('/historico/excluir', { params, ...reading })).data?.dd);
}

export async function fetchFavorites(): Promise<FavoriteEntry[]> {
  const params = { user_id: await getUserId() };
  return requireList((await ApiV2.get('/favorites/', { params })).data?.data?.favorites);
}
