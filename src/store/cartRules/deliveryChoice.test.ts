/*
 * Checks which delivery type is chosen for a cart and from what amount delivery becomes free. The
 * table runs `chooseDeliveryType` with carts of different needs while the buyer pays the fee; the
 * last two tests cover the section's own flags and a fee paid by the company.
 */
import type { DeliveryType } from '../../types/delivery';
import { chooseDeliveryType } from './deliveryChoice';

const inStock: DeliveryType = { id: 1, st_delivery_in_stock: 1, product_status_id: 1, delivery_fee: 5 };
const express: DeliveryType = {
  id: 3,
  st_delivery_express: 1,
  st_open: 1,
  product_status_id: 1,
  delivery_fee: 7,
  nu_max_delivery_time: 2,
};
const regular: DeliveryType = { id: 5, product_status_id: 2, delivery_fee: '5.00', st_open: 1 };
const supplier: DeliveryType = { id: 7, product_status_id: 5, delivery_fee: 5 };

/**
 * The fixtures have odd ids, so the free copy gets an unused even one and a case can tell which of
 * the two was chosen.
 */
const free = (type: DeliveryType) => ({ ...type, id: type.id + 1, delivery_fee: 0 });
const freeFrom = (type: DeliveryType, amount: number) => ({ ...type, vl_min_amount_free_shipping: amount });

/**
 * Only the three flags that the choice depends on, as `checkOrder` would report them.
 */
const expressCart = { expressOnly: true, inStockOnly: true, hasVerify5: false };
const inStockCart = { expressOnly: false, inStockOnly: true, hasVerify5: false };
const regularCart = { expressOnly: false, inStockOnly: false, hasVerify5: false };
const supplierCart = { expressOnly: false, inStockOnly: false, hasVerify5: true };

// An id of undefined means that no type was chosen. In the case with minimums of 100 and 150, the
// express type overrides the earlier in-stock one only because the cart is `expressOnly`;
// otherwise it isn't a candidate and 100 stays.
test.each<
  [
    what: string,
    cart: typeof expressCart,
    types: DeliveryType[],
    current: DeliveryType | null,
    id: number | undefined,
    freeDeliveryMin: number,
  ]
>([
  ['only the first in-stock type counts', inStockCart, [inStock, free(inStock)], null, 1, 0],
  ['a free type beats the express one', expressCart, [free(inStock), express], null, 2, 0],
  [
    'an express minimum replaces the earlier one',
    expressCart,
    [freeFrom(inStock, 100), freeFrom(express, 150)],
    null,
    3,
    150,
  ],
  [
    'without an express cart the earlier one holds',
    inStockCart,
    [freeFrom(inStock, 100), freeFrom(express, 150)],
    null,
    1,
    100,
  ],
  ['only the first regular type counts', regularCart, [freeFrom(regular, 100), free(regular)], null, 5, 100],
  [
    'a choice that still fits stays, even if another type is free',
    regularCart,
    [free(regular), regular],
    regular,
    5,
    0,
  ],
  ['an express cart replaces a chosen regular type', expressCart, [regular, express], regular, 3, 0],
  ['a closed express type is ignored', expressCart, [{ ...express, st_open: 0 }, inStock], null, 1, 0],
  ['nothing fits a regular cart', regularCart, [inStock, express], null, undefined, 0],
  ['a regular type stands in for a missing in-stock one', inStockCart, [regular], null, 5, 0],
  ['products at the supplier', supplierCart, [inStock, regular, supplier], regular, 7, 0],
])('%s', (_what, cart, types, current, id, freeDeliveryMin) => {
  const choice = chooseDeliveryType(current, types, cart, false);
  expect(choice.type?.id).toBe(id);
  expect(choice.freeDeliveryMin).toBe(freeDeliveryMin);
});

// The regular cart can use none of the in-stock, express or supplier types, yet all are reported.
// The time is 4, not 2, because it comes from the last open express type.
test('the flags of the section do not depend on the contents of the cart', () => {
  const types = [inStock, express, { ...express, id: 9, nu_max_delivery_time: 4 }, supplier];
  expect(chooseDeliveryType(null, types, regularCart, false)).toMatchObject({
    isExpressEnable: true,
    expressDeliveryTime: 4,
    isSameDayEnable: true,
    isInStockEnable: true,
    verify5Enable: true,
  });
});

// The second call finds the type by id in `types`, where the fee is still "5.00", so the zero fee
// of the first result is never taken for the company's share. The minimum of 100 is reported as 0
// because the buyer pays no fee anyway.
test('choosing a type again does not change the fee that the company pays for the delivery', () => {
  const types = [freeFrom(regular, 100)];
  const first = chooseDeliveryType(null, types, regularCart, true);
  const again = chooseDeliveryType(first.type, types, regularCart, true);
  expect(again.type).toMatchObject({ id: 5, delivery_fee: 0, vl_company_delivery_fee: '5.00' });
  expect(again).toMatchObject({ freeDeliveryMin: 0, freeDelivery: false });
});
