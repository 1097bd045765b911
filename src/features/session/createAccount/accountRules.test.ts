/*
 * Checks how the typed form becomes data for the services: `companyUser` for the check of an
 * employee, `accountRequest` for the account. Both must send the same employee code, so the first
 * cases compare them for one person. The other cases change a single fact at a time.
 */
import { type AccountForm, accountRequest, companyUser, emptyForm } from './accountRules';

const user: AccountForm = {
  ...emptyForm,
  nm: 'Lia Prado',
  em: 'lia@exemplo.com',
  cp: '574.839.126-00',
  dn: '12/04/1990',
  nt: '(11) 98765-4321',
  customCode: '1234',
  company_name: 'Clínica Sul',
};
/**
 * `st_dependent: 0` makes the person an employee, whose recommendation code is sent.
 */
const company = { company_id: 10, st_dependent: 0 };
const facts = {
  deviceId: '501',
  photo: null,
  company,
  oldEmailIgnored: false,
  indicationCode: 'HELENA',
};

// Padding needs both settings: "1234" with length 8 and "0" becomes "00001234", but stays "1234"
// without the character. The blanks and the capital in " E-mail " must not hide that the e-mail is
// the code.
test.each([
  ['a code of fixed length', { nu_length_mask: 8, ds_char_mask: '0' }, '00001234'],
  ['a code of any length', { nu_length_mask: 8 }, '1234'],
  ['the e-mail', { nm_activation_custom_code: ' E-mail ' }, 'lia@exemplo.com'],
])(
  'a company that identifies its employees by %s gets it in the check and in the account',
  (_, settings, code) => {
    const config = { company_id: 10, st_activation_custom_code: 1, ...settings };
    expect(companyUser(user, config)).toEqual({
      personal_id: '57483912600',
      company_id: 10,
      user_email: 'lia@exemplo.com',
      user_name: 'Lia Prado',
      custom_field_value: code,
    });
    expect(accountRequest(user, config, facts).custom_field_value).toBe(code);
  },
);

test('a company that asks only for the employer gets its name and no code', () => {
  const person = companyUser(user, { company_id: 12, st_get_company_name: 1 });
  expect(person).toMatchObject({ company_name: 'Clínica Sul' });
  expect(person).not.toHaveProperty('custom_field_value');
});

// The third column overrides `facts`. A dependent keeps the company and loses only the code.
test.each([
  ['an employee', {}, { company_id: 10, code_user: 'HELENA' }],
  ['a dependent', { company: { ...company, st_dependent: 1 } }, { company_id: 10, code_user: '' }],
  ['a member of the public', { company: null }, { company_id: null, code_user: '' }],
  ['a person who leaves the benefit to an old account', { oldEmailIgnored: true }, { company_id: null }],
])('the account of %s', (_, differing, expected) => {
  expect(accountRequest(user, null, { ...facts, ...differing })).toMatchObject({
    iv: '501',
    tl: 1,
    cp: '57483912600',
    dn: '1990-04-12',
    nt: '(11) 98765-4321',
    ...expected,
  });
});
