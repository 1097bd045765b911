/*
 * Feeds texts through `typeInto`, as the form's fields would, and checks the formatted card, its
 * validity and the moment at which an error appears.
 */
import { cardNumbers } from '../../../../sandbox/payments';
import { type CardField, emptyCard, errorOf, isValidCard, typeInto } from './cardForm';

const type = (texts: Partial<Record<CardField, string>>) =>
  Object.entries(texts).reduce((card, [field, text]) => typeInto(card, field as CardField, text), emptyCard);

const card = { number: '4111222233334448', expiry: '0831', cvc: '123', name: 'Ana Lima' };

// No month starts with 8, so it becomes 08 at once, while 12 stays open for the year. "08 / 2031"
// has six digits, of which the last two are taken as the year.
test.each<[CardField, string, string]>([
  ['number', '4111222233334448', '4111 2222 3333 4448'],
  ['number', '378282246310005', '3782 822463 10005'],
  ['number', '5399 9900 0011 1120 99', '5399 9900 0011 1120'],
  ['expiry', '12', '12'],
  ['expiry', '12/3', '12/3'],
  ['expiry', '8', '08'],
  ['expiry', '08 / 2031', '08/31'],
  ['cvc', '12a34 5', '1234'],
])('%s: "%s" becomes "%s"', (field, text, shown) => {
  expect(type({ [field]: text })).toMatchObject({ [field]: shown });
});

test('recognises the brand and a complete card', () => {
  expect(type(card)).toMatchObject({ type: 'visa' });
  for (const number of Object.values(cardNumbers)) expect(isValidCard(type({ ...card, number }))).toBe(true);
});

test.each<[string, CardField, string]>([
  ['a mistyped number', 'number', '4111222233334449'],
  ['an expired card', 'expiry', '0120'],
  ['a short code', 'cvc', '12'],
  ['no name', 'name', ' '],
])('%s gives an error once the user has left the field', (_, field, text) => {
  // The other three fields stay valid, so only the replaced one can make the card fail.
  const wrong = type({ ...card, [field]: text });
  expect(isValidCard(wrong)).toBe(false);
  expect(errorOf(wrong, field, false)).toBeTruthy();
});

test('while the user is typing, an incomplete value gives no error, but an impossible one does', () => {
  expect(errorOf(type({ number: '4111' }), 'number', true)).toBeUndefined();
  // The number already has its full 16 digits but a wrong check digit, and 132 reads as month 13;
  // typing on can correct neither.
  expect(errorOf(type({ number: '5399990000111121' }), 'number', true)).toBeTruthy();
  expect(errorOf(type({ expiry: '132' }), 'expiry', true)).toBeTruthy();
});
