import { ApiV2, B2bApi } from './clients';
import { readReply, requireList } from './replies';

export type CompanySearchEntry = { id: number; company_name: string };

/** Every partner company; fails when the service does. */
export async function searchCompanies(): Promise<CompanySearchEntry[]> {
  const { data } = await B2bApi.get('companies/companies-search');
  return requireList(data?.data);
}

/** A company that could become a partner, with its contact person for benefits. */
export type CompanyLeadRequest = {
  email_from: 'Aplicativo Saluvia';
  user_id: string;
  firstname: string;
  lastname: string;
  jobtitle: string;
  email: string;
  /** With its mask; empty when not given. */
  phone: string;
  company: string;
  numemployees: string;
  message?: string;
  state: string;
};

/** A request from a user who says that their company is already a partner. */
export type ActivationLeadRequest = { user_id: string; company_name: string; company_id?: number };

export const sendCompanyLead = async (lead: CompanyLeadRequest): Promise<void> =>
  readReply((await ApiV2.post('users/company-lead-v2', lead)).data);

export const sendActivationLead = async (lead: ActivationLeadRequest): Promise<void> =>
  readReply((await ApiV2.post('users/user-activation-lead', lead)).data);
