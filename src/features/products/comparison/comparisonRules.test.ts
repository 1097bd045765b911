/*
 * Checks the comparison rules with short price lists: the split around the own price, the average
 * saving, the percentages and the filter for web addresses. Prices come as numbers, text and null,
 * since `vl_preco` may be any of these.
 */
import type { CompetitorPrice } from '../../../services/competitorPrices';
import { aroundOwnPrice, averageSaving, overPercent, webAddress } from './comparisonRules';

const pharmacies = (...prices: (number | string | null)[]): CompetitorPrice[] =>
  prices.map((vl_preco, place) => ({ id_farma: place, no_farma: '', vl_preco }));
const percents = (list: CompetitorPrice[], own: number) => list.map(each => overPercent(each, own)?.text);

test('the own price comes after equal prices; each percentage is the difference to the own price', () => {
  // The null price drops out, leaving 10, 12 and 15. The last one not above 12 is at position 1,
  // so the first two go above. The percentage divides by the lower price: 2 / 10 is 20%, 3 / 12 is
  // 25%.
  const list = pharmacies(10, '12.00', 15, null);
  const { above, below } = aroundOwnPrice(list, 12);
  expect([above.length, below.length]).toEqual([2, 1]);
  expect(percents([...above, ...below], 12)).toEqual(['+20.00%', '+0.00%', '+25.00%']);
});

// In the first row (13 + 17) / 2 - 12 = 3; the null price doesn't count in the divisor.
test.each([
  ['the average of the other prices minus the own price', pharmacies(13, 17, null), 12, 3],
  ['nothing if one pharmacy is cheaper', pharmacies(11, 17), 12, 0],
  ['nothing if the own price is unknown', pharmacies(13, 17), 0, 0],
  ['nothing if no other price is known', pharmacies(null, 0), 12, 0],
])('a purchase here saves %s', (_, list, own, saving) => {
  expect(averageSaving(list, own)).toBe(saving);
});

test('only web pages are opened', () => {
  const address = (ds_url_farmacia: string | null) => webAddress({ ...pharmacies(1)[0], ds_url_farmacia });
  expect(address('https://largo.example/oferta')).toBe('https://largo.example/oferta');
  expect(['null', '', null, 'javascript:alert(1)'].map(address)).toEqual(Array(4).fill(undefined));
});
