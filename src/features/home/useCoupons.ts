import { useCallback, useState } from 'react';
import { fetchActiveCoupons } from '../../services/home';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { isStandingCoupon } from '../../store/cartRules/linePrice';

/** Loads the active coupons, updates the chosen ones, and returns whether and how many coupons the home announces. */
export function useCoupons() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.user.id);
  const [notice, setNotice] = useState<{ showCoupons: boolean; coupons_qtd: number | null }>({
    showCoupons: false,
    coupons_qtd: 0,
  });

  const loadCoupons = useCallback(async () => {
    const coupons = await fetchActiveCoupons(userId).catch(() => 'failed' as const);
    if (coupons === 'failed') return;
    if (!coupons) return setNotice(now => ({ ...now, coupons_qtd: 0 }));
    dispatch(CartActions.checkCoupons(coupons));
    // Standing coupons, and those with a banner of their own, need no notice.
    const showCoupons = coupons.some(coupon => !coupon.banner_url && !isStandingCoupon(coupon));
    const coupons_qtd = showCoupons ? coupons.length : null;
    // Keeps the same object if nothing has changed, so that returning to the home doesn't draw it again.
    setNotice(now => (now.coupons_qtd === coupons_qtd ? now : { showCoupons, coupons_qtd }));
  }, [userId, dispatch]);

  return { ...notice, loadCoupons };
}
