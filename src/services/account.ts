import { getItem } from '../platform/keyValueStore';
import type { AccountRequest, InvitationCampaign, ProfileUpdate } from '../types/user';
import { isOn } from '../utils/amounts';
import { settings } from '../utils/settings';
import { ApiV2, MainApi, reading } from './clients';
import { checkDone, Refusal, readReply } from './replies';
import { getUserDataFromServer, getUserId } from './userData';

/** Some refusals come with `st` 0, which means success: only `dd: null` shows that there is no account. */
function refuseWithoutRecord({ dd, ms }: { dd?: unknown; ms?: string }) {
  if (dd === null) throw new Refusal(ms ?? '');
  if (dd === undefined) throw new Error('The account’s reply can’t be read');
}

/** Returns the new account's access token. */
export async function createAccount(account: AccountRequest): Promise<string> {
  const { data } = await MainApi.post('/usuario/inserir', account);
  refuseWithoutRecord(data ?? {});
  if (!data.access_token) throw new Error('The new account came without a token');
  return data.access_token;
}

export async function changeAccount(account: AccountRequest): Promise<void> {
  const { data } = await MainApi.put('/usuario/alterar', { data: account });
  refuseWithoutRecord(data ?? {});
}

/** Returns the address of the saved photo. */
export async function saveProfile(profile: ProfileUpdate): Promise<string | undefined> {
  const { data } = await MainApi.put('/usuario/alterar', { data: profile }, reading);
  return readReply<{ up?: string }[] | null>(data)?.[0]?.up;
}

const isWholeNumber = (text: string | null) => text !== null && /^\d+$/.test(text);

/** Deletes the user's account for good, unless it is the account for demonstrations. */
export async function eraseAccount(): Promise<void> {
  const id = await getUserId();
  if (!isWholeNumber(id)) throw new Error('Nobody knows whose account it is');
  const isProtected =
    isWholeNumber(settings.PROTECTED_ACCOUNT_ID) && Number(id) === Number(settings.PROTECTED_ACCOUNT_ID);
  if (isProtected) return;
  try {
    const { data } = await ApiV2.delete(`/users/${id}`);
    if (data?.success === false) throw new Refusal(data.error);
    if (data?.success !== true) throw new Error('The reply can’t be read');
  } catch (cause) {
    // The account may be deleted although the answer was lost: then the service returns no user for this id.
    const reply = cause instanceof Refusal ? undefined : await getUserDataFromServer();
    if (reply?.dd?.length !== 0) throw cause;
  }
}

/** The user whose invitation code this is; `undefined` if the server doesn't know the code. */
export async function getIndication(
  code_user: string,
  { anonymous = false } = {},
): Promise<{ code_user: string; nm_user: string } | undefined> {
  const { data } = await ApiV2.get('/coupons/recommendation-info', {
    params: { code_user, tp_info: 'R' },
    headers: anonymous ? { Authorization: settings.ANONYMOUS_ACCESS_TOKEN } : {},
  });
  if (data === null || typeof data !== 'object') throw new Error('The owner of the code can’t be read');
  const info = data.data?.info;
  return info?.code_user ? info : undefined;
}

/** The campaign that pays the user for inviting others; null while there is none. */
export async function fetchCampaign(): Promise<InvitationCampaign | null> {
  const { data } = await ApiV2.get('/coupons/recommendation-info', {
    params: { user_id: await getUserId(), tp_info: 'R' },
  });
  if (data === null || typeof data !== 'object') throw new Error('The campaign can’t be read');
  return data.data?.info || null;
}

/** Which messages the user wants. `cellphone` is formatted as the form shows it. */
export type MessageSettings = {
  emailNotification: boolean;
  emailTransactional: boolean;
  wppNotification: boolean;
  cellphone: string;
};

export async function fetchSettings(): Promise<MessageSettings> {
  const { data } = await MainApi.get('/usuario/configuracao');
  const dd = Object(data?.dd);
  // Settings that can't be read must not be taken for "off".
  if (!['notificacoes', 'notif_transacionais', 'st_whatsapp'].some(name => name in dd))
    throw new Error('The settings can’t be read');
  return {
    emailNotification: isOn(dd.notificacoes),
    emailTransactional: isOn(dd.notif_transacionais),
    wppNotification: isOn(dd.st_whatsapp),
    cellphone: dd.nu_whatsapp || dd.nu_telefone || (await getItem('@Saluvia: user_nt')) || '',
  };
}

const flag = (value: boolean) => (value ? '1' : '0');

export async function saveSettings(settings: MessageSettings): Promise<void> {
  const body = {
    notificacoes: flag(settings.emailNotification),
    st_whatsapp: flag(settings.wppNotification),
    notif_transacionais: flag(settings.emailTransactional),
    nu_whatsapp: settings.cellphone,
  };
  checkDone((await MainApi.post('/usuario/configuracao', body, reading)).data);
}

/** Saves the number for notices by WhatsApp; `null` turns them off. */
export const saveWhatsappChoice = (number: string | null) =>
  MainApi.post('/usuario/configuracao', { st_whatsapp: number === null ? 0 : 1, nu_whatsapp: number });
