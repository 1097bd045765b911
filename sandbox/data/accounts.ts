/*
 * Holds the user accounts that the sandbox starts with, each covering a different situation such
 * as a dependent, a blocked user or an open invitation. Records are layered: `noCompany` gives
 * every field a default, `employee` switches on what the company offers, and each record then sets
 * its own values. `seedAccounts` copies the records and adds the password digest, while
 * `newRecord` builds further users from the same defaults.
 */
import { digest } from '../credentials';

/** Password of every seeded account. */
export const seedPassword = 'saluvia123';

/**
 * Only the fields that need a fixed type are named. Don't rely on `ic` being a number at run time:
 * account 111 holds the text '0', which is truthy and not equal to 0 under strict comparison.
 */
export type UserRecord = {
  id: number;
  nm: string;
  em: string;
  /** CPF, 11 digits. */
  cp: string;
  /** Mobile number with its mask. */
  nt: string;
  /** Client id of a company-linked user; 0 without a company. */
  ic: number;
  /**
   * The narrow type is why the defaults write `0 as const`; a plain 0 would widen to number and
   * not fit.
   */
  st_block: 0 | 1;
  /**
   * Lets a record carry the many other flags. They read as unknown, so code has to convert or
   * check them before use.
   */
  [field: string]: unknown;
};

/**
 * The digest is kept beside the record, not in it, so passing on `record` doesn't include it.
 */
export type Account = { passwordDigest: string; record: UserRecord };

/** Partner company of the seeded employees. */
export const company = {
  id: 10,
  name: 'Grupo Vale Sereno',
  configName: 'valesereno',
  logo: '/files/logos/vale-sereno.png',
};

/**
 * The application merges the record into what it holds, so a flag left out would keep its old value:
 * every flag is sent, as 0 when it is off.
 */
const noCompany = {
  ic: 0,
  isub: 0,
  uf: 'SP',
  ge: 'F',
  dn: '1988-04-12',
  up: '',
  ds_identidade: '',
  ds_orgao_expedidor: '',
  last_buyer_address: '',
  st_dependent: 0,
  st_buy: 1,
  st_family_member: 0,
  admcomp: [] as { compid: number }[],
  preB2B: null as { company_id: number; logo_png: string; contract_url: string } | null,
  as: 0,
  employee_id: 0,
  employee_group_id: 0,
  refund_request_invalidate_id: 0,
  nu_validate_image_quality_rate: 0.5,
  nu_days_user_session_duration: 30,
  st_block: 0 as const,
  st_user_after_block: 0,
  user_block_id: 0,
  tx_user_block_reason_user: '',
  st_covered_products_only: 0,
  st_my_wallet: 0,
  st_enable_manipulate: 0,
  st_saluclube: 0,
  st_special_products: 0,
  st_show_logo_in_app: 0,
  st_delivery_fee_with_subsidy_balance: 0,
  st_company_delivery_fee: 0,
  st_not_payroll_disc_deliv_fee: 0,
  st_req_only_mandatory_prescriptions: 0,
  st_schedule_purchase: 0,
  st_verify_credit_card_zero_auth: 0,
  st_payroll_deduction: 0,
  st_buy_in_store: 0,
  st_refund_service: 0,
  url_regulation_refund: '',
};

/**
 * The defaults are spread first, so the fields below win. Flags not named here stay 0, for example
 * `st_company_delivery_fee` and `st_covered_products_only`, and `preB2B` stays null.
 */
const employee = {
  ...noCompany,
  ic: company.id,
  admcomp: [{ compid: company.id }],
  employee_group_id: 3,
  st_my_wallet: 1,
  st_enable_manipulate: 1,
  st_saluclube: 1,
  st_special_products: 1,
  st_show_logo_in_app: 1,
  st_delivery_fee_with_subsidy_balance: 1,
  st_schedule_purchase: 1,
  st_verify_credit_card_zero_auth: 1,
  st_payroll_deduction: 1,
  st_buy_in_store: 1,
  st_refund_service: 1,
  url_regulation_refund: '/files/documents/regulamento-reembolso.pdf',
};

/**
 * The base must stay the first spread in each record, or it would overwrite the record's own
 * values. A dependent shares the `employee_id` of the employee: 103 has that of 101, and 113 that
 * of 112. Of the two dependents only 103 turns payroll deduction off. Accounts 106 and 107 both
 * have `st_block` 1 and differ in `st_user_after_block`, 1 for the one still blocked and 0 for the
 * one whose review is over. Account 105 has no company yet, only the invitation in `preB2B`.
 */
const records: UserRecord[] = [
  {
    ...employee,
    id: 101,
    nm: 'Helena Duarte Moreira',
    em: 'empresa@saluvia.test',
    cp: '21738495655',
    nt: '(11) 98765-4321',
    employee_id: 7001,
    st_family_member: 1,
    ds_identidade: '32.145.678-9',
    ds_orgao_expedidor: 'SSP',
    last_buyer_address: 'Rua Augusta, 1508, São Paulo',
  },
  {
    ...employee,
    id: 102,
    nm: 'Rafael Teixeira Lopes',
    em: 'novo@saluvia.test',
    cp: '38592716446',
    nt: '(11) 97654-3210',
    ge: 'M',
    dn: '1995-09-03',
    employee_id: 7002,
    st_not_payroll_disc_deliv_fee: 1,
  },
  {
    ...employee,
    id: 103,
    nm: 'Bruno Duarte Moreira',
    em: 'dependente@saluvia.test',
    cp: '64917285364',
    nt: '(11) 96543-2109',
    ge: 'M',
    dn: '2001-01-27',
    employee_id: 7001,
    st_dependent: 1,
    st_family_member: 1,
    st_payroll_deduction: 0,
  },
  {
    ...noCompany,
    id: 104,
    nm: 'Marina Campos Rocha',
    em: 'publico@saluvia.test',
    cp: '72846193509',
    nt: '(21) 98111-2233',
    uf: 'RJ',
  },
  {
    ...noCompany,
    id: 105,
    nm: 'Caio Nunes Barreto',
    em: 'convite@saluvia.test',
    cp: '15273694809',
    nt: '(11) 98222-3344',
    ge: 'M',
    preB2B: {
      company_id: company.id,
      logo_png: company.logo,
      contract_url: '/files/documents/contrato-vale-sereno.pdf',
    },
  },
  {
    ...employee,
    id: 106,
    nm: 'Sônia Prado Vieira',
    em: 'bloqueado@saluvia.test',
    cp: '43198526728',
    nt: '(11) 98333-4455',
    employee_id: 7006,
    st_block: 1,
    st_user_after_block: 1,
    user_block_id: 61,
    tx_user_block_reason_user: 'Uso do benefício fora das regras da sua empresa.',
  },
  {
    ...employee,
    id: 107,
    nm: 'Otávio Reis Antunes',
    em: 'desbloqueado@saluvia.test',
    cp: '86321745928',
    nt: '(11) 98444-5566',
    ge: 'M',
    employee_id: 7007,
    st_block: 1,
    st_user_after_block: 0,
    user_block_id: 62,
    tx_user_block_reason_user: 'A análise do seu cadastro foi concluída.',
  },
  {
    ...employee,
    id: 108,
    nm: 'Teresa Lima Fontes',
    em: 'pedidos@saluvia.test',
    cp: '31649720599',
    nt: '(11) 98555-6677',
    employee_id: 7008,
    ds_identidade: '28.456.123-7',
    ds_orgao_expedidor: 'SSP',
    last_buyer_address: 'Rua Augusta, 1508, São Paulo',
  },
  {
    ...employee,
    id: 109,
    nm: 'Lúcia Ferraz Brandão',
    em: 'familia@saluvia.test',
    cp: '52716384991',
    nt: '(11) 98666-7788',
    employee_id: 7009,
    st_family_member: 1,
  },
  {
    ...employee,
    id: 110,
    nm: 'Jorge Tavares Pinho',
    em: 'familiacheia@saluvia.test',
    cp: '39482716582',
    nt: '(11) 98777-8899',
    ge: 'M',
    employee_id: 7010,
    st_family_member: 1,
  },
  {
    // The text "0" as `ic` lets her into the application although she has no company.
    ...noCompany,
    id: 111,
    nm: 'Célia Bastos Amaral',
    em: 'semempresa@saluvia.test',
    cp: '81627354964',
    nt: '(11) 98888-9900',
    ic: '0' as unknown as number,
  },
  {
    ...employee,
    id: 112,
    nm: 'Beatriz Amorim Sales',
    em: 'carteira@saluvia.test',
    cp: '46728193537',
    nt: '(11) 98999-0011',
    employee_id: 7012,
    st_family_member: 1,
  },
  {
    ...employee,
    id: 113,
    nm: 'Miguel Amorim Sales',
    em: 'filho@saluvia.test',
    cp: '58291463719',
    nt: '(11) 98999-0012',
    ge: 'M',
    employee_id: 7012,
    st_dependent: 1,
    st_family_member: 1,
  },
  {
    // Has to pay a part of the subsidy back, which opens her wallet and stops subsidised carts.
    ...employee,
    id: 114,
    nm: 'Vera Coutinho Dias',
    em: 'pendencia@saluvia.test',
    cp: '71936482509',
    nt: '(11) 98999-0013',
    employee_id: 7014,
    refund_request_invalidate_id: 6201,
  },
  {
    // Buys every other day: all her lists are long.
    ...employee,
    id: 115,
    nm: 'Dalva Siqueira Ramos',
    em: 'antiga@saluvia.test',
    cp: '60381752453',
    nt: '(11) 98999-0014',
    employee_id: 7015,
  },
];

/**
 * Builds a complete record from a few fields; only `id` is required. A field passed as undefined
 * still replaces its default, so leave it out instead. The spread is shallow, so new records share
 * the `admcomp` array of `noCompany`: assign a new array to change it.
 */
export const newRecord = (fields: Partial<UserRecord> & { id: number }): UserRecord => ({
  ...noCompany,
  nm: '',
  em: '',
  cp: '',
  nt: '',
  ...fields,
});

/**
 * Meant to be spread into a record, as above. It is the same object as `employee`, and its
 * `admcomp` array is also the one in the employee records, so writing into that array would reach
 * later seeds.
 */
export const employeeFields = employee;

/**
 * The deep copy keeps changes made to a running state out of `records`, so each call starts from
 * the same values. Copying the whole list at once preserves shared references: employees of one
 * seeding still share a single `admcomp` array. The digest must come from the same `digest`
 * function that a login check would compare with, since it depends on the configured salt.
 */
export const seedAccounts = (): Account[] =>
  structuredClone(records).map(record => ({ passwordDigest: digest(seedPassword), record }));
