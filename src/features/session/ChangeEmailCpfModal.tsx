import { useState } from 'react';
import { InfoModal } from '../../components/dialogs/InfoModal';
import { images } from '../../components/images';
import { appTheme } from '../../components/theme';
import { showAlert } from '../../platform/alert';
import { setItem } from '../../platform/keyValueStore';
import { requestEmailChange } from '../../services/emailChange';
import { pause } from '../../services/session';
import { getUserId, logout } from '../../services/userData';
import type { AppNavigation } from '../../types/navigation';
import { useOneAtATime } from '../../utils/useOneAtATime';
import { ChangeEmailAcconunt } from './ChangeEmailAcconunt';

type Props = {
  open: boolean;
  /** `oldEmail` is that of the account that already has the CPF, `newEmail` that of the current account. */
  oldEmail?: string;
  newEmail?: string;
  navigation: AppNavigation;
  /** Called to hide this dialog, and to show it again. */
  close: () => void;
  openThisModal: () => void;
  /** Called by "Ignorar" and the back button. */
  onRequestClose?: () => void;
  /** Runs after the account has moved to the new e-mail and signed in there. */
  onPress?: () => void;
  /** `false` hides "Ignorar". */
  ignore?: boolean;
};

/**
 * Tells users that their CPF is active in an account with another e-mail. They can sign in there, or change that
 * account's e-mail to the current one.
 */
export function ChangeEmailCpfModal({
  open,
  oldEmail = '',
  newEmail = '',
  navigation,
  close,
  openThisModal,
  onRequestClose,
  onPress,
  ignore = true,
}: Props) {
  const [isCodeOpen, setIsCodeOpen] = useState(false);
  const [loading, run] = useOneAtATime();

  /** Keeps the spinner for another second after the action, until the dialog or its screen has closed. */
  const runLong = (action?: () => unknown) =>
    run(async () => {
      await action?.();
      await pause(1000);
    });

  const loginWithValidEmail = async () => {
    try {
      // Stored before the sign-out, which opens the welcome screen: if it finds this e-mail, it opens the sign-in.
      await setItem('newEmailWithCpf', oldEmail);
      if (await getUserId()) return await logout();
      await pause(1000);
      navigation.navigate('SignIn');
      close();
    } catch (error) {
      showAlert('Saluvia', (error as Error).message);
    }
  };

  const sendEmail = async () => {
    try {
      await requestEmailChange(oldEmail, newEmail);
      close();
      setIsCodeOpen(true);
    } catch {
      showAlert('Saluvia', 'Error ao enviar e-mail!');
    }
  };

  const turnBack = () => {
    setIsCodeOpen(false);
    openThisModal();
  };

  return (
    <>
      <InfoModal
        open={open}
        onRequestClose={onRequestClose}
        icon={images.attention}
        iconHeight="100px"
        title="Atenção!"
        message={`Identificamos que seu CPF está ativo com o e-mail [b]${oldEmail}[b]`}
        messageColor={appTheme.grey60}
        message2="Faça o login ou altere seu CPF para esse e-mail para ter acesso [b]a todos os benefícios Saluvia[b]."
        messageColor2={appTheme.grey60}
        loading={loading}
        loadingMY={50}
        mainButtonColor={appTheme.blue}
        mainButtonText="Fazer login com e-mail antigo"
        mainButtonOnPress={() => runLong(loginWithValidEmail)}
        secondButtonColor={appTheme.amber}
        secondButtonText="Alterar CPF para esse e-mail"
        secondButtonOnPress={() => run(sendEmail)}
        noUnderlineButton={!ignore}
        underlineButtonText="Ignorar"
        underlineButtonOnPress={() => runLong(onRequestClose)}
      />
      <ChangeEmailAcconunt
        open={isCodeOpen}
        onRequestClose={turnBack}
        oldEmail={oldEmail}
        newEmail={newEmail}
        onPress={() => {
          setIsCodeOpen(false);
          onPress?.();
        }}
      />
    </>
  );
}
