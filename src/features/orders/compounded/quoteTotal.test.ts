/*
 * Checks quoteTotal with a table of coupons, each with a total that includes the delivery fee, the
 * fee itself and the expected result.
 */
import { quoteTotal } from './quoteTotal';

// The capped case takes 10% of 200, which is 20, but stops at 15 and leaves 185. A discount of 80
// on 60 leaves a total of 0, while the discount is still reported as 80.
test.each([
  ['no coupon', null, 60, 15, { total: 60, discount: 0, couponId: null }],
  ['no coupon wanted', { no_coupon: true }, 60, 15, { total: 60, discount: 0, couponId: null }],
  [
    'below its minimum without the delivery',
    { id: 1, coupon_type: 'V', coupon_value: 30, min_price: 50 },
    60,
    15,
    { discount: 0, couponId: null },
  ],
  [
    'a capped percentage',
    { id: 1, coupon_type: 'P', coupon_value: 10, max_price: '15.00' },
    200,
    0,
    { total: 185, discount: 15 },
  ],
  [
    'a percentage without a cap',
    { id: 1, coupon_type: 'P', coupon_value: 10, max_price: '' },
    200,
    0,
    { total: 180, discount: 20 },
  ],
  [
    'a delivery for free up to its cap',
    { id: 1, coupon_type: 'E', max_price: 10 },
    60,
    12,
    { total: 50, discount: 10 },
  ],
  ['a delivery for free', { id: 1, coupon_type: 'E', max_price: 0 }, 60, 12, { total: 48, discount: 12 }],
  [
    'more than the total',
    { id: 1, coupon_type: 'V', coupon_value: 80 },
    60,
    0,
    { total: 0, discount: 80, couponId: 1 },
  ],
  ['no service fee', { id: 1, coupon_type: 'S' }, 60, 0, { total: 60, discount: 0, couponId: 1 }],
])('%s', (_, coupon, total, fee, expected) => {
  // Compares just the fields a row names, so a row can leave out those it is not about.
  expect(quoteTotal(coupon, total, fee)).toMatchObject(expected);
});
