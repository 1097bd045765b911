import { md5 } from 'js-md5';
import { showAlert } from '../platform/alert';
import { getItem, removeItem, setItem } from '../platform/keyValueStore';
import type { UserRecord } from '../types/user';
import { settings } from '../utils/settings';
import { validateEmail } from '../utils/validators';
import { runAlone } from './changes';
import { MainApi, reading } from './clients';
import { reportError } from './errorReport';
import { endSession } from './session';
import {
  getDeviceID,
  getUserData,
  getUserDataFromServer,
  getUserId,
  logout,
  readToken,
  type TokenUser,
} from './userData';

/** The only form in which a password travels: 32 upper-case hexadecimal digits. */
export type PasswordDigest = string;

export const passwordDigest = (password: string): PasswordDigest =>
  md5(settings.PASSWORD_SALT + password).toUpperCase();

type Client = { client_id: string; client_secret: string };

type PasswordGrant = Client & { grant_type: 'password'; username: string; password: PasswordDigest };

/** A sign-in with an identity that another provider confirms. */
export type FederatedGrant = Client & {
  grant_type: 'federated';
  /** The e-mail that the provider gave. */
  user_id: string;
  /** The provider's token, which proves the identity. */
  token: string;
  /** "google", "apple" or a company's `nm_company_config`. */
  federated_issuer: string;
  device_id: string;
};

export type LoginRequest = PasswordGrant | FederatedGrant;

/** A refusal comes with status 200 and its reason in `errorMessage`. */
export type LoginReply = { access_token?: string; errorMessage?: string };

const client: Client = { client_id: 'saluvia-app', client_secret: settings.CLIENT_SECRET };

export const passwordGrant = (username: string, password: PasswordDigest): PasswordGrant => ({
  grant_type: 'password',
  ...client,
  username,
  password,
});

export const federatedGrant = async (
  identity: Pick<FederatedGrant, 'user_id' | 'token' | 'federated_issuer'>,
): Promise<FederatedGrant> => ({
  grant_type: 'federated',
  ...client,
  user_id: identity.user_id,
  token: identity.token,
  federated_issuer: identity.federated_issuer,
  device_id: (await getDeviceID()) ?? '',
});

/** Fails on an error status; the failure holds the request with its secrets: log its `message` only. */
export async function requestToken(grant: LoginRequest): Promise<LoginReply> {
  const asForm = { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } };
  const { data } = await MainApi.post<LoginReply>('/login', grant, {
    ...reading,
    ...(grant.grant_type === 'federated' ? asForm : undefined),
  });
  return data ?? {};
}

const ownerOf = (token: string) => {
  try {
    return String(readToken(token).id);
  } catch {
    return undefined;
  }
};

/**
 * Signs the token's owner in. Another user who is still signed in is signed out first. An abandoned slow sign-in ends,
 * too: its late answer would otherwise replace the new user.
 */
export async function saveAccessToken(token: string): Promise<void> {
  const former = await getUserId();
  if (!former) endSession();
  else if (former !== ownerOf(token)) await logout();
  await setItem('@Saluvia: access_token', token);
}

/**
 * Requests a token, stores it and returns whether the user is signed in. Shows the reason of a refusal. Throws on a
 * reply with neither a token nor a reason.
 */
export async function startSession(grant: LoginRequest): Promise<boolean> {
  const { access_token, errorMessage } = await requestToken(grant);
  if (access_token) await saveAccessToken(access_token);
  else if (errorMessage) showAlert('Erro', errorMessage);
  else throw new Error('The sign-in got no answer');
  return Boolean(access_token);
}

/**
 * Name of the `runAlone` work that loads the user who has just signed in. The first page stays until then, and shows
 * that it is busy while this work runs.
 */
export const ENTERING = 'entering';

/** Loads the user who has just signed in, which opens the signed-in part of the application. */
export async function enter(): Promise<UserRecord> {
  const user = (await getUserDataFromServer())?.dd?.[0];
  if (!user) throw new Error('The user didn’t come');
  return user;
}

/**
 * Continues after a sign-in through another provider. An account that such a sign-in created, now or earlier, may still
 * lack its company and data: `complete` is called to ask for them. Any other user enters the application.
 */
export async function enterFederated(
  complete: (user: Pick<TokenUser, 'name' | 'email'>) => void,
): Promise<void> {
  await removeItem('newEmailWithCpf');
  const user = await getUserData();
  if (user?.created) {
    complete(user);
    await setItem('@Saluvia: on_benefit', 'true');
    return;
  }
  const { cp, nm, em } = await enter();
  if (!cp) complete({ name: nm, email: em });
}

const isCredential = (username: string, digest: string) =>
  validateEmail(username) && /^[0-9a-f]{32}$/i.test(digest);

/** Asks the signed-in user whether to switch to another account. */
const agreeToSwitch = (username: string) =>
  new Promise<boolean>(answer =>
    showAlert(
      'Entrar em outra conta?',
      `Você vai sair da sua conta e entrar como ${username}. Seu carrinho será esvaziado.`,
      [
        { text: 'Cancelar', style: 'cancel', onPress: () => answer(false) },
        { text: 'Entrar', onPress: () => answer(true) },
      ],
    ),
  );

/**
 * Signs in with the digest of a password, from a partner's link or after a confirmed change of e-mail. Any web page can
 * open such a link, so a signed-in user stays signed in until they agree and the new sign-in succeeds.
 */
export async function login(username: string, digest: PasswordDigest): Promise<void> {
  const refuse = () => showAlert('Saluvia', 'Ocorreu um erro ao fazer o login');
  try {
    const isSignedIn = Boolean(await getUserId());
    if (isSignedIn && !isCredential(username, digest)) return refuse();
    const email = await getItem('@Saluvia: user_email');
    const isOwn = username.toLowerCase() === email?.toLowerCase();
    if (isSignedIn && !isOwn && !(await agreeToSwitch(username))) return;
    const { access_token, errorMessage } = await requestToken(passwordGrant(username, digest));
    if (!access_token || errorMessage) return refuse();
    await saveAccessToken(access_token);
    await runAlone(ENTERING, enter);
  } catch (error) {
    reportError('Erro ao logar via url', error);
    refuse();
  }
}
