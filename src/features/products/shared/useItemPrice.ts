import { useMemo } from 'react';
import { useAppSelector } from '../../../store';
import { installments, itemPrice, type PricedProduct } from '../../../store/cartRules/itemPrice';
import { readAmount, toCents } from '../../../utils/amounts';

/** What a product shows as its price, wherever it is shown outside the cart. */
export function useItemPrice({ item }: { item: PricedProduct }) {
  const consent = useAppSelector(state => state.cart.cpfPermissions);
  const coupon = useAppSelector(state => state.cart.coupon);
  // Products take from the balance before the delivery does.
  const subsidyInCart = useAppSelector(({ cart }) => cart.totalSubsidyValue - cart.deliverySubsidyValue);
  const store = useAppSelector(state => state.store);
  const st_dependent = useAppSelector(state => state.user.st_dependent);
  const limitMessage = useAppSelector(state => state.app.messages.refund_limit_reached);

  const freeBalance = store.vl_refund_free;
  const isUsedUp = toCents(readAmount(freeBalance)) <= toCents(subsidyInCart);
  const refund_limit_reached = limitMessage && isUsedUp;

  return useMemo(() => {
    const buyer = { consent, coupon, freeBalance, subsidyInCart, st_dependent, refund_limit_reached };
    const shown = itemPrice(item, buyer);
    return { ...shown, ...installments(shown.price, store) };
  }, [item, consent, coupon, freeBalance, subsidyInCart, st_dependent, refund_limit_reached, store]);
}
