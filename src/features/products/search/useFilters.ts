/*
 * Combines the search choices from two parts of the store with a local sort order into one
 * `filters` object, which `useSearch` takes as the question to ask. The setters dispatch to the
 * store, and the new values come back through the selectors. Only the sort order is state of the
 * calling component, so it is gone when that unmounts.
 */
import { useMemo, useState } from 'react';
import type { SearchFilters } from '../../../services/productSearch';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as SearchActions } from '../../../store/promotionsSearch';

/** The search's filters and sort order. The filters are kept in the store, because other screens set them, too. */
export function useFilters(isTreatment: boolean) {
  const dispatch = useAppDispatch();
  const [sortOrder, setSortOrder] = useState(0);
  const term = useAppSelector(({ promotionsSearch }) => promotionsSearch.searchTerm);
  const aisle = useAppSelector(({ promotionsSearch }) => promotionsSearch.selectedCorridor);
  const express = useAppSelector(({ promotionsSearch }) => promotionsSearch.expressDelivery);
  const bestSellers = useAppSelector(({ promotionsSearch }) => promotionsSearch.bestSellers);
  const promotions = useAppSelector(({ promotionsSearch }) => promotionsSearch.promotions);
  const sponsor = useAppSelector(({ cart }) => cart.sponsor);

  const aisleId = aisle?.id ?? null;
  const sponsorId = sponsor?.id ?? null;
  // `useSearch` compares this object by reference, so it must stay the same until a value changes;
  // a new one on each render would reload the products each time. Ids stand in for the aisle and
  // the sponsor, so that replacing either by an equal object changes nothing.
  const filters: SearchFilters = useMemo(
    () => ({ term, aisleId, sponsorId, sortOrder, express, bestSellers, promotions, isTreatment }),
    [term, aisleId, sponsorId, sortOrder, express, bestSellers, promotions, isTreatment],
  );

  const setTerm = (text: string) => dispatch(SearchActions.setSearchTerm(text));
  const setAisle = (chosen: typeof aisle) => dispatch(SearchActions.setCorridor(chosen));
  // Has to reset everything that `hasAny` looks at, or the list would still count as filtered
  // afterwards. Values that are already clear are not dispatched again.
  const clearAll = () => {
    if (sponsor) dispatch(CartActions.setSponsor(null));
    if (express) dispatch(SearchActions.setExpressDelivery(0));
    if (bestSellers) dispatch(SearchActions.setBestSellers(0));
    if (promotions) dispatch(SearchActions.setPromotions(0));
    if (term) setTerm('');
    if (aisle) setAisle(null);
    setSortOrder(0);
  };
  return {
    filters,
    aisle,
    sponsor,
    /** Whether anything narrows or orders the list. */
    hasAny: Boolean(sponsor || express || bestSellers || promotions || term || aisle || sortOrder),
    setTerm,
    setAisle,
    setSortOrder,
    // The store keeps these switches as 0 or 1. The next value comes from the last render, so two
    // calls before a new render send the same one.
    toggleExpress: () => dispatch(SearchActions.setExpressDelivery(express ? 0 : 1)),
    toggleBestSellers: () => dispatch(SearchActions.setBestSellers(bestSellers ? 0 : 1)),
    togglePromotions: () => dispatch(SearchActions.setPromotions(promotions ? 0 : 1)),
    clearAll,
    /** Searches for a chosen name, and resets the order, the aisle and fast delivery, which belong to the previous search. */
    selectName: (name: string) => {
      // The sponsor, best sellers and promotions stay, and narrow the search for the name, too.
      setSortOrder(0);
      if (aisle) setAisle(null);
      if (express) dispatch(SearchActions.setExpressDelivery(0));
      setTerm(name);
    },
  };
}

export type Filters = ReturnType<typeof useFilters>;
