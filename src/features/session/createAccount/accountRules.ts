import type { CompanyUser } from '../../../services/companies';
import type { CompanyIntegrationConfig, UserCompany } from '../../../types/company';
import type { AccountRequest } from '../../../types/user';
import { isOn } from '../../../utils/amounts';
import { codeMask } from '../../../utils/masks';
import { validateCPF, validateEmail, validBirthDate } from '../../../utils/validators';

/** What is typed into the form, masks included. */
export type AccountForm = {
  nm: string;
  em: string;
  ps: string;
  cp: string;
  /** DD/MM/YYYY */
  dn: string;
  nt: string;
  customCode: string;
  company_name: string;
};

export const emptyForm: AccountForm = {
  nm: '',
  em: '',
  ps: '',
  cp: '',
  dn: '',
  nt: '',
  customCode: '',
  company_name: '',
};

/** Removes blanks that keyboards add after a word. The password stays as typed, since the sign-in doesn't trim it. */
export const trimForm = (form: AccountForm) => ({
  ...(Object.fromEntries(Object.entries(form).map(([field, text]) => [field, text.trim()])) as AccountForm),
  ps: form.ps,
});

type Config = CompanyIntegrationConfig | null;

/** Whether the form needs a field for the employee's code: for some companies the code is the e-mail. */
export const showCustomField = (config: Config) =>
  isOn(config?.st_activation_custom_code) &&
  !['email', 'e-mail'].includes((config?.nm_activation_custom_code ?? '').trim().toLowerCase());

/** The code by which the company identifies its employee; an empty object if it needs none. */
function customFieldValue(user: AccountForm, config: Config) {
  if (!config || !isOn(config.st_activation_custom_code)) return {};
  if (!showCustomField(config)) return { custom_field_value: user.em };
  const { nu_length_mask, ds_char_mask } = config;
  const isPadded = Boolean(nu_length_mask && ds_char_mask);
  return {
    custom_field_value: isPadded
      ? codeMask(user.customCode, Number(nu_length_mask), ds_char_mask)
      : user.customCode,
  };
}

const digitsOf = (cpf: string) => cpf.replace(/\D/g, '');

export const isCpfInvalid = (cpf: string) => cpf.length < 14 || !validateCPF(cpf);

/** Whether enough is typed to look up the person's company. */
export const canCheckPerson = (user: AccountForm, config: Config) =>
  validateEmail(user.em) && !isCpfInvalid(user.cp) && (!showCustomField(config) || user.customCode !== '');

export const companyUser = (user: AccountForm, config: CompanyIntegrationConfig): CompanyUser => ({
  personal_id: digitsOf(user.cp),
  company_id: config.company_id,
  user_email: user.em,
  user_name: user.nm,
  ...customFieldValue(user, config),
  ...(isOn(config.st_get_company_name) && { company_name: user.company_name }),
});

/** `isCompletion`: the account exists and has its e-mail; it only lacks the other data. */
export type Mode = { isCompletion: boolean };

export function canPressCreate(user: AccountForm, { isCompletion }: Mode) {
  const needed = [user.nm, user.dn, user.nt, ...(isCompletion ? [] : [user.em, user.ps])];
  return needed.every(Boolean) && user.cp.length === 14;
}

const firstFailing = (checks: [fails: boolean, text: string][]) => checks.find(([fails]) => fails)?.[1];

/** The first mistake in the typed data, as a text for the user; `undefined` if there is none. */
export const findMistake = (user: AccountForm, config: Config, { isCompletion }: Mode) =>
  firstFailing([
    [!user.nm, 'Informe o nome do usuário'],
    [!isCompletion && !user.em, 'Informe o e-mail do usuário'],
    [!isCompletion && !validateEmail(user.em), 'O e-mail informado é inválido'],
    [isCpfInvalid(user.cp), 'O cpf está inválido'],
    [
      showCustomField(config) && !user.customCode,
      'É preciso preencher o seu número de matrícula para continuar',
    ],
    // A landline with its mask, "(11) 3333-4444", has 14 characters.
    [user.nt.length < 14, 'Informe o número de celular corretamente'],
    [!user.dn, 'Informe a data de nascimento do usuário'],
    [!validBirthDate(user.dn), 'Data de nascimento inválida'],
    [!isCompletion && !user.ps.trim(), 'Informe a senha do usuário'],
  ]);

/** A text that asks for the first document not accepted yet; `undefined` if none is missing. */
export const findMissingTerm = (accepted: { terms: boolean; policy: boolean }, company: UserCompany | null) =>
  firstFailing([
    [!accepted.terms, 'Você precisa aceitar os termos de uso.'],
    [
      Boolean(company?.url_terms_data_treatment) && !accepted.policy,
      'Você precisa aceitar os termos de política de tratamento de dados.',
    ],
  ]);

type Facts = {
  deviceId: string | null;
  photo: string | null;
  /** The company that the person belongs to, or null. */
  company: UserCompany | null;
  /** The person chose to sign up without the benefit that another account of theirs uses. */
  oldEmailIgnored: boolean;
  indicationCode: string;
};

/** Only employees can name the user who recommended the application, not their dependents. */
export const sendsIndication = (company: UserCompany | null) =>
  company !== null && !isOn(company.st_dependent);

/** The fields that are sent for a new account as well as for an existing one. */
export const accountRequest = (user: AccountForm, config: Config, facts: Facts): AccountRequest => ({
  company_id: facts.oldEmailIgnored ? null : (facts.company?.company_id ?? null),
  iv: facts.deviceId,
  tl: 1,
  nm: user.nm,
  em: user.em,
  dn: user.dn.split('/').reverse().join('-'),
  cp: digitsOf(user.cp),
  up: facts.photo,
  nt: user.nt,
  code_user: sendsIndication(facts.company) ? facts.indicationCode : '',
  ...customFieldValue(user, config),
});
