import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { reportError } from '../../../services/errorReport';
import { getCompoundedPartners } from '../../../services/orderChanges';
import { tracker } from '../../../services/tracking';
import { useAppSelector } from '../../../store';
import type { CancelReason, CompoundedQuote, CompoundedQuotes, Order } from '../../../types/orders';
import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';
import { addStatus } from '../shared/addStatus';
import { cancelOrder } from '../shared/cancelOrder';

const IN_REVIEW = 24;

type OpenSheet = (isOpen: boolean) => void;

/** The quotes of one compounded medicine, and what the user can do with them. */
export function useCompoundedPartners(order: Order) {
  const navigation = useNavigation();
  const options = useAppSelector(({ cart }) => cart.compoundedDeliveryTypeItems);
  const [info, setInfo] = useState<CompoundedQuotes>();
  const [loading, setLoading] = useState(true);
  const [selectedPartner, setSelectedPartner] = useState<CompoundedQuote>();
  const cancelling = useRef<SheetHandle>(null);
  const lastLoad = useRef(0);

  const { id } = order;
  const getPartners = useCallback(async () => {
    const own = ++lastLoad.current;
    setLoading(true);
    const found = await getCompoundedPartners({ id }).catch(() => undefined);
    if (own !== lastLoad.current) return found;
    if (!found) showAlert('Saluvia', 'Não foi possível carregar os orçamentos. Verifique a sua conexão.');
    setInfo(found);
    setLoading(false);
    return found;
  }, [id]);

  useFocusEffect(
    useCallback(() => {
      getPartners();
      return () => {
        lastLoad.current++;
      };
    }, [getPartners]),
  );

  /** Of the quote whose prescriptions are being replaced. */
  const sheet = useRef<{ quote: CompoundedQuote; open: OpenSheet }>(undefined);
  const takeSheet = (open: OpenSheet) => {
    if (!selectedPartner) return;
    const isNew = sheet.current?.quote !== selectedPartner;
    sheet.current = { quote: selectedPartner, open };
    if (isNew) open(true);
  };
  const openPrescriptions = (quote: CompoundedQuote) => {
    if (sheet.current?.quote === quote) sheet.current.open(true);
    else setSelectedPartner(quote);
  };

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

  /** The pharmacy looks at the new prescriptions. */
  const prescriptionProblemAdjustment = async () => {
    if (!selectedPartner) return;
    const { partner_request_id } = selectedPartner;
    const isAnswered = await addStatus(IN_REVIEW, partner_request_id).then(
      () => true,
      cause => {
        reportError('Erro ao reenviar receita de manipulado', cause);
        return false;
      },
    );
    setSelectedPartner(undefined);
    sheet.current = undefined;
    const quotes = await getPartners();
    // Without an answer only the quotes tell whether the pharmacy has them.
    const isStuck = quotes?.req_prescription_problem.some(
      quote => quote.partner_request_id === partner_request_id,
    );
    if (!isAnswered && isStuck) {
      showAlert(
        'Saluvia',
        'Suas receitas foram enviadas, mas não foi possível avisar a farmácia. Por favor, tente novamente.',
      );
    }
  };

  const cancel = async (ids: CancelReason[], note: string) => {
    setLoading(true);
    cancelling.current?.close();
    tracker('cancel_manipulate_order_on_confirm_items', { id });
    await cancelOrder({ ids, note, purchaseId: id });
    openInTab(navigation, 'Orders', 'UserDrugstorsStatus', { purchaseId: id });
    setLoading(false);
  };

  return {
    info,
    loading,
    selectedPartner,
    getPartners,
    openQuote,
    openPrescriptions,
    takeSheet,
    prescriptionProblemAdjustment,
    cancel,
    cancelling,
  };
}
