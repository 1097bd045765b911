import { useCallback, useState } from 'react';
import { fetchActiveCoupons } from '../../services/home';
import { store, useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import type { Coupon } from '../../types/coupons';
import { chooseCoupons, couponsGone, type Destination, deservesNotice } from './couponRules';

const setters: Record<Destination, (coupon: Coupon | null) => { type: string }> = {
  V: CartActions.setCoupon,
  E: CartActions.setExamCoupon,
  I: CartActions.setVaccineCoupon,
  C: CartActions.setAppointmentCoupon,
};

/** Puts the user's active coupons into the carts, and tells what there is to announce of them. */
export function useCoupons() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.user.id);
  const [notice, setNotice] = useState<{ showCoupons: boolean; coupons_qtd: number | null }>({
    showCoupons: false,
    coupons_qtd: 0,
  });

  const loadCoupons = useCallback(async () => {
    const reply = await fetchActiveCoupons(userId).catch(() => null);
    if (!reply) return;
    const { cart } = store.getState();
    const held = {
      V: cart.coupon,
      E: cart.exam_coupon,
      I: cart.vaccine_coupon,
      C: cart.appointment_coupon,
    };
    const coupons = reply.data?.coupons;
    if (!coupons) {
      setNotice(({ showCoupons }) => ({ showCoupons, coupons_qtd: 0 }));
      if (!reply.data) for (const destination of couponsGone(held)) dispatch(setters[destination](null));
      return;
    }
    for (const [destination, coupon] of chooseCoupons(coupons, held)) dispatch(setters[destination](coupon));
    const showCoupons = deservesNotice(coupons);
    setNotice({ showCoupons, coupons_qtd: showCoupons ? coupons.length : null });
  }, [userId, dispatch]);

  return { ...notice, loadCoupons };
}
