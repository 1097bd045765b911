import { type Buyer, itemPrice } from '../../../store/cartRules/itemPrice';
import { sellingPrice } from '../../../store/cartRules/sellingPrice';
import type { ProductDetail, ProductSummary } from '../../../types/catalogue';
import { readAmount } from '../../../utils/amounts';

/** `bestPrice` is the pharmacy's price of the cheapest generic, `index` its position in the list. */
export type Saving = { discount: number; bestPrice: number; index: number };

const none: Saving = { discount: 0, bestPrice: 0, index: 0 };

/**
 * How much the buyer saves with the cheapest generic instead of the reference product. Subsidies and laboratory discounts are
 * deducted from both prices first, since with them the reference may be the cheaper one.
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
