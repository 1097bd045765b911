import { useEffect } from 'react';
import { useAfterChange } from '../../../services/changes';
import { fetchPurchaseList, type PurchaseListType } from '../../../services/orders';
import type { AppNavigation } from '../../../types/navigation';
import { useLoad } from '../../../utils/useLoad';
import { useReturn } from '../../../utils/useReturn';
import { ORDERS } from '../shared/changeOrder';

/** A list of orders, reloaded each time its screen is in front again, and after each change of an order. */
export function useMyPurchases(type: PurchaseListType, host: AppNavigation) {
  const { value, hasFailed, isLoading, reload, refresh } = useLoad(() => fetchPurchaseList(type));
  // Not during the first load: the event of the screen's first focus would load the list a second time.
  const isFirst = isLoading && !value;
  useEffect(() => (isFirst ? undefined : host.addListener('focus', reload)), [isFirst, host, reload]);
  useReturn(refresh, host);
  useAfterChange(ORDERS, reload);
  return { purchases: value, hasFailed: hasFailed && !value, isLoading, refresh: reload };
}
