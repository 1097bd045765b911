import { memo } from 'react';
import { tracker } from '../../services/tracking';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { subsidyShares } from '../../store/cartRules/subsidy';
import type { CartItem } from '../../types/cart';
import type { GiftProduct } from '../../types/coupons';
import { isOn } from '../../utils/amounts';
import { CartItemRow } from './shared/CartItemRow';
import type { RowItem } from './shared/rowPrice';

/** The lines of the cart, followed by the gifts that its coupon adds. */
export function CartItemList({ cartData, gifts }: { cartData: CartItem[]; gifts: GiftProduct[] }) {
  const cart = useAppSelector(state => state.cart);
  const isDependent = useAppSelector(state => isOn(state.user.st_dependent));
  const productSubsidy = cart.totalSubsidyValue - cart.deliverySubsidyValue;
  const shares = subsidyShares(cartData, productSubsidy, cart.coupon, isDependent);
  return [...cartData, ...gifts].map((item, index) => (
    <Line
      // A gift can have the same `ia` as a product in the cart.
      key={index < cartData.length ? item.ia : `gift ${index}`}
      item={item}
      index={index}
      subsidy={shares[index]}
    />
  ));
}

type Props = {
  item: RowItem;
  index: number;
  subsidy?: number;
};

/** Drawn again only when the line itself has changed: the cart may be long. */
const Line = memo(function Line({ item, index, subsidy }: Props) {
  const dispatch = useAppDispatch();
  const partner_id = useAppSelector(({ cart }) => cart.sections[cart.sectionIndexCart]?.partner_id);
  const step = (change: (index: number) => { type: string }, event: string) => () => {
    dispatch(change(index));
    tracker(event, { item_id: item.ean, value: item.vl, partner_id });
  };
  return (
    <CartItemRow
      item={item}
      index={index}
      subsidy={subsidy}
      onAdd={step(CartActions.onAdd, 'add_product')}
      onSubstract={step(CartActions.onSubstract, 'subtract_product')}
      onRemove={step(CartActions.onRemove, 'remove_product')}
    />
  );
});
