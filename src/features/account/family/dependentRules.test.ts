/*
 * Each case overwrites part of a valid form. With both fields empty the CPF message is expected,
 * which fixes the order of the checks.
 */
import { dependentError } from './dependentRules';

const good = { cpf: '217.384.956-55', e_mail: 'ana@lima.com.br', nu_whatsapp: '' };

test.each([
  [{}, undefined],
  [{ cpf: '', e_mail: '' }, 'Informe o CPF do usuário'],
  [{ cpf: '217.384.956-5' }, 'CPF inválido!'],
  [{ cpf: '217.384.956-54' }, 'CPF inválido!'],
  [{ cpf: '222.222.222-22' }, 'CPF inválido!'],
  [{ e_mail: '  ' }, 'Informe o e-mail do usuário'],
  [{ e_mail: 'ana@lima' }, 'O e-mail informado é inválido'],
])('%j: %s', (change, error) => {
  expect(dependentError({ ...good, ...change })).toBe(error);
});
