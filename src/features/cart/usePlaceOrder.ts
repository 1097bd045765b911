import { useRef, useState } from 'react';
import { useAppDispatch } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { Creators as StoreActions } from '../../store/store';
import type { AppNavigation } from '../../types/navigation';
import { openInTab } from '../../utils/openInTab';
import { purchaseNow } from './purchaseNow';
import { buy } from './shared/buy';

/** `buy` answers this for an order that the service had already. */
const DUPLICATE = 1;

/** Sends the order, and opens the screen that shows what became of it. */
export function usePlaceOrder(navigation: AppNavigation) {
  const dispatch = useAppDispatch();
  const [isOrdering, setOrdering] = useState(false);
  const hasStarted = useRef(false);

  const placeOrder = async (obs: string) => {
    // The second press of a double tap comes before the first one is drawn.
    if (hasStarted.current) return;
    hasStarted.current = true;
    setOrdering(true);
    let isLeaving = false;
    try {
      const purchase = purchaseNow(obs);
      const orderId = await buy(purchase);
      if (!orderId) return;
      const amounts = {
        total: purchase.totalPrice,
        economy: Number(purchase.total_economy) + Number(purchase.coupomValue),
        subsidyValue: purchase.subsidyValue,
      };
      if (orderId === DUPLICATE) {
        dispatch(CartActions.eraseCard());
        const params = { purchaseId: DUPLICATE, ...amounts };
        navigation.navigate('Orders', { screen: 'UserMyPurchases', params });
      } else {
        openInTab(navigation, 'Orders', 'UserDrugstorsStatus', { purchaseId: orderId, ...amounts });
      }
      isLeaving = true;
      dispatch(StoreActions.fetchStoreInfo());
    } finally {
      // Else the emptied cart would show for a moment.
      if (!isLeaving) {
        hasStarted.current = false;
        setOrdering(false);
      }
    }
  };
  return { isOrdering, placeOrder };
}
