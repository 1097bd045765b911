import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
 * order is reloaded up to three times in a row before the user is asked.
 *
 * While it loads, and if the connection fails, the payment that is already known stays. Only a change of the order
 * (`isChanging`) makes it outdated.
 */
export function usePaymentInfo(order: Order, isChanging: boolean, onRefresh: () => void) {
  const navigation = useNavigation();
  const numberOfRefreshes = useRef(0);
  const [loaded, setLoaded] = useState<Loaded>({});
  const { info } = loaded;
  /** The payment as it was during the last change. */
  const [outdated, setOutdated] = useState<OrderPaymentInfo>();
  if (isChanging && outdated !== info) setOutdated(info);
  const isKnown = info !== undefined && info !== outdated;

  const fail = useEffectEvent((cause: unknown) => {
    // Before a reload, too: if that fails, the order doesn't change, and the page has to offer another try.
    setLoaded({ order, info, hasFailed: true });
    if (!(cause instanceof Refusal)) {
      reportError('Error on getting order payment info', cause);
    } else if (numberOfRefreshes.current < MAX_REFRESHES) {
      numberOfRefreshes.current++;
      onRefresh();
    } else {
      setLoaded({ order, hasFailed: true });
      showAlert('Saluvia', 'Não foi possível acessar o seu pagamento.', [
        { text: 'Atualizar', onPress: onRefresh },
        { text: 'Fechar', onPress: () => navigation.goBack() },
      ]);
    }
  });

  useEffect(() => {
    let isShown = true;
    fetchPaymentInfo(order.id)
      .then(found => {
        if (!isShown) return;
        numberOfRefreshes.current = 0;
        setLoaded({ order, info: found });
      })
      .catch(cause => {
        if (isShown) fail(cause);
      });
    return () => {
      isShown = false;
    };
  }, [order]);

  const isLoading = loaded.order !== order;
  return { info, isLoading: isLoading && !isKnown, hasFailed: loaded.hasFailed && !isLoading && !isKnown };
}
