import { getItem } from '../platform/keyValueStore';
import { MainApi } from './clients';
import { isRefused, readReply } from './replies';
import { inSession } from './session';
import { type PasswordDigest, passwordGrant, requestToken } from './signIn';

/** Requests a password reset e-mail and returns the server's message. */
export async function requestPasswordRecovery(email: string): Promise<string> {
  const { data } = await MainApi.put('/usuario/redefinirsenha', undefined, { params: { email } });
  readReply(data);
  return data.ms;
}

/** For an account without a password, `current` is the digest of an empty text. */
export async function changePassword(
  id: number,
  current: PasswordDigest,
  next: PasswordDigest,
): Promise<string> {
  try {
    const { data } = await MainApi.put('/usuario/alterarsenha', { id, sa: current, sn: next });
    readReply(data);
    return data.ms;
  } catch (cause) {
    if (isRefused(cause)) throw cause;
    // The password may have changed although the answer was lost: then signing in with the new one works.
    const email = (await inSession(getItem('@Saluvia: user_email'))) ?? '';
    const reply = await requestToken(passwordGrant(email, next)).catch(() => undefined);
    if (!reply?.access_token) throw cause;
    return 'Sua senha foi alterada.';
  }
}
