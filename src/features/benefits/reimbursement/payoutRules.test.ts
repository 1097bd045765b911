/*
 * Checks how a typed Pix key is cleaned for sending, when a payout counts as faulty, and how saved
 * data become form data. Each row of the key table goes through both removeMask and faultOf, since
 * validation sees the key as typed and the request gets the cleaned one.
 */
import { faultOf, pixKeyTypes, removeMask, savedPayout } from './payoutRules';

const typeOf = (kind: string) => pixKeyTypes.find(({ value }) => value === kind);
const filled = { bank_client_name: 'Ana', bank_name: 'Banco', pix_key: 'ana@saluvia.test' };

// The two CPFs differ only in their last digit, so the second fails on its check digits. The
// hyphenated random key has 36 characters instead of 32, and removeMask leaves its hyphens in
// place.
test.each([
  ['email', 'ana@saluvia.test ', 'ana@saluvia.test', undefined],
  ['email', 'ana', 'ana', 'key'],
  ['cpf', '217.384.956-55', '21738495655', undefined],
  ['cpf', '217.384.956-56', '21738495656', 'key'],
  ['phone', '(11) 91234-5678', '11 912345678', undefined],
  ['phone', '(11) 9123-4567', '11 91234567', 'key'],
  ['aleatoria', 'a'.repeat(32), 'a'.repeat(32), undefined],
  ['aleatoria', '123e4567-e89b-12d3-a456-426614174000', '123e4567-e89b-12d3-a456-426614174000', 'key'],
])('the %s key %s is sent as %s', (kind, pix_key, sent, fault) => {
  expect(removeMask(pix_key, kind)).toBe(sent);
  expect(faultOf({ ...filled, pix_key, pix_key_type: typeOf(kind) })).toBe(fault);
});

// Each row spoils one field of a valid payout. An empty key gives 'key', not 'data', because
// faultOf tests the key against its type first.
test.each([
  [{ pix_key_type: undefined }, 'data'],
  [{ bank_name: '' }, 'data'],
  [{ pix_key: '' }, 'key'],
])('with %j the payout isn’t complete', (fields, fault) => {
  expect(faultOf({ ...filled, pix_key_type: typeOf('email'), ...fields })).toBe(fault);
});

test('saved data fill the form, whether the type of the key is a number or a text', () => {
  const saved = { nm_bank_client: 'Ana', nm_bank: 'Banco', pix_key: '11 912345678' };
  expect(savedPayout({ ...saved, tp_pix_key: '3' })).toMatchObject({
    pix_key: '11 912345678',
    pix_key_type: { name: 'Número de Celular' },
  });
  expect(savedPayout({})).toBeUndefined();
});
