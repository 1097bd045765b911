/*
 * Checks which balances follow from the limits in the first record, and which options the flags in
 * the second add to them, in order.
 */
import { subsidyBalances } from './balances';

const all = { st_buy_in_store: 1, st_refund_service: 1 } as const;
const subsidy = { vl_refund_limit: 300, vl_refund_free: 180 };
/**
 * Leaves 500.00 - 85.50 = 414.50, from a text and a number.
 */
const payroll = { limit_discount: '500.00', value_used: 85.5 };

test.each([
  ['neither limit', {}, all, []],
  [
    'both limits',
    { ...subsidy, ...payroll },
    all,
    [
      ['Subsídio', 180, 'buyInApp payWithPix askRefund explain'],
      ['Desconto em folha', 414.5, 'buyInApp payWithPix explain'],
    ],
  ],
  [
    'one limit for both',
    { ...subsidy, ...payroll, st_single_limit: 1 } as const,
    {},
    [['Subsídio', 180, 'buyInApp explain']],
  ],
  [
    'more spent than allowed',
    { limit_discount: 10, value_used: 12.3 },
    {},
    [['Desconto em folha', -2.3, 'buyInApp explain']],
  ],
])('%s', (_, store, user, expected) => {
  // Floating point gives -2.3000000000000007 for 10 - 12.3, so the expected -2.3 also requires a
  // rounded value.
  expect(subsidyBalances(store, user).map(each => [each.name, each.value, each.options.join(' ')])).toEqual(
    expected,
  );
});
