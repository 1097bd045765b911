import { useCallback, useEffect, useRef, useState } from 'react';
import { fetchCoupons } from '../../../services/activeCoupons';
import { store } from '../../../store';
import { isStandingCoupon } from '../../../store/cartRules/linePrice';
import type { Coupon } from '../../../types/coupons';

type Query = { actives?: boolean | number; type?: string; isCompounded?: boolean };

async function load({ actives, type, isCompounded }: Query): Promise<Coupon[]> {
  const { cart } = store.getState();
  // A standing discount can't be joined to any other coupon.
  if (actives && isStandingCoupon(cart.coupon)) return [];
  const isForCart = actives && (!type || type === 'V');
  const coupons = await fetchCoupons({
    isActive: Boolean(actives),
    destination: type,
    partnerId: isForCart ? cart.sections[cart.sectionIndex]?.partner_id : undefined,
  });
  return isCompounded ? coupons.filter(({ coupon_type }) => coupon_type !== 'B') : coupons;
}

/** The user's coupons; what a failed refresh would have replaced stays. */
export function useCouponList({ actives, type, isCompounded }: Query) {
  const [coupons, setCoupons] = useState<Coupon[]>();
  const [state, setState] = useState<'loading' | 'refreshing' | 'ready' | 'failed'>('loading');
  const lastLoad = useRef(0);

  const reload = useCallback(async () => {
    const own = ++lastLoad.current;
    const isLast = () => own === lastLoad.current;
    try {
      const loaded = await load({ actives, type, isCompounded });
      if (!isLast()) return;
      setCoupons(loaded);
      setState('ready');
    } catch {
      if (isLast()) setState('failed');
    }
  }, [actives, type, isCompounded]);

  useEffect(() => {
    reload();
    return () => {
      lastLoad.current++;
    };
  }, [reload]);

  return {
    coupons,
    isLoading: !coupons && state !== 'failed',
    isRefreshing: state === 'refreshing',
    refresh: () => {
      setState('refreshing');
      reload();
    },
  };
}
