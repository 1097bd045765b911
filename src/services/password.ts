import { MainApi } from './clients';
import { readReply } from './replies';
import type { PasswordDigest } from './signIn';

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
  const { data } = await MainApi.put('/usuario/alterarsenha', { id, sa: current, sn: next });
  readReply(data);
  return data.ms;
}
