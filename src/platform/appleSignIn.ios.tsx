/*
 * Shows Apple's own button and turns its sign-in into an `AppleIdentity`: the request yields a
 * credential, whose user id then serves to ask Apple for its current state.
 */
import * as Apple from 'expo-apple-authentication';
import type { AppleIdentity } from './appleSignIn';

export type { AppleIdentity };

export const AppleButton = ({ onPress }: { onPress: () => void }) => (
  <Apple.AppleAuthenticationButton
    buttonType={Apple.AppleAuthenticationButtonType.CONTINUE}
    buttonStyle={Apple.AppleAuthenticationButtonStyle.BLACK}
    style={{ width: '100%', height: 60 }}
    onPress={onPress}
  />
);

/** Fails when the user cancels. */
export async function signInWithApple(): Promise<AppleIdentity> {
  const { FULL_NAME, EMAIL } = Apple.AppleAuthenticationScope;
  const credential = await Apple.signInAsync({ requestedScopes: [FULL_NAME, EMAIL] });
  // A failure here rejects the whole sign-in too; any state but AUTHORIZED is returned as
  // `isAuthorized: false`.
  const state = await Apple.getCredentialStateAsync(credential.user);
  return {
    email: credential.email ?? undefined,
    credential: JSON.stringify(credential),
    isAuthorized: state === Apple.AppleAuthenticationCredentialState.AUTHORIZED,
  };
}
