import type { UserCoupon } from './data/coupons';
import { type Handler, success } from './routes';
import type { State } from './state';

const isPast = ({ usage_coupon, isExpired }: UserCoupon) => Boolean(usage_coupon || isExpired);

/** A user's coupons for one destination letter, or for "all". */
const list =
  (past: boolean): Handler =>
  (state, { params }) =>
    success({
      coupons: state.coupons
        .filter(coupon => coupon.user_id === Number(params.user) && isPast(coupon) === past)
        .filter(coupon => params.destination === 'all' || coupon.coupon_destination === params.destination)
        .map(({ user_id: _, isExpired: __, ...coupon }) => coupon),
    });

export const listActiveCoupons = list(false);
/** Used or expired. */
export const listPastCoupons = list(true);

/** Notes that a purchase has used the coupon, if it had one. A standing discount is never used up. */
export function spendCoupon({ coupons }: State, couponId: unknown) {
  const coupon = coupons.find(({ id }) => id === Number(couponId));
  if (coupon?.tp_use_coupon === 'A') coupon.usage_coupon = new Date().toLocaleDateString('pt-BR');
}
