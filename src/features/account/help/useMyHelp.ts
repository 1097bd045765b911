/*
 * Keeps the four texts of the contact form and sends them to the support service. The form starts
 * with what the store knows about the user, and `loading` covers the time of the request.
 */
import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { type ContactMessage, sendContactMessage } from '../../../services/help';
import { tellFailure } from '../../../services/replies';
import { store } from '../../../store';
import { useOneAtATime } from '../../../utils/useOneAtATime';

const empty: ContactMessage = { nm: '', em: '', cel: '', msg: '' };

export function useMyHelp() {
  // Runs for the first render only, so later store updates don't overwrite what the user has
  // typed.
  const [form, setForm] = useState<ContactMessage>(() => {
    const { nm = '', em = '', nt = '' } = store.getState().user;
    return { nm, em, cel: nt, msg: '' };
  });
  const [loading, run] = useOneAtATime();

  const change = (field: keyof ContactMessage) => (text: string) =>
    setForm(now => ({ ...now, [field]: text }));

  const handleSendMessage = () => {
    // One empty text is enough to stop here without a message. A text of spaces counts as filled.
    if (Object.values(form).some(text => !text)) return;
    return run(async () => {
      try {
        await sendContactMessage(form);
        // Reached only after the request has succeeded; on failure the texts stay for another try.
        // It empties name, e-mail and phone as well, not just the message.
        setForm(empty);
        showAlert(
          'Info',
          'Sua mensagem foi enviada com sucesso. \n Em breve a equipe de suporte entrará em contato com você',
        );
      } catch (cause) {
        tellFailure(cause);
      }
    });
  };

  return { form, change, loading, handleSendMessage };
}
