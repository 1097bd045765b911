/*
 * Checks the lead rules from a single valid lead: first the answer to one changed field at a time,
 * then the request built from it.
 */
import { findLeadMistake, type LeadForm, leadRequest } from './leadRules';

/**
 * The space after the name and the empty phone are deliberate parts of a valid lead.
 */
const lead: LeadForm = {
  company: 'Padaria Sol',
  name: 'Ana Maria Souza ',
  jobtitle: 'RH',
  email: 'ana@sol.com.br',
  phone: '',
  state: 'SP',
  numemployees: '5-25',
};

test.each([
  [{}, undefined],
  [{ state: '' }, 'Preencha todos os campos corretamente!'],
  [{ email: 'ana@sol' }, 'Você precisa enviar um e-mail valido!'],
  [{ phone: '(11) 3333-4444' }, 'Você precisa informar um número de telefone completo!'],
  [{ name: 'Ana ' }, 'Escreva seu nome completo!'],
])('a lead with %j is answered with %p', (fields, mistake) => {
  expect(findLeadMistake({ ...lead, ...fields })).toBe(mistake);
});

test('the first and the last name are sent, and a message only when there was one', () => {
  // Turning the request into JSON and back drops keys whose value is undefined, so the check sees
  // what would really be sent.
  const request = leadRequest(lead, '104');
  expect(request).toMatchObject({ user_id: '104', firstname: 'Ana', lastname: 'Souza' });
  expect(JSON.parse(JSON.stringify(request))).not.toHaveProperty('message');
});
