import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { withEffectiveStatus } from '../../../store/cartRules/productStatus';
import type { CardProduct } from './productCardRules';
import { sectionOf } from './sectionOf';

/**
 * Puts products into the cart at the partner whose prices are on the screen. Another one may have come into use since
 * they were loaded: theirs is chosen again, and the cart asks about products of two. Nothing when the partner doesn't
 * serve the place.
 */
export function useAddToCart(partnerId: number | null | undefined) {
  const dispatch = useAppDispatch();
  const inUse = useAppSelector(({ cart }) => cart.sectionIndex);
  const section = useAppSelector(({ cart }) => sectionOf(cart, partnerId));
  if (section < 0) return undefined;
  return (product: CardProduct) => {
    if (section !== inUse) dispatch(CartActions.setSection(section));
    dispatch(CartActions.addToCart(withEffectiveStatus(product)));
  };
}
