/*
 * Shows the Google button, runs the platform's sign-in on a press and passes the resulting account
 * to the parent's callback.
 */
import { useEffect } from 'react';
import { BtnDefault } from '../../../components/buttons/BtnDefault';
import { appTheme, baseStyles } from '../../../components/theme';
import { showAlert } from '../../../platform/alert';
import { configureGoogleSignIn, type GoogleAccount, signInWithGoogle } from '../../../platform/googleSignIn';
import { buttonShape } from './buttonShape';

type Props = { handleGoogleLogin: (account: GoogleAccount) => void };

export function GoogleButton({ handleGoogleLogin }: Props) {
  // Runs once on mount, so the library is configured before a press can start a sign-in.
  useEffect(configureGoogleSignIn, []);

  const signIn = async () => {
    try {
      handleGoogleLogin(await signInWithGoogle());
    } catch {
      // Covers signInWithGoogle; the callback isn't awaited, so a later asynchronous failure of
      // the login doesn't end up here.
      showAlert('Encontramos um problema', 'Falha ao realizar login Google');
    }
  };

  return (
    <BtnDefault
      btnLabel="Continuar com Google"
      btnIcon="google"
      btnIconColor={appTheme.dark}
      btnLabelColor={baseStyles.textDark}
      btnbBorderColor={baseStyles.borderGreyLighten5}
      {...buttonShape}
      onPress={signIn}
    />
  );
}
