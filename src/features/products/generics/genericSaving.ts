import { sellingPrice } from '../../../store/cartRules/sellingPrice';
import type { ProductDetail, ProductSummary } from '../../../types/catalogue';
import { readAmount } from '../../../utils/amounts';

/** `index` is the place of the cheapest generic in the list. */
export type Saving = { discount: number; bestPrice: number; index: number };

const none: Saving = { discount: 0, bestPrice: 0, index: 0 };

/** How much less the cheapest generic on sale costs than the product that it stands in for. */
export function genericSaving(reference: ProductSummary | ProductDetail, generics: ProductSummary[]): Saving {
  if (!sellingPrice(reference)) return none;
  const { preco, custo, pcf } = reference;
  const price = readAmount(preco) || readAmount(custo) || readAmount(pcf);
  const prices = generics.map(generic => (sellingPrice(generic) ? readAmount(generic.preco) : 0) || Infinity);
  const bestPrice = Math.min(...prices);
  return bestPrice < price
    ? { discount: price - bestPrice, bestPrice, index: prices.indexOf(bestPrice) }
    : none;
}
