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
 * Loads again what the cart's prices and delivery depend on. If the cart was opened to repeat an earlier order (`orderNow`),
 * fills it with that order first, and returns true until this is done.
 */
export function useCartUpkeep(orderNow: number | undefined, navigation: AppNavigation): boolean {
  const dispatch = useAppDispatch();
  const [isFetching, setFetching] = useState(orderNow !== undefined);
  const coupon = useAppSelector(state => state.cart.coupon);
  const sectionIndexCart = useAppSelector(state => state.cart.sectionIndexCart);
  const place = useAppSelector(state => state.persistedCart.delivery);
  /** Loading the family members has failed: the old list may still offer somebody who has left the family. */
  const arePeopleOld = useAppSelector(state => state.refund.error !== null);
  const isFeeApart = useAppSelector(({ user, persistedCart }) => paysFeeApart(user, persistedCart.my_card));

  /** Balances, coupon, delivery, fees and position may have changed since the lines were added. */
  const prepare = useEffectEvent(() => {
    dispatch(StoreActions.fetchStoreInfo());
    dispatch(CartActions.validateCoupon(coupon));
    dispatch(CartActions.verifyDeliveryType());
    dispatch(PersistedCartActions.validateDelivery());
    dispatch(LocationActions.getUserLocation());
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

  useEffect(() => {
    // Another tab may have filled the cart at another pharmacy.
    if (!isFetching) dispatch(CartActions.setSection(sectionIndexCart));
  }, [isFetching, sectionIndexCart, dispatch]);

  const lastPlace = useRef(place);
  useEffect(() => {
    // `validateDelivery` stores the place again, with its fees. Calling it for the same place would never end.
    if (!samePlace(lastPlace.current, place)) dispatch(PersistedCartActions.validateDelivery());
    lastPlace.current = place;
  }, [place, dispatch]);

  useEffect(() => {
    if (isFeeApart) dispatch(PersistedCartActions.setSubsidyForDelivery(false));
  }, [isFeeApart, dispatch]);

  return isFetching;
}
