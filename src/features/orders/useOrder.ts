import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { showAlert } from '../../platform/alert';
import { reportError } from '../../services/errorReport';
import { fetchOrder } from '../../services/orders';
import { Refusal } from '../../services/replies';
import type { Order } from '../../types/orders';
import type { Numeric } from '../../types/values';
import { useFocusLoad } from '../../utils/useLoad';
import { useNavigation } from '../../utils/useNavigation';
import { useReturn } from '../../utils/useReturn';
import { awaitsPayment, isRegistering } from './status/statusRules';

const POLL_MS = 5000;

const noOrder =
  'Ops! Ocorreu um erro ao carregar as informações do seu pedido. Verifique sua conexão de internet e tente realizar a operação novamente.';
const noConnection = 'Ops! Aparantemente você está sem conexão com a internet';
const notUpdated =
  'Não conseguimos atualizar este pedido. Se você já pagou, não pague de novo: vamos continuar tentando.';

const isUnpaid = (order?: Order) => order !== undefined && awaitsPayment(order);

async function findOrder(purchaseId: Numeric): Promise<Order> {
  const found = await fetchOrder(purchaseId);
  if (!found) throw new Refusal(noOrder);
  return found;
}

/**
 * Loads an order each time its screen is in front again, and every 5 seconds while the order is being registered. Calls
 * `onLoaded` with each loaded order, but after a return to the application only if the order has changed. A changed order
 * is held back while `isAttaching`: a new status has another page, which would close the prescriptions that the user is
 * attaching. An unpaid order is updated every few seconds, and stays if that fails.
 */
export function useOrder(purchaseId: Numeric, isAttaching: boolean, onLoaded: (order: Order) => void) {
  const navigation = useNavigation();
  const { value, isLoading, hasFailed, cause, reload, refresh } = useFocusLoad(() => findOrder(purchaseId));
  /** Whether the current load started by itself: then the screen shows no loading indicator. */
  const [isQuiet, setQuiet] = useState(false);

  const load = useCallback(
    async ({ isRefresh = true } = {}): Promise<Order | undefined> => {
      // Returning to the screen loads the order anyway.
      if (!navigation.isFocused()) return undefined;
      setQuiet(!isRefresh);
      return reload();
    },
    [navigation, reload],
  );

  /** Whether the order was changed, but couldn't be loaded since. */
  const [isOutdated, setOutdated] = useState(false);
  const loadChanged = async () => setOutdated(!(await load({ isRefresh: false })));

  /** How many quiet updates are running. */
  const runningUpdates = useRef(0);
  const runUpdate = async (showsFailure = false, triesLeft?: number) => {
    runningUpdates.current++;
    await refresh(showsFailure, triesLeft);
    runningUpdates.current--;
  };
  // The camera and the gallery count as leaving the application, too: their user gets no alert about a failure. Others get
  // one alert, however often they come back.
  const update = useEffectEvent(() => void runUpdate(!isAttaching && !hasFailed));
  useReturn(update);
  const { params } = useRoute();
  /** The page's parameters since it got the focus. */
  const shown = useRef<unknown>(undefined);
  useFocusEffect(
    useCallback(() => {
      // A tapped message about the order that is already shown brings new parameters, but no focus.
      if (shown.current && shown.current !== params) update();
      shown.current = params;
    }, [params]),
  );

  const [held, hold] = useState(value);
  // An unchanged order isn't held back: handed over later, it would open refused prescriptions again that were just closed.
  const isHeld = isAttaching && JSON.stringify(value) !== JSON.stringify(held);
  if (!isHeld && held !== value) hold(value);

  const handOver = useEffectEvent(onLoaded);
  useEffect(() => {
    if (held) handOver(held);
  }, [held]);

  /** Whether the last load failed and the user was told: further automatic loads then fail without an alert. */
  const isTold = useRef(false);
  const tell = useEffectEvent((failure: unknown) => {
    const isRefused = failure instanceof Refusal;
    if (!isRefused) reportError('Erro ao carregar dados do pedido', failure);
    if (isQuiet && isTold.current) return;
    if (isUnpaid(value)) showAlert('Saluvia', notUpdated);
    else showAlert('Saluvia', isRefused ? failure.message : noConnection);
  });
  useEffect(() => {
    if (isLoading) return;
    if (hasFailed) tell(cause);
    else setOutdated(false);
    isTold.current = hasFailed;
  }, [isLoading, hasFailed, cause]);

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: each load, also one that failed, is followed by another
    useCallback(() => {
      if (isLoading || !value || !isRegistering(value)) return;
      const timer = setTimeout(load, POLL_MS, { isRefresh: false });
      return () => clearTimeout(timer);
    }, [isLoading, value, cause, load]),
  );

  // An unpaid order may be paid in another application at any time, and the services learn of a Pix only some time later.
  const poll = useEffectEvent(() => {
    const isBusy = isLoading || runningUpdates.current > 0;
    // Tries only once, since the next update is the next try.
    if (!isBusy && isUnpaid(value) && AppState.currentState !== 'background') runUpdate(false, 0);
  });
  useFocusEffect(
    useCallback(() => {
      const timer = setInterval(poll, POLL_MS);
      return () => clearInterval(timer);
    }, []),
  );

  const leave = useEffectEvent(() => {
    // The page of an unpaid order stays while it is loaded again, so that its Pix code can be used.
    setQuiet(isUnpaid(value));
    shown.current = undefined;
  });
  useFocusEffect(useCallback(() => () => leave(), []));

  // The change may have been a payment: the old page with its Pix code isn't shown again before the order is loaded.
  const isHidden = isOutdated && isUnpaid(value) && (isLoading || hasFailed);
  const order = isHidden ? undefined : held;
  return {
    order,
    isLoading: isLoading && !order,
    isRefreshing: isLoading && !isQuiet,
    load,
    loadChanged,
  };
}
