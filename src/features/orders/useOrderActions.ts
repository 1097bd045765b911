import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '../../components/dialogs/BottomSheet';
import { showAlert } from '../../platform/alert';
import { share } from '../../platform/share';
import { reportError } from '../../services/errorReport';
import { changeOrderStatus, refuseOrderChange } from '../../services/orders';
import { Refusal } from '../../services/replies';
import { store } from '../../store';
import type { NegotiationParams, PurchaseParams } from '../../types/navigation';
import type { CancelReason, Order } from '../../types/orders';
import type { Numeric } from '../../types/values';
import { isOn } from '../../utils/amounts';
import { settings } from '../../utils/settings';
import { useNavigation } from '../../utils/useNavigation';
import { negotiationOf } from './negotiation';
import { isInHome, openOrderRoute } from './openOrderRoute';
import { mapCancelIds, cancelOrder as requestCancellation } from './shared/cancelOrder';
import { footerOf, hasQuotes } from './status/statusRules';
import { useOrder } from './useOrder';

const CART_MS = 3000;
const PICKED_UP = 5;
const RECEIVED = 6;

const failed = 'Ocorreu um erro ao realizar esta operação';

const lastChange = () => store.getState().negotiation;

/** What the status screen does with its order, and where the order sends the user by itself. */
export function useOrderActions({ purchaseId, isLockerDone }: PurchaseParams) {
  const navigation = useNavigation();
  /** The words of the page that stands in place of the order while something is done with it. */
  const [busy, setBusy] = useState<string>();
  const closing = useRef<SheetHandle>(null);
  const cancelling = useRef<SheetHandle>(null);
  /** While an answer to the pharmacy is on its way, the order still has the change that it answers. */
  const isAnswering = useRef(false);
  const wasLockerOpened = useRef(Boolean(isLockerDone));
  const [changeBefore] = useState(lastChange);

  const { order, load, ...state } = useOrder(purchaseId, found => {
    if (!isAnswering.current) follow(found);
  });

  /** The way back from a change that couldn't be loaded would lead into it again: from here only the button does. */
  const hasFailedToOpen = ({ id }: Order) => {
    const change = lastChange();
    return change !== changeBefore && change.hasFailed && Number(change.purchaseId) === id;
  };

  /** Opens what the order asks for. */
  const follow = (found: Order) => {
    const opensLocker =
      !wasLockerOpened.current && Boolean(found.st_other_lockers) && isOn(found.st_show_locker);
    if (!hasQuotes(found) && !found.is_editing && !opensLocker) return;
    if (isInHome(navigation)) {
      // Left behind in the home's stack, this screen would send the user away at each return to the home.
      openOrderRoute(navigation, 'UserDrugstorsStatus', { purchaseId, isLockerDone });
      navigation.goBack();
      return;
    }
    if (hasQuotes(found)) navigation.replace('CompoundedPartners', found);
    if (found.is_editing && !hasFailedToOpen(found)) navigation.navigate('Negotiation', changeOf(found));
    if (opensLocker) {
      wasLockerOpened.current = true;
      navigation.navigate('LockerInstructions', {
        purchaseId: found.id,
        deliveryType: `${found.locker_delivery_info}_info`,
      });
    }
  };

  const changeOf = (found: Order): NegotiationParams => ({
    ...negotiationOf(found),
    onCancel: hasQuotes(found) ? cancelOrder : refuseChange,
    isManipulate: hasQuotes(found),
  });

  /** Runs what answers the pharmacy under its own page, then reads what has become of the order. */
  const answer = async (message: string, run: () => Promise<unknown>) => {
    // The second press of a double tap comes before the first one is drawn.
    if (isAnswering.current) return;
    isAnswering.current = true;
    setBusy(message);
    try {
      await run();
    } finally {
      isAnswering.current = false;
      await load();
      setBusy(undefined);
    }
  };

  const cancelOrder = (
    ids: CancelReason[],
    note: string,
    st_pix_refund?: number,
    pix?: string | null,
    name?: string | null,
  ) => {
    cancelling.current?.close();
    const id: Numeric = order?.id ?? purchaseId;
    return answer('Aguarde, estamos cancelando seu pedido...', () =>
      requestCancellation({ ids, note, st_pix_refund, pix, name, purchaseId: id }),
    );
  };

  const refuseChange = (reasons: CancelReason[], note: string) =>
    answer('Rejeitando edição do pedido...', async () => {
      try {
        const { success, message } = await refuseOrderChange(purchaseId, mapCancelIds(reasons, note), note);
        if (success) openOrderRoute(navigation, 'UserMyPurchases');
        showAlert(message?.title || 'Saluvia', message?.description || failed);
      } catch {
        // It may have been done although no answer came; the order then says so itself.
        const now = await load({ isQuiet: true });
        if (now && !now.is_editing) return;
        showAlert('Ops!', 'Algum problema interno ocorreu. Tente novamente mais tarde!');
      }
    });

  /** The user has the order. */
  const onPressConfirm = async () => {
    if (!order) return;
    try {
      await changeOrderStatus(order.id, order.tp_req === 'P' ? PICKED_UP : RECEIVED, { byUser: true });
      closing.current?.close();
      load();
    } catch (cause) {
      closing.current?.close();
      if (cause instanceof Refusal) return showAlert('Saluvia', cause.message || failed);
      reportError('Erro atualizar status do pedido', cause);
      const now = await load({ isQuiet: true });
      if (!now || Number(now.st_ret) === 1) showAlert('Saluvia', failed);
    }
  };

  const cartTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(cartTimer.current), []);
  const orderAgain = ({ id }: Order) => {
    setBusy('Preparando o carrinho...');
    navigation.navigate('Cart', { orderNow: id });
    cartTimer.current = setTimeout(setBusy, CART_MS, undefined);
  };

  const onPressFooter = () => {
    if (!order) return;
    const actions = {
      negotiate: () => openOrderRoute(navigation, 'Negotiation', changeOf(order)),
      chat: () => openOrderRoute(navigation, 'Chat', { pedidoId: order.id }),
      close: () => closing.current?.open(),
      compound: () =>
        navigation.navigate('CompoundedMedication', { screen: 'PrescriptionCompoundedMedication' }),
      orderAgain: () => orderAgain(order),
    };
    actions[footerOf(order).action]();
  };

  const shareOrder = ({ id, request_type_id }: Order) =>
    share({
      title: 'Compartilhar via...',
      message: `Faça seu pedido na Saluvia e economize até 90% na compra de medicamentos e produtos de saúde.\n\n${settings.SHARE_LINK_URL}/?act=app&nm=order_again_section&vl=${id}_${request_type_id}\n`,
    }).catch(cause => reportError('Erro compartilhar - Pedido', cause));

  return {
    ...state,
    order,
    load,
    busy,
    closing,
    cancelling,
    cancelOrder,
    onPressConfirm,
    onPressFooter,
    shareOrder,
  };
}
