/*
 * Loads the quotes of an order together with the order's present state, and supplies the actions
 * of the screen that lists them. When a load finds that the order no longer awaits confirmation,
 * the hook leaves the screen. Replacing a refused prescription runs in steps: openPrescriptions
 * selects the quote, the card mounted for it calls takeSheet, and prescriptionProblemAdjustment
 * tells the pharmacy and clears the selection. State and ref must agree on the quote in hand, so
 * they are cleared together.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { getCompoundedPartners } from '../../../services/orderChanges';
import { changeOrderStatus, fetchOrder } from '../../../services/orders';
import { tracker } from '../../../services/tracking';
import { useAppSelector } from '../../../store';
import { type CancelReason, type CompoundedQuote, type Order, OrderStatus } from '../../../types/orders';
import { useFocusLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { useReturn } from '../../../utils/useReturn';
import { cancelOrder } from '../shared/cancelOrder';
import { changeOrder } from '../shared/changeOrder';
import { useOrderWait } from '../shared/useOrderWait';
import { awaitsConfirmation } from '../status/statusRules';

type OpenSheet = (isOpen: boolean) => void;

/** The quotes of one compounded medicine, and what the user can do with them. */
export function useCompoundedPartners(order: Order) {
  const navigation = useNavigation();
  const options = useAppSelector(({ cart }) => cart.compoundedDeliveryTypeItems);
  const [selectedPartner, setSelectedPartner] = useState<CompoundedQuote>();
  const cancelling = useRef<SheetHandle>(null);

  const { id } = order;
  const { value, isLoading, hasFailed, reload, refresh } = useFocusLoad(async () => {
    // A failure to fetch the order is swallowed and counts as not settled, so the quotes can still
    // be shown. A failure to fetch the quotes fails the whole load.
    const [info, now] = await Promise.all([
      getCompoundedPartners({ id }),
      fetchOrder(id).catch(() => undefined),
    ]);
    return { info, isSettled: Boolean(now && !awaitsConfirmation(now)) };
  });
  useReturn(refresh);
  const waiting = useOrderWait(id, reload);
  useEffect(() => {
    if (hasFailed) {
      showAlert('Saluvia', 'Não foi possível carregar os orçamentos. Verifique a sua conexão.');
    }
  }, [hasFailed]);

  /** Closes the quotes once one was chosen or the order was cancelled, and shows the order if they were in front. */
  const leave = useEffectEvent(() => {
    // When another screen is in front, this one is taken out from beneath it, so the user is not
    // interrupted. The navigator's key as target makes the pop apply to this screen and not to the
    // one on top.
    if (navigation.isFocused()) navigation.replace('UserDrugstorsStatus', { purchaseId: id });
    else navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
  });
  const isSettled = value?.isSettled;
  // Depends on the flag and not on the loaded value, so further loads that find the order settled
  // do not leave a second time.
  useEffect(() => {
    if (isSettled) leave();
  }, [isSettled]);

  /** The quote whose prescriptions are being replaced, and the function that opens their sheet. */
  const sheet = useRef<{ quote: CompoundedQuote; open: OpenSheet }>(undefined);
  /** Compares ids, since each load returns the quotes as new objects. */
  const isSheetOf = ({ partner_request_id }: CompoundedQuote) =>
    sheet.current?.quote.partner_request_id === partner_request_id;
  const takeSheet = (open: OpenSheet) => {
    if (!selectedPartner) return;
    // Must be worked out before the next line stores the quote, or no quote would count as new and
    // the sheet would not open by itself. Later calls for the same quote just renew the stored
    // function.
    const isNew = !isSheetOf(selectedPartner);
    sheet.current = { quote: selectedPartner, open };
    if (isNew) open(true);
  };
  // Selecting the same quote again would not mount a new card, so its sheet is opened through the
  // stored function. For another quote the new card opens its sheet by way of takeSheet.
  const openPrescriptions = (quote: CompoundedQuote) => {
    if (isSheetOf(quote)) sheet.current?.open(true);
    else setSelectedPartner(quote);
  };

  // The purchaseId passed on is the id of this pharmacy's request, not that of the order. Delivery
  // modes of the quote take precedence; if it has none or an empty list, the options kept in the
  // cart are used.
  const openQuote = ({ partner_request_id, parent_request_id, delivery_modes }: CompoundedQuote) =>
    navigation.navigate('Negotiation', {
      purchaseId: partner_request_id,
      deliveryType: order.no_delivery_type,
      isManipulate: true,
      st_prescription_two_steps: order.st_prescription_two_steps,
      prescription_recall_date: order.prescription_recall_date ?? undefined,
      parent_request_id,
      delivery_modes: delivery_modes?.length
        ? delivery_modes.map(mode => ({
            id: mode.id,
            dt_delivery: mode.nu_delivery_days,
            nu_value: mode.nu_value,
          }))
        : options,
    });

  /** Asks the pharmacy to check the new prescriptions. */
  const prescriptionProblemAdjustment = async () => {
    if (!selectedPartner) return;
    const { partner_request_id } = selectedPartner;
    await changeOrder({
      id,
      contents: ['new prescriptions', partner_request_id],
      // Done means that a fresh load no longer lists this quote among those with a prescription
      // problem.
      isDone: async () => {
        const { req_prescription_problem: open } = await getCompoundedPartners({ id });
        return !open.some(quote => quote.partner_request_id === partner_request_id);
      },
      // Changes the status of this one pharmacy's request, and leaves those of the others alone.
      send: () => changeOrderStatus(partner_request_id, OrderStatus.prescriptionSent),
      failed:
        'Suas receitas foram enviadas, mas não foi possível avisar a farmácia. Por favor, tente novamente.',
      report: 'Erro ao reenviar receita de manipulado',
    });
    // If the ref kept the quote, a second refusal by the same pharmacy would call the function of
    // a card that is gone. With both cleared, the next press mounts a new card.
    setSelectedPartner(undefined);
    sheet.current = undefined;
  };

  const cancel = (ids: CancelReason[], note: string) => {
    cancelling.current?.close();
    tracker('cancel_manipulate_order_on_confirm_items', { id });
    cancelOrder({ ids, note, purchaseId: id });
  };

  // After a failed load info is withheld even if older quotes are at hand, so the screen offers a
  // retry. A settled order counts as loading, so that no quote can be chosen while the screen is
  // being left.
  return {
    info: hasFailed || isSettled ? undefined : value?.info,
    isLoading: isLoading || isSettled || waiting !== undefined,
    waiting,
    selectedPartner,
    getPartners: reload,
    openQuote,
    openPrescriptions,
    takeSheet,
    prescriptionProblemAdjustment,
    cancel,
    cancelling,
  };
}
