import type { Flag } from './values';

/** A company that a person can name at sign-up. */
export interface CompanyActivationType {
  ds_company_name: string;
  /** 1: its employees sign in through the company's own provider. */
  st_authentication_integration?: number;
  /** "orbisant" has such a provider. */
  nm_group_company_config?: string;
  /** Key of the company's sign-up settings, and its name as an issuer of identities. */
  nm_company_config?: string;
  /** The health form follows the activation. */
  st_health_information_on_activation?: Flag;
}
