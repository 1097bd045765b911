/*
 * Checks the price of a booking and the amounts sent for it. Each row of the table replaces parts
 * of `usual`, runs through bookingPrice and then bookingAmounts, and is compared on the fields it
 * names. The last two tests read `forPlans` and `fee` from the price itself.
 */
import { bookingAmounts, bookingPrice } from './bookingPrice';

/**
 * `fee_perc` is a percentage, as a number or a text, while a plan's `rate` is a fraction: '2.00'
 * matches 0.02. A plan counts only if its count and rate both fit an entry here.
 */
const rates = [
  { qtd_parc: 1, fee_perc: 0 },
  { qtd_parc: 3, fee_perc: '2.00' },
  { qtd_parc: 6, fee_perc: 3 },
];
/**
 * A count of 0 means no instalments. `price` is widened so that a row can give it as text.
 */
const usual = {
  price: 100 as number | string,
  coupon: null,
  plan: { count: 0, rate: 0 },
  rates,
  minInstallment: 5,
};
const inThree = { count: 3, rate: 0.02 };
/**
 * Takes 20 off from a minimum of 50: 110 becomes 90, but 40 stays 40 and is sent with `coupon_id`
 * 0. The minimum is compared after interest, so 100 in three instalments, which makes 102, reaches
 * a minimum of 102.
 */
const off20 = { id: 7, coupon_type: 'V', coupon_value: '20.00', min_price: '50.00' };
/**
 * 10% of 110 would be 11, but `max_price` limits it to 5, which leaves 105.
 */
const tenPercent = { id: 8, coupon_type: 'P', coupon_value: 10, max_price: 5 };

type Amounts = Partial<ReturnType<typeof bookingAmounts>>;

// Interest applies to price and fee together: (100 + 10) × 1.02 = 112.2. A refused plan takes its
// interest with it, so the value falls back to 100. When 200 is taken off 110, the value stops at
// 0 while `discount_value` remains 200.
test.each<[title: string, purchase: Partial<Parameters<typeof bookingPrice>[0]>, sent: Amounts]>([
  ['price alone', {}, { value: 100, coupon_id: 0, discount_value: 0, total_installment: 0 }],
  ['without instalments', {}, { value_installment_fee: null, perc_installment_fee: 0 }],
  ['a fee', { fee: 10 }, { value: 110, discount_value: 0, coupon_id: 0 }],
  ['amounts sent as texts are added, not concatenated', { price: '100.00', fee: '15.00' }, { value: 115 }],
  [
    'interest counts once',
    { plan: inThree },
    { value: 102, total_installment: 3, value_installment_fee: 34.68, perc_installment_fee: 2 },
  ],
  ['interest on the fee', { fee: 10, plan: inThree }, { value: 112.2, value_installment_fee: 38.148 }],
  ['interest on a vaccine', { fee: '15', plan: inThree }, { value: 117.3 }],
  ['an amount off', { fee: 10, coupon: off20 }, { value: 90, discount_value: 20, coupon_id: 7 }],
  ['the same off 115', { fee: 15, coupon: off20 }, { value: 95, discount_value: 20, coupon_id: 7 }],
  ['below the minimum', { price: 40, coupon: off20 }, { value: 40, discount_value: 0, coupon_id: 0 }],
  [
    'the minimum is reached by the interest',
    { plan: inThree, coupon: { ...off20, min_price: 102 } },
    { value: 82, discount_value: 20 },
  ],
  ['a percentage up to its maximum', { fee: 10, coupon: tenPercent }, { value: 105, discount_value: 5 }],
  ['the same off 115', { fee: 15, coupon: tenPercent }, { value: 110, discount_value: 5 }],
  [
    'a percentage without a maximum',
    { coupon: { ...tenPercent, max_price: undefined } },
    { value: 90, discount_value: 10 },
  ],
  [
    'more off than there is to pay',
    { fee: 10, coupon: { id: 9, coupon_type: 'V', coupon_value: 200 } },
    { value: 0, discount_value: 200, coupon_id: 9 },
  ],
  [
    'a free delivery',
    { coupon: { id: 9, coupon_type: 'E', coupon_value: 10 } },
    { value: 100, discount_value: 0, coupon_id: 0 },
  ],
  ['no coupon wanted', { coupon: { no_coupon: true } }, { value: 100, discount_value: 0, coupon_id: 0 }],
  [
    'a plan that isn’t offered, by its count',
    { plan: { count: 12, rate: 0.02 } },
    { value: 100, total_installment: 0, value_installment_fee: null, perc_installment_fee: 0 },
  ],
  [
    'a plan that isn’t offered, by its rate',
    { plan: { count: 3, rate: 0.05 } },
    { value: 100, total_installment: 0 },
  ],
  [
    'a plan below the smallest instalment',
    { plan: inThree, minInstallment: 50 },
    { value: 100, total_installment: 0 },
  ],
])('%s', (_, purchase, sent) => {
  const price = bookingPrice({ ...usual, ...purchase });
  const amounts = bookingAmounts(price, purchase.coupon ?? null);
  for (const [name, amount] of Object.entries(sent)) {
    const value = amounts[name as keyof Amounts];
    // Products such as 110 × 1.02 aren't exact in floating point, hence the tolerance. The name
    // goes into the pair so that a failure shows which field differs.
    if (typeof amount === 'number') expect([name, value]).toEqual([name, expect.closeTo(amount, 8)]);
    else expect([name, value]).toEqual([name, amount]);
  }
});

test('instalments are calculated from the amount left to pay, or from a consultation’s price', () => {
  // 100 + 10 − 20 = 90, before interest. With `plansOnPrice` the fee and the coupon are both left
  // out, which gives 100.
  const purchase = { ...usual, fee: 10, coupon: off20, plan: inThree };
  expect(bookingPrice(purchase).forPlans).toBe(90);
  expect(bookingPrice({ ...purchase, plansOnPrice: true }).forPlans).toBe(100);
});

// A numeric 0 means no fee, but the text '0.00' is a fee of 0. `toBe` also makes sure that a text
// comes out as a number.
test.each([
  [undefined, undefined],
  [0, undefined],
  ['0.00', 0],
  ['12.50', 12.5],
])('a fee of %j counts as %j', (fee, counted) => expect(bookingPrice({ ...usual, fee }).fee).toBe(counted));
