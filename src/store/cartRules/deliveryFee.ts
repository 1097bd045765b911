import type { Coupon } from '../../types/coupons';
import type { DeliveryType } from '../../types/delivery';
import { readAmount, toCents } from '../../utils/amounts';

type Fees = Pick<DeliveryType, 'delivery_fee' | 'vl_min_amount_free_shipping' | 'vl_company_delivery_fee'>;

/** Whether the products reach the type's minimum for a free delivery. */
export function reachesFreeDelivery(type: Fees | null | undefined, cartTotal: number): boolean {
  const minimum = toCents(readAmount(type?.vl_min_amount_free_shipping));
  return minimum > 0 && toCents(cartTotal) >= minimum;
}

/**
 * The delivery fee that the user is charged: 0 if the company pays it, or if the products reach the minimum for a free
 * delivery. `cartTotal` is the products' price before subsidy and checkout coupon.
 */
export function chargedDeliveryFee(type: Fees | null | undefined, cartTotal: number): number {
  if (!type || readAmount(type.vl_company_delivery_fee)) return 0;
  return reachesFreeDelivery(type, cartTotal) ? 0 : Number(readAmount(type.delivery_fee).toFixed(2));
}

/** What a delivery coupon ("E") takes off the charged fee. */
export function deliveryCouponValue(
  coupon: Coupon | null | undefined,
  fee: number,
  cartTotal: number,
): number {
  const applies =
    coupon?.coupon_type === 'E' &&
    coupon.tp_use_coupon === 'A' &&
    !coupon.no_coupon &&
    toCents(cartTotal) >= toCents(readAmount(coupon.min_price));
  return applies ? Math.min(fee, readAmount(coupon.max_price) || fee) : 0;
}

/** The type as it is stored for a user whose company pays every delivery. */
export const paidByCompany = <Type extends DeliveryType>(type: Type): Type => ({
  ...type,
  vl_company_delivery_fee: type.delivery_fee,
  delivery_fee: 0,
});

/** The part of the charged fee that the remaining company subsidy pays, after a delivery coupon has been deducted. */
export function calculateDeliverySubsidy(
  isEnabled: boolean,
  type: Fees | null | undefined,
  remaining: number,
  { cartTotal, coupon }: { cartTotal: number; coupon: Coupon | null },
): number {
  const fee = chargedDeliveryFee(type, cartTotal);
  return isEnabled ? Math.min(fee - deliveryCouponValue(coupon, fee, cartTotal), remaining) : 0;
}
