import { jwtDecode } from 'jwt-decode';
import type { GoogleAccount } from './googleSignIn';
import { signInWithOpenId } from './openId';

export type { GoogleAccount };

export const configureGoogleSignIn = () => {};

/** The library knows phones only: in a browser the other OpenID provider stands in for Google. */
export async function signInWithGoogle(): Promise<GoogleAccount> {
  const { idToken = '' } = await signInWithOpenId();
  return { email: jwtDecode<{ email?: string }>(idToken).email, idToken };
}
