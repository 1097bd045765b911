/*
 * Gives each possible action of one balance its label, icon and press handler. The balance's
 * account decides where a press leads, together with the store's state, which tells whether a
 * purchase with the subsidy is in progress. The record covers every action name, whichever of them
 * the balance lists in its options, so the caller has to pick the ones to draw.
 */
import type { Glyph } from '../../../components/Icon';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as AppActions } from '../../../store/app';
import { isOn } from '../../../utils/amounts';
import { subsidyInUseText } from '../../../utils/texts';
import { useNavigation } from '../../../utils/useNavigation';
import { fetchSubsidyRequest } from '../shared/fetchSubsidyRequest';
import type { ActionName, SubsidyBalance } from './balances';

type Action = { label: string; icon: Glyph<'MaterialIcons'>; onPress: () => unknown };

/** What the buttons below a balance do. */
export function useBalanceActions(
  { account }: SubsidyBalance,
  setLoading?: (isLoading: boolean) => void,
): Record<ActionName, Action> {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isInProgress = useAppSelector(state => isOn(state.store.st_buy_in_store_in_progress));
  const requestId = useAppSelector(state => state.store.refund_request_id_buy_in_store);
  const isSubsidy = account === 'subsidy';

  const payWithPix = () => {
    // The payroll discount goes straight to reading the QR code, with a parameter that marks the
    // purchase as payroll only. The subsidy's request state doesn't matter for it.
    if (!isSubsidy) return navigation.navigate('BuyOnStoreReadPixQRCode', { st_only_payroll_discount: 1 });
    // Both are needed to resume a purchase: without an id there is no request to fetch, so the
    // user starts at the information page.
    if (!isInProgress || !requestId) return navigation.navigate('BuyOnStoreInfo');
    // `isFocused` is handed over uncalled, so focus can be checked later than at the moment of the
    // press.
    return fetchSubsidyRequest(requestId, navigation, setLoading, navigation.isFocused);
  };
  // A refund is held back for as long as the subsidy is in use, even if the request's id is
  // missing.
  const askRefund = () => {
    if (isInProgress) dispatch(AppActions.setMessage({ message: subsidyInUseText, size: '90%' }));
    else navigation.navigate('RefundStack');
  };

  return {
    buyInApp: {
      label: 'Comprar\nno App',
      icon: 'phone-iphone',
      onPress: () => navigation.navigate('Search', { screen: 'UserMyDrugsItems' }),
    },
    payWithPix: { label: 'Pagar com Pix', icon: 'pix', onPress: payWithPix },
    askRefund: { label: 'Pedir\nReembolso', icon: 'replay', onPress: askRefund },
    explain: {
      label: 'Como funciona?',
      icon: 'question-mark',
      onPress: () => navigation.navigate(isSubsidy ? 'SubsidyHowItWorks' : 'HowPayrollDiscountWorks'),
    },
  };
}
