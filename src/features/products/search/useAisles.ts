import { useEffect, useState } from 'react';
import { listGroup } from '../../../services/productSearch';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import type { Corridor } from '../../../types/catalogue';

/** The aisles of the section in use. They are loaded when they are to be shown; the list is empty if that fails. */
export function useAisles() {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(state => state.promotionsSearch.showsAisles);
  const section = useAppSelector(({ cart }) => cart.sections[cart.sectionIndex]);
  const [aisles, setAisles] = useState<Corridor[]>();

  useEffect(() => {
    if (!isShown) return;
    let isNewest = true;
    setAisles(undefined);
    listGroup(section?.partner_id, 1, section?.id).then(found => {
      if (!isNewest) return;
      // Stores the aisles' names for the home.
      dispatch(SearchActions.getCategories(found));
      setAisles(found);
    });
    return () => {
      isNewest = false;
    };
  }, [isShown, section, dispatch]);

  return { isShown, aisles, show: (isWanted: boolean) => dispatch(SearchActions.showAisles(isWanted)) };
}
