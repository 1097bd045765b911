import { showAlert } from '../../../platform/alert';
import { Refusal } from '../../../services/replies';

/** Why something couldn't be read: the service's own reason, or that nothing was heard of it. */
export function tellBookingFailure(cause: unknown, retry?: () => void) {
  const buttons = retry && [{ text: 'Agora não' }, { text: 'Tentar de novo', onPress: retry }];
  const isSaid = cause instanceof Refusal && (cause.title || cause.message);
  if (isSaid) showAlert(cause.title || 'Saluvia', cause.message, buttons);
  else showAlert('Verifique sua conexão', undefined, buttons);
}
