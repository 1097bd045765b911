import type { CartItem } from '../../../types/cart';
import type { GiftProduct } from '../../../types/coupons';
import { readAmount } from '../../../utils/amounts';

/** A line of the cart, or a gift that its coupon adds: only a gift has a `quantity`. */
export type RowItem = CartItem | GiftProduct;

export const isGift = (item: RowItem): item is GiftProduct => 'quantity' in item;

/** What the buyer pays for the row, and the price to strike through: 0 when there is none. */
export function rowPrice(item: RowItem, subsidy: number): { price: number; oldPrice: number } {
  if (isGift(item)) return { price: 0, oldPrice: readAmount(item.vl) * (item.quantity ?? 1) };
  const total = (item.usedValue ?? item.vl) * item.qtd;
  const economy = readAmount(item.vl_economy);
  const before = subsidy > 0 ? total : (item.vl + economy) * item.qtd;
  return { price: total - subsidy, oldPrice: economy > 0 ? before : 0 };
}
