/*
 * Checks the coupon's name for each way of wording it, and its terms for a waived fee.
 */
import { couponText } from './couponText';

// '12.50' loses its last zero as a number and gets a decimal comma: 12,5.
test.each([
  [{ coupon_type: 'V', coupon_value: '10.00' }, 'Cupom de R$ 10,00'],
  [{ coupon_type: 'P', coupon_value: '12.50' }, 'Cupom de 12,5% de desconto'],
  [{ coupon_type: 'B' }, 'Cupom de brinde!'],
  [{ no_coupon: true }, 'Cupom não selecionado'],
])('%o reads %s', (coupon, name) => {
  expect(couponText(coupon).name).toBe(name);
});

test('a waived delivery fee names its limit', () => {
  expect(couponText({ coupon_type: 'E', min_price: '50.00', max_price: '5.00' }).terms).toBe(
    'Para compras a partir de R$ 50,00. Isenção para taxas de até R$ 5,00. Desconto máximo de R$ 5,00.',
  );
});
