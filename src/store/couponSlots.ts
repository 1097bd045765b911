/*
 * Pairs a selector with an action creator for each coupon kind, so that `checkCoupons` can loop
 * over kinds. Both halves must concern the same coupon, because the effect compares what `chosen`
 * reads before dispatching `choose`.
 */
import type { Coupon } from '../types/coupons';
import { Creators as CartActions } from './cart';
import type { CouponKind } from './cartRules/couponChoice';
import type { RootState } from './rootReducer';

type Slot = {
  chosen: (state: RootState) => Coupon | null;
  choose: (coupon: Coupon | null) => { type: string };
};

/** Where the coupon chosen for each kind of purchase is kept. */
export const couponSlots: Record<CouponKind, Slot> = {
  V: { chosen: ({ cart }) => cart.coupon, choose: CartActions.setCoupon },
  C: { chosen: ({ cart }) => cart.appointment_coupon, choose: CartActions.setAppointmentCoupon },
  E: { chosen: ({ cart }) => cart.exam_coupon, choose: CartActions.setExamCoupon },
  I: { chosen: ({ cart }) => cart.vaccine_coupon, choose: CartActions.setVaccineCoupon },
};
