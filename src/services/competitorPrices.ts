import type { Numeric } from '../types/values';
import { DrugstoreApi } from './clients';
import { withLists } from './replies';

/** What another pharmacy charges. */
export type CompetitorPrice = {
  id_farma: number;
  no_farma: string;
  /** Null when the pharmacy has no price. */
  vl_preco: Numeric | null;
  /** Its page for the product; the texts "null" and "undefined" stand for none. */
  ds_url_farmacia?: string | null;
};

/** Prices of other pharmacies in the state; `null` if they can't be loaded. */
export async function getDrugstoresPrices(
  ean: string | undefined,
  uf: string | undefined,
): Promise<{ data?: CompetitorPrice[] } | null> {
  try {
    const { data } = await DrugstoreApi.get('store/drugstore-prices', { params: { ean, uf } });
    return data ? withLists(data, 'data') : null;
  } catch {
    return null;
  }
}
