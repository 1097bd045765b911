import { useEffect } from 'react';
import { useAfterChange } from '../../../services/changes';
import { fetchPurchases, type PurchaseListType } from '../../../services/orders';
import type { AppNavigation } from '../../../types/navigation';
import { useLoad } from '../../../utils/useLoad';
import { ORDERS } from '../shared/changeOrder';

/** One list of orders, read again whenever the screen that holds it comes back, or an order was changed. */
export function useMyPurchases(type: PurchaseListType, host: AppNavigation) {
  const { value, hasFailed, isLoading, reload } = useLoad(() => fetchPurchases(type));
  // The host is told of its first focus, too, for which the list loads by itself.
  const isFirst = isLoading && !value;
  useEffect(() => (isFirst ? undefined : host.addListener('focus', reload)), [isFirst, host, reload]);
  useAfterChange(ORDERS, reload);
  return { purchases: value, hasFailed: hasFailed && !value, isLoading, refresh: reload };
}
