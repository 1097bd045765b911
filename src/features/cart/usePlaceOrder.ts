import { useState } from 'react';
import { showAlert } from '../../platform/alert';
import { withoutWindows } from '../../platform/windows';
import { useUnderWay } from '../../services/changes';
import { useAppDispatch } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { Creators as StoreActions } from '../../store/store';
import { DUPLICATE } from '../../types/checkout';
import type { AppNavigation } from '../../types/navigation';
import { openInTab } from '../../utils/openInTab';
import { useOneAtATime } from '../../utils/useOneAtATime';
import { purchaseNow } from './purchaseNow';
import { buy, PURCHASE } from './shared/buy';

/** Sends the order, and opens its page once it is made. */
export function usePlaceOrder(navigation: AppNavigation) {
  const dispatch = useAppDispatch();
  const [isRunning, run] = useOneAtATime();
  /** Also covers an order that was sent before the buyer left the cart and opened it again. */
  const phase = useUnderWay(PURCHASE);
  /** Keeps the loading view until the order's page opens. Otherwise the emptied cart would show for a moment. */
  const [isLeaving, setLeaving] = useState(false);

  const openOrder = (purchaseId = DUPLICATE, amounts = {}) =>
    withoutWindows(() => {
      const params = { purchaseId, ...amounts };
      if (purchaseId === DUPLICATE) navigation.navigate('Orders', { screen: 'UserMyPurchases', params });
      else openInTab(navigation, 'Orders', 'UserDrugstorsStatus', params);
    });

  const placeOrder = (obs: string) =>
    run(async () => {
      const purchase = purchaseNow(obs);
      const orderId = await buy({ ...purchase, openOrder });
      // The order has used balance and coupon, or was refused because they have changed.
      dispatch(StoreActions.fetchStoreInfo({ isQuiet: true }));
      dispatch(CartActions.validateCoupon());
      if (!orderId) return;
      const amounts = {
        total: purchase.totalPrice,
        economy: Number(purchase.total_economy) + Number(purchase.coupomValue),
        subsidyValue: purchase.subsidyValue,
      };
      const open = () => openOrder(orderId, amounts);
      if (navigation.isFocused()) {
        setLeaving(true);
        open();
      } else {
        showAlert('Saluvia', 'O seu pedido foi realizado.', [
          { text: 'Ver pedido', onPress: open },
          { text: 'OK' },
        ]);
      }
    });
  return { isOrdering: isRunning || isLeaving || phase !== undefined, phase, placeOrder };
}
