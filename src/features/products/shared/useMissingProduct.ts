import { useState } from 'react';
import { afterDialog } from '../../../components/dialogs/afterDialog';
import { showAlert } from '../../../platform/alert';
import { callNotFound } from './callNotFound';

/** The report of a product that is missing, from its first letter to the thanks. */
export function useMissingProduct(closeSheet: () => void = () => undefined) {
  const [text, setText] = useState('');
  const [state, setState] = useState<'idle' | 'sending' | 'thanks'>('idle');

  const send = async (report: string, event?: string) => {
    if (state === 'sending') return;
    if (!report.trim()) {
      showAlert('Saluvia', 'Por favor, informe o nome ou a descrição completa do produto.');
      return;
    }
    setState('sending');
    const isSent = await callNotFound(report, event);
    if (!isSent) return setState('idle');
    closeSheet();
    await afterDialog();
    setState('thanks');
  };

  return {
    text,
    setText,
    isSending: state === 'sending',
    isThanked: state === 'thanks',
    send: () => send(text),
    /** Asks for a notice when the product is back. */
    remind: (report: string) => {
      setText(report);
      return send(report, 'product_unavailable_remember');
    },
    /** After the thanks. */
    finish: () => {
      setState('idle');
      setText('');
    },
  };
}
