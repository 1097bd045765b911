import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { isPayroll } from '../../store/cartRules/payment';
import { Creators as LocationActions } from '../../store/location';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import { Creators as StoreActions } from '../../store/store';
import { isOn } from '../../utils/amounts';
import { samePlace } from '../../utils/samePlace';

/** Keeps true what the lines were added under: balances, coupon, delivery and fees may have changed since. */
export function useCartUpkeep() {
  const dispatch = useAppDispatch();
  const { coupon, sectionIndexCart } = useAppSelector(state => state.cart);
  const { delivery: place, my_card: payment } = useAppSelector(state => state.persistedCart);
  const isFeeApart = useAppSelector(state => isOn(state.user.st_not_payroll_disc_deliv_fee));

  const prepare = useEffectEvent(() => {
    dispatch(StoreActions.fetchStoreInfo());
    dispatch(CartActions.validateCoupon(coupon));
    dispatch(CartActions.verifyDeliveryType());
    dispatch(PersistedCartActions.validateDelivery());
    dispatch(LocationActions.getUserLocation());
    dispatch(CartActions.setSection(sectionIndexCart));
  });
  useEffect(() => prepare(), []);

  const lastPlace = useRef(place);
  useEffect(() => {
    // The fees arrive as a new record of the same place: asking again for that would never end.
    if (!samePlace(lastPlace.current, place)) dispatch(PersistedCartActions.validateDelivery());
    lastPlace.current = place;
  }, [place, dispatch]);

  const paysFeeApart = isFeeApart && isPayroll(payment);
  useEffect(() => {
    if (paysFeeApart) dispatch(PersistedCartActions.setSubsidyForDelivery(false));
  }, [paysFeeApart, dispatch]);
}
