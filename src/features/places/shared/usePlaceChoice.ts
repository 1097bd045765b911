import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { fetchSections } from '../../../services/delivery';
import { type RootState, useAppDispatch, useAppSelector } from '../../../store';
import { Creators as AppActions } from '../../../store/app';
import { serveCart } from '../../../store/cartRules/deliveryChoice';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { DeliveryChoice } from '../../../types/delivery';

/** Sends the orders to the place that the user has just chosen. */
export function useChoosePlace() {
  const dispatch = useAppDispatch();
  return useCallback(
    (place: DeliveryChoice) => {
      dispatch(PersistedCartActions.setDelivery(place));
      dispatch(AppActions.placeChosen());
    },
    [dispatch],
  );
}

/**
 * Tells whether a place with the same main pharmacy would still empty the cart: products of a second pharmacy
 * can't go everywhere where the first one delivers. Only then the service has to be asked; while it doesn't
 * answer, nothing speaks against the place.
 */
export function useLosesCart() {
  const { getState } = useStore<RootState>();
  return (place: DeliveryChoice): false | Promise<boolean> => {
    const { cart, persistedCart } = getState();
    if (!persistedCart.delivery || cart.cart.length === 0 || cart.partner_id === place.pid) return false;
    return fetchSections(place, persistedCart.my_card).then(
      ({ success, data }) => success !== false && !!data && !serveCart(data, cart),
      () => false,
    );
  };
}

/**
 * Runs `reload` whenever the user chooses a delivery place while the screen is open, also the same one again. A
 * change of the stored choice doesn't tell that: it is stored anew with every refresh of its fees.
 */
export function usePlaceChosen(reload: () => void) {
  const choices = useAppSelector(state => state.app.placeChoices);
  const known = useRef(choices);
  const tell = useEffectEvent(reload);
  useEffect(() => {
    if (known.current === choices) return;
    known.current = choices;
    tell();
  }, [choices]);
}
