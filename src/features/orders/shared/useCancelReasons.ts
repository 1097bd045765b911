/*
 * Loads the list when a cancellation is prepared, alerts the user if that fails, and gives callers
 * an empty list until there is a value.
 */
import { isAxiosError } from 'axios';
import { useEffect } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchCancelReasons } from '../../../services/orders';
import { useLoad } from '../../../utils/useLoad';

const noReasons =
  'Ops! Ocorreu um erro ao carregar as informações de cancelamento do seu pedido. Verifique sua conexão de internet e tente realizar a operação novamente.';
const noConnection = 'Ops! Aparantemente você está sem conexão com a internet';

/** Loads the reasons for a cancellation. An empty list counts as a failure, since a reason is required. */
export function useCancelReasons() {
  const { value, isLoading, hasFailed, cause, reload } = useLoad(async () => {
    const reasons = await fetchCancelReasons();
    // This plain error isn't an Axios one, so the user reads `noReasons`, not `noConnection`.
    if (!reasons.length) throw new Error('There are no reasons');
    return reasons;
  });
  // An effect, so that the alert follows a failure and isn't repeated by each render.
  useEffect(() => {
    if (hasFailed) showAlert('Saluvia', isAxiosError(cause) ? noConnection : noReasons);
  }, [hasFailed, cause]);
  return { reasons: value ?? [], isLoading, hasFailed, reload };
}
