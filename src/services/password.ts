import { getItem } from '../platform/keyValueStore';
import { MainApi } from './clients';
import { isRefused, readReply } from './replies';
import { inSession } from './session';
import { type PasswordDigest, passwordGrant, requestToken } from './signIn';

/** Has the server mail instructions for a new password; answers its words about that. */
export async function requestPasswordRecovery(email: string): Promise<string> {
  const { data } = await MainApi.put('/usuario/redefinirsenha', undefined, { params: { email } });
  readReply(data);
  return data.ms;
}

/** An account without a password gives the digest of the empty text as its current one. */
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
    // The answer may be lost although the password is another one by now: then that one signs in.
    const email = (await inSession(getItem('@Saluvia: user_email'))) ?? '';
    const reply = await requestToken(passwordGrant(email, next)).catch(() => undefined);
    if (!reply?.access_token) throw cause;
    return 'Sua senha foi alterada.';
  }
}
