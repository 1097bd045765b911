import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators } from '../../store/saluClube';
import { resolveClubLocation } from './place';

/** The place whose plans are offered. The user's choice is reset when the screen opens or the delivery place changes. */
export function useClubPlace() {
  const dispatch = useAppDispatch();
  const location = useAppSelector(state => state.persistedCart.delivery);
  const selectedLocation = useAppSelector(state => state.saluClube);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new delivery place ends the choice
  useEffect(() => {
    dispatch(Creators.resetSaluClub());
  }, [location, dispatch]);
  return { ...resolveClubLocation(location, selectedLocation), location, selectedLocation };
}
