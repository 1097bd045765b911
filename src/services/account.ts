import { getItem } from '../platform/keyValueStore';
import type { AccountRequest } from '../types/user';
import { settings } from '../utils/settings';
import { ApiV2, MainApi } from './clients';

/** `dd` is null when the server refuses, and `ms` says why. */
export type AccountReply = { dd: unknown; ms?: string; access_token?: string };

export const createAccount = async (account: AccountRequest): Promise<AccountReply> =>
  (await MainApi.post('/usuario/inserir', account)).data;

export const changeAccount = async (account: AccountRequest): Promise<AccountReply> =>
  (await MainApi.put('/usuario/alterar', { data: account })).data;

/** Who recommends the application with this code; none when the server doesn't know it. */
export async function getIndication(
  code_user: string,
  { anonymous = false } = {},
): Promise<{ code_user: string; nm_user: string } | undefined> {
  const { data } = await ApiV2.get('/coupons/recommendation-info', {
    params: { code_user, tp_info: 'R' },
    headers: anonymous ? { Authorization: settings.ANONYMOUS_ACCESS_TOKEN } : {},
  });
  return data?.data?.info ?? undefined;
}

/** The words by which the user invites others, while there is a campaign. */
export async function fetchInvitation(): Promise<string | undefined> {
  const { data } = await ApiV2.get('/coupons/recommendation-info', {
    params: { user_id: await getItem('@Saluvia: user_id'), tp_info: 'R' },
  });
  return data?.data?.info?.sharing_text || undefined;
}

/** Whether the user takes notices by WhatsApp, and at which number. */
export const saveWhatsappChoice = (number: string | null) =>
  MainApi.post('/usuario/configuracao', { st_whatsapp: number === null ? 0 : 1, nu_whatsapp: number });
