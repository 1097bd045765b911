import { showAlert } from '../../../platform/alert';
import { Refusal } from '../../../services/replies';

/** Tells the user why a load failed: the service's own reason, or else to check the connection. */
export function tellBookingFailure(cause: unknown, retry?: () => void) {
  const buttons = retry && [{ text: 'Agora não' }, { text: 'Tentar de novo', onPress: retry }];
  const isSaid = cause instanceof Refusal && (cause.title || cause.message);
  if (isSaid) showAlert(cause.title || 'Saluvia', cause.message, buttons);
  else showAlert('Verifique sua conexão', undefined, buttons);
}
