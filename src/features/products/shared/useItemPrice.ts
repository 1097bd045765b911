import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import { type RootState, useAppSelector } from '../../../store';
import { type Buyer, installments, itemPrice, type PricedProduct } from '../../../store/cartRules/itemPrice';
import { readAmount, toCents } from '../../../utils/amounts';

/** The user's data that prices depend on. */
export function buyerOf({ cart, store, user, app }: RootState): Buyer {
  // Leaves out the delivery's part, because the balance pays for products first.
  const subsidyInCart = cart.totalSubsidyValue - cart.deliverySubsidyValue;
  const isUsedUp = toCents(readAmount(store.vl_refund_free)) <= toCents(subsidyInCart);
  return {
    consent: cart.cpfPermissions,
    coupon: cart.coupon,
    freeBalance: store.vl_refund_free,
    subsidyInCart,
    st_dependent: user.st_dependent,
    refund_limit_reached: app.messages.refund_limit_reached && isUsedUp,
  };
}

export const useBuyer = () => useAppSelector(buyerOf, shallowEqual);

/** The price shown for a product everywhere but in the cart. */
export function useItemPrice({ item }: { item: PricedProduct }) {
  const buyer = useBuyer();
  const store = useAppSelector(state => state.store);
  return useMemo(() => {
    const shown = itemPrice(item, buyer);
    return { ...shown, ...installments(shown.price, store) };
  }, [item, buyer, store]);
}
