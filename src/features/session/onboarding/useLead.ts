import { useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';

type Reply = { success: boolean; message?: { description?: string } };

/** Sends a lead and tells how it went; the dialog closes once the person has read the thanks. */
export function useLead(texts: { refusalTitle: string; thanks: string }, onClose: () => void) {
  const [isSending, setIsSending] = useState(false);
  const isBusy = useRef(false);

  const send = async (post: () => Promise<Reply>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSending(true);
    try {
      const { success, message } = await post();
      if (success) showAlert('Parabéns!', texts.thanks, [{ text: 'Confirmar!', onPress: onClose }]);
      else showAlert(texts.refusalTitle, message?.description);
    } catch {
      showAlert('Ops! Ocorreu um erro!', 'Ocorreu um erro em nossos servidores, tente novamente mais tarde!');
    }
    isBusy.current = false;
    setIsSending(false);
  };

  return { isSending, send };
}
