import type { Coupon } from '../../types/coupons';
import { isStandingCoupon } from './linePrice';

/** What a coupon is for: products, consultations, exams or vaccines. */
export type CouponKind = 'V' | 'C' | 'E' | 'I';

export const kindOf = ({ coupon_destination: kind }: Coupon): CouponKind =>
  kind === 'V' || kind === 'E' || kind === 'I' ? kind : 'C';

/**
 * The coupon to use, given all active ones of its kind. The user's choice stays while it is active, and so does the choice
 * to use none. Otherwise a standing coupon is taken, or else the one in use, or else the first. Only a standing coupon
 * replaces a booking's coupon that has expired.
 */
export function couponNow(kind: CouponKind, chosen: Coupon | null, active: Coupon[]): Coupon | null {
  if (active.length === 0) return null;
  if (chosen?.no_coupon) return chosen;
  // The terms of the chosen coupon may have changed since it was stored.
  const latest = chosen && active.find(({ id }) => id === chosen.id);
  if (latest && chosen.isUsersChoice) return { ...latest, isUsersChoice: true };
  return active.filter(isStandingCoupon).at(-1) ?? latest ?? (chosen && kind !== 'V' ? null : active[0]);
}
