/*
 * Loads the user's coupons for one query and offers a way to load them again. The cart is read
 * from the store at the moment of loading, not subscribed to, so a cart change alone isn't part of
 * what identifies the query.
 */
import { fetchCoupons } from '../../../services/activeCoupons';
import { store } from '../../../store';
import { isStandingCoupon } from '../../../store/cartRules/linePrice';
import type { Coupon } from '../../../types/coupons';
import { useLoad } from '../../../utils/useLoad';

type Query = { actives?: boolean | number; type?: string; isCompounded?: boolean };

async function load({ actives, type, isCompounded }: Query): Promise<Coupon[]> {
  const { cart } = store.getState();
  // A standing discount can't be combined with any other coupon.
  if (actives && isStandingCoupon(cart.coupon)) return [];
  // Exams, vaccines and consultations are requested without a partner, as are past coupons.
  const isForCart = actives && (!type || type === 'V');
  const coupons =
    (await fetchCoupons({
      isActive: Boolean(actives),
      destination: type,
      partnerId: isForCart ? cart.sections[cart.sectionIndex]?.partner_id : undefined,
    })) ?? [];
  return isCompounded ? coupons.filter(({ coupon_type }) => coupon_type !== 'B') : coupons;
}

/** The user's coupons; a failed refresh keeps the current list. */
export function useCouponList(query: Query) {
  // The joined values, such as "true,E,false", identify the query by content, since callers pass a
  // new object on each render.
  const { value: coupons, isLoading, reload } = useLoad(() => load(query), Object.values(query).join());
  return {
    coupons,
    isLoading: isLoading && !coupons,
    isRefreshing: isLoading,
    refresh: () => {
      reload();
    },
  };
}
