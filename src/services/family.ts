import { getItem } from '../platform/keyValueStore';
import { B2bApi, MainApi } from './clients';
import { readList, readReply } from './replies';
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

/** The employee's own name, CPF and photo. */
export type MemberCard = { nm?: string; cp?: string; up?: string };

export async function getDependents(): Promise<Dependent[]> {
  const { data } = await B2bApi.get(`employees/list-dependent/${await getUserId()}`);
  return readList(readReply<{ dependents?: unknown }>(data)?.dependents);
}

export const deleteDependent = (id: Dependent['id']) => B2bApi.delete(`employees/delete-dependent/${id}`);

/** CPF and number have their masks; the number may be empty. */
export async function createDependent(typed: { e_mail: string; cpf: string; nu_whatsapp: string }) {
  const { data } = await B2bApi.post('employees/post-dependent', { ...typed, user_id: await getUserId() });
  readReply(data);
}

/** Nothing for a user without a company. */
export async function getCardInfo(): Promise<MemberCard | undefined> {
  const [company, user] = await Promise.all([getItem('@Saluvia: user_ic'), getUserId()]);
  if (!company || !user) return undefined;
  const path = `/cartao/gerar-cartao-online?idCliente=${company}&idUsuario=${user}`;
  const { data } = await MainApi.post(path);
  return readReply<{ cartao?: MemberCard[] }[]>(data)[0].cartao?.[0];
}
