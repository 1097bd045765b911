import { useMemo } from 'react';
import { useAppSelector } from '../../../store';
import { type Buyer, installments, itemPrice, type PricedProduct } from '../../../store/cartRules/itemPrice';
import { readAmount, toCents } from '../../../utils/amounts';

/** What the user's own prices depend on. */
export function useBuyer(): Buyer {
  const consent = useAppSelector(state => state.cart.cpfPermissions);
  const coupon = useAppSelector(state => state.cart.coupon);
  // Products take from the balance before the delivery does.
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

/** What a product shows as its price, wherever it is shown outside the cart. */
export function useItemPrice({ item }: { item: PricedProduct }) {
  const buyer = useBuyer();
  const store = useAppSelector(state => state.store);
  return useMemo(() => {
    const shown = itemPrice(item, buyer);
    return { ...shown, ...installments(shown.price, store) };
  }, [item, buyer, store]);
}
