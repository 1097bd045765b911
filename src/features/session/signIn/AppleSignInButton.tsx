/*
 * Runs Apple's sign-in on a press, turns the credential into a federated grant and hands that to
 * the parent's callback, which takes the login from there.
 */
import { showAlert } from '../../../platform/alert';
import { AppleButton, signInWithApple } from '../../../platform/appleSignIn';
import { type FederatedGrant, federatedGrant } from '../../../services/signIn';

type Props = { handleAppleLogin: (grant: FederatedGrant) => void };

/** Shown on iOS only. */
export function AppleSignInButton({ handleAppleLogin }: Props) {
  const signIn = async () => {
    try {
      const { email, credential, isAuthorized } = await signInWithApple();
      if (!isAuthorized) {
        showAlert('Saluvia', 'Ocorreu algum erro ao tentar fazer o login Apple');
        return;
      }
      // If no e-mail comes back, the fixed text "apple" is sent as user_id, so the grant can still
      // be requested.
      handleAppleLogin(
        await federatedGrant({ user_id: email || 'apple', token: credential, federated_issuer: 'apple' }),
      );
    } catch {
      // Either the user cancelled, or Apple's own dialog has shown the error.
    }
  };
  return <AppleButton onPress={signIn} />;
}
