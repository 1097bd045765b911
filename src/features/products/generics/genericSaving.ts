import { type Buyer, itemPrice } from '../../../store/cartRules/itemPrice';
import { sellingPrice } from '../../../store/cartRules/sellingPrice';
import type { ProductDetail, ProductSummary } from '../../../types/catalogue';
import { readAmount } from '../../../utils/amounts';

/** `bestPrice` and `index`: the pharmacy's price of the cheapest generic, and its place in the list. */
export type Saving = { discount: number; bestPrice: number; index: number };

const none: Saving = { discount: 0, bestPrice: 0, index: 0 };

/**
 * How much less the buyer pays for the cheapest generic than for the product that it stands in for. What the company
 * or a laboratory takes off either of them counts: the dearer one may be the cheaper one for this buyer.
 */
export function genericSaving(
  reference: ProductSummary | ProductDetail,
  generics: ProductSummary[],
  buyer: Buyer,
): Saving {
  const priceOf = (product: ProductSummary | ProductDetail) =>
    (sellingPrice(product) && itemPrice(product, buyer).price) || Number.POSITIVE_INFINITY;
  const price = priceOf(reference);
  const prices = generics.map(priceOf);
  const lowest = Math.min(...prices);
  if (!Number.isFinite(price) || lowest >= price) return none;
  const index = prices.indexOf(lowest);
  return { discount: price - lowest, bestPrice: readAmount(generics[index].preco), index };
}
