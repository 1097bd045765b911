import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '../../../store';
import { samePlace } from '../../../utils/samePlace';

/**
 * Calls `leave` after the user has chosen another delivery place, because the screen's products and prices are for the old
 * one. Waits until the screen is in front again, so that the cart stays open if the place was chosen there.
 */
export function useNewPlace(leave: () => void) {
  const place = useAppSelector(state => state.persistedCart.delivery);
  const [first] = useState(place);
  const mustLeave = useIsFocused() && !samePlace(first, place);
  const act = useEffectEvent(leave);
  useEffect(() => {
    if (mustLeave) act();
  }, [mustLeave]);
}
