import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { settings } from '../utils/settings';

export type GoogleAccount = { email?: string; idToken: string };

const scope = (name: string) => `https://www.googleapis.com/auth/${name}`;

export function configureGoogleSignIn() {
  GoogleSignin.configure({
    scopes: [scope('userinfo.profile'), scope('userinfo.email'), scope('plus.me')],
    offlineAccess: true,
    forceCodeForRefreshToken: true,
    webClientId: settings.GOOGLE_WEB_CLIENT_ID,
    iosClientId: settings.GOOGLE_IOS_CLIENT_ID,
  });
}

/** Fails when the user cancels or the phone lacks Google's services. */
export async function signInWithGoogle(): Promise<GoogleAccount> {
  await GoogleSignin.hasPlayServices();
  const { data } = await GoogleSignin.signIn();
  if (!data) throw new Error('Google sign-in was cancelled');
  // Signing out makes the next sign-in ask for the account again; the identity returned here stays valid.
  GoogleSignin.signOut().catch(() => undefined);
  return { email: data.user.email, idToken: data.idToken ?? '' };
}
