import { call, put, select } from 'redux-saga/effects';
import { getItem } from '../platform/keyValueStore';
import { fetchBookingCoupons, fetchProductCoupons } from '../services/activeCoupons';
import type { Coupon } from '../types/coupons';
import { Creators as CartActions } from './cart';
import type { RootState } from './rootReducer';

type Check = { payload: { coupon?: Coupon | null } };

/**
 * What the choice becomes now that these coupons are active; undefined to leave it. Without a choice the first one
 * is taken.
 */
export function revalidate(chosen: Coupon | null | undefined, active: Coupon[], instead: Coupon | null) {
  if (active.length === 0) return null;
  if (!chosen) return active[0];
  const isValid = chosen.no_coupon || active.some(({ id }) => id === chosen.id);
  return isValid ? undefined : instead;
}

const productCoupon = (state: RootState) => state.cart.coupon;

/** A coupon that fails to be checked stays, and so does one chosen while its predecessor was checked. */
export function* validateCoupon({ payload }: Check) {
  const userId: string | null = yield call(getItem, '@Saluvia: user_id');
  if (!userId) return;
  try {
    const { cart }: RootState = yield select();
    const partnerId = cart.sections[cart.sectionIndex]?.partner_id;
    const active: Coupon[] = yield call(fetchProductCoupons, userId, partnerId);
    const coupon = revalidate(payload.coupon, active, active[0]);
    const now: Coupon | null = yield select(productCoupon);
    if (coupon !== undefined && now === cart.coupon) yield put(CartActions.setCoupon(coupon));
  } catch {
    // The choice stays.
  }
}

const bookingCheck = (
  destination: 'C' | 'E' | 'I',
  chosen: (state: RootState) => Coupon | null,
  store: (coupon: Coupon | null) => { type: string },
) =>
  function* ({ payload }: Check) {
    try {
      const before: Coupon | null = yield select(chosen);
      const userId: string | null = yield call(getItem, '@Saluvia: user_id');
      const active: Coupon[] = yield call(fetchBookingCoupons, userId ?? '', destination);
      const coupon = revalidate(payload.coupon, active, null);
      const now: Coupon | null = yield select(chosen);
      if (coupon !== undefined && now === before) yield put(store(coupon));
    } catch {
      // The choice stays.
    }
  };

export const validateAppointmentCoupon = bookingCheck(
  'C',
  state => state.cart.appointment_coupon,
  CartActions.setAppointmentCoupon,
);
export const validateExamCoupon = bookingCheck(
  'E',
  state => state.cart.exam_coupon,
  CartActions.setExamCoupon,
);
export const validateVaccineCoupon = bookingCheck(
  'I',
  state => state.cart.vaccine_coupon,
  CartActions.setVaccineCoupon,
);
