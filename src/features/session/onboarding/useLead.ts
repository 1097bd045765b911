import { showAlert } from '../../../platform/alert';
import { Refusal } from '../../../services/replies';
import { useOneAtATime } from '../../../utils/useOneAtATime';

/** Sends a lead and shows the outcome in an alert; `onClose` is called once the user confirms a success. */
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
