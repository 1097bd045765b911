import type { Coupon } from '../../../types/coupons';
import { readAmount, roundToCents } from '../../../utils/amounts';

export type QuoteTotal = { total: number; discount: number; couponId: number | null };

/** The coupon's discount on a total that includes the delivery fee. An empty maximum means no limit. */
function discountOf({ coupon_type, coupon_value, max_price }: Coupon, total: number, deliveryFee: number) {
  const value = readAmount(coupon_value);
  const most = readAmount(max_price) || Number.POSITIVE_INFINITY;
  switch (coupon_type) {
    case 'V':
      return value;
    case 'P':
      return Math.min(roundToCents((total * value) / 100), most);
    case 'E':
      return Math.min(deliveryFee, most);
    default:
      return 0;
  }
}

/** A quote's price with the chosen coupon. The coupon's minimum price excludes the delivery fee. */
export function quoteTotal(coupon: Coupon | null, total: number, deliveryFee: number): QuoteTotal {
  const isValid = coupon?.id && total - deliveryFee >= readAmount(coupon.min_price);
  if (!isValid) return { total, discount: 0, couponId: null };
  const discount = discountOf(coupon, total, deliveryFee);
  return { total: Math.max(0, total - discount), discount, couponId: coupon.id ?? null };
}
