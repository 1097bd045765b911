import { getItem } from '../platform/keyValueStore';
import type { CompanyActivationType, CompanyIntegrationConfig, UserCompany } from '../types/company';
import { ApiV2, ApiV3 } from './clients';
import { readList } from './replies';

/** Company data belongs to no user, and the sign-up form still needs it if a late sign-in begins a new session. */
const forAnybody = { outlivesSession: true };

/** Returns an empty list if it can't be loaded. */
async function getList<Item>(path: string): Promise<Item[]> {
  try {
    const { data } = await ApiV2.get(path, forAnybody);
    return data?.success ? readList(data.data) : [];
  } catch {
    return [];
  }
}

/** The companies that a person can name at sign-up. */
export const getCompanyActivationTypes = () =>
  getList<CompanyActivationType>('/types/companies-activation-type');

/** Ways to sign up: 1 is by CPF. */
export type ActivationType = { id: number; ds_integration_type: string };

export const getActivationTypes = () => getList<ActivationType>('/types/activation-types');

/** Logs the claims that the partner company's sign-in provider sent about a person. */
export const logPartnerIdentity = (claims: object) =>
  ApiV2.post('/users/user-log', { user_id: 0, type: 'orbisant-id', description: JSON.stringify(claims) });

export async function getCompanyConfig(companyConfigName: string): Promise<CompanyIntegrationConfig | null> {
  const path = `/company/config-integration/${encodeURIComponent(companyConfigName)}`;
  const { data } = await ApiV3.get(path, forAnybody);
  return data?.data ?? null;
}

export type CompanyUser = {
  personal_id: string;
  company_id?: number;
  user_email: string;
  user_name: string;
  custom_field_value?: string;
  company_name?: string;
};

/** Asks the company whether it knows the person; fails when it doesn't. */
export const validateCompanyUser = (person: CompanyUser) => ApiV3.post('/company/valid-user', person);

/** The company that a CPF belongs to; `null` if it belongs to none. */
export async function getUserCompany(cpf: string): Promise<UserCompany | null> {
  const personal_id = cpf.replace(/\D/g, '');
  const { data } = await ApiV2.get('/users/user-company', { params: { personal_id, version: 2 } });
  return readList<UserCompany>(data)[0] ?? null;
}

/** The addresses of the documents that the user's company asks them to accept; empty for a user without a company. */
export async function fetchCompanyDocuments(): Promise<
  Pick<UserCompany, 'url_terms' | 'url_terms_data_treatment'>
> {
  const personal_id = await getItem('@Saluvia: user_cp');
  if (!personal_id) return {};
  const { data } = await ApiV2.get('/users/user-company', { params: { personal_id } });
  return readList<UserCompany>(data)[0] ?? {};
}

/** Whether an account with this CPF uses the company's benefit already. */
export const hasActiveAccount = (company: UserCompany | null) =>
  Number.parseInt(String(company?.qtd_subscription), 10) > 0 && Boolean(company?.e_mail);
