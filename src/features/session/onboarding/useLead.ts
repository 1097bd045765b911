import { useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { Refusal } from '../../../services/replies';

/** Sends a lead and tells how it went; the dialog closes once the person has read the thanks. */
export function useLead(texts: { refusalTitle: string; thanks: string }, onClose: () => void) {
  const [isSending, setIsSending] = useState(false);
  const isBusy = useRef(false);

  const send = async (post: () => Promise<void>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSending(true);
    try {
      await post();
      showAlert('Parabéns!', texts.thanks, [{ text: 'Confirmar!', onPress: onClose }]);
    } catch (cause) {
      if (cause instanceof Refusal) showAlert(texts.refusalTitle, cause.message);
      else
        showAlert(
          'Ops! Ocorreu um erro!',
          'Ocorreu um erro em nossos servidores, tente novamente mais tarde!',
        );
    }
    isBusy.current = false;
    setIsSending(false);
  };

  return { isSending, send };
}
