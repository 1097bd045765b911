/*
 * Runs buyLogic on one ordinary order with a few changes per row, and checks the amounts named in
 * that row. The rows cover how coupons, subsidy, service fee, delivery and interest affect each
 * other, where the order of the deductions decides the result. Numbers and texts are mixed in the
 * input on purpose, because amounts may arrive as either.
 */
import type { CheckoutInput, OrderTotals } from '../../types/checkout';
import type { Coupon } from '../../types/coupons';
import { buyLogic } from './orderTotals';

/**
 * A net of up to 50 costs 5% plus 1, and above that 3%, kept between 2 and 10. The subsidy is
 * capped at 25 plus what the order used before.
 */
const store = {
  tx_service: [
    { total_value: 50, fee_perc: 5, fee_fixed: 1 },
    { total_value: '100000', fee_perc: '3', fee_fixed: 0 },
  ],
  tx_min_value: 2,
  tx_max_value: '10',
  vl_refund_free: '25',
};
/**
 * Unchanged, this order costs 103: 100 plus the 3% service fee.
 */
const usual: CheckoutInput = {
  store,
  coupon: null,
  delivery_fee: 0,
  cartTotal: 100,
  interestRate_redux: 0,
  installments: 1,
  isCardPayment: false,
};
/**
 * The defaults let the coupon apply to any cart; `more` comes last so that a row can set a minimum
 * or replace them.
 */
const coupon = (coupon_type: string, more: Coupon = {}): Coupon => ({
  coupon_type,
  tp_use_coupon: 'A',
  min_price: 0,
  ...more,
});
/**
 * The rate is a fraction and is charged once per installment: 112.90 * 0.0199 * 3 = 6.74.
 */
const inInstallments = { installments: 3, interestRate_redux: 0.0199, isCardPayment: true };
const gift = { ia: 1080, quantity: 1, vl: '4.50' };
/**
 * A gift leaves the net alone: a cart of 50 pays 50 plus a fee of 3.50, and the 4.50 is only
 * reported.
 */
const gifts = coupon('B', { coupon_value: 4.5, min_price: 50, brindes: { prod: [gift] } });

// "Subsidy beside a waived delivery" pins the order of steps: 80 - 25 = 55 gives a fee of 1.65,
// raised to 2, and only then do the 5 for delivery come off. Deducting them first would give a net
// of 50, the lower band and a fee of 3.50. In "more off than the cart costs", the net is -30, the
// fee is still the minimum of 2, and the total stops at 0 without interest.
test.each<[what: string, input: Partial<CheckoutInput>, expected: Partial<OrderTotals>]>([
  [
    'card in three installments',
    { ...inInstallments, delivery_fee: '9.90', vl_min_amount_free_shipping: 150 },
    {
      total: 119.64,
      totalWithFee: 119.64,
      totalForInstallment: 112.9,
      juros: 6.74,
      tax: 3.0597,
      delivery_tx: 9.9,
    },
  ],
  [
    'the same in cash: no interest',
    { ...inInstallments, isCardPayment: false, delivery_fee: 9.9 },
    { total: 112.9, totalWithFee: 119.64 },
  ],
  [
    'amount off, delivery free',
    {
      cartTotal: 180,
      coupon: coupon('V', { coupon_value: '20', min_price: 100 }),
      delivery_fee: 12,
      vl_min_amount_free_shipping: 150,
    },
    { total: 164.8, delivery_tx: 0, coupomValue: 20 },
  ],
  [
    'subsidy beside a waived delivery',
    {
      cartTotal: 80,
      totalSubsidyValue: 30.456,
      coupon: coupon('E', { min_price: 50, max_price: 5 }),
      delivery_fee: 8.5,
    },
    { total: 60.5, delivery_tx: 8.5, coupomValue: 5, subsidyValue: 25 },
  ],
  [
    'waived service fee with interest',
    { cartTotal: 60, coupon: coupon('S'), installments: 2, interestRate_redux: 0.02, isCardPayment: true },
    { total: 62.4, totalForInstallment: 60, juros: 2.4, tax: 2.04, coupomValue: 2.0808 },
  ],
  [
    'percentage off',
    {
      cartTotal: 40,
      coupon: coupon('P', { coupon_value: 15, min_price: 30, max_price: 10 }),
      delivery_fee: 5,
    },
    { total: 41.7, coupomValue: 6 },
  ],
  [
    'percentage off, up to the maximum',
    { cartTotal: 40, coupon: coupon('P', { coupon_value: 50, max_price: '10' }) },
    { coupomValue: '10', total: 32.5 },
  ],
  [
    'no maximum written as an empty text',
    { cartTotal: 40, coupon: coupon('P', { coupon_value: 50, max_price: '' }) },
    { coupomValue: 20 },
  ],
  [
    'a gift at exactly its minimum',
    { cartTotal: 50, coupon: gifts },
    { coupomValue: '4.50', presentProducts: [gift], total: 53.5 },
  ],
  ['a gift below its minimum', { cartTotal: 49.99, coupon: gifts }, { coupomValue: 0, presentProducts: [] }],
  [
    'an amount below its minimum that counts all the same',
    { coupon: coupon('V', { coupon_value: 20, min_price: 200 }), useCoupon: true },
    { coupomValue: 20 },
  ],
  [
    'an amount gives way to a subsidy, whose balance counts what the order took before',
    { coupon: coupon('V', { coupon_value: 20 }), totalSubsidyValue: 40, subsidyUsed: 10 },
    { coupomValue: 0, subsidyValue: 35, total: 67 },
  ],
  [
    'a standing coupon rules out the subsidy',
    { coupon: { tp_use_coupon: 'B' }, totalSubsidyValue: 10 },
    { total: 103 },
  ],
  [
    'the buyer wants no coupon',
    { coupon: { ...coupon('E'), no_coupon: true }, delivery_fee: 5 },
    { total: 108 },
  ],
  [
    'more off than the cart costs',
    { ...inInstallments, cartTotal: 20, coupon: coupon('V', { coupon_value: 50 }) },
    { total: 0, totalForInstallment: -28, juros: 0 },
  ],
  [
    'a net above every band',
    { store: { ...store, tx_service: [store.tx_service[0]] } },
    { tax: 0, total: 100 },
  ],
])('%s', (_what, input, expected) => {
  const totals = buyLogic({ ...usual, ...input });
  for (const [name, amount] of Object.entries(expected)) {
    const found = totals[name as keyof OrderTotals];
    // Numbers may differ by a rounding error, but texts must match exactly, so a maximum given as
    // '10' has to come back as that text. Pairing the amount with its name shows in a failure
    // which field is wrong.
    if (typeof amount === 'number') expect([name, found]).toEqual([name, expect.closeTo(amount, 6)]);
    else expect([name, found]).toEqual([name, amount]);
  }
});
