/*
 * Checks the Portuguese wording of coupons for cards, full titles and minimum purchases, including
 * how values given as text or left out are written.
 */
import type { Coupon } from '../../../types/coupons';
import { cardTitle, fullTitle, minimumText } from './couponWording';

const gifts: Coupon = {
  coupon_type: 'B',
  min_price: '100.00',
  brindes: {
    prod: [
      { ia: 1, quantity: 1, nm: 'Escova' },
      { ia: 2, quantity: 2, nm: 'Creme' },
    ],
  },
};

// Percentages pass through a number, which drops closing zeros: "10.00" gives "10" and "12.50"
// gives "12,5". Destination "V" adds no words, and the card title trims the blank left behind.
test.each<[Coupon, string]>([
  [{ coupon_type: 'V', coupon_value: 1150.5 }, 'Cupom de R$ 1.150,50'],
  [
    { coupon_type: 'P', coupon_value: '10.00', coupon_destination: 'C' },
    'Cupom de 10% de desconto para consulta online',
  ],
  [{ coupon_type: 'P', coupon_value: '12.50', coupon_destination: 'V' }, 'Cupom de 12,5% de desconto'],
  [{ coupon_type: 'E', coupon_destination: 'E' }, 'Cupom de isenção da taxa de entrega para exames'],
  [{ coupon_type: 'S', coupon_destination: 'I' }, 'Cupom de isenção da taxa de serviço para vacinas'],
  [gifts, 'Cupom de brinde!'],
])('%j has this title on its card: %s', (coupon, title) => {
  expect(cardTitle(coupon)).toBe(title);
});

test('a gift names its products; one without products is just a gift', () => {
  expect(fullTitle(gifts, 'Cupom de')).toBe('Você ganha 1 Escova, 2 Creme na sua próxima compra!');
  expect(minimumText(gifts)).toBe(
    'Ganhe de brinde o(s) item(s): 1 Escova, 2 Creme, para compras a partir de R$ 100,00',
  );
  // Without products the wording falls back to the opening and "brinde"; the closing blank stays,
  // as this title isn't trimmed.
  expect(fullTitle({ ...gifts, brindes: undefined }, 'Você tem um cupom de')).toBe(
    'Você tem um cupom de brinde ',
  );
  expect(minimumText({ coupon_type: 'V' })).toBe('Para compras a partir de R$ 0,00');
});
