import type { Coupon } from '../../types/coupons';
import { type CouponKind, couponNow } from './couponChoice';

const first: Coupon = { id: 1, tp_use_coupon: 'A' };
const second: Coupon = { id: 2, tp_use_coupon: 'A' };
const standing: Coupon = { id: 3, tp_use_coupon: 'B' };
const ended: Coupon = { id: 9 };
const none: Coupon = { no_coupon: true };

test.each<[what: string, kind: CouponKind, chosen: Coupon | null, active: Coupon[], now: Coupon | null]>([
  ['the first one is taken', 'V', null, [first, second], first],
  ['a standing one comes first', 'V', null, [first, standing, second], standing],
  ['an active choice stays', 'V', second, [first, second], second],
  ['the choice of none stays', 'E', none, [first], none],
  ['the choice of none ends with the last coupon', 'E', none, [], null],
  ['an ended one gives way', 'V', ended, [first], first],
  ['an ended one leaves the booking', 'E', ended, [first], null],
  ['an ended one leaves the cart', 'V', ended, [], null],
])('%s', (_what, kind, chosen, active, now) => {
  expect(couponNow(kind, chosen, active)).toBe(now);
});
