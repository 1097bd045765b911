import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { reportError } from '../../../services/errorReport';
import {
  fetchRelateds,
  type PastSearch,
  type SearchFilters,
  searchProducts,
} from '../../../services/productSearch';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { ProductSummary } from '../../../types/catalogue';
import type { DeliveryChoice, Section } from '../../../types/delivery';
import { samePlace } from '../../../utils/samePlace';
import { useNavigation } from '../../../utils/useNavigation';
import { relationsOf, withReadablePrice } from './searchRules';
import type { Filters } from './useFilters';

type Search = {
  /**
   * "waiting": for the sections of the place, which are being loaded again. "narrowing": after other filters; what
   * was in view but the products stays there.
   */
  status: 'loading' | 'waiting' | 'narrowing' | 'ready' | 'failed';
  place: DeliveryChoice | null;
  products: ProductSummary[];
  /** What goes with the products, or stands in for them when there are none. */
  relateds: ProductSummary[];
  historic: PastSearch[];
  /** Client id of the user's company; 0 without one. */
  ic: number;
};

const nothing: Search = { status: 'loading', place: null, products: [], relateds: [], historic: [], ic: 0 };

type Question = { filters: SearchFilters; section?: Section };

/** The products that answer to the filters, and to them only: a reply to an older question is dropped. */
export function useSearch({ filters, hasAny, clearAll }: Filters) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [search, setSearch] = useState(nothing);
  const place = useAppSelector(state => state.persistedCart.delivery);
  // One by one: the list isn't drawn again for what goes into the cart.
  const sections = useAppSelector(state => state.cart.sections);
  const sectionIndex = useAppSelector(state => state.cart.sectionIndex);
  const loading = useAppSelector(state => state.cart.loading);
  const sectionError = useAppSelector(state => state.cart.sectionError);
  const user = useAppSelector(state => state.user);
  const showsAisles = useAppSelector(state => state.promotionsSearch.showsAisles);

  const section = sections[sectionIndex];
  // The sections of a place just chosen are on their way: those at hand belong to the last one.
  const isOfPlace = (!loading && !sectionError) || (search.place !== null && samePlace(search.place, place));

  const asked = useRef<Question>({ filters });
  const turn = useRef(0);
  const load = useEffectEvent(async () => {
    const last = asked.current;
    if (last.filters === filters && last.section === section) return;
    asked.current = { filters, section };
    const mine = ++turn.current;
    // Sections come anew with every refresh of the fees. The list stays in view, and where it was scrolled to.
    const isSameQuestion = last.filters === filters && last.section?.id === section?.id;
    const isRefresh = isSameQuestion && search.status === 'ready' && samePlace(search.place, place);
    const status = ['ready', 'narrowing'].includes(search.status) ? 'narrowing' : 'loading';
    if (!isRefresh) setSearch(now => ({ ...now, status, place }));
    const asker = { delivery: place, section, user };
    try {
      const result = await searchProducts(asker, filters);
      if (mine !== turn.current) return;
      const products = withReadablePrice(result.products);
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
  /** Another section is another shop: nothing of what was looked for in the last one goes there. */
  const leaveSection = useEffectEvent(() => {
    const isOther = knownSection.current >= 0 && knownSection.current !== sectionIndex;
    knownSection.current = sectionIndex;
    if (!isOther || showsAisles || !hasAny) return false;
    clearAll();
    return true;
  });

  const follow = useEffectEvent(() => {
    // The cleared filters ask again.
    if (leaveSection()) return;
    if (navigation.isFocused() && section && isOfPlace && !showsAisles) load();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these may make it another question
  useEffect(() => follow(), [filters, section, sectionIndex, isOfPlace, showsAisles]);
  // Not `useIsFocused`: whoever turned to another tab would wait until the whole list is drawn again.
  useEffect(() => navigation.addListener('focus', () => follow()), [navigation]);

  const isFailed =
    search.status === 'failed' || (sectionError && !loading && (search.status === 'waiting' || !isOfPlace));
  return {
    ...search,
    isFailed,
    isLoading: !isFailed && (search.status !== 'ready' || !isOfPlace),
    isNarrowing: search.status === 'narrowing' && isOfPlace,
    /** No pharmacy serves the place. */
    isUnserved: sections.length === 0 && !loading && !sectionError,
    /** Which ones serve the place can't be loaded. */
    hasNoSections: sections.length === 0 && sectionError,
    /** Loads the sections, and with them the products. */
    retry: () => {
      setSearch(now => ({ ...now, status: 'waiting' }));
      dispatch(PersistedCartActions.setDelivery(place));
    },
  };
}
