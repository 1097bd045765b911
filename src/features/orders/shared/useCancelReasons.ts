import { useCallback, useEffect, useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchCancelReasons } from '../../../services/orders';
import type { CancelReason } from '../../../types/orders';

/** The reasons for cancelling, loaded at once; `ask` asks again for those that didn't come. */
export function useCancelReasons() {
  const [reasons, setReasons] = useState<CancelReason[]>([]);
  const isAsked = useRef(false);

  const ask = useCallback(async () => {
    if (isAsked.current) return;
    isAsked.current = true;
    try {
      const loaded = await fetchCancelReasons();
      if (loaded?.length) return setReasons(loaded);
      showAlert(
        'Saluvia',
        'Ops! Ocorreu um erro ao carregar as informações de cancelamento do seu pedido. Verifique sua conexão de internet e tente realizar a operação novamente.',
      );
    } catch {
      showAlert('Saluvia', 'Ops! Aparantemente você está sem conexão com a internet');
    }
    isAsked.current = false;
  }, []);

  useEffect(() => {
    ask();
  }, [ask]);

  return { reasons, ask };
}
