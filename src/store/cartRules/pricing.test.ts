/*
 * Pins the pricing rules from the price of one unit up to the totals of a cart. Two builders
 * supply complete cart lines, so that a case names only the fields it depends on. The tables go
 * through laboratory tiers, percentages, the flags that describe a cart's contents, and the split
 * of a subsidy balance between products and delivery. The last test hands a product subsidy back
 * to the single lines, which have to be priced first.
 */
import type { CartItem } from '../../types/cart';
import type { Coupon } from '../../types/coupons';
import { cartTotals } from './cartTotals';
import { checkOrder } from './checkOrder';
import { offeredTiers } from './labTiers';
import { getPercentage, getValue, type PricedLine, priceLines } from './linePrice';
import { subsidyShares } from './subsidy';

const line = (fields: Partial<CartItem> = {}): CartItem => ({
  id: 1,
  ia: 7001,
  nm: 'Dorfim',
  qtd: 1,
  vl: 30,
  ...fields,
});
/**
 * A line that meets the conditions for a subsidy: refundable, switched on by the buyer, and with a
 * percentage above 0. At the default price it asks for 30 - 12 = 18 per unit.
 */
const subsidised = (fields: Partial<CartItem> = {}) =>
  line({
    st_refund: 1,
    using_st_refund: 1,
    perc_co_payment_purchase: '60',
    preco_discount: 12,
    employee_id: 5,
    ...fields,
  });
/**
 * Has no `max_price`, so it pays the whole delivery fee; the cases below add a maximum or raise
 * the minimum to limit it.
 */
const freeDelivery: Coupon = { tp_use_coupon: 'A', coupon_type: 'E', min_price: '0.00' };
/**
 * Counts as a standing coupon: it lowers the prices and excludes the subsidy, which the totals and
 * the shares below both rely on.
 */
const tenPercentOff: Coupon = { tp_use_coupon: 'B', coupon_value: '10.00' };

const everyQuantity = [
  { q: 1, v: 10 },
  { q: 2, v: 9 },
  { q: 3, v: 8 },
];
/**
 * Leaves out quantities 1 and 3, to show what happens when no tier matches the quantity exactly.
 */
const someQuantities = [
  { q: 2, v: 9 },
  { q: 4, v: 8 },
];

// A quantity beyond the last tier keeps that tier's price, but one that falls into a gap doesn't
// get the tier below: 3 units cost 30 each, not 9. `pbm` is still true then, because it doesn't
// depend on a tier being matched. It is false without consent, without tiers, or while a subsidy
// is in use. Where `vl_origin` is set, it takes the place of `vl` as the price without a tier.
test.each<[what: string, line: Partial<PricedLine>, consent: boolean, value: number, pbm: boolean]>([
  ['first tier', { qtd: 1, json_pbm: everyQuantity }, true, 10, true],
  ['second tier', { qtd: 2, json_pbm: everyQuantity }, true, 9, true],
  ['beyond the last tier', { qtd: 5, json_pbm: everyQuantity }, true, 8, true],
  ['between two tiers', { qtd: 3, json_pbm: someQuantities }, true, 30, true],
  ['a later tier without a price', { qtd: 2, json_pbm: [everyQuantity[0], { q: 2, v: -1 }] }, true, 30, true],
  [
    'an entry that is no tier',
    { qtd: 5, json_pbm: [null as never, ...everyQuantity, null as never] },
    true,
    8,
    true,
  ],
  ['no consent', { qtd: 2, json_pbm: everyQuantity }, false, 30, false],
  ['subsidy in use', { ...subsidised({ qtd: 2 }), json_pbm: everyQuantity }, true, 30, false],
  [
    'subsidy switched off',
    { ...subsidised({ qtd: 2, using_st_refund: 0 }), json_pbm: everyQuantity },
    true,
    9,
    true,
  ],
  ['an empty list of tiers', { json_pbm: [] }, true, 30, false],
  ['a changed order without tiers', { vl_origin: 40 }, true, 30, false],
  ['a changed order between two tiers', { qtd: 3, vl_origin: 40, json_pbm: someQuantities }, true, 40, true],
])('unit price: %s', (_what, fields, consent, value, pbm) => {
  expect(getValue({ ...line(), ...fields }, consent)).toEqual({ value, pbm });
});

// A tier whose price is null is left out of the offer, while the others keep their order.
test.each([
  ['all tiers', everyQuantity, everyQuantity],
  ['none for nothing', [...someQuantities, { q: 6, v: null as never }], someQuantities],
])('the laboratory’s discounts that are offered: %s', (_what, json_pbm, offered) => {
  expect(offeredTiers({ json_pbm })).toEqual(offered);
});

// The result is rounded to cents: 19.99 less 10 % is 17.991, which becomes 17.99. Both arguments
// may be numbers or strings.
test.each([
  [19.99, '10', 17.99],
  ['50.00', 10, 45],
  [0.1, 0, 0.1],
])('%s less %s %% is %d', (amount, percentage, left) => {
  expect(getPercentage(amount, percentage)).toBe(left);
});

test('for an empty cart, all fields with "only" in their name are true', () => {
  expect(checkOrder([], true)).toEqual({
    total: 0,
    economy: 0,
    totalSubsidyValue: 0,
    hasExpress: false,
    expressOnly: true,
    hasInStock: false,
    inStockOnly: true,
    hasVerify5: false,
    hasMedicine: false,
    hasMedicineOnly: true,
    refrigerationNeeded: false,
    hasControlledMedicine: false,
    hasCoverage: false,
    coverageProductsOnly: true,
    hasPbm: false,
    refundProductsValidated: true,
  });
});

// Only the listed fields are compared. Flags from the service appear as 1, '1', true or '0', and
// have to be understood in each form. In the second case 3 units are wanted but 2 are in stock, so
// the line counts by its next status, 5, instead of as express.
test.each<[what: string, lines: Partial<CartItem>[], expected: object]>([
  [
    'an express line without known stock',
    [{ st_delivery_express: '1' }],
    { expressOnly: true, inStockOnly: true },
  ],
  [
    'an express line beyond its stock, with more at the supplier',
    [{ st_delivery_express: 1, qt_real_stock: 2, qtd: 3, next_product_status_id: 5 }],
    { hasExpress: false, expressOnly: false, hasInStock: false, hasVerify5: true },
  ],
  [
    'one line from the shelf and one from the supplier',
    [{ st_delivery_in_stock: true }, { st_delivery_in_stock: '0', product_status_id: 5 }],
    { hasInStock: true, inStockOnly: false, hasVerify5: true, expressOnly: false },
  ],
  [
    'a medicine that needs a prescription and one that is no medicine',
    [{ st_medicamento: 'S', st_receita_obrigatoria: 1 }, { st_medicamento: 'N' }],
    { hasMedicine: true, hasMedicineOnly: false, hasControlledMedicine: true, refrigerationNeeded: false },
  ],
  [
    'a subsidised line without a person',
    [subsidised({ employee_id: null }), {}],
    { refundProductsValidated: false },
  ],
])('contents: %s', (_what, lines, expected) => {
  expect(checkOrder(lines.map(line), true)).toMatchObject(expected);
});

/**
 * Lets the subsidy balance pay the delivery fee as well. Cases that replace `user` without
 * spreading this expect no subsidy for the delivery.
 */
const family = { st_delivery_fee_with_subsidy_balance: 1 };
/**
 * The defaults for each case. `more` is spread over them one level deep, so a case that changes
 * one field of `user` or `deliveryType` has to give the whole object.
 */
const purchase = {
  consent: false,
  coupon: null,
  deliveryType: { id: 1, delivery_fee: '8.00' },
  user: family,
  useSubsidyForDelivery: true,
};

// Products draw on the balance first, and the delivery gets what is left. Two units ask for 2 × 18
// = 36, and the fee of 8 makes 44; with a balance of 20 nothing remains for the fee. A coupon is
// deducted before the subsidy: of a fee of 8 it pays at most 5, so the subsidy adds 3 to 18 and
// makes 21. With a minimum of 31 the coupon doesn't apply to 30, and the subsidy pays all 8.
test.each<
  [
    what: string,
    lines: CartItem[],
    freeBalance: number | string,
    more: object,
    total: number,
    subsidy: number,
    delivery: number,
  ]
>([
  ['the balance covers all', [subsidised({ qtd: 2 })], 100, {}, 60, 44, 8],
  ['the balance caps the products', [subsidised({ qtd: 2 })], '20.00', {}, 60, 20, 0],
  ['the delivery gets the rest', [subsidised({ preco_discount: 15 })], 20, {}, 30, 20, 5],
  [
    'the user keeps the delivery out',
    [subsidised({ preco_discount: 15 })],
    20,
    { useSubsidyForDelivery: false },
    30,
    15,
    0,
  ],
  [
    'the company pays the delivery itself',
    [subsidised()],
    100,
    { user: { ...family, st_company_delivery_fee: 1 } },
    30,
    18,
    0,
  ],
  [
    'the delivery is free from this amount on',
    [subsidised({ preco_discount: 15 })],
    100,
    { deliveryType: { id: 1, delivery_fee: 8, vl_min_amount_free_shipping: '30' } },
    30,
    15,
    0,
  ],
  ['a coupon pays the delivery', [subsidised()], 100, { coupon: freeDelivery }, 30, 18, 0],
  [
    'a coupon pays a part of the delivery',
    [subsidised()],
    100,
    { coupon: { ...freeDelivery, max_price: 5 } },
    30,
    21,
    3,
  ],
  [
    'a coupon for dearer purchases',
    [subsidised()],
    100,
    { coupon: { ...freeDelivery, min_price: 31 } },
    30,
    26,
    8,
  ],
  ['a dependent', [subsidised()], 100, { user: { st_dependent: 1 } }, 30, 0, 0],
  [
    'a standing coupon in place of the subsidy',
    [subsidised({ vl: 19.99 })],
    100,
    { coupon: tenPercentOff },
    17.99,
    0,
    0,
  ],
  ['no co-payment percentage', [subsidised({ perc_co_payment_purchase: '0' })], 100, { user: {} }, 30, 0, 0],
  [
    'sums with tiny rounding errors',
    [subsidised({ vl: 0.1, qtd: 3, preco_discount: 0 })],
    100,
    { user: {} },
    0.3,
    0.3,
    0,
  ],
])('totals: %s', (_what, lines, freeBalance, more, cartTotal, totalSubsidyValue, deliverySubsidyValue) => {
  const totals = cartTotals({ ...purchase, lines, freeBalance, ...more });
  // `cartSize` counts lines, not units: it is 1 for the cases with two or three units, too.
  expect(totals).toMatchObject({ cartTotal, totalSubsidyValue, deliverySubsidyValue, cartSize: 1 });
});

// The balance of 8 would pay the fee exactly, so only the lack of products keeps the subsidy at 0.
test('an empty cart uses no subsidy for the delivery', () => {
  const totals = cartTotals({ ...purchase, lines: [], freeBalance: 8 });
  expect(totals).toMatchObject({ totalSubsidyValue: 0, deliverySubsidyValue: 0 });
});

test('the subsidy is distributed among the subsidised lines, in their order, until it is used up', () => {
  // The price of 100 minus the discounted price of 100 - `amount` leaves exactly `amount` as the
  // subsidy that the line asks for.
  const asking = (amount: number, fields = {}) =>
    subsidised({ vl: 100, preco_discount: 100 - amount, ...fields });
  const lines = priceLines(
    [asking(30), asking(40, { perc_co_payment_purchase: 0 }), asking(50), asking(20)],
    false,
    null,
  );
  // The first line takes 30 of the 60. The second has no co-payment percentage, so it gets nothing
  // and uses nothing up. The third asks for 50 but gets the remaining 30, and the last finds
  // nothing left.
  expect(subsidyShares(lines, 60, null, false)).toEqual([30, 0, 30, 0]);
  expect(subsidyShares(lines, 60, tenPercentOff, false)).toEqual([0, 0, 0, 0]);
  expect(subsidyShares(lines, 60, null, true)).toEqual([0, 0, 0, 0]);
});
