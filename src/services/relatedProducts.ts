import type { ProductDetail, ProductSummary } from '../types/catalogue';
import type { Numeric } from '../types/values';
import { MainApi, reading, SaluApi } from './clients';
import { type Asker, pricedAt, productQuery, withParts } from './productQuery';
import { readList, requireList } from './replies';
import { getUserId } from './userData';

/** Equivalents of a product: the same ingredient from other makers. `more` overwrites fields of the usual query. */
export async function fetchGenericEquivalents(
  id: Numeric,
  asker: Asker,
  more: Record<string, unknown> & { partner_id?: number },
): Promise<ProductSummary[]> {
  const query = { ia: id, ...(await productQuery(asker)), ...more };
  const { data } = await SaluApi.post('/relateds-generics', query, reading);
  // An empty text means no products; any other text is a web page, such as a network's sign-in.
  if (typeof data === 'string' && data) throw new Error('The reply can’t be read');
  return pricedAt(query.partner_id, readList(data?.products));
}

export type Relation = 'products-by-category' | 'products-also-bought';

/** Products of the same category, or products that were bought with this one. Partner 0 gives reference prices. */
export async function fetchRelatedProducts(
  relation: Relation,
  id: number,
  partnerId: number,
  uf: string | undefined,
): Promise<ProductDetail[]> {
  const params = { pid: partnerId, uf, iu: await getUserId(), id, limit: 20 };
  const { data } = await MainApi.get(`/medicamento/${relation}`, { params });
  return requireList<ProductDetail>(data?.dd).map(withParts);
}
