/*
 * Asks for a phone number in a sheet, saves it and then lets the parent go on. The parent controls
 * the sheet with `open`, which an effect turns into calls on the handle. Confirming checks the
 * length, saves, closes, and calls `onConfirm` last.
 */
import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '../../components/dialogs/BottomSheet';
import { QuestionSheet } from '../../components/dialogs/QuestionSheet';
import { showAlert } from '../../platform/alert';
import { useOneAtATime } from '../../utils/useOneAtATime';
import { savePhone } from './savePhone';

type Props = {
  /**
   * Changes of this flag move the sheet; a repeated true does nothing.
   */
  open: boolean;
  onClose: () => void;
  /** Runs once the number is saved and the sheet is gone. */
  onConfirm: () => void;
};

/** In characters, with area code and punctuation: "(11) 2345-6789". */
const SHORTEST_PHONE = 14;

/** Asks for the telephone number that every order needs. */
export function PhoneConfirmModal({ open, onClose, onConfirm }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const [phone, setPhone] = useState('');
  const [isSending, run] = useOneAtATime();

  // Also runs on mount, where a false `open` calls `close` on the sheet.
  useEffect(() => {
    if (open) sheet.current?.open();
    else sheet.current?.close();
  }, [open]);

  const confirm = () =>
    run(async () => {
      // Counts the characters of the text, not its digits: '1123456789' has 10 and is refused,
      // while '(11) 2345-6789' has exactly 14 and passes.
      if (phone.length < SHORTEST_PHONE) {
        return showAlert('Saluvia', 'Número de telefone inválido. Informe seu número de telefone');
      }
      // If saving fails, the sheet stays open and keeps the typed number for another attempt. The
      // 350 ms give the sheet time to go before the parent may open something else.
      try {
        await savePhone(phone);
        sheet.current?.close();
        setTimeout(onConfirm, 350);
      } catch {
        showAlert('Saluvia', 'ocorreu algum erro, verifique sua conexão');
      }
    });
  return (
    <QuestionSheet
      reference={sheet}
      question="Informe seu número de telefone!"
      info="Informe seu telefone para que possamos entrar em contato caso necessário"
      inputType="phone"
      placeholder="(99) 99999-9999"
      value={phone}
      onChangeText={setPhone}
      TextConfirm="Confirmar"
      onConfirm={confirm}
      TextCancel="Cancelar"
      onClose={onClose}
      loading={isSending}
    />
  );
}
