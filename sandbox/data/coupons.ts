/*
 * Supplies the coupons that two accounts start with, covering different types, destinations and
 * states: usable, used and expired. Each row names only what differs from the defaults in
 * `coupon`, and each call builds new objects. Amounts are text with two decimals or "0", so they
 * need converting before any calculation.
 */
import type { Coupon } from '../../src/types/coupons';

/**
 * `isExpired` is stored, not worked out from `valid_until`, so a seed that has expired must set
 * both.
 */
export type UserCoupon = Coupon & { user_id: number; isExpired?: boolean };

/**
 * The code follows from the id: 801 gives "CUPOM801". `fields` comes last, and an explicit
 * undefined also replaces a default, which is how coupon 807 ends up without an end date.
 */
const coupon = (id: number, user_id: number, fields: Partial<UserCoupon>): UserCoupon => ({
  id,
  user_id,
  coupon_hash: `CUPOM${id}`,
  coupon_destination: 'V',
  tp_use_coupon: 'A',
  min_price: '0.00',
  valid_until: '31/12/2030',
  rules: ['Válido para [b]uma compra[b].', 'Não pode ser somado a outros cupons.'],
  banner_url: null,
  ...fields,
});

/**
 * `vl` is the price of one unit. The gifts of coupon 808 add up to its `coupon_value`: 1 × 12.90 +
 * 2 × 5.95 = 24.80. Keep the two in step.
 */
const gift = (ia: number, quantity: number, vl: string, nm: string, ...img_url: string[]) => ({
  ia,
  quantity,
  vl,
  nm,
  img_url,
});

/**
 * Rows aren't in order of id (805 comes last), so find a coupon by its id, not by its place.
 */
export const seedCoupons = (): UserCoupon[] => [
  coupon(801, 101, { coupon_type: 'V', coupon_value: '15.00', min_price: '80.00' }),
  coupon(802, 101, { coupon_type: 'P', coupon_value: '10.00', min_price: '50.00', max_price: '20.00' }),
  coupon(803, 101, { coupon_type: 'P', coupon_value: '20.00', max_price: '60.00', coupon_destination: 'E' }),
  coupon(804, 101, { coupon_type: 'V', coupon_value: '30.00', coupon_destination: 'C' }),
  coupon(806, 101, { coupon_type: 'E', coupon_value: '0', min_price: '60.00', max_price: '12.00' }),
  coupon(807, 101, { coupon_type: 'S', coupon_value: '0', valid_until: undefined }),
  coupon(808, 101, {
    coupon_type: 'B',
    coupon_value: '24.80',
    min_price: '100.00',
    brindes: {
      prod: [
        gift(1030, 1, '12.90', 'Escova', '/files/products/1030.png', '/files/products/1031.png'),
        gift(1040, 2, '5.95', 'Creme', '/files/products/1040.png'),
      ],
    },
  }),
  coupon(809, 101, { coupon_type: 'P', coupon_value: '12.50', coupon_destination: 'I' }),
  coupon(810, 101, { coupon_type: 'V', coupon_value: '20.00', min_price: '50.00', coupon_destination: 'I' }),
  coupon(821, 101, { coupon_type: 'V', coupon_value: '150.50', usage_coupon: '03/02/2026' }),
  coupon(822, 101, { coupon_type: 'P', coupon_value: '5.00', valid_until: '31/12/2025', isExpired: true }),
  coupon(823, 101, {
    coupon_type: 'V',
    coupon_value: '20.00',
    coupon_destination: 'C',
    valid_until: '31/12/2025',
    isExpired: true,
  }),
  // A standing discount on everything the account buys.
  coupon(805, 102, { coupon_type: 'P', coupon_value: '10.00', tp_use_coupon: 'B' }),
];
