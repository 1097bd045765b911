/*
 * Checks when the payroll balance covers a purchase and when the delivery fee is charged apart
 * from it. Sums are compared in whole cents, so an exact match is enough and one cent less isn't.
 */
import { coversPurchase, payrollBalance, paysFeeApart } from './payroll';

// With a single limit the subsidy counts too: 100 + 30 = 130 exceeds 120, but with two limits only
// the 100 counts. In the last case 50 + 10 - 8 = 52 fits into 55; without subtracting the fee, 60
// wouldn't.
test.each([
  ['exactly enough', 100, {}, { total: 100 }, true],
  ['one cent less', 99.99, {}, { total: 100 }, false],
  ['a sum of doubles that misses by a hair', 0.3, {}, { total: 0.1 + 0.2 }, true],
  [
    'a single limit pays the subsidy too',
    120,
    { st_single_limit: 1 },
    { total: 100, subsidyValue: 30 },
    false,
  ],
  ['two limits', 120, {}, { total: 100, subsidyValue: 30 }, true],
  [
    'a single limit, with the fee paid by card',
    55,
    { st_single_limit: 1 },
    { total: 50, subsidyValue: 10, feePaidApart: 8 },
    true,
  ],
])('%s', (_, limit_discount, store, purchase, isEnough) => {
  expect(coversPurchase({ limit_discount, value_used: '0.00', ...store }, purchase)).toBe(isEnough);
});

test('a lowered limit leaves a balance below zero, which still covers what costs nothing', () => {
  const store = { limit_discount: '100.00', value_used: 130.5 };
  expect(payrollBalance(store)).toBe(-30.5);
  expect([coversPurchase(store, { total: 0 }), coversPurchase(store, { total: 0.01 })]).toEqual([
    true,
    false,
  ]);
});

test('only the payroll discount has its fee paid apart, never a saved card that bears its number', () => {
  const user = { st_not_payroll_disc_deliv_fee: 1 };
  expect(paysFeeApart(user, { id: 4, name: 'Desconto em Folha' })).toBe(true);
  expect(paysFeeApart({}, { id: 4, name: 'Desconto em Folha' })).toBe(false);
  expect(paysFeeApart(user, { id: 4, data: {} })).toBe(false);
  expect(paysFeeApart(user, null)).toBe(false);
});
