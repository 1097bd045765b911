import { settings } from '../utils/settings';
import { ApiV2 } from './clients';
import type { PasswordDigest } from './signIn';
import { getAccessToken } from './userData';

/** Somebody who is about to sign up has no token of their own yet. */
const authorized = async () => ({
  headers: (await getAccessToken()) ? {} : { Authorization: settings.ANONYMOUS_ACCESS_TOKEN },
});

/** Has a code mailed to the e-mail that an account is leaving. */
export async function requestEmailChange(email_origin: string, email_destiny: string): Promise<void> {
  await ApiV2.post('/users/alter-email-request', { email_origin, email_destiny }, await authorized());
}

export type EmailChange = {
  success: boolean;
  message: { title: string; description: string };
  /** What signs in to the moved account: for one use, never to be stored or logged. */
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
  // Some versions of the service wrap the account once more.
  return { success: data.success, message: data.message, account: data.data?.data ?? data.data };
}
