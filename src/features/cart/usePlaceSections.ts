import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import { samePlace } from '../../utils/samePlace';

/**
 * After a change of the place: until its sections and its store are there, the cart has the fees, ways of delivery
 * and store of the former place, and nobody may order with them.
 */
export function usePlaceSections() {
  const dispatch = useAppDispatch();
  const place = useAppSelector(state => state.persistedCart.delivery);
  const sectionsPlace = useAppSelector(state => state.cart.sectionsPlace);
  const loading = useAppSelector(state => state.cart.loading);
  const sectionError = useAppSelector(state => state.cart.sectionError);
  const { storePlace, noStore } = useAppSelector(state => state.promotionsSearch);
  const hasSections = samePlace(sectionsPlace, place);
  const hasStore = noStore || samePlace(storePlace, place);
  const areMissing = place !== null && !(hasSections && hasStore);
  return {
    areMissing,
    // The store is looked for as soon as the sections have come.
    areLoading: areMissing && (loading || (hasSections && !sectionError)),
    /** Choosing the place again loads them. */
    load: () => dispatch(PersistedCartActions.setDelivery(place)),
  };
}
