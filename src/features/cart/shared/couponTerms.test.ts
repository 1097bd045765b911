/*
 * Compares whole sentences for three coupons: without a maximum only the minimum is named, and
 * only type E adds the sentence about fees before the maximum discount.
 */
import { couponTerms } from './couponTerms';

test.each([
  [{ coupon_type: 'V', min_price: '50.00' }, 'Para compras a partir de R$ 50,00.'],
  [
    { coupon_type: 'P', min_price: '50.00', max_price: '5.00' },
    'Para compras a partir de R$ 50,00. Desconto máximo de R$ 5,00.',
  ],
  [
    { coupon_type: 'E', min_price: '50.00', max_price: '5.00' },
    'Para compras a partir de R$ 50,00. Isenção para taxas de até R$ 5,00. Desconto máximo de R$ 5,00.',
  ],
])('%o has the terms "%s"', (coupon, terms) => {
  expect(couponTerms(coupon)).toBe(terms);
});
