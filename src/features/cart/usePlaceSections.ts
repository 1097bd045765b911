import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import { samePlace } from '../../utils/samePlace';

/**
 * After a change of the place: until its sections are there, the cart has the fees and ways of delivery of the former
 * place, and nobody may order with them.
 */
export function usePlaceSections() {
  const dispatch = useAppDispatch();
  const place = useAppSelector(state => state.persistedCart.delivery);
  const { sectionsPlace, loading } = useAppSelector(state => state.cart);
  const areMissing = place !== null && !samePlace(sectionsPlace, place);
  return {
    areMissing,
    areLoading: areMissing && loading,
    /** Choosing the place again loads them. */
    load: () => dispatch(PersistedCartActions.setDelivery(place)),
  };
}
