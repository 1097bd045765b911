import type { Coupon } from '../../types/coupons';
import { isStandingCoupon } from './linePrice';

/** What a coupon is for: products, consultations, exams or vaccines. */
export type CouponKind = 'V' | 'C' | 'E' | 'I';

export const kindOf = ({ coupon_destination: kind }: Coupon): CouponKind =>
  kind === 'V' || kind === 'E' || kind === 'I' ? kind : 'C';

/**
 * The coupon to use, given all active ones of its kind. An active coupon stays chosen, and so does the choice to use none.
 * Otherwise a standing coupon is taken, or else the first one. A booking whose coupon has expired continues without one.
 */
export function couponNow(kind: CouponKind, chosen: Coupon | null, active: Coupon[]): Coupon | null {
  if (active.length === 0) return null;
  const isActive = chosen && (chosen.no_coupon || active.some(({ id }) => id === chosen.id));
  if (isActive) return chosen;
  if (chosen && kind !== 'V') return null;
  return active.filter(isStandingCoupon).at(-1) ?? active[0];
}
