import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '../../components/dialogs/BottomSheet';
import { showAlert } from '../../platform/alert';
import { share } from '../../platform/share';
import { useUnderWay } from '../../services/changes';
import { reportError } from '../../services/errorReport';
import type { NegotiationParams, PurchaseParams } from '../../types/navigation';
import type { CancelReason, Order } from '../../types/orders';
import { isOn } from '../../utils/amounts';
import { settings } from '../../utils/settings';
import { useNavigation } from '../../utils/useNavigation';
import { verifySection } from '../home/shared/openers';
import { negotiationOf } from './negotiation';
import { isInHome, openOrderRoute } from './openOrderRoute';
import { confirmReceipt, refuseChange } from './orderRequests';
import { cancelOrder as requestCancellation } from './shared/cancelOrder';
import { matterOf } from './shared/changeOrder';
import { useOrderWait } from './shared/useOrderWait';
import { footerOf, hasQuotes } from './status/statusRules';
import { useOrder } from './useOrder';

const CART_MS = 3000;

/** How often the pharmacy's unanswered change opens by itself; after that only the button opens it. */
const MOST_OPENINGS = 2;

/** The actions of the order's status screen, and the screens that the order opens by itself. */
export function useOrderActions({ isLockerDone, ...params }: PurchaseParams) {
  /** Converted, since a link passes the id as a text. */
  const purchaseId = Number(params.purchaseId);
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const closing = useRef<SheetHandle>(null);
  const cancelling = useRef<SheetHandle>(null);
  const wasLockerOpened = useRef(Boolean(isLockerDone));
  const timesOpened = useRef(0);
  /** While an answer to the pharmacy is being sent, the order still has the answered change, which must not reopen. */
  const isChanging = useUnderWay(matterOf(purchaseId)) !== undefined;

  const [isAttaching, setAttaching] = useState(false);
  const { order, load, loadChanged, ...state } = useOrder(purchaseId, isAttaching, found => {
    if (!isChanging) follow(found);
  });

  /** The text to show while a change started here is running; `null` if the order stays visible meanwhile. */
  const [words, setWords] = useState<string | null>('');
  const waiting = useOrderWait(purchaseId, async () => {
    await loadChanged();
    setWords('');
  });
  const change = <Outcome>(request: () => Promise<Outcome>, text: string | null = '') => {
    setWords(text);
    return request();
  };

  /** Opens the screen that the order's state requires, if any. */
  const follow = (found: Order) => {
    const opensLocker =
      !wasLockerOpened.current && isOn(found.st_other_lockers) && isOn(found.st_show_locker);
    const isEdited = isOn(found.is_editing);
    if (!hasQuotes(found) && !isEdited && !opensLocker) return;
    if (isInHome(navigation)) {
      // If this screen stayed in the home's stack, it would lead the user away at each return to the home.
      openOrderRoute(navigation, 'UserDrugstorsStatus', { purchaseId, isLockerDone });
      navigation.goBack();
      return;
    }
    if (hasQuotes(found)) navigation.replace('CompoundedPartners', found);
    if (isEdited && timesOpened.current < MOST_OPENINGS) {
      timesOpened.current++;
      navigation.navigate('Negotiation', changeOf(found));
    }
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
    onCancel: hasQuotes(found) ? cancelOrder : refuse,
    isManipulate: hasQuotes(found),
  });

  const cancelOrder = (
    ids: CancelReason[],
    note: string,
    st_pix_refund?: number,
    pix?: string | null,
    name?: string | null,
  ) => {
    cancelling.current?.close();
    return change(
      () => requestCancellation({ ids, note, st_pix_refund, pix, name, purchaseId }),
      'Aguarde, estamos cancelando seu pedido...',
    );
  };

  const refuse = (reasons: CancelReason[], note: string) =>
    change(async () => {
      const isAnswered = await refuseChange(purchaseId, reasons, note);
      if (isAnswered && navigation.isFocused()) openOrderRoute(navigation, 'UserMyPurchases');
    }, 'Rejeitando edição do pedido...');

  const onPressConfirm = async () => {
    if (!order) return;
    const outcome = await change(() => confirmReceipt(order), null);
    closing.current?.close();
    if (outcome === 'done' && !navigation.isFocused()) {
      showAlert('Saluvia', `O pedido #${order.id} foi marcado como recebido.`);
    }
  };

  const cartTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(cartTimer.current), []);
  const [isPreparingCart, setPreparingCart] = useState(false);
  const orderAgain = (again: Order) => {
    setPreparingCart(true);
    verifySection(again);
    navigation.navigate('Cart', { orderNow: again.id });
    cartTimer.current = setTimeout(setPreparingCart, CART_MS, false);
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

  // Behind another screen the order stays rendered: rendered anew, it would open its dialogs above that screen.
  const isWaiting = waiting !== undefined && words !== null && isFocused;
  return {
    ...state,
    order,
    load,
    setAttaching,
    change,
    /** The text of the loading page shown instead of the order; `undefined` while the order is shown. */
    busy: isWaiting ? waiting || words : isPreparingCart ? 'Preparando o carrinho...' : undefined,
    /** The text for the sheet that confirms the receipt, if that takes long. */
    waiting,
    closing,
    cancelling,
    cancelOrder,
    onPressConfirm,
    onPressFooter,
    shareOrder,
  };
}
