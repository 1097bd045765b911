/*
 * Pins the wording of the repeat periods, the date of the next purchase and the day offered at
 * first.
 */
import { firstDay, nextPurchase, periods } from './schedule';

test.each([
  [0, 'Por tempo indeterminado'],
  [1, '1 mês'],
  [5, '5 meses'],
  [12, '1 ano'],
  [13, '1 ano e 1 mês'],
  [30, '2 anos e 6 meses'],
  [36, '3 anos'],
])('%i months read %s', (months, label) => {
  expect(periods.find(({ value }) => value === months)?.name).toBe(label);
});

// JavaScript months count from 0: 31 January must lead to 28 February, and 10 December must carry
// the year on to 2027.
test('the next purchase is in the next month, also from its last days and in December', () => {
  expect(nextPurchase(new Date(2026, 0, 31), 28)).toEqual(new Date(2026, 1, 28));
  expect(nextPurchase(new Date(2026, 11, 10), 10)).toEqual(new Date(2027, 0, 10));
});

test.each([
  [15, 15],
  [28, 28],
  [29, 28],
  [31, 28],
])('a purchase of the %i. is repeated on the %i., unless the buyer chooses another day', (today, day) => {
  expect(firstDay(new Date(2026, 0, today))).toBe(day);
});
