import type { CompanyActivationType } from '../types/company';
import { ApiV2 } from './clients';

/** The companies that a person can name at sign-up; none when they can't be loaded. */
export async function getCompanyActivationTypes(): Promise<CompanyActivationType[]> {
  try {
    const { data } = await ApiV2.get('/types/companies-activation-type');
    return data?.success && Array.isArray(data.data) ? data.data : [];
  } catch {
    return [];
  }
}

/** Keeps what the partner company's provider told of a person who signs in there. */
export const logPartnerIdentity = (claims: object) =>
  ApiV2.post('/users/user-log', { user_id: 0, type: 'orbisant-id', description: JSON.stringify(claims) });
