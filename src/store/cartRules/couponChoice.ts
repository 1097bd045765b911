import type { Coupon } from '../../types/coupons';
import { isStandingCoupon } from './linePrice';

/** What a coupon is for: products, consultations, exams or vaccines. */
export type CouponKind = 'V' | 'C' | 'E' | 'I';

export const kindOf = ({ coupon_destination: kind }: Coupon): CouponKind =>
  kind === 'V' || kind === 'E' || kind === 'I' ? kind : 'C';

/**
 * The coupon of a kind now that these are the active ones: a choice stays while it is active, and the choice of none
 * while there are any. Otherwise the first one is taken, or the standing one; only a booking that loses its coupon
 * goes on without.
 */
export function couponNow(kind: CouponKind, chosen: Coupon | null, active: Coupon[]): Coupon | null {
  if (active.length === 0) return null;
  const isActive = chosen && (chosen.no_coupon || active.some(({ id }) => id === chosen.id));
  if (isActive) return chosen;
  if (chosen && kind !== 'V') return null;
  return active.filter(isStandingCoupon).at(-1) ?? active[0];
}
