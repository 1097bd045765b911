/*
 * Loads the home's data whenever it gets a new `built` object, and returns the part that is kept
 * in local state. Other results go to the store. Answers for local state pass through a check that
 * drops them once a newer build or an unmount has made them stale. The same load also decides, at
 * most once a run, whether to leave the home for a locker order or a refund.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { openInTab } from '../../components/openInTab';
import { getItem, removeItem } from '../../platform/keyValueStore';
import { getBanners } from '../../services/banners';
import { ErrorHandling } from '../../services/errorReport';
import {
  fetchCpfPermission,
  fetchHomeProducts,
  fetchLockerOrder,
  type HomeProducts,
} from '../../services/home';
import { getLastOrders } from '../../services/orders';
import { store, useAppDispatch } from '../../store';
import { Creators as AppActions } from '../../store/app';
import { Creators as CartActions } from '../../store/cart';
import { Creators as RefundActions } from '../../store/refund';
import type { Banner, LatestOrder } from '../../types/home';
import { useNavigation } from '../../types/navigation';
import { isOn } from '../../utils/amounts';

const report = (name: string) => (cause: Error) => ErrorHandling(name, cause.message, cause.stack);

/**
 * What the home loads once it shows, side by side: each load sees to its own failure. `built` stands for the
 * build that it belongs to.
 */
export function useHomeData(built: object | undefined, loadCoupons: () => Promise<void>) {
  const dispatch = useAppDispatch();
  const openLockerOrder = useLockerOrder();
  const [products, setProducts] = useState<HomeProducts>({});
  const [lastOrders, setLastOrders] = useState<LatestOrder[]>([]);
  const [banners, setBanners] = useState<Banner[]>();

  // As an effect event, this sees the latest `loadCoupons` and `openLockerOrder` without their
  // changes starting another load. The store is read once at the start, so later changes to the
  // user or cart don't reload anything by themselves.
  const load = useEffectEvent((isWanted: () => boolean) => {
    const { user, cart, persistedCart } = store.getState();
    const ifWanted =
      <Value>(set: (value: Value) => void) =>
      (value: Value) => {
        if (isWanted()) set(value);
      };

    openLockerOrder();
    // Clears the orders of the previous build. If the request fails, the list simply stays empty.
    setLastOrders([]);
    getLastOrders().then(ifWanted(setLastOrders), () => undefined);
    // An undefined answer leaves the stored permission alone. The result belongs to the store and
    // not to this build, so it isn't held back by `isWanted`.
    fetchCpfPermission(user.id)
      .then(accepted => accepted !== undefined && dispatch(CartActions.setCpfPermissions(isOn(accepted))))
      .catch(() => undefined);
    if (user.ic && persistedCart.delivery) {
      // Empties only the express items, which depend on the delivery address, and keeps the other
      // products on show until the answer replaces the whole object.
      setProducts(known => ({ ...known, fastDelivery: [] }));
      fetchHomeProducts(user, { delivery: persistedCart.delivery, sections: cart.sections })
        .then(ifWanted(setProducts))
        .catch(report('Erro na chamada de itens expressos e bestSellers'));
    }
    loadCoupons();
    dispatch(RefundActions.fetchRefundPeople());
    setBanners(undefined);
    getBanners(
      cart.sections.map(({ partner_id }) => partner_id),
      [],
    ).then(ifWanted(setBanners));
  });

  useEffect(() => {
    if (!built) return;
    // Each run of the effect has its own flag. The cleanup lowers it before the next run begins,
    // so a slow answer to the old build can't overwrite the new one's.
    let isWanted = true;
    load(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [built]);

  return { products, lastOrders, banners };
}

/** Once a run: opens the order that waits in a smart locker, or the wallet with a refund that needs the user. */
function useLockerOrder() {
  const navigation = useNavigation();
  return async () => {
    const { app, user } = store.getState();
    if (!app.openNotifications) return;
    // Lowered before the first await, so that a second load started meanwhile returns at the check
    // above.
    store.dispatch(AppActions.setOpenNotifications(false));
    try {
      const orderId = await fetchLockerOrder(user.id);
      // The push message that opened the application has opened its order already.
      const isOpen = await getItem('@Saluvia: purchase_notification');
      // A refund takes precedence over an order. The last branch runs when there is no order to
      // open or the push message has opened it, and removes the marker so that it can't hold back
      // a later order.
      if (user.refund_request_invalidate_id)
        navigation.navigate('SubsidyMain', store.getState().app.homeInfo.config);
      else if (orderId && !isOpen)
        openInTab(navigation, 'Orders', 'UserDrugstorsStatus', { purchaseId: orderId });
      else await removeItem('@Saluvia: purchase_notification');
    } catch (cause) {
      report('Erro ao pegar info compras')(cause as Error);
    }
  };
}
