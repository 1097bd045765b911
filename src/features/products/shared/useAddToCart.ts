import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { withEffectiveStatus } from '../../../store/cartRules/productStatus';
import type { CardProduct } from './productCardRules';
import { sectionOf } from './sectionOf';

/**
 * Returns a function that adds a product to the cart, at the partner whose price the screen shows. If another section is in
 * use by now, it selects the partner's section again; the cart then warns about products of two sections. Returns undefined
 * if the partner doesn't serve the delivery place.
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
