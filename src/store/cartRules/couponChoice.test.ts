/*
 * Checks which coupon is in use after the list of active ones has changed, for products ("V") and
 * for exams ("E"). Each case gives the stored choice, the active list and the coupon expected from
 * `couponNow`.
 */
import type { Coupon } from '../../types/coupons';
import { type CouponKind, couponNow } from './couponChoice';

const first: Coupon = { id: 1, tp_use_coupon: 'A' };
const second: Coupon = { id: 2, tp_use_coupon: 'A' };
const standing: Coupon = { id: 3, tp_use_coupon: 'B', coupon_value: 5 };
/**
 * Shares its id with `second`, since a stored choice is found in the active list by id alone.
 */
const usersChoice: Coupon = { ...second, isUsersChoice: true };
/**
 * Its id is in none of the active lists, which is what makes it expired.
 */
const ended: Coupon = { id: 9 };
const none: Coupon = { no_coupon: true };

// Where a stored coupon differs from the active one, as with `coupon_value` 10 against 5 or the
// extra `min_price`, the expected result has the active terms.
test.each<[what: string, kind: CouponKind, chosen: Coupon | null, active: Coupon[], now: Coupon | null]>([
  ['without a choice, the first coupon is taken', 'V', null, [first, second], first],
  ['a standing coupon is preferred', 'V', null, [first, standing, second], standing],
  ['a coupon in use stays while active', 'V', second, [first, second], second],
  ['a new standing coupon replaces the application’s choice', 'V', first, [first, standing], standing],
  [
    'a new standing coupon doesn’t replace the user’s choice',
    'V',
    usersChoice,
    [second, standing],
    usersChoice,
  ],
  ['the user’s choice ends when it expires', 'V', usersChoice, [first, standing], standing],
  [
    'a lowered standing coupon is lowered in use, too',
    'V',
    { ...standing, coupon_value: 10 },
    [standing],
    standing,
  ],
  ['the user’s choice gets the latest terms', 'E', { ...usersChoice, min_price: 9 }, [second], usersChoice],
  ['the choice to use no coupon stays', 'E', none, [first, standing], none],
  ['the choice to use no coupon ends when there are no coupons', 'E', none, [], null],
  ['an expired coupon is replaced', 'V', ended, [first], first],
  ['an expired coupon of a booking is not replaced', 'E', ended, [first], null],
  ['an expired coupon is removed if there is no other', 'V', ended, [], null],
])('%s', (_what, kind, chosen, active, now) => {
  expect(couponNow(kind, chosen, active)).toEqual(now);
});
