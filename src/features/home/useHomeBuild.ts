import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { setItem } from '../../platform/keyValueStore';
import { fetchMainMenu } from '../../services/home';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as AppActions } from '../../store/app';
import { Creators as CartActions } from '../../store/cart';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import type { Section } from '../../types/delivery';
import type { HomeConfig } from '../../types/home';
import { isOn } from '../../utils/amounts';

/** If loading takes longer, the home counts as failed, so that the user can try again. */
const PATIENCE_MS = 30_000;

/**
 * Loads the main menu, from which the home is built: once the place's sections and store are known, and again whenever the
 * sections change. `onMenu` is called with each menu's config; `built` is a new object for each build.
 */
export function useHomeBuild(onMenu: (config: HomeConfig) => void) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.user.id);
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const sections = useAppSelector(state => state.cart.sections);
  const areSectionsLoading = useAppSelector(state => state.cart.loading);
  const sectionError = useAppSelector(state => state.cart.sectionError);
  const store = useAppSelector(state => state.promotionsSearch.store);
  const isStoreKnown = useAppSelector(state => state.promotionsSearch.noStore) || Boolean(store);

  const [first] = useState(sections);
  const [attempt, setAttempt] = useState(0);
  const [last, setLast] = useState<{ sections: Section[]; attempt: number; isBuilt: boolean }>();
  const result = last?.sections === sections && last.attempt === attempt ? last : undefined;

  /** Loads the sections when the home opens, but only if there are none yet or loading them had failed. */
  const loadSections = useEffectEvent(() => {
    if (!areSectionsLoading && (sectionError || first.length === 0)) {
      dispatch(PersistedCartActions.setDelivery(delivery));
    }
  });
  useEffect(() => loadSections(), []);

  const build = useEffectEvent(async (isWanted: () => boolean) => {
    if (!delivery) return;
    try {
      const menu = await fetchMainMenu(userId, { delivery, sections }, store);
      if (!isWanted()) return;
      if (!menu.config) throw new Error('The main menu has no config');
      if (isOn(menu.config.local_is_valid)) {
        const number = menu.extras?.whatsapp_number;
        if (number) setItem('@Saluvia: whatsapp_number', number).catch(() => undefined);
        onMenu(menu.config);
        dispatch(AppActions.setHomeInfo(menu));
        dispatch(CartActions.getCompoundedDeliveryType());
        setLast({ sections, attempt, isBuilt: true });
      } else {
        // The place is no longer served. Without a place, the user is asked to choose another one.
        dispatch(PersistedCartActions.setDelivery(null));
      }
    } catch {
      if (isWanted()) setLast({ sections, attempt, isBuilt: false });
    }
  });

  const areSectionsKnown =
    !areSectionsLoading && !sectionError && (sections.length > 0 || sections !== first);
  const isDue = areSectionsKnown && isStoreKnown && !result;
  // biome-ignore lint/correctness/useExhaustiveDependencies: new sections or another attempt end the build before
  useEffect(() => {
    if (!isDue) return;
    let isWanted = true;
    build(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [isDue, sections, attempt]);

  const isFailed = !areSectionsLoading && (sectionError || result?.isBuilt === false);
  const isBuilding = !isFailed && (areSectionsLoading || !result);
  const [isOverdue, restartPatience] = usePatience(isBuilding);

  /** Repeats only what failed: the menu, or else the sections. */
  const retry = useCallback(() => {
    restartPatience();
    if (areSectionsKnown && isStoreKnown) setAttempt(count => count + 1);
    else dispatch(PersistedCartActions.setDelivery(delivery));
  }, [areSectionsKnown, isStoreKnown, delivery, dispatch, restartPatience]);

  return {
    built: isBuilding || !result?.isBuilt ? undefined : result,
    isFailed: isFailed || isOverdue,
    retry,
  };
}

/** Returns whether loading has taken longer than `PATIENCE_MS`, and a function that starts this time again. */
function usePatience(isGoingOn: boolean): [boolean, () => void] {
  const [start, setStart] = useState({});
  const [overdue, setOverdue] = useState<object>();
  useEffect(() => {
    if (!isGoingOn) return;
    const timer = setTimeout(() => setOverdue(start), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isGoingOn, start]);
  return [isGoingOn && overdue === start, useCallback(() => setStart({}), [])];
}
