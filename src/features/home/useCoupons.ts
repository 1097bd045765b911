import { useCallback, useState } from 'react';
import { fetchActiveCoupons } from '../../services/home';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { isStandingCoupon } from '../../store/cartRules/linePrice';

/** Has the user's active coupons looked at for the carts, and tells what there is to announce of them. */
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
    // Those with a banner of their own, and standing discounts, need no notice.
    const showCoupons = coupons.some(coupon => !coupon.banner_url && !isStandingCoupon(coupon));
    const coupons_qtd = showCoupons ? coupons.length : null;
    // Each return to the home looks again, and mostly finds nothing new to draw.
    setNotice(now => (now.coupons_qtd === coupons_qtd ? now : { showCoupons, coupons_qtd }));
  }, [userId, dispatch]);

  return { ...notice, loadCoupons };
}
