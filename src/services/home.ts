import { getItem, setItem } from '../platform/keyValueStore';
import type { ProductSummary } from '../types/catalogue';
import type { DeliveryChoice, Section } from '../types/delivery';
import type { HomeInfo, MenuSection } from '../types/home';
import type { UserRecord } from '../types/user';
import type { Flag, Numeric } from '../types/values';
import { getLatestAppVersion } from '../utils/dates';
import { readCoupons } from './activeCoupons';
import { ApiV2, MainApi, reading, SaluApi, SvqApi } from './clients';
import { readNews } from './featureNews';
import { fetchOrderCount } from './priceCommunity';
import { withParts } from './productQuery';
import { readList, withLists } from './replies';
import { getDeviceID, getUserId } from './userData';

type Place = { delivery: DeliveryChoice; sections: Section[] };

const readTiles = (section?: MenuSection) => section && withLists(section, 'items');

const readMenu = ({ config, ...menu }: HomeInfo): HomeInfo => ({
  ...menu,
  body_1: readTiles(menu.body_1),
  body_2: readTiles(menu.body_2),
  body_3: readTiles(menu.body_3),
  config: config && {
    ...withLists(config, 'popups', 'requests_evaluation'),
    messages_modal: readNews(config.messages_modal),
  },
});

/** The home's tiles, popups and questions. `store` is the store that serves an address; `null` if none does. */
export async function fetchMainMenu(
  userId: number,
  { delivery, sections }: Place,
  store: Numeric | null,
): Promise<HomeInfo> {
  const place =
    // The service identifies an address by its store, and expects -1 as `address_id`.
    delivery.type === 'pickUp' ? { store_id: delivery.id } : { address_id: -1, store_id: store };
  const params = { iu: userId, ver: getLatestAppVersion(), pid: sections[0]?.partner_id ?? 0, ...place };
  return readMenu((await MainApi.get('/user/main-menu', { params })).data);
}

export type HomeProducts = {
  fastDelivery?: ProductSummary[];
  bestSeller?: ProductSummary[];
  promotion?: ProductSummary[];
};

const readProducts = (list: unknown) => readList<ProductSummary>(list).map(withParts);

const number = (value: unknown) => Number(value) || 0;

export async function fetchHomeProducts(
  user: UserRecord,
  { delivery, sections }: Place,
): Promise<HomeProducts> {
  const { data } = await SaluApi.post(
    '/home-info',
    {
      partner_id: sections[0]?.partner_id ?? number(delivery.pid),
      company_id: number(user.admcomp?.[0]?.compid),
      uf: delivery.uf || 'SP',
      lat: number(delivery.lat),
      lng: number(delivery.lng),
      user_id: user.id,
      ic: user.ic,
      st_promotion: 0,
      device_id: number(await getDeviceID()),
      treatment: 0,
      products_limit: 10,
      search: '',
      categories_id: null,
      version: getLatestAppVersion(),
      order_by: 0,
      section_id: 1,
      group_cat_id: null,
      st_buy: number(user.st_buy),
      employee_group_id: user.employee_group_id ?? 0,
      st_covered_products_only: user.st_covered_products_only ?? 0,
      employee_id: user.employee_id ?? 0,
    },
    reading,
  );
  return {
    fastDelivery: readProducts(data.fastDelivery),
    bestSeller: readProducts(data.bestSeller),
    promotion: readProducts(data.promotion),
  };
}

/** The user's coupons of every kind. */
export const fetchActiveCoupons = async (userId: number) =>
  readCoupons((await SvqApi.get(`active/${userId}/all/1`)).data);

/** The id of the order that waits for the user in a smart locker. */
export async function fetchLockerOrder(userId: number): Promise<number | undefined> {
  const { data } = await ApiV2.get('/suppliers/request-on-locker/', { params: { user_id: userId } });
  return data?.data?.request?.request_id;
}

/** Whether laboratories may get the user's CPF for their discounts; `undefined` if the user wasn't asked yet. */
export async function fetchCpfPermission(userId: number): Promise<Flag | undefined> {
  const { data } = await ApiV2.get('users/', { params: { user_id: userId } });
  return data?.data?.terms?.[4]?.st_accept;
}

/** How many orders the user has made. Stored until the sign-out, to save a request each time the home opens. */
export async function getQtdOrder(userId: number): Promise<number> {
  const key = `@Saluvia: purchase_qtd_${userId}`;
  const known = await getItem(key);
  if (known) return Number.parseInt(known, 10);
  try {
    const count = await fetchOrderCount();
    setItem(key, String(count)).catch(() => undefined);
    return count;
  } catch {
    return 0;
  }
}

export const savePhone = async (nu_phone: string) =>
  ApiV2.post('/users/phone', { user_id: await getUserId(), nu_phone });
