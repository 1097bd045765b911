import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { reportError } from '../../../services/errorReport';
import {
  fetchRelateds,
  type PastSearch,
  type SearchFilters,
  searchProducts,
} from '../../../services/productSearch';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { ProductSummary } from '../../../types/catalogue';
import type { DeliveryChoice, Section } from '../../../types/delivery';
import { samePlace } from '../../../utils/samePlace';
import { useNavigation } from '../../../utils/useNavigation';
import { buyerOf } from '../shared/useItemPrice';
import { inPriceOrder, relationsOf, withReadablePrice } from './searchRules';
import type { Filters } from './useFilters';

type Search = {
  /**
   * "waiting": the sections of the place are being loaded again. "narrowing": the products are being loaded for new filters,
   * while the rest of the list stays visible.
   */
  status: 'loading' | 'waiting' | 'narrowing' | 'ready' | 'failed';
  place: DeliveryChoice | null;
  products: ProductSummary[];
  /** Related products; without any `products`, suggestions to show instead. */
  relateds: ProductSummary[];
  historic: PastSearch[];
  /** Client id of the user's company; 0 without one. */
  ic: number;
};

const nothing: Search = { status: 'loading', place: null, products: [], relateds: [], historic: [], ic: 0 };

type Question = { filters: SearchFilters; section?: Section };

/** Loads the products for the current filters; late responses for older filters are ignored. */
export function useSearch({ filters, hasAny, clearAll }: Filters) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = useNavigation();
  const [search, setSearch] = useState(nothing);
  const place = useAppSelector(state => state.persistedCart.delivery);
  // Selected one by one, so that the list isn't drawn again when products are added to the cart.
  const sections = useAppSelector(state => state.cart.sections);
  const sectionIndex = useAppSelector(state => state.cart.sectionIndex);
  const loading = useAppSelector(state => state.cart.loading);
  const sectionError = useAppSelector(state => state.cart.sectionError);
  const user = useAppSelector(state => state.user);
  const showsAisles = useAppSelector(state => state.promotionsSearch.showsAisles);

  const section = sections[sectionIndex];
  // False while the sections of a newly chosen place are loading: the current ones belong to the previous place.
  const isOfPlace = (!loading && !sectionError) || (search.place !== null && samePlace(search.place, place));

  const asked = useRef<Question>({ filters });
  const turn = useRef(0);
  const load = useEffectEvent(async () => {
    const last = asked.current;
    if (last.filters === filters && last.section === section) return;
    asked.current = { filters, section };
    const mine = ++turn.current;
    // Updating the fees also replaces the sections. The list then stays visible, with its scroll position.
    const isSameQuestion = last.filters === filters && last.section?.id === section?.id;
    const isRefresh = isSameQuestion && search.status === 'ready' && samePlace(search.place, place);
    const status = ['ready', 'narrowing'].includes(search.status) ? 'narrowing' : 'loading';
    if (!isRefresh) setSearch(now => ({ ...now, status, place }));
    const asker = { delivery: place, section, user };
    try {
      const result = await searchProducts(asker, filters);
      if (mine !== turn.current) return;
      // Sorted once, with the prices of this moment: if the list followed the cart, it would move under the finger.
      const products = inPriceOrder(withReadablePrice(result.products), filters, buyerOf(store.getState()));
      const isRelated = Boolean(result.ic && filters.term && products.length > 0);
      setSearch(now => ({
        ...result,
        status: 'ready',
        place,
        products,
        relateds: products.length === 0 ? result.relateds : isRefresh ? now.relateds : [],
      }));
      if (!isRelated) return;
      const relateds = await fetchRelateds(asker, filters, relationsOf(products)).catch(() => []);
      if (mine === turn.current) setSearch(now => ({ ...now, relateds }));
    } catch (cause) {
      reportError((cause as Error).name, cause);
      if (mine === turn.current && !isRefresh) setSearch(now => ({ ...now, status: 'failed' }));
    }
  });

  const knownSection = useRef(sectionIndex);
  /** Clears the filters when the user has chosen another section; returns whether it did. */
  const leaveSection = useEffectEvent(() => {
    const isOther = knownSection.current >= 0 && knownSection.current !== sectionIndex;
    knownSection.current = sectionIndex;
    if (!isOther || showsAisles || !hasAny) return false;
    clearAll();
    return true;
  });

  const follow = useEffectEvent(() => {
    // Clearing the filters starts this effect again.
    if (leaveSection()) return;
    if (navigation.isFocused() && section && isOfPlace && !showsAisles) load();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these may make it another question
  useEffect(() => follow(), [filters, section, sectionIndex, isOfPlace, showsAisles]);
  // Not `useIsFocused`, which would draw the whole list again, and so delay every change of the tab.
  useEffect(() => navigation.addListener('focus', () => follow()), [navigation]);

  const isFailed =
    search.status === 'failed' || (sectionError && !loading && (search.status === 'waiting' || !isOfPlace));
  return {
    ...search,
    isFailed,
    isLoading: !isFailed && (search.status !== 'ready' || !isOfPlace),
    isNarrowing: search.status === 'narrowing' && isOfPlace,
    /** No pharmacy serves the delivery place. */
    isUnserved: sections.length === 0 && !loading && !sectionError,
    /** The pharmacies that serve the delivery place failed to load. */
    hasNoSections: sections.length === 0 && sectionError,
    /** Loads the sections again, and then the products. */
    retry: () => {
      setSearch(now => ({ ...now, status: 'waiting' }));
      dispatch(PersistedCartActions.setDelivery(place));
    },
  };
}
