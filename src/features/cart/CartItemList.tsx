import { useRef } from 'react';
import { tracker } from '../../services/tracking';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { subsidyShares } from '../../store/cartRules/subsidy';
import type { CartItem } from '../../types/cart';
import type { GiftProduct } from '../../types/coupons';
import { isOn } from '../../utils/amounts';
import { CartItemRow } from './shared/CartItemRow';

/** The second tap of a double tap may land on the trash that has just taken the place of another control. */
const DOUBLE_TAP_MS = 500;

/** The lines of the cart, followed by the gifts that its coupon adds. */
export function CartItemList({ cartData, gifts }: { cartData: CartItem[]; gifts: GiftProduct[] }) {
  const dispatch = useAppDispatch();
  const cart = useAppSelector(state => state.cart);
  const isDependent = useAppSelector(state => isOn(state.user.st_dependent));
  const productSubsidy = cart.totalSubsidyValue - cart.deliverySubsidyValue;
  const shares = subsidyShares(cartData, productSubsidy, cart.coupon, isDependent);
  const partner_id = cart.sections[cart.sectionIndexCart]?.partner_id;
  const lastStep = useRef(0);

  return [...cartData, ...gifts].map((item, index) => {
    const step = (change: (index: number) => { type: string }, event: string) => () => {
      const isDoubleTap = Date.now() - lastStep.current < DOUBLE_TAP_MS;
      if (isDoubleTap && change === CartActions.onRemove) return;
      lastStep.current = Date.now();
      dispatch(change(index));
      tracker(event, { item_id: item.ean, value: item.vl, partner_id });
    };
    return (
      <CartItemRow
        // A gift may be one of the products that are being bought.
        key={index < cartData.length ? item.ia : `gift ${index}`}
        item={item}
        index={index}
        subsidy={shares[index]}
        onAdd={step(CartActions.onAdd, 'add_product')}
        onSubstract={step(CartActions.onSubstract, 'subtract_product')}
        onRemove={step(CartActions.onRemove, 'remove_product')}
      />
    );
  });
}
