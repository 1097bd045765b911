import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators } from '../../store/saluClube';
import { resolveClubLocation } from './place';

/** The club's place. A screen that uses this forgets the chosen one when it opens, and when deliveries go elsewhere. */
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
