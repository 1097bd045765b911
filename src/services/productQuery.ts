import { getItem } from '../platform/keyValueStore';
import type { ProductDetail, ProductSummary } from '../types/catalogue';
import type { DeliveryChoice, Section } from '../types/delivery';
import type { UserRecord } from '../types/user';
import type { Numeric } from '../types/values';
import { getLatestAppVersion } from '../utils/dates';
import { readList, withLists } from './replies';
import { getUserId } from './userData';

/** The user, place and pharmacy for which products are requested. */
export type Asker = {
  delivery: DeliveryChoice | null;
  /** Missing while no pharmacy serves the place. */
  section?: Section;
  user: Partial<UserRecord>;
};

const integer = (value: Numeric | null | undefined) => Number.parseInt(String(value), 10) || 0;
const decimal = (value: Numeric | null | undefined) => Number.parseFloat(String(value)) || 0;
const stored = async (key: string) => integer(await getItem(`@Saluvia: ${key}`));

/** The fields that all requests for lists of products share. Callers add or overwrite the term, filters and limits. */
export async function productQuery({ delivery, section, user }: Asker) {
  return {
    partner_id: section?.partner_id ?? 0,
    company_id: await stored('user_company'),
    uf: delivery?.uf || 'SP',
    lat: decimal(delivery?.lat),
    lng: decimal(delivery?.lng),
    user_id: integer(await getUserId()),
    ic: await stored('user_ic'),
    st_promotion: 0,
    device_id: await stored('device_id'),
    treatment: 0,
    version: getLatestAppVersion(),
    order_by: 0,
    categories_id: null,
    st_delivery_express: 0,
    section_id: section?.id ?? 1,
    group_cat_id: null,
    employee_group_id: user.employee_group_id || 0,
    st_covered_products_only: user.st_covered_products_only || 0,
    employee_id: user.employee_id || 0,
    st_buy: await stored('st_buy'),
  };
}

/** Removes bad entries from a product's lists of pictures, tags and discounts. */
export function withParts<Product extends ProductSummary | ProductDetail>(product: Product): Product {
  // `json_pbm`, the discounts, may be a text instead of a list.
  const { json_pbm } = product;
  return {
    ...withLists(product, 'foto_url', 'tags'),
    ...(Array.isArray(json_pbm) && { json_pbm: readList(json_pbm) }),
  };
}

/** Adds the pharmacy that the prices are from, since another one may be chosen while the products are shown. */
export const pricedAt = (partner_id: number | undefined, products: ProductSummary[]): ProductSummary[] =>
  products.map(product => ({ ...withParts(product), partner_id }));
