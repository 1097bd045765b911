import { showAlert } from '../../../platform/alert';
import { getItem } from '../../../platform/keyValueStore';
import { ErrorHandling } from '../../../services/errorReport';
import { reportMissingProduct } from '../../../services/productReports';
import { tracker } from '../../../services/tracking';

const NOT_SENT = 'Não foi possível enviar o produto';

/** Reports a product that the user misses, or wants a notice about. Returns whether that worked; shows an alert if not. */
export async function callNotFound(productNotFound: string, event = 'product_not_found'): Promise<boolean> {
  tracker(event, { productNotFound });
  try {
    const reply = await reportMissingProduct(productNotFound, await getItem('@Saluvia: id_store'));
    if (reply?.success === true) return true;
    showAlert('Saluvia', NOT_SENT);
    ErrorHandling(NOT_SENT, JSON.stringify(reply));
  } catch {
    showAlert('Saluvia', 'não foi possível se conectar, por favor, verifique sua conexão');
  }
  return false;
}
