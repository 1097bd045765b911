import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { reportError } from '../../../services/errorReport';
import { fetchNearbyPrices } from '../../../services/priceCommunity';
import { useAppSelector } from '../../../store';

/**
 * The best price of a product near the delivery place; 0 while none is known. It is loaded whenever the application comes to
 * the front or leaves it; with `atStart` (for users who can't buy here) also when the page opens.
 */
export function useNearbyPrices(productId: number, atStart: boolean): number {
  const place = useAppSelector(state => state.persistedCart.delivery);
  const [bestPrice, setBestPrice] = useState(0);
  /** Number of the latest request, so that an older response doesn't replace a newer one. */
  const newest = useRef(0);

  const load = useEffectEvent(async () => {
    if (!place) return;
    newest.current += 1;
    const turn = newest.current;
    try {
      const found = await fetchNearbyPrices(productId, place);
      if (turn === newest.current) setBestPrice(found.bestPrice);
    } catch (cause) {
      reportError('Erro carregar preços comunidade - Descripiton', cause);
    }
  });

  useEffect(() => {
    if (atStart) load();
    const changes = AppState.addEventListener('change', () => void load());
    return () => changes.remove();
  }, [atStart]);
  return bestPrice;
}
