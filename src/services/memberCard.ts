import { getItem } from '../platform/keyValueStore';
import { getLatestAppVersion } from '../utils/dates';
import { ApiV2, MainApi, reading } from './clients';
import { readList, readReply, withLists } from './replies';
import { getUserId } from './userData';

/** Name, CPF and address of the photo. */
export type CardHolder = { nm?: string; cp?: string; up?: string };

/** `logo` is the address of an SVG; `dts` is written DD/MM/YYYY. */
export type MemberCard = { logo?: string; dts?: string; cartao?: CardHolder[] };

/** The user's member card; `undefined` for a user without a company. */
export async function getMemberCard(): Promise<MemberCard | undefined> {
  const [company, user] = await Promise.all([getItem('@Saluvia: user_ic'), getUserId()]);
  if (!company || !user) return undefined;
  const path = `/cartao/gerar-cartao-online?idCliente=${company}&idUsuario=${user}`;
  const { data } = await MainApi.post(path, undefined, reading);
  const [card] = readList<MemberCard>(readReply(data));
  return card && withLists(card, 'cartao');
}

/** The texts that the services send for the page of the member card. */
export type WalletInfo = {
  title?: string;
  /** Marked-up lines. */
  wallet_info?: string[];
  detail_text?: string;
  button_info?: string;
  button_text?: string;
  subscribe_value?: string;
  subscribe_info?: string[];
};

export async function getWalletInfo(): Promise<WalletInfo> {
  const params = { user_id: await getUserId(), ver: getLatestAppVersion() };
  const { data } = await ApiV2.get('users/wallet/', { params });
  const { wallet } = readReply<{ wallet?: WalletInfo }>({ success: true, ...data }) ?? {};
  if (!wallet) throw new Error('The reply has no texts');
  return wallet;
}
