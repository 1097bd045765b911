import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import { Creators as SearchActions } from '../../store/promotionsSearch';
import { samePlace } from '../../utils/samePlace';

/**
 * Until the sections, the store and its settings of the delivery place are there, the cart has the fees, ways of
 * delivery, balances and store of the former place, or none at all, and nobody may order with them.
 */
export function usePlaceSections() {
  const dispatch = useAppDispatch();
  const place = useAppSelector(state => state.persistedCart.delivery);
  const { sectionsPlace, loading, sectionError } = useAppSelector(state => state.cart);
  const { store, storePlace, noStore } = useAppSelector(state => state.promotionsSearch);
  const settings = useAppSelector(state => state.store);
  const hasSections = samePlace(sectionsPlace, place);
  const hasStore = samePlace(storePlace, place);
  const hasSettings = hasStore && Number(settings.id) === Number(store);
  const areMissing = place !== null && !(hasSections && hasSettings);
  // The store is looked for as soon as the sections have come, and then its settings.
  const isStoreComing = hasSections && !sectionError && (hasStore ? !settings.error : !noStore);
  return {
    areMissing,
    areLoading: areMissing && (loading || isStoreComing),
    /** Choosing the place again loads them. */
    load: () => {
      dispatch(SearchActions.setNoStores(false));
      dispatch(PersistedCartActions.setDelivery(place));
    },
  };
}
