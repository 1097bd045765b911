import { call, put, select } from 'redux-saga/effects';
import { fetchBookingCoupons, fetchCoupons } from '../services/activeCoupons';
import { getUserId } from '../services/userData';
import type { Coupon } from '../types/coupons';
import { Creators as CartActions } from './cart';
import { type CouponKind, couponNow, kindOf } from './cartRules/couponChoice';
import { couponSlots } from './couponSlots';
import type { RootState } from './rootReducer';

/** Updates the chosen coupon of each kind to the list of active coupons. */
export function* checkCoupons({ payload: { active, kinds } }: ReturnType<typeof CartActions.checkCoupons>) {
  for (const kind of kinds) {
    const { chosen, choose } = couponSlots[kind];
    const before: Coupon | null = yield select(chosen);
    const ofKind = active.filter(coupon => kindOf(coupon) === kind);
    const now = couponNow(kind, before, ofKind);
    // Every response holds new records, and storing an equal one would draw the screens again.
    if (JSON.stringify(now) !== JSON.stringify(before)) yield put(choose(now));
  }
}

/** Checks whether the chosen coupon is still active; if the check fails, the choice stays. */
export function* validateCoupon() {
  const userId: string | null = yield call(getUserId);
  if (!userId) return;
  try {
    const { cart }: RootState = yield select();
    const partnerId = cart.sections[cart.sectionIndex]?.partner_id;
    const active: Coupon[] | undefined = yield call(fetchCoupons, {
      isActive: true,
      destination: 'V',
      partnerId,
    });
    if (active) yield put(CartActions.checkCoupons(active, ['V']));
  } catch {
    // The choice stays.
  }
}

const bookingCheck = (kind: Exclude<CouponKind, 'V'>) =>
  function* () {
    try {
      const userId: string | null = yield call(getUserId);
      if (!userId) return;
      const active: Coupon[] = yield call(fetchBookingCoupons, userId, kind);
      yield put(CartActions.checkCoupons(active, [kind]));
    } catch {
      // The choice stays.
    }
  };

export const validateAppointmentCoupon = bookingCheck('C');
export const validateExamCoupon = bookingCheck('E');
export const validateVaccineCoupon = bookingCheck('I');
