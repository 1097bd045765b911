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
  /** E-mail of the account that holds the CPF, and the one in use now. */
  oldEmail?: string;
  newEmail?: string;
  navigation: AppNavigation;
  /** The host hides this dialog, and shows it again. */
  close: () => void;
  openThisModal: () => void;
  /** "Ignorar" and the back button. */
  onRequestClose?: () => void;
  /** Runs after the account has moved to the new e-mail and signed in there. */
  onPress?: () => void;
  /** False takes "Ignorar" away. */
  ignore?: boolean;
};

/** Tells a person that their CPF is active in an account with another e-mail, and leads to the one or the other. */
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

  /** The spinner outlasts the action, until the dialog or its screen is gone. */
  const runLong = (action?: () => unknown) =>
    run(async () => {
      await action?.();
      await pause(1000);
    });

  const loginWithValidEmail = async () => {
    try {
      // Stored first: the welcome screen, which the sign-out brings, opens the sign-in when it finds this e-mail.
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
