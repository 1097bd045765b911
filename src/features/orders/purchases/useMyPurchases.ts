import { useCallback, useEffect, useRef, useState } from 'react';
import { fetchPurchases, type PurchaseListType } from '../../../services/orders';
import type { AppNavigation } from '../../../types/navigation';
import type { Order } from '../../../types/orders';

/** One list of orders, read again whenever the screen that holds it comes back. */
export function useMyPurchases(type: PurchaseListType, host: AppNavigation) {
  const [purchases, setPurchases] = useState<Order[]>();
  const [hasFailed, setFailed] = useState(false);
  const [isLoading, setLoading] = useState(true);
  const latest = useRef(0);

  const refresh = useCallback(async () => {
    const own = ++latest.current;
    setLoading(true);
    try {
      const found = await fetchPurchases(type);
      if (own === latest.current) setPurchases(found);
    } catch {
      // The rows that are there stay.
      if (own === latest.current) setFailed(true);
    }
    if (own === latest.current) setLoading(false);
  }, [type]);

  const isFirstLoad = useRef(true);
  useEffect(() => {
    const now = latest;
    refresh().then(() => {
      isFirstLoad.current = false;
    });
    return () => {
      now.current++;
    };
  }, [refresh]);
  useEffect(() => host.addListener('focus', () => !isFirstLoad.current && refresh()), [host, refresh]);

  return { purchases, hasFailed: hasFailed && !purchases && !isLoading, isLoading, refresh };
}
