/*
 * Gathers the buyer's side of a price from the store, has `itemPrice` work out what the product
 * costs this buyer, and derives the instalments from that price. Cart totals are corrected first,
 * because they can outlast the cart they belong to.
 */
import { useMemo } from 'react';
import { useAppSelector } from '../store';
import { installments, itemPrice, type PricedProduct } from '../store/cartRules/itemPrice';
import { readAmount } from '../utils/amounts';

/** What a product shows as its price, wherever it is shown outside the cart. */
export function useItemPrice({ item }: { item: PricedProduct }) {
  const consent = useAppSelector(state => state.cart.cpfPermissions);
  const coupon = useAppSelector(state => state.cart.coupon);
  // Selects a boolean, so a change in the cart's lines redraws the product only when the cart
  // becomes empty or stops being so.
  const isCartEmpty = useAppSelector(state => state.cart.cart.length === 0);
  const takenByCart = useAppSelector(state => state.cart.totalSubsidyValue);
  const store = useAppSelector(state => state.store);
  const st_dependent = useAppSelector(state => state.user.st_dependent);
  const limitMessage = useAppSelector(state => state.app.messages.refund_limit_reached);

  const freeBalance = store.vl_refund_free;
  // An emptied cart leaves its totals and its message until the next pricing.
  const isLeftOver = isCartEmpty && readAmount(freeBalance) > 0;
  const subsidyInCart = isCartEmpty ? 0 : takenByCart;
  // With an empty cart and no free balance the message stays, as the limit is then really used up.
  const refund_limit_reached = limitMessage && !isLeftOver;

  return useMemo(() => {
    const buyer = { consent, coupon, freeBalance, subsidyInCart, st_dependent, refund_limit_reached };
    const shown = itemPrice(item, buyer);
    // Instalments build on the buyer's price, not on the product's own, so this order is needed.
    return { ...shown, ...installments(shown.price, store) };
  }, [item, consent, coupon, freeBalance, subsidyInCart, st_dependent, refund_limit_reached, store]);
}
