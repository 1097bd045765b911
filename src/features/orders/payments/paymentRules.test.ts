import type { OrderPaymentInfo } from '../../../types/orders';
import { isExpired, paymentPageOf } from './paymentRules';

const FEE = 'OTHER_PAYMENT';

test.each<[type: OrderPaymentInfo['brand_tp_payment_id'], origin: string | null, page: string]>([
  [16, null, 'pix'],
  ['16', FEE, 'pix'],
  [3, FEE, 'deliveryFee'],
  [3, 'REQUEST', 'choose'],
  [4, null, 'choose'],
  [4, FEE, 'slip'],
  [2, null, 'slip'],
])(
  'a payment of kind %s and origin %s is made on the page "%s"',
  (brand_tp_payment_id, origin_type, page) => {
    expect(paymentPageOf({ request_id: 1, brand_tp_payment_id, origin_type })).toBe(page);
  },
);

test.each<[due: string | undefined, origin: string | null, isLate: boolean]>([
  ['2027-03-09 12:00:00', null, false],
  ['2027-03-09 11:59:59', null, true],
  ['2027-03-01 12:00:00', FEE, false],
  [undefined, null, false],
])('a code due at %s (%s) is expired at noon of March 10: %s', (dt_due_date, origin_type, isLate) => {
  const info = { request_id: 1, brand_tp_payment_id: 16, dt_due_date, origin_type };
  expect(isExpired(info, new Date(2027, 2, 10, 12).getTime())).toBe(isLate);
});
