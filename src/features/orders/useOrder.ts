import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { showAlert } from '../../platform/alert';
import { reportError } from '../../services/errorReport';
import { fetchOrder } from '../../services/orders';
import type { Order } from '../../types/orders';
import type { Numeric } from '../../types/values';
import { isRegistering } from './status/statusRules';

const POLL_MS = 5000;

type LoadOptions = {
  /** Shows the sign of a reload. */
  isRefresh?: boolean;
  /** Says nothing when it fails. */
  isQuiet?: boolean;
};

const noOrder =
  'Ops! Ocorreu um erro ao carregar as informações do seu pedido. Verifique sua conexão de internet e tente realizar a operação novamente.';
const noConnection = 'Ops! Aparantemente você está sem conexão com a internet';

/** The order, or nothing once the user was told why. */
async function readOrder(purchaseId: Numeric, tell: (text: string) => void): Promise<Order | undefined> {
  try {
    const list = await fetchOrder(purchaseId);
    if (list && !list[0]?.id) throw new Error('The service knows no such order');
    if (!list) tell(noOrder);
    return list?.[0];
  } catch (cause) {
    tell(noConnection);
    reportError('Erro ao carregar dados do pedido', cause);
  }
}

/**
 * Follows one order while its screen is in front: loads it at each return, and every 5 seconds while it is being
 * registered. Only the load begun last may fill the screen; leaving the screen ends them all. `onLoaded` is told of
 * each order that was read.
 */
export function useOrder(purchaseId: Numeric, onLoaded: (order: Order) => void) {
  const [order, setOrder] = useState<Order>();
  const [isLoading, setLoading] = useState(true);
  const [isRefreshing, setRefreshing] = useState(false);
  const now = useRef({
    order: undefined as Order | undefined,
    onLoaded,
    isInFront: false,
    load: 0,
    poll: undefined as ReturnType<typeof setTimeout> | undefined,
  }).current;
  useEffect(() => {
    now.onLoaded = onLoaded;
  });

  const load = useCallback(
    async ({ isRefresh = true, isQuiet = false }: LoadOptions = {}): Promise<Order | undefined> => {
      // The return to the screen loads the order.
      if (!now.isInFront) return undefined;
      clearTimeout(now.poll);
      const own = ++now.load;
      setRefreshing(isRefresh);
      const found = await readOrder(purchaseId, text => {
        if (own === now.load && !isQuiet) showAlert('Saluvia', text);
      });
      if (own !== now.load) return undefined;
      setRefreshing(false);
      setLoading(false);
      if (found) {
        now.order = found;
        setOrder(found);
      }
      // A failure doesn't end the wait for an order that is being registered; it is told once.
      if (now.order && isRegistering(now.order)) {
        now.poll = setTimeout(load, POLL_MS, { isRefresh: false, isQuiet: !found });
      }
      if (found) now.onLoaded(found);
      return found;
    },
    [purchaseId, now],
  );

  useFocusEffect(
    useCallback(() => {
      now.isInFront = true;
      load();
      return () => {
        now.isInFront = false;
        now.load++;
        clearTimeout(now.poll);
      };
    }, [load, now]),
  );

  const retry = () => {
    setLoading(true);
    load();
  };
  return { order, isLoading, isRefreshing, load, retry };
}
