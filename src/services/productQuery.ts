import { getItem } from '../platform/keyValueStore';
import type { ProductDetail, ProductSummary } from '../types/catalogue';
import type { DeliveryChoice, Section } from '../types/delivery';
import type { UserRecord } from '../types/user';
import type { Numeric } from '../types/values';
import { getLatestAppVersion } from '../utils/dates';
import { readList, withLists } from './replies';
import { getUserId } from './userData';

/** Who asks for products, for which place and at which pharmacy. */
export type Asker = {
  delivery: DeliveryChoice | null;
  /** None while no pharmacy serves the place. */
  section?: Section;
  user: Partial<UserRecord>;
};

const integer = (value: Numeric | null | undefined) => Number.parseInt(String(value), 10) || 0;
const decimal = (value: Numeric | null | undefined) => Number.parseFloat(String(value)) || 0;
const stored = async (key: string) => integer(await getItem(`@Saluvia: ${key}`));

/** What every request for a list of products says. Callers lay their own term, filters and limits over it. */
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

/** A product's pictures, tags and discounts are records, too. */
export function withParts<Product extends ProductSummary | ProductDetail>(product: Product): Product {
  // Discounts may come as text.
  const { json_pbm } = product;
  return {
    ...withLists(product, 'foto_url', 'tags'),
    ...(Array.isArray(json_pbm) && { json_pbm: readList(json_pbm) }),
  };
}

/** Another pharmacy may come into use while products are shown: they keep the one that their prices are from. */
export const pricedAt = (partner_id: number | undefined, products: ProductSummary[]): ProductSummary[] =>
  products.map(product => ({ ...withParts(product), partner_id }));
