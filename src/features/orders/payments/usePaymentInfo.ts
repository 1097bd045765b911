import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { reportError } from '../../../services/errorReport';
import { fetchPaymentInfo } from '../../../services/orderPayments';
import { Refusal } from '../../../services/replies';
import type { Order, OrderPaymentInfo } from '../../../types/orders';
import { useNavigation } from '../../../utils/useNavigation';

const MAX_REFRESHES = 3;

type Loaded = { order?: Order; info?: OrderPaymentInfo; hasFailed?: boolean };

/**
 * The payment that an order awaits, loaded again each time the order is. The service may not have it yet: then the
 * order is reloaded up to three times in a row before the user is asked. `numberOfRefreshes` belongs to the caller,
 * since these reloads reset this hook.
 */
export function usePaymentInfo(order: Order, onRefresh: () => void, numberOfRefreshes: RefObject<number>) {
  const navigation = useNavigation();
  const [loaded, setLoaded] = useState<Loaded>({});

  const refuse = useEffectEvent(() => {
    if (numberOfRefreshes.current < MAX_REFRESHES) {
      numberOfRefreshes.current++;
      onRefresh();
      return;
    }
    setLoaded({ order, hasFailed: true });
    showAlert('Saluvia', 'Não foi possível acessar o seu pagamento.', [
      { text: 'Atualizar', onPress: onRefresh },
      { text: 'Fechar', onPress: () => navigation.goBack() },
    ]);
  });

  useEffect(() => {
    let isShown = true;
    fetchPaymentInfo(order.id)
      .then(info => {
        if (!isShown) return;
        numberOfRefreshes.current = 0;
        setLoaded({ order, info });
      })
      .catch(cause => {
        if (!isShown) return;
        if (cause instanceof Refusal) return refuse();
        reportError('Error on getting order payment info', cause);
        setLoaded({ order, hasFailed: true });
      });
    return () => {
      isShown = false;
    };
  }, [order, numberOfRefreshes]);
  return { ...loaded, isLoading: loaded.order !== order };
}
