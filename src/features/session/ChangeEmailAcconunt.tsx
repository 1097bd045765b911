/*
 * Confirms a change of e-mail with the code the user types, then moves the session to the new
 * address. `verifyToken` sends the code and shows the service's answer; the "Ok" of a successful
 * one starts `enter`, which signs out, signs in again and only then tells the parent. Both run
 * through the same `run`, so `loading` covers either. A request that throws is told apart by
 * whether it was refused or its outcome is unknown.
 */
import { useState } from 'react';
import { InfoModal } from '../../components/dialogs/InfoModal';
import { images } from '../../components/images';
import { TokenInput } from '../../components/inputs/TokenInput';
import { appTheme } from '../../components/theme';
import { showAlert } from '../../platform/alert';
import { confirmEmailChange, type EmailChange } from '../../services/emailChange';
import { isRefused } from '../../services/replies';
import { login } from '../../services/signIn';
import { logout } from '../../services/userData';
import { useOneAtATime } from '../../utils/useOneAtATime';

type Props = {
  open: boolean;
  /** Called if the user cancels. */
  onRequestClose: () => void;
  oldEmail?: string;
  newEmail?: string;
  /** Called after the change and the new sign-in. */
  onPress: () => void;
};

/** Asks for the code that was mailed to the old e-mail, and moves the account to the new one. */
export function ChangeEmailAcconunt({ open, onRequestClose, oldEmail = '', newEmail = '', onPress }: Props) {
  // Kept here rather than in the input, which is unmounted while a request runs.
  const [confirmation_code, setConfirmationCode] = useState('');
  const [loading, run] = useOneAtATime();

  // Uses the address and hash from the service's reply, so the user types no password.
  const enter = ({ e_mail, hash }: NonNullable<EmailChange['account']>) =>
    run(async () => {
      // The order matters: signing out after the sign-in would end the new session.
      await logout();
      await login(e_mail, hash);
      onPress();
    });

  const verifyToken = async () => {
    try {
      // An answer without `success` doesn't throw. It reaches the alert below with its own title
      // and description.
      const { success, message, account } = await confirmEmailChange(oldEmail, newEmail, confirmation_code);
      // Only a success that brings an account gets the button that leads to `enter`. Otherwise the
      // message is shown alone and this dialog stays open for another code.
      showAlert(
        message.title,
        message.description,
        success && account ? [{ text: 'Ok', style: 'cancel', onPress: () => enter(account) }] : undefined,
      );
    } catch (cause) {
      // Has to come first, or a plain refusal would be told that the change may have been made.
      if (isRefused(cause)) return showAlert('Saluvia', 'Error ao enviar e-mail!');
      // The change may have been made: the code works only once, so a refused second try means that it was.
      showAlert(
        'Ainda não sabemos',
        `Não recebemos a confirmação da mudança para ${newEmail}. Tente o código de novo. Se ele não for mais aceito, a mudança foi feita: entre com o novo e-mail e a senha que você já usava.`,
      );
    }
  };

  // The dialog never closes itself: `open` belongs to the parent, which reacts to `onRequestClose`
  // or `onPress`. The code input is removed during loading and mounted anew afterwards, ready for
  // another try.
  return (
    <InfoModal
      open={open}
      onRequestClose={onRequestClose}
      icon={images.changeEmail}
      iconHeight="115px"
      title={`Um código foi enviado para seu e-mail: ${oldEmail}`}
      message={`Insira o código para alterar a conta para o e-mail: [b]${newEmail}[b]`}
      messageColor={appTheme.grey60}
      loading={loading}
      loadingMY={50}
      mainButtonColor="gradient"
      mainButtonText="Confirmar código"
      mainButtonOnPress={() => run(verifyToken)}
      underlineButtonText="Cancelar"
      underlineButtonOnPress={onRequestClose}
    >
      {!loading && (
        <TokenInput
          backgroundColor={appTheme.blue}
          pinCount={6}
          keyboardType="numeric"
          onCodeFilled={setConfirmationCode}
        />
      )}
    </InfoModal>
  );
}
