import { useMemo } from 'react';
import { useAppSelector } from '../../../store';
import { type Buyer, installments, itemPrice, type PricedProduct } from '../../../store/cartRules/itemPrice';
import { readAmount, toCents } from '../../../utils/amounts';

/** The user's data that prices depend on. */
export function useBuyer(): Buyer {
  const consent = useAppSelector(state => state.cart.cpfPermissions);
  const coupon = useAppSelector(state => state.cart.coupon);
  // Leaves out the delivery's part, because the balance pays for products first.
  const subsidyInCart = useAppSelector(({ cart }) => cart.totalSubsidyValue - cart.deliverySubsidyValue);
  const freeBalance = useAppSelector(state => state.store.vl_refund_free);
  const st_dependent = useAppSelector(state => state.user.st_dependent);
  const limitMessage = useAppSelector(state => state.app.messages.refund_limit_reached);

  const isUsedUp = toCents(readAmount(freeBalance)) <= toCents(subsidyInCart);
  const refund_limit_reached = limitMessage && isUsedUp;
  return useMemo(
    () => ({ consent, coupon, freeBalance, subsidyInCart, st_dependent, refund_limit_reached }),
    [consent, coupon, freeBalance, subsidyInCart, st_dependent, refund_limit_reached],
  );
}

/** The price shown for a product everywhere but in the cart. */
export function useItemPrice({ item }: { item: PricedProduct }) {
  const buyer = useBuyer();
  const store = useAppSelector(state => state.store);
  return useMemo(() => {
    const shown = itemPrice(item, buyer);
    return { ...shown, ...installments(shown.price, store) };
  }, [item, buyer, store]);
}
