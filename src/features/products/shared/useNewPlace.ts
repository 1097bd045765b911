import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '../../../store';
import { samePlace } from '../../../utils/samePlace';

/**
 * Calls `leave` when the user has chosen another delivery place: what the screen shows has no meaning there. It waits
 * until the screen is in front again, so that the cart in which the place was chosen stays open.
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
