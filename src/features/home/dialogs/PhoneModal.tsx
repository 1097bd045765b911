/*
 * Lets the user enter or correct a telephone number and saves it. The number is held here, outside
 * the input, which is removed while a request is running. Saving and the alert about a failure
 * form one awaited chain, and `onRequestClose` comes at its end in both cases.
 */
import { useState } from 'react';
import { InfoModal } from '../../../components/dialogs/InfoModal';
import { images } from '../../../components/images';
import { FormInput } from '../../../components/inputs/FormInput';
import { appTheme } from '../../../components/theme';
import { showAlert } from '../../../platform/alert';
import { savePhone } from '../../../services/home';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { validPhone } from '../../../utils/validators';

type Props = { open: boolean; onRequestClose: () => void; oldPhone?: string };

/**
 * Resolves when the user presses OK, because the promise's own resolver is the button's handler.
 * As the promise doesn't reject, `send` goes on to close the dialog after a failure too.
 */
const tellFailure = () =>
  new Promise<void>(onPress =>
    showAlert('Saluvia', 'Ocorreu um erro ao atualizar o seu telefone', [{ text: 'OK', onPress }]),
  );

/** Asks the user to confirm the telephone number. */
export function PhoneModal({ open, onRequestClose, oldPhone }: Props) {
  // `oldPhone` is just the initial value; a later change of the prop doesn't replace what is in
  // the field.
  const [phone, setPhone] = useState(oldPhone ?? '');
  const [isSending, run] = useOneAtATime();
  const isWrong = !validPhone(phone);

  const send = async () => {
    // A wrong number only turns the button grey and it can still be pressed, so this check is what
    // keeps the number from being sent.
    if (isWrong) return;
    // The dialog, with its spinner, stays open until the user closes the alert about a failure.
    await savePhone(phone).catch(tellFailure);
    onRequestClose();
  };

  return (
    <InfoModal
      open={open}
      onRequestClose={onRequestClose}
      icon={images.phone}
      iconHeight="100px"
      title="A Saluvia quer falar com você!"
      message="Para garantir um melhor suporte nas suas compras e você não ter nenhuma dor de cabeça, precisamos do seu número de telefone! "
      loading={isSending}
      loadingMY={100}
      mainButtonColor={isWrong ? appTheme.gray48 : appTheme.pumpkin}
      mainButtonText="Salvar número"
      mainButtonOnPress={() => run(send)}
      noUnderlineButton
    >
      {!isSending && (
        <FormInput phone big placeholder="Número de telefone" value={phone} changeValue={setPhone} />
      )}
    </InfoModal>
  );
}
