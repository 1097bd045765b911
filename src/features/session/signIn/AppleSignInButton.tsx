import { showAlert } from '../../../platform/alert';
import { AppleButton, signInWithApple } from '../../../platform/appleSignIn';
import { type FederatedGrant, federatedGrant } from '../../../services/signIn';

type Props = { handleAppleLogin: (grant: FederatedGrant) => void };

/** Drawn on iOS only. */
export function AppleSignInButton({ handleAppleLogin }: Props) {
  const signIn = async () => {
    try {
      const { email, credential, isAuthorized } = await signInWithApple();
      if (!isAuthorized) {
        showAlert('Saluvia', 'Ocorreu algum erro ao tentar fazer o login Apple');
        return;
      }
      handleAppleLogin(
        await federatedGrant({ user_id: email || 'apple', token: credential, federated_issuer: 'apple' }),
      );
    } catch {
      // Turning back is no failure; Apple's own window tells about the others.
    }
  };
  return <AppleButton onPress={signIn} />;
}
