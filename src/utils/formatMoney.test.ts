/*
 * Checks how amounts are written as money, and how a missing amount to pay is shown.
 */
import { amountToPay, formatMoney } from './formatMoney';

// The expected text comes first so that the rest of a row can be the arguments, however many. Rows
// that stop early, or pass undefined, test the defaults; -3 decimals count as 3.
test.each<[text: string, ...args: Parameters<typeof formatMoney>]>([
  ['R$ 0,00', 0],
  ['R$ 999,00', 999],
  ['R$ 1.000,00', 1000],
  ['R$ 1.000.000,00', 1000000],
  ['R$ 1.234,50', 1234.5],
  ['R$ -1.234,50', -1234.5],
  ['R$ -0,00', -0.001],
  ['R$ 0,00', Number.NaN],
  ['R$ 0,00', undefined],
  // The exact stored double is rounded, which is often slightly less than the written number.
  ['R$ 1,00', 1.005],
  ['R$ 0,01', 0.005],
  ['R$ 0,01', 0.015],
  ['R$ 2,67', 2.675],
  ['R$ 20,00', 19.999],
  ['R$1.234,50', 1234.5, 2, 'R$'],
  ['1.234,50', 1234.5, 2, '', '', ','],
  ['1,75', 1.75, 2, '', '', ','],
  ['1.235', 1234.6, 0, ''],
  ['R$ 1 234.500', 1234.5, -3, undefined, ' ', '.'],
])('%s is the text of %p', (text, ...args) => {
  expect(formatMoney(...args)).toBe(text);
});

// Null must give a dash here, although `formatMoney` itself prints a missing amount as zero.
test.each([
  ['R$ 10,50', '10.50'],
  ['R$ -', null],
])('%s is asked for %p', (text, amount) => expect(amountToPay(amount)).toBe(text));
