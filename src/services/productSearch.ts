import { getItem } from '../platform/keyValueStore';
import type { Sponsor } from '../types/cart';
import type { Corridor, ProductSummary } from '../types/catalogue';
import type { Section } from '../types/delivery';
import type { Numeric } from '../types/values';
import { getLatestAppVersion } from '../utils/dates';
import { ApiV2, reading, SaluApi } from './clients';
import { reportError } from './errorReport';
import { type Asker, pricedAt, productQuery } from './productQuery';
import { readList, requireList } from './replies';
import { getUserId } from './userData';

export type SearchFilters = {
  term: string;
  aisleId: Numeric | null;
  sponsorId: Numeric | null;
  /** 0 the usual order, 1 cheapest first, 2 dearest first, 3 from A to Z, 4 from Z to A. */
  sortOrder: number;
  express: 0 | 1;
  bestSellers: 0 | 1;
  promotions: 0 | 1;
  /** The search is for a medicine to add to a treatment, not to buy. */
  isTreatment: boolean;
};

/** A term searched before. */
export type PastSearch = { history_product?: string; nome_medicamento?: string };

export type SearchResult = {
  products: ProductSummary[];
  /** Related products, to show if nothing was found. */
  relateds: ProductSummary[];
  historic: PastSearch[];
  /** The company's client id, or 0. Without a company the service can't sort or filter by fast delivery. */
  ic: number;
};

function readResult(
  data: Partial<SearchResult> | undefined,
  historic: unknown,
  partnerId: number | undefined,
  ic: number,
): SearchResult {
  return {
    products: pricedAt(partnerId, requireList(data?.products)),
    relateds: pricedAt(partnerId, readList(data?.relateds)),
    historic: readList(historic),
    ic,
  };
}

async function searchBody(asker: Asker, filters: SearchFilters) {
  return {
    ...(await productQuery(asker)),
    treatment: filters.isTreatment ? 1 : 0,
    products_limit: 100,
    search: filters.term,
    order_by: filters.sortOrder,
    st_delivery_express: filters.express,
    best_sellers: filters.bestSellers,
    st_promotion: filters.promotions,
    history_limit: 10,
    group_cat_id: filters.aisleId,
    sponsor_id: filters.sponsorId,
  };
}

/** The section's products that match the filters. */
export async function searchProducts(asker: Asker, filters: SearchFilters): Promise<SearchResult> {
  const body = await searchBody(asker, filters);
  if (!body.ic) return searchWithoutCompany(asker, filters);
  const [found, past] = await Promise.all([
    SaluApi.post('/products-search', body, reading),
    SaluApi.post('/history-search', body, reading),
  ]);
  if (!past.data) throw new Error('The history reply is empty');
  return readResult(found.data, past.data.history_products, body.partner_id, body.ic);
}

async function searchWithoutCompany(
  { delivery, section }: Asker,
  filters: SearchFilters,
): Promise<SearchResult> {
  const params = {
    partner_id: section?.partner_id,
    group_cat_id: filters.aisleId ?? undefined,
    uf: delivery?.uf,
    lat: delivery?.lat,
    lng: delivery?.lng,
    user_id: await getUserId(),
    ic: String(await getItem('@Saluvia: user_ic')),
    historic_limit: 20,
    device_id: await getItem('@Saluvia: device_id'),
    treatment: filters.isTreatment ? 1 : 0,
    st_purchase: 1,
    related_limit: 20,
    products_limit: 100,
    q: filters.term,
    version: getLatestAppVersion(),
    order_by: filters.sortOrder,
    st_delivery_express: filters.express,
  };
  const { data } = (await ApiV2.get('/products/', { params })).data;
  return readResult(data, data?.historic, section?.partner_id, 0);
}

/** Categories, ingredients and presentations of the found products, by which the service finds related ones. */
export type Relations = { cat_ids: number[]; active_principles: string[]; presentation_ids: number[] };

/** Products related to the found ones. */
export async function fetchRelateds(
  asker: Asker,
  filters: SearchFilters,
  relations: Relations,
): Promise<ProductSummary[]> {
  const body = { ...(await searchBody(asker, filters)), ...relations, related_limit: 20 };
  const { data } = await SaluApi.post('/relateds-search', body, reading);
  return pricedAt(body.partner_id, readList(data?.products));
}

/** Names of products that contain the text. */
export async function suggestNames(
  asker: Asker,
  sponsor: Sponsor | null,
  search: string,
): Promise<PastSearch[]> {
  const query = await productQuery(asker);
  const { partner_id, company_id, section_id, employee_group_id, st_covered_products_only, employee_id } =
    query;
  const { data } = await SaluApi.post(
    '/products-names-v2',
    {
      partner_id,
      company_id,
      products_limit: 10,
      search,
      section_id,
      sponsor_id: sponsor?.id ?? null,
      employee_group_id,
      st_covered_products_only,
      employee_id,
    },
    reading,
  );
  return requireList(data?.data?.names ?? data?.names);
}

/** The aisles of a section; an empty list if they can't be loaded. */
export async function listGroup(
  partnerId: number | undefined,
  st_purchase: number,
  sectionId: Section['id'] = 1,
): Promise<Corridor[]> {
  try {
    const params = {
      partner_id: partnerId,
      section_id: sectionId,
      // Aisles are the same in all states, and the service stores them under this one.
      uf: 'DF',
      st_purchase,
      limit: 100,
      version: getLatestAppVersion(),
    };
    return readList((await ApiV2.get('products/group-categories', { params })).data?.data?.groups);
  } catch (cause) {
    reportError((cause as Error).name, cause);
    return [];
  }
}
