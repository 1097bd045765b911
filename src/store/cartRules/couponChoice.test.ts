import type { Coupon } from '../../types/coupons';
import { type CouponKind, couponNow } from './couponChoice';

const first: Coupon = { id: 1, tp_use_coupon: 'A' };
const second: Coupon = { id: 2, tp_use_coupon: 'A' };
const standing: Coupon = { id: 3, tp_use_coupon: 'B' };
const ended: Coupon = { id: 9 };
const none: Coupon = { no_coupon: true };

test.each<[what: string, kind: CouponKind, chosen: Coupon | null, active: Coupon[], now: Coupon | null]>([
  ['without a choice, the first coupon is taken', 'V', null, [first, second], first],
  ['a standing coupon is preferred', 'V', null, [first, standing, second], standing],
  ['a chosen coupon stays while active', 'V', second, [first, second], second],
  ['the choice to use no coupon stays', 'E', none, [first], none],
  ['the choice to use no coupon ends when there are no coupons', 'E', none, [], null],
  ['an expired coupon is replaced', 'V', ended, [first], first],
  ['an expired coupon of a booking is not replaced', 'E', ended, [first], null],
  ['an expired coupon is removed if there is no other', 'V', ended, [], null],
])('%s', (_what, kind, chosen, active, now) => {
  expect(couponNow(kind, chosen, active)).toBe(now);
});
