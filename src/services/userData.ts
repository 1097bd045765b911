import dayjs from 'dayjs';
import { jwtDecode } from 'jwt-decode';
import { showAlert } from '../platform/alert';
import { endAlerts } from '../platform/alertAnswers';
import { platformName } from '../platform/device';
import { forgetPicked } from '../platform/files';
import { getAllKeys, getItem, multiRemove, removeItem, setItem } from '../platform/keyValueStore';
import { getDeviceToken } from '../platform/pushMessaging';
import { withoutWindows } from '../platform/windows';
import type { UserRecord } from '../types/user';
import { isOn } from '../utils/amounts';
import { MainApi, reading } from './clients';
import { endReminders } from './doseSchedule';
import { requireList, withLists } from './replies';
import { endSession, inSession } from './session';
import { forgetStart } from './startRequests';
import { type Dispatch, dispatch, SIGNED_OUT } from './storeLink';

/** What the access token says about its owner. */
export type TokenUser = {
  id: number;
  /** Id of the device that signed in. */
  iv?: number;
  /** Whether this sign-in, through another provider, created the account. */
  created?: boolean;
  name?: string;
  email?: string;
};

export type UserReply = { st?: number; ms?: string; dd?: UserRecord[] };

/** Copies of the user's record, read by screens all over the application. */
const storedUserKeys: [key: string, read: (user: UserRecord) => unknown][] = [
  ['user_name', user => user.nm],
  ['user_email', user => user.em],
  ['user_ic', user => user.ic],
  ['user_isub', user => user.isub],
  ['user_id', user => user.id],
  ['user_cp', user => user.cp],
  ['user_st_dependent', user => user.st_dependent],
  ['user_nt', user => user.nt],
  ['user_dn', user => user.dn],
  ['user_ge', user => user.ge],
  ['user_photo', user => user.up],
  ['user_ds_identidade', user => user.ds_identidade],
  ['user_ds_orgao_expedidor', user => user.ds_orgao_expedidor],
  ['user_last_buyer_address', user => user.last_buyer_address],
  ['st_buy', user => user.st_buy],
  ['st_family_member', user => user.st_family_member],
  ['user_company', user => user.admcomp?.[0]?.compid],
  ['image_quality_rate', user => user.nu_validate_image_quality_rate],
  ['st_not_payroll_disc_deliv_fee', user => user.st_not_payroll_disc_deliv_fee],
];

/** Deletes the key for an empty value, since readers treat a missing key as 0 or empty. */
const saveOrDelete = (key: string, value: unknown) => (value ? setItem(key, String(value)) : removeItem(key));

export const getAccessToken = () => getItem('@Saluvia: access_token');
/** The device's push token, as last stored. */
export const getRemoteToken = () => getItem('@Saluvia: push_notificaion');
export const getDeviceID = () => getItem('@Saluvia: device_id');
/**
 * The signed-in user's id, as stored text. Never resolves if they sign out first, so that the caller sends nothing in
 * the next user's name. Error reports and the queue of reminders outlive a session, so they read the key directly.
 */
export const getUserId = () => inSession(getItem('@Saluvia: user_id'));
/** Whether the user belongs to a company. */
export const hasCompany = async () => isOn(await getItem('@Saluvia: user_ic'));

export const readToken = (token: string): TokenUser => JSON.parse(jwtDecode(token).sub ?? '');

/** The owner of the stored token; `undefined` without a token. Fails on a token that can't be read. */
export async function getUserData(): Promise<TokenUser | undefined> {
  const token = await getAccessToken();
  return token ? readToken(token) : undefined;
}

/** Rounded up to whole days. An unreadable date gives NaN, which exceeds no limit. */
const calculateDifferenceInDays = (a: string, b: string) =>
  Math.ceil(Math.abs(dayjs(a).diff(b)) / 86_400_000);

/** Whether the session has lasted longer than the server allows. The first call stores its start. */
async function isSessionOver({ nu_days_user_session_duration, date_time_server }: UserRecord) {
  if (!nu_days_user_session_duration || !date_time_server) return false;
  const start = await getItem('@Saluvia: date_time_server');
  if (start) return calculateDifferenceInDays(start, date_time_server) > nu_days_user_session_duration;
  await setItem('@Saluvia: date_time_server', date_time_server);
  return false;
}

/**
 * Set until the user has read that the service has ended their session. Without the application's prefix, so that it
 * survives the sign-out.
 */
const SESSION_OVER = 'session_over';

/**
 * Tells the user that the service has ended their session. Called by the first page instead of at the sign-out, because
 * that restarts a browser's other tabs, which would lose the alert.
 */
export async function tellSessionOver() {
  if (!(await getItem(SESSION_OVER))) return;
  showAlert(
    'Sua sessão terminou',
    'Entre de novo na sua conta. Se você usa lembretes de medicamentos, eles só voltam depois que você entrar.',
    [{ text: 'OK', onPress: () => void removeItem(SESSION_OVER).catch(() => undefined) }],
  );
}

/**
 * Loads the user from the server into the store and the stored keys, and returns the server's reply. Returns an empty
 * object without a token, after a failure and for an unreadable reply; `undefined` if the session was too long and the
 * user is now signed out. Fails on a stored token that can't be read.
 */
export async function getUserDataFromServer(send: Dispatch = dispatch): Promise<UserReply | undefined> {
  const token = await getAccessToken();
  if (!token) return {};
  const { id } = readToken(token);
  try {
    const { data } = await MainApi.get<UserReply>('/usuario/getuser', { params: { id } });
    // Throws on a refusal or a network's sign-in page: only an empty list means that the user no longer exists.
    const users = requireList<UserRecord>(data?.dd).map(each => withLists(each, 'admcomp'));
    if (data.dd?.length === 0) {
      await logout();
      return data;
    }
    const [user] = users;
    // A user without a CPF stays signed in: the onboarding is about to ask for it.
    if (!user?.id) throw new Error('The reply has no user');
    if (await inSession(isSessionOver(user))) {
      // Several calls may get here at once. The first one's sign-out ends the session, and `inSession` stops the others.
      // A full storage may refuse the note: the user is signed out all the same.
      await inSession(setItem(SESSION_OVER, 'true').catch(() => undefined));
      await logout();
      return undefined;
    }
    for (const [key, read] of storedUserKeys) await inSession(saveOrDelete(`@Saluvia: ${key}`, read(user)));
    send({ type: 'user/SET_USER', payload: { user } });
    return { ...data, dd: users };
  } catch (error) {
    console.log('getUserDataFromServer', (error as Error).message);
    return {};
  }
}

/** Stores the device's push token when it is a new one. */
export async function setFirebaseToken(): Promise<void> {
  const stored = await getRemoteToken();
  const token = await getDeviceToken();
  if (token && token !== stored) await setItem('@Saluvia: push_notificaion', token);
}

async function registerDevice() {
  const token = await getRemoteToken();
  const uf = (await getItem('@Saluvia: ufc')) ?? '';
  const user = await getUserData();
  const device = {
    token,
    idSO: platformName === 'ios' ? 2 : 1,
    idApp: 2,
    fcm: token,
    idusr: user?.id ?? 0,
    uf,
  };
  const { data } = await MainApi.post('/device/welcome', device, reading);
  if (data?.dd?.id) await setItem('@Saluvia: device_id', String(data.dd.id));
}

/**
 * Registers the device for push messages, without waiting for the server. Fails if the phone gives no push token;
 * callers that don't await it must catch that.
 */
export async function welcomeUser(): Promise<void> {
  await setFirebaseToken();
  registerDevice().catch(() => undefined);
}

/** Removes every "@Saluvia" key except that of the last link, which must not be followed again. */
export async function removeUserData(): Promise<void> {
  const isOfUser = (key: string) => key.includes('@Saluvia') && key !== '@Saluvia: url';
  try {
    await multiRemove((await getAllKeys()).filter(isOfUser));
  } catch (error) {
    console.log('removeUserData ERROR', error);
    // Removes the token first: if the application stopped before that, its next start would sign the user in again.
    const keys = await getAllKeys().catch(() => []);
    for (const key of ['@Saluvia: access_token', ...keys.filter(isOfUser)]) {
      await removeItem(key).catch(() => undefined);
    }
  }
}

/** Signs the user out and removes their data, so that the next user of the phone finds none of it. */
export async function logout(): Promise<void> {
  endSession();
  // Before `removeUserData`, which deletes the only list of the alarms.
  await endReminders().catch(error => console.log('logout', error));
  forgetStart();
  await removeUserData();
  await new Promise<void>(withoutWindows);
  // Ends requests that the screens, which are still open, have sent in the meantime.
  endSession();
  endAlerts();
  dispatch({ type: SIGNED_OUT });
  await forgetPicked().catch(error => console.log('logout', error));
}
