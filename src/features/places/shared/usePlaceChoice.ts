import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as AppActions } from '../../../store/app';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { DeliveryChoice } from '../../../types/delivery';

/** Returns a function that stores the delivery place that the user has chosen. */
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
 * Runs `reload` whenever the user chooses a delivery place while the screen is open, even the same one again. Watching the
 * stored choice wouldn't do, because updating its fees replaces it, too.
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
