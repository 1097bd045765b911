import type { UserCoupon } from './data/coupons';
import { type Handler, success } from './routes';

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
