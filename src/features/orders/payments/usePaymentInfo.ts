import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { reportError } from '../../../services/errorReport';
import { fetchPaymentInfo } from '../../../services/orderPayments';
import { Refusal } from '../../../services/replies';
import type { OrderPaymentInfo } from '../../../types/orders';
import { useNavigation } from '../../../utils/useNavigation';

const MAX_REFRESHES = 3;

/**
 * What an order waits for. The service may not know it yet when the order gets there: the order is reloaded up to three
 * times in a row before the user is asked, and `numberOfRefreshes` outlives those reloads.
 */
export function usePaymentInfo(orderId: number, onRefresh: () => void, numberOfRefreshes: RefObject<number>) {
  const navigation = useNavigation();
  const [info, setInfo] = useState<OrderPaymentInfo>();
  const [hasFailed, setFailed] = useState(false);

  const refuse = useEffectEvent(() => {
    if (numberOfRefreshes.current < MAX_REFRESHES) {
      numberOfRefreshes.current++;
      onRefresh();
      return;
    }
    setFailed(true);
    showAlert('Saluvia', 'Não foi possível acessar o seu pagamento.', [
      { text: 'Atualizar', onPress: onRefresh },
      { text: 'Fechar', onPress: () => navigation.goBack() },
    ]);
  });

  useEffect(() => {
    let isShown = true;
    fetchPaymentInfo(orderId)
      .then(found => {
        if (!isShown) return;
        numberOfRefreshes.current = 0;
        setInfo(found);
      })
      .catch(cause => {
        if (!isShown) return;
        if (cause instanceof Refusal) return refuse();
        reportError('Error on getting order payment info', cause);
        setFailed(true);
      });
    return () => {
      isShown = false;
    };
  }, [orderId, numberOfRefreshes]);
  return { info, hasFailed };
}
