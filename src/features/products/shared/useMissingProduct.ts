import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { callNotFound } from './callNotFound';

/** State and actions of the form that reports a missing product. */
export function useMissingProduct(closeSheet: () => void = () => undefined) {
  const [text, setText] = useState('');
  const [isThanked, setThanked] = useState(false);
  const [isSending, run] = useOneAtATime();

  const send = (report: string, event?: string) =>
    run(async () => {
      if (!report.trim()) {
        showAlert('Saluvia', 'Por favor, informe o nome ou a descrição completa do produto.');
        return;
      }
      if (!(await callNotFound(report, event))) return;
      closeSheet();
      setThanked(true);
    });

  return {
    text,
    setText,
    isSending,
    isThanked,
    send: () => send(text),
    /** Asks for a notice when the product is available again. */
    remind: (report: string) => {
      setText(report);
      return send(report, 'product_unavailable_remember');
    },
    /** Closes the thanks and clears the text. */
    finish: () => {
      setThanked(false);
      setText('');
    },
  };
}
