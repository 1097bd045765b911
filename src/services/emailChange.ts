import { settings } from '../utils/settings';
import { ApiV2 } from './clients';
import type { PasswordDigest } from './signIn';
import { getAccessToken } from './userData';

/** During sign-up there is no user token yet: the anonymous one is sent instead. */
const authorized = async () => ({
  headers: (await getAccessToken()) ? {} : { Authorization: settings.ANONYMOUS_ACCESS_TOKEN },
});

/** Requests a confirmation code, which is sent to the account's current e-mail. */
export async function requestEmailChange(email_origin: string, email_destiny: string): Promise<void> {
  await ApiV2.post('/users/alter-email-request', { email_origin, email_destiny }, await authorized());
}

export type EmailChange = {
  success: boolean;
  message: { title: string; description: string };
  /** Signs in to the account after its change of e-mail: use it once, and never store or log it. */
  account?: { e_mail: string; hash: PasswordDigest };
};

export async function confirmEmailChange(
  email_origin: string,
  email_destiny: string,
  confirmation_code: string,
): Promise<EmailChange> {
  const { data } = await ApiV2.post(
    'users/alter-email-confirm',
    { email_origin, email_destiny, confirmation_code },
    await authorized(),
  );
  // Some versions of the service wrap the account in a second `data`.
  return { success: data.success, message: data.message, account: data.data?.data ?? data.data };
}
