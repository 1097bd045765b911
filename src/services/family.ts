import { B2bApi } from './clients';
import { type CardHolder, getMemberCard } from './memberCard';
import { checkDone, readReply, requireList } from './replies';
import { getUserId } from './userData';

/** A family member with whom an employee shares the benefit. */
export type Dependent = {
  id: number;
  cpf: string;
  email: string;
  /** Address of the photo. */
  up?: string;
  /** On while the member's access is active. */
  st_benefit: number | boolean;
};

export async function getDependents(): Promise<Dependent[]> {
  const { data } = await B2bApi.get(`employees/list-dependent/${await getUserId()}`);
  return requireList(readReply<{ dependents?: unknown }>(data)?.dependents);
}

export async function deleteDependent(id: Dependent['id']): Promise<void> {
  checkDone((await B2bApi.delete(`employees/delete-dependent/${id}`)).data);
}

/** CPF and WhatsApp number are sent with their masks; the number may be empty. */
export async function createDependent(typed: { e_mail: string; cpf: string; nu_whatsapp: string }) {
  const body = { ...typed, user_id: await getUserId() };
  readReply((await B2bApi.post('employees/post-dependent', body)).data);
}

/** Name, CPF and photo on the employee's member card; `undefined` for a user without a company. */
export const getCardInfo = async (): Promise<CardHolder | undefined> => (await getMemberCard())?.cartao?.[0];
