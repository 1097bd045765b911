import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { reportError } from '../../../services/errorReport';
import { fetchNearbyPrices } from '../../../services/priceCommunity';
import { useAppSelector } from '../../../store';

/**
 * The best price of a product around the delivery place, 0 while none is known. It is asked for anew whenever the
 * application comes to the front or leaves it, at the start only for those who can't buy here.
 */
export function useNearbyPrices(productId: number, atStart: boolean): number {
  const place = useAppSelector(state => state.persistedCart.delivery);
  const [bestPrice, setBestPrice] = useState(0);
  /** Counts the requests: an older answer must not replace a newer one. */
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
