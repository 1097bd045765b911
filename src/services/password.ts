import { MainApi } from './clients';
import type { PasswordDigest } from './signIn';

type Answer = { st: number; ms: string };

/** Has the server mail instructions for a new password. */
export async function requestPasswordRecovery(email: string): Promise<Answer> {
  return (await MainApi.put('/usuario/redefinirsenha', undefined, { params: { email } })).data;
}

/** An account without a password gives the digest of the empty text as its current one. */
export async function changePassword(
  id: number,
  current: PasswordDigest,
  next: PasswordDigest,
): Promise<Answer> {
  return (await MainApi.put('/usuario/alterarsenha', { id, sa: current, sn: next })).data;
}
