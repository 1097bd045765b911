/*
 * Checks the rules that decide whether a payment method is allowed and covers the order. The
 * tables go through the payroll balance, the delivery fee that is paid apart from the payroll,
 * cash and its change, the methods a pharmacy excludes, and the installments on offer. Several
 * rows give a saved card the id of another method, to prove that the id alone doesn't identify
 * one.
 */
import type { Coupon } from '../../types/coupons';
import {
  cashFor,
  feePaidApart,
  hasPayrollBalance,
  isPaymentEnough,
  isRuledOut,
  offersInstallments,
  payrollBalance,
} from './payment';

const payroll = { id: 4, name: 'Desconto em Folha' };
/**
 * With this flag the payroll doesn't pay the delivery fee, so the fee leaves the amount that the
 * balance must cover.
 */
const apart = { st_not_payroll_disc_deliv_fee: 1 };

// With two limits the subsidy doesn't count, so 120 covers a total of 100; with a single limit 100
// + 30 is needed and 120 falls short. When the fee of 8 is paid apart, a total of 50 needs 42, or
// 52 under a single limit that also carries a subsidy of 10.
test.each([
  ['exactly enough', 100, {}, {}, { total: 100, subsidyValue: 0 }, true],
  ['one cent less', 99.99, {}, {}, { total: 100, subsidyValue: 0 }, false],
  ['a sum with a tiny rounding error', 0.3, {}, {}, { total: 0.1 + 0.2, subsidyValue: 0 }, true],
  ['nothing to pay, with a negative balance', -30, {}, {}, { total: 0, subsidyValue: 0 }, true],
  ['two limits', 120, {}, {}, { total: 100, subsidyValue: 30 }, true],
  [
    'one limit, for the subsidy too',
    120,
    { st_single_limit: 1 },
    {},
    { total: 100, subsidyValue: 30 },
    false,
  ],
  ['two limits, the fee paid by card', 42, {}, apart, { total: 50, subsidyValue: 10 }, true],
  [
    'two limits, the fee paid by card, one cent less',
    41.99,
    {},
    apart,
    { total: 50, subsidyValue: 10 },
    false,
  ],
  [
    'one limit, the fee paid by card',
    55,
    { st_single_limit: 1 },
    apart,
    { total: 50, subsidyValue: 10 },
    true,
  ],
])('the payroll balance: %s', (_, left, store, user, totals, isEnough) => {
  // The used amount is derived from what should be left, so -30 stands for 530 used of 500.
  const balance = { limit_discount: '500.00', value_used: 500 - left };
  const deliveryType = { id: 1, delivery_fee: 8 };
  const order = { user, payment: payroll, deliveryType, cartTotal: 60, coupon: null, totals };
  expect(hasPayrollBalance({ ...order, store: { ...balance, ...store } })).toBe(isEnough);
  // An exact comparison: as doubles, 500 - 499.7 isn't quite 0.3, so the balance must come back
  // rounded.
  expect(payrollBalance(balance)).toBe(left);
});

const waiver: Coupon = { coupon_type: 'E', tp_use_coupon: 'A', max_price: 5 };

// The fee paid apart is what the user is really charged: 8, or 8 - 5 = 3 after the coupon, or 0
// once the products reach the minimum. The saved card has the payroll's id, but its `data` sets it
// apart.
test.each([
  ['the payroll discount', payroll, apart, 60, null, 8],
  ['an order that reaches the minimum for a free delivery', payroll, apart, 100, null, 0],
  ['a coupon takes 5 off the fee', payroll, apart, 60, waiver, 3],
  ['a company that also deducts the fee from the payroll', payroll, {}, 60, null, 0],
  ['a saved card with the id of the payroll discount', { id: 4, data: {} }, apart, 60, null, 0],
])('delivery fee paid separately: %s', (_, payment, user, cartTotal, coupon, fee) => {
  // The minimum equals the cart total of the second row, which shows that reaching it exactly is
  // enough.
  const deliveryType = { id: 1, delivery_fee: 8, vl_min_amount_free_shipping: 100 };
  expect(feePaidApart({ user, payment, deliveryType, cartTotal, coupon })).toBe(fee);
});

// A typed 50 stays 50 and no longer covers a total of 60. With `isExact` the stored 50 is ignored
// and the current total is used, so a later change of the total can't make the payment
// insufficient.
test.each([
  ['a typed amount', { change: 50 }, 50, false],
  ['no change needed, and the total has changed since', { change: 50, isExact: true }, 60, true],
])('cash: %s', (_, cash, change, isEnough) => {
  const payment = { id: 1, name: 'Dinheiro', ...cash };
  const totals = { total: 60, subsidyValue: 0 };
  expect(cashFor(payment, totals.total)).toBe(change);
  const order = { user: {}, store: {}, deliveryType: null, cartTotal: 60, coupon: null, payment, totals };
  expect(isPaymentEnough(order)).toBe(isEnough);
});

const pix = { id: 16, name: 'Pix' };
const cash = { id: 1, name: 'Dinheiro' };

// A method is ruled out by a setting that is 0, not by one that is absent: cash stays possible
// when only Pix is mentioned.
test.each([
  ['Pix where there is none', pix, { st_pay_pix: 0, st_pay_delivery: 1 }, true],
  ['cash where only Pix is taken', cash, { st_pay_pix: 1, st_pay_delivery: 0 }, true],
  ['anything, if the settings don’t mention it', cash, { st_pay_pix: 0 }, false],
  ['a saved card, even with the id of Pix', { id: 16, data: {} }, { st_pay_pix: 0, st_pay_app: 0 }, false],
])('a pharmacy rules out %s: %#', (_what, payment, settings, isOut) => {
  expect(isRuledOut(payment, settings)).toBe(isOut);
});

// The chosen rate is a fraction and the store's is a percentage, so 0.0199 has to match '1.99',
// and a count given as text has to match too. Both count and rate must agree with the same entry.
// A single payment without interest needs no list of rates.
test.each([
  [4, 0.0199, [{ qtd_parc: '4' as never, fee_perc: '1.99' }], true],
  [4, 0.0199, [{ qtd_parc: 4, fee_perc: 2.5 }], false],
  [4, 0.0199, [{ qtd_parc: 3, fee_perc: 1.99 }], false],
  [4, 0.0199, undefined, false],
  [1, 0, undefined, true],
])('%d installments at %d with the rates %j are offered: %s', (installments, rate, tx_juros, isOffered) => {
  expect(offersInstallments({ tx_juros }, { installments, interestRate_redux: rate })).toBe(isOffered);
});
