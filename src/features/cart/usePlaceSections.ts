import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import { Creators as SearchActions } from '../../store/promotionsSearch';
import { samePlace } from '../../utils/samePlace';

/**
 * Tells whether the sections, the store and its settings are loaded for the chosen delivery place. Until then the cart has
 * the fees, delivery types, balances and store of the previous place, or none at all, and can't be ordered.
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
  // The store is loaded after the sections, and its settings after the store.
  const isStoreComing = hasSections && !sectionError && (hasStore ? !settings.error : !noStore);
  return {
    areMissing,
    areLoading: areMissing && (loading || isStoreComing),
    /** Loads everything again, by choosing the same place again. */
    load: () => {
      dispatch(SearchActions.setNoStores(false));
      dispatch(PersistedCartActions.setDelivery(place));
    },
  };
}
