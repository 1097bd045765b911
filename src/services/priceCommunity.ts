/*
 * Reads and writes what users share about medicine prices: reported prices, comments, likes and
 * the ranking, along with the lists for choosing a product's dosage and presentation. The reads go
 * through `get`, which tidies the list in `dd`, while likes and comments are sent straight to
 * `MainApi` and return its whole response. The `idpav` of a price ties its comments and likes
 * together.
 */
import type { ProductDetail } from '../types/catalogue';
import type { DeliveryChoice } from '../types/delivery';
import type { NearbyPrice } from '../types/nearbyPrice';
import { readAmount } from '../utils/amounts';
import { MainApi } from './clients';
import { withParts } from './productQuery';
import { readList, withLists } from './replies';
import { getLogHeader } from './searchLog';
import { getUserId } from './userData';

/**
 * Only a reply with `dd` goes through `withLists`; others, such as the order count, are returned
 * unchanged, and may be empty.
 */
async function get(path: string, params: Record<string, unknown>) {
  const { data } = await MainApi.get(path, { params });
  return data?.dd ? withLists(data, 'dd') : data;
}

/**
 * Axios leaves out parameters that are `undefined`, so without a state the request simply has no
 * `uf`.
 */
export const fetchDosages = (uf: string | undefined, nm: string) =>
  get('/medicamento/listarconcentracaomedicamentossaluvia', { uf, nm });

export const fetchPresentations = (uf: string | undefined, nm: string, cc: string) =>
  get('/medicamento/listarformamedicamentossaluvia', { uf, nm, cc });

/**
 * On top of the tidying in `get`, each product's own lists are cleaned by `withParts`. A reply
 * without `dd` is passed on, so callers must expect the list to be missing.
 */
export async function fetchGenerics(uf: string | undefined, id: number): Promise<{ dd?: ProductDetail[] }> {
  const reply = await get('/medicamento/listarapresentacoesgenericossaluvia', { uf, id });
  return reply?.dd ? { ...reply, dd: reply.dd.map(withParts) } : reply;
}

export const fetchRanking = async () =>
  get('/comunidade/rank', { limit: 10000000, pg: 1, tpg: 20, iu: await getUserId() });

/**
 * The user id and the log header are awaited first; if either fails, no request is sent.
 */
export const fetchReportedPrices = async (place: DeliveryChoice) =>
  get('/beneficio/precoaoredor', {
    latitude: place.lat,
    longitude: place.lng,
    uf: place.uf,
    logHeader: await getLogHeader(await getUserId(), place),
    pg: 1,
    tpg: 20,
  });

/** Offers and reported prices of one product around the place. `bestPrice` is 0 if there are none. */
export async function fetchNearbyPrices(
  productId: number,
  place: DeliveryChoice,
): Promise<{ prices: NearbyPrice[]; bestPrice: number }> {
  const { dd, best_price_f } = await get('/beneficio/precoaoredorv2', {
    latitude: place.lat,
    longitude: place.lng,
    ia: productId,
    uf: place.uf,
    logHeader: await getLogHeader(await getUserId(), place),
    versao: 2,
  });
  return { prices: readList(dd), bestPrice: readAmount(best_price_f) };
}

export const fetchComments = (idpav: number) =>
  get('/comunidade/comentarios-preco', { idpav, pg: 1, tpg: 1000 });

export const fetchLikes = (idpav: number) => get('/comunidade/curtidas-preco', { idpav, pg: 1, tpg: 20 });

export const likePrice = async (idpav: number) =>
  MainApi.post('/comunidade/curtir-preco', { idUsuario: await getUserId(), idPrecoAvaliacao: idpav });

/**
 * For a DELETE, axios takes the body from `data` in the config, whereas `post` takes it as the
 * second argument.
 */
export const unlikePrice = async (idpav: number) =>
  MainApi.delete('/comunidade/curtir-preco', {
    data: { idUsuario: await getUserId(), idPrecoAvaliacao: idpav },
  });

export const postComment = (userId: number, idpav: number, comment: string) =>
  MainApi.post('/comunidade/comentario-preco', {
    idUsuario: userId,
    idPrecoAvaliacao: idpav,
    dsComentario: comment,
  });

/**
 * `qtd` is handed on as received, without a check or conversion to a number.
 */
export const fetchOrderCount = async (): Promise<number> =>
  (await get('/user/qtd-order', { iu: await getUserId() })).qtd;
