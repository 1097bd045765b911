import { type Handler, success } from './routes';

/** A user's usable coupons for one destination letter, or for "all". */
export const listActiveCoupons: Handler = (state, { params }) =>
  success({
    coupons: state.coupons
      .filter(coupon => coupon.user_id === Number(params.user) && !coupon.isUsed)
      .filter(coupon => params.destination === 'all' || coupon.coupon_destination === params.destination)
      .map(({ user_id: _, isUsed: __, ...coupon }) => coupon),
  });
