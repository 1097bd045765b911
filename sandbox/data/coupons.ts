import type { Coupon } from '../../src/types/coupons';

export type UserCoupon = Coupon & { user_id: number; isUsed?: boolean };

const coupon = (id: number, user_id: number, fields: Coupon): UserCoupon => ({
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

export const seedCoupons = (): UserCoupon[] => [
  coupon(801, 101, { coupon_type: 'V', coupon_value: '15.00', min_price: '80.00' }),
  coupon(802, 101, { coupon_type: 'P', coupon_value: '10.00', min_price: '50.00', max_price: '20.00' }),
  coupon(803, 101, { coupon_type: 'P', coupon_value: '20.00', max_price: '60.00', coupon_destination: 'E' }),
  coupon(804, 101, { coupon_type: 'V', coupon_value: '30.00', coupon_destination: 'C' }),
  // A standing discount on everything the account buys.
  coupon(805, 102, { coupon_type: 'P', coupon_value: '10.00', tp_use_coupon: 'B' }),
];
