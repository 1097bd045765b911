/*
 * Checks that a configured text survives the trip into both kinds of address, whether or not it
 * was encoded before.
 */
import { emailAddress, whatsappAddress } from './outsideAddresses';

// The second text is already encoded; the third has a percent sign that can't be decoded.
test.each([
  ['Olá & até já #1\nTchau', 'Olá & até já #1\nTchau'],
  ['Ol%C3%A1%20%26%20tchau', 'Olá & tchau'],
  ['50% de reembolso', '50% de reembolso'],
])('the configured text %j arrives readable', (configured, read) => {
  const address = whatsappAddress('5511900000000', configured);
  expect(address).toMatch(/^whatsapp:\/\/send\?phone=5511900000000&text=[^&#\s]+$/);
  expect(decodeURIComponent(address.split('&text=')[1])).toBe(read);
  expect(new URL(emailAddress('a@b.test', configured)).searchParams.get('subject')).toBe(read);
});

test('without a subject the e-mail address names none', () =>
  expect(emailAddress('a@b.test')).toBe('mailto:a@b.test'));
