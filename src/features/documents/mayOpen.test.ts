/*
 * Checks which addresses a web page may go to, with the opening of outside addresses replaced by a
 * mock.
 */
import { openAddress } from '../../platform/openAddress';
import { mayOpen } from './mayOpen';

jest.mock('../../platform/openAddress', () => ({ openAddress: jest.fn() }));

test.each([
  ['https://saluvia.test/blog', true],
  ['http://saluvia.test/?next=whatsapp://send', true],
  ['whatsapp://send?text=oi', false],
  ['javascript:alert(1)', false],
  ['file:///data/token', false],
  ['intent://pay#Intent;end', false],
])('a page may go to %s: %s', (address, isAllowed) => {
  expect(mayOpen(address)).toBe(isAllowed);
});

// Counts the calls gathered while the table above ran, so it depends on those cases running first.
test('only WhatsApp links open outside the application', () => {
  expect(openAddress).toHaveBeenCalledTimes(1);
  expect(openAddress).toHaveBeenCalledWith('whatsapp://send?text=oi');
});
