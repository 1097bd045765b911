/*
 * Checks that a profile survives the way from record to form and back, and that invalid forms give
 * the right message.
 */
import { profileError, readProfile, writeProfile } from './profileRules';

const record = {
  nm: 'Ana Lima',
  em: 'ana@lima.com.br',
  ge: 'O',
  dn: '1988-04-12',
  uf: 'SP',
  nt: '(11) 98765-4321',
  cp: '21738495655',
  up: '/ana.jpg',
};

test('an unchanged profile is sent as it was received', () => {
  // `writeProfile` leaves the photo out, so it is removed from the expectation.
  const { up, ...kept } = record;
  expect(writeProfile(readProfile(record))).toEqual(kept);
  // The unknown gender "X" becomes an empty text and is sent back empty.
  expect(writeProfile(readProfile({ nm: 'Ana', dn: '', ge: 'X' }))).toMatchObject({ dn: '', ge: '', uf: '' });
});

test.each([
  [{}, undefined],
  [{ name: '  ' }, 'Preencha o seu nome'],
  [{ phone: '(11) 3333-444' }, 'Telefone inválido'],
  [{ phone: '(11) 3333-4444' }, undefined],
  [{ cpf: '' }, 'CPF inválido!'],
  [{ cpf: '111.111.111-11' }, 'CPF inválido!'],
  [{ cpf: '217.384.956-55' }, undefined],
  [{ date: '' }, undefined],
  [{ date: '12/04/19' }, 'Data de nascimento inválida'],
  [{ date: '31/02/1988' }, 'Data de nascimento inválida'],
])('%j: %s', (change, error) => {
  // Each row changes one field of a valid profile. The phone limit is 14 characters: "(11)
  // 3333-444" has 13 and fails.
  expect(profileError({ ...readProfile(record), ...change })).toBe(error);
});
