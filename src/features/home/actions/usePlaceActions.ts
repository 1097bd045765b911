/*
 * Runs product and order actions at once if sections are loaded, or keeps them in a ref until the
 * effect sees that loading has ended. A ref suits this because storing an action must not cause a
 * render. There is one place for each kind, so a newer product replaces an older waiting one.
 */
import { useCallback, useEffect, useRef } from 'react';
import { store, useAppSelector } from '../../../store';
import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';
import { getId } from '../../products/shared/openProduct';
import { type Navigator, type OrderToRepeat, orderAgain, verifySection } from '../shared/openers';

async function showProduct(navigation: Navigator, id: string, request_type_id?: number) {
  // Without a partner for the request type, the first section's partner is used.
  const partner = verifySection({ request_type_id }) || store.getState().cart.sections[0]?.partner_id;
  const medicine = (await getId(id, 'HistoricSearch', partner)).data?.dd;
  if (medicine?.length) openInTab(navigation, 'Search', 'Description', { medicine, request_type_id });
}

/** Opens products and orders. Both need the place's pharmacy sections, so they wait until these have loaded. */
export function usePlaceActions() {
  const navigation = useNavigation();
  const sections = useAppSelector(state => state.cart.sections);
  const isLoading = useAppSelector(state => state.cart.loading);
  const waiting = useRef<{ product?: () => void; order?: () => void }>({});

  useEffect(() => {
    if (isLoading || sections.length === 0) return;
    const first = waiting.current.product ? 'product' : 'order';
    const run = waiting.current[first];
    // Emptied before the run, so a later change of sections can't open the same thing twice.
    waiting.current[first] = undefined;
    run?.();
  }, [isLoading, sections]);

  const whenReady = useCallback((name: 'product' | 'order', run: () => unknown) => {
    // Reads the store directly, since the values from the last render may be out of date when an
    // action arrives.
    const { cart } = store.getState();
    if (cart.sections.length > 0 && !cart.loading) return run();
    waiting.current[name] = run;
  }, []);

  return {
    openProduct: useCallback(
      (id: string, request_type_id?: number) =>
        whenReady('product', () => showProduct(navigation, id, request_type_id)),
      [navigation, whenReady],
    ),
    repeatOrder: useCallback(
      (order: OrderToRepeat) => whenReady('order', () => orderAgain(navigation, order)),
      [navigation, whenReady],
    ),
  };
}
