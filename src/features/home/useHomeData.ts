import { useEffect, useEffectEvent, useState } from 'react';
import { getItem, removeItem } from '../../platform/keyValueStore';
import { getBanners } from '../../services/banners';
import { reportError } from '../../services/errorReport';
import {
  fetchCpfPermission,
  fetchHomeProducts,
  fetchLockerOrder,
  type HomeProducts,
} from '../../services/home';
import { getLastOrders } from '../../services/orders';
import { pause } from '../../services/session';
import { endStart } from '../../services/startRequests';
import { store, useAppDispatch } from '../../store';
import { Creators as AppActions } from '../../store/app';
import { Creators as CartActions } from '../../store/cart';
import { Creators as RefundActions } from '../../store/refund';
import type { Banner, LatestOrder } from '../../types/home';
import { isOn } from '../../utils/amounts';
import { openInTab } from '../../utils/openInTab';
import { useNavigation } from '../../utils/useNavigation';

const report = (name: string) => (cause: Error) => reportError(name, cause);

/** The longest wait for the home's top. What loads later moves the tiles, possibly just when the user presses one. */
const TOP_WAIT_MS = 500;

/**
 * Loads the home's data in parallel after each build; each request handles its own failure. `built` is the current build, see
 * `useHomeBuild`.
 */
export function useHomeData(built: object | undefined, loadCoupons: () => Promise<void>) {
  const dispatch = useAppDispatch();
  const openLockerOrder = useLockerOrder();
  const [products, setProducts] = useState<HomeProducts>({});
  const [lastOrders, setLastOrders] = useState<LatestOrder[]>([]);
  const [banners, setBanners] = useState<Banner[]>([]);
  const [readyFor, setReadyFor] = useState<object>();

  const load = useEffectEvent((isWanted: () => boolean) => {
    const { user, cart, persistedCart } = store.getState();
    const ifWanted =
      <Value>(set: (value: Value) => void) =>
      (value: Value) => {
        if (isWanted()) set(value);
      };

    openLockerOrder();
    setLastOrders([]);
    const orders = getLastOrders().then(ifWanted(setLastOrders), () => undefined);
    fetchCpfPermission(user.id)
      .then(accepted => {
        // Keeps the user's own answer, if it was given during this request by adding a product with a laboratory discount.
        const isAsBefore = store.getState().cart.cpfPermissions === cart.cpfPermissions;
        if (accepted !== undefined && isAsBefore) dispatch(CartActions.setCpfPermissions(isOn(accepted)));
      })
      .catch(() => undefined);
    if (isOn(user.ic) && persistedCart.delivery) {
      // Removes the products of the previous place, which may have other prices.
      setProducts({});
      fetchHomeProducts(user, { delivery: persistedCart.delivery, sections: cart.sections })
        .then(ifWanted(setProducts))
        .catch(report('Erro na chamada de itens expressos e bestSellers'));
    }
    dispatch(RefundActions.fetchRefundPeople());
    setBanners([]);
    const ownBanners = getBanners(cart.sections.map(({ partner_id }) => partner_id)).then(
      ifWanted(setBanners),
    );

    const top = Promise.allSettled([orders, ownBanners, loadCoupons()]);
    Promise.race([top, pause(TOP_WAIT_MS)]).then(() => {
      ifWanted(setReadyFor)(built);
      endStart().catch(() => undefined);
    });
  });

  useEffect(() => {
    if (!built) return;
    let isWanted = true;
    load(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [built]);

  return { products, lastOrders, banners, isTopReady: Boolean(built) && readyFor === built };
}

/** Once per start: opens an order that is waiting in a smart locker, or the wallet if a refund needs the user's attention. */
function useLockerOrder() {
  const navigation = useNavigation();
  return async () => {
    const { app, user } = store.getState();
    if (!app.openNotifications) return;
    store.dispatch(AppActions.setOpenNotifications(false));
    try {
      const orderId = await fetchLockerOrder(user.id);
      // Set if a push message has already opened its order.
      const isOpen = await getItem('@Saluvia: purchase_notification');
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
