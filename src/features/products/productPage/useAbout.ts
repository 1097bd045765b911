/*
 * Gathers what the main product tab needs into one object: the product with its effective status,
 * prices, favourite state and handlers. The status is worked out first, and the other hooks and
 * the returned handlers then use that medicine rather than the raw record.
 */
import { useMemo } from 'react';
import { withEffectiveStatus } from '../../../store/cartRules/productStatus';
import { isOn } from '../../../utils/amounts';
import { useAddToCart } from '../shared/useAddToCart';
import { useNewPlace } from '../shared/useNewPlace';
import type { PageProps } from './Description';
import { useFavorite } from './useFavorite';
import { useNearbyPrices } from './useNearbyPrices';
import { useProductActions } from './useProductActions';
import { useProductLog } from './useProductLog';
import type { Viewer } from './useViewer';

export function useAbout({ medicine: record, navigation, route }: PageProps, viewer: Viewer) {
  const { partner_id, request_type_id, tags, fromProm, medicineList, medicine: found } = route.params ?? {};
  // Memoised, so the hooks below get the same object until the record itself changes.
  const medicine = useMemo(() => withEffectiveStatus(record), [record]);
  const partner = partner_id ?? 0;
  // A company or a truthy fromProm is enough; the result also tells useNearbyPrices whether nearby
  // prices are wanted.
  const isSubscriber = viewer.hasCompany || isOn(fromProm);

  const bestPrice = useNearbyPrices(medicine.id, !isSubscriber);
  const [favorite, setFavorite] = useFavorite(medicine, partner);
  const actions = useProductActions(medicine, navigation, request_type_id);
  // May be undefined; onBuy is then undefined too, which removes the buy button.
  const add = useAddToCart(medicine.partner_id);
  useProductLog(medicine, partner, viewer.userId);
  // Leaves this product page first, if possible, so that it doesn't stay in the stack beneath the
  // search screen.
  useNewPlace(() => {
    if (navigation.canGoBack()) navigation.goBack();
    navigation.navigate('Search', { screen: 'UserMyDrugsItems' });
  });

  return {
    ...{ medicine, tags, isSubscriber, bestPrice, favorite, setFavorite },
    ...actions,
    onBuy: add && (() => add(medicine)),
    // Users without a company can share a product with a leaflet only if it has a single presentation.
    canShare: isSubscriber || !medicine.bl || (medicineList ?? found ?? []).length <= 1,
    // No such screen exists, so this does nothing.
    reportPrice: () => navigation.navigate('SendPrice' as string, { medicine }),
  };
}
