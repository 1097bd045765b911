import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { paysFeeApart } from '../../store/cartRules/payment';
import { Creators as LocationActions } from '../../store/location';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import { Creators as RefundActions } from '../../store/refund';
import { Creators as StoreActions } from '../../store/store';
import type { AppNavigation } from '../../types/navigation';
import { samePlace } from '../../utils/samePlace';
import { buyAgain } from './buyAgain';
import { beginPurchase } from './shared/sentOrder';

/**
 * Fills the cart when it is opened for an earlier order, and keeps true what the lines were added under. Answers
 * whether the earlier order is still being fetched.
 */
export function useCartUpkeep(orderNow: number | undefined, navigation: AppNavigation): boolean {
  const dispatch = useAppDispatch();
  const [isFetching, setFetching] = useState(orderNow !== undefined);
  const coupon = useAppSelector(state => state.cart.coupon);
  const sectionIndexCart = useAppSelector(state => state.cart.sectionIndexCart);
  const place = useAppSelector(state => state.persistedCart.delivery);
  /** They couldn't be read after their last change: somebody who has left the family could still be chosen. */
  const arePeopleOld = useAppSelector(state => state.refund.error !== null);
  const isFeeApart = useAppSelector(({ user, persistedCart }) => paysFeeApart(user, persistedCart.my_card));

  /** Balances, coupon, delivery, fees and position may have changed since the lines were added. */
  const prepare = useEffectEvent(() => {
    dispatch(StoreActions.fetchStoreInfo());
    dispatch(CartActions.validateCoupon(coupon));
    dispatch(CartActions.verifyDeliveryType());
    dispatch(PersistedCartActions.validateDelivery());
    dispatch(LocationActions.getUserLocation());
    dispatch(CartActions.setSection(sectionIndexCart));
    if (arePeopleOld) dispatch(RefundActions.fetchRefundPeople());
    beginPurchase();
  });
  const open = useEffectEvent(async (isShown: () => boolean) => {
    const isFilled = orderNow === undefined || (await buyAgain(orderNow, isShown));
    if (!isShown()) return;
    if (!isFilled) return navigation.goBack();
    prepare();
    setFetching(false);
  });
  useEffect(() => {
    let isShown = true;
    open(() => isShown);
    return () => {
      isShown = false;
    };
  }, []);

  const lastPlace = useRef(place);
  useEffect(() => {
    // The fees arrive as a new record of the same place: asking again for that would never end.
    if (!samePlace(lastPlace.current, place)) dispatch(PersistedCartActions.validateDelivery());
    lastPlace.current = place;
  }, [place, dispatch]);

  useEffect(() => {
    if (isFeeApart) dispatch(PersistedCartActions.setSubsidyForDelivery(false));
  }, [isFeeApart, dispatch]);

  return isFetching;
}
