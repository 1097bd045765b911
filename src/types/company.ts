import type { Flag, Numeric } from './values';

/** A company that users can choose at sign-up. */
export interface CompanyActivationType {
  ds_company_name: string;
  /** 1: its employees sign in through the company's own provider. */
  st_authentication_integration?: number;
  /** "orbisant" is the group that signs in through its own provider. */
  nm_group_company_config?: string;
  /** Key of the company's sign-up settings; also names the company as identity provider. */
  nm_company_config?: string;
  /** The health form opens after the activation. */
  st_health_information_on_activation?: Flag;
}

/** What a company's sign-up form asks for. */
export interface CompanyIntegrationConfig {
  company_id?: number;
  ds_logo_url?: string;
  /** The form asks for the employer's name, because several firms sign up under this company. */
  st_get_company_name?: Flag;
  /** Label and placeholder of the e-mail field. */
  ds_field_email?: string;
  nm_field_email?: string;
  /** The company identifies its employees by a code. */
  st_activation_custom_code?: Flag;
  /** Placeholder of the code's field; "E-mail" means that the e-mail address is the code. */
  nm_activation_custom_code?: string;
  /** Label of the code's field. */
  ds_activation_custom_code?: string;
  /** A shorter code is filled up to this length, from the left, with this character. */
  nu_length_mask?: Numeric;
  ds_char_mask?: string;
}

/** The company that a CPF belongs to, as an employee or a dependent. */
export interface UserCompany {
  company_id: number;
  st_dependent?: Flag;
  /** Terms of use and data-treatment policy of the company. */
  url_terms?: string;
  url_terms_data_treatment?: string;
  /** Number of accounts that already use the benefit with this CPF, and their e-mail address. */
  qtd_subscription?: Numeric;
  e_mail?: string;
}

/** A company that has registered the user for its benefit; the user has yet to accept. */
export interface CompanyOffer {
  company_id: number;
  logo_png?: string;
  contract_url?: string;
}
