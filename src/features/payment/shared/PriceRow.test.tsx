/*
 * Checks how a price row signs, formats or hides its value, and how a card's number and brand are
 * turned into a text and a picture.
 */
import { render, screen } from '@testing-library/react-native';
import { brandPicture, formatCreditCardNumber } from './cardTexts';
import { PriceRow } from './PriceRow';

// A null text means that the row is absent. 8.9e-16 is turned into a string before it is read, and
// its exponent must not be lost, or the row would show 8,90.
test.each([
  ['a discount', { value: 12.5, discount: true }, '- R$ 12,50'],
  ['a discount below zero', { value: -12.5, discount: true }, '- R$ 12,50'],
  ['an amount as text', { value: '8.50', plus: true }, '+ R$ 8,50'],
  ['any text', { value: '05/02/2027', isText: true }, '05/02/2027'],
  ['nothing', { value: 0 }, null],
  ['nothing, as text', { value: '0.00' }, null],
  ['the rounding error of a sum', { value: 8.9e-16, alwaysShow: true }, 'R$ 0,00'],
  ['nothing, shown all the same', { value: 0, alwaysShow: true }, 'R$ 0,00'],
])('%s', (_, row, text) => {
  render(<PriceRow label="Cupom" {...row} />);
  if (text) expect(screen.getByText(text)).toBeTruthy();
  else expect(screen.queryByText('Cupom')).toBeNull();
});

test('a masked number shows its last digits, and both names of a brand have its picture', () => {
  // The mask up to the last hyphen has 15 characters, so cutting there leaves 1111.
  expect(formatCreditCardNumber('XXXX-XXXX-XXXX-1111')).toBe('···· 1111');
  expect([formatCreditCardNumber('4111'), formatCreditCardNumber(undefined)]).toEqual(['4111', '']);
  expect(brandPicture('MASTER')).toBe(brandPicture('Mastercard'));
  expect(brandPicture('VISA')).toBeTruthy();
  expect(brandPicture('ELO')).toBeUndefined();
});
