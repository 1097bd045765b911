import { showAlert } from '../../../platform/alert';
import { Refusal } from '../../../services/replies';
import { useOneAtATime } from '../../../utils/useOneAtATime';

/** Sends a lead and tells how it went; the dialog closes once the person has read the thanks. */
export function useLead(texts: { refusalTitle: string; thanks: string }, onClose: () => void) {
  const [isSending, run] = useOneAtATime();

  const send = (post: () => Promise<void>) =>
    run(async () => {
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
    });

  return { isSending, send };
}
