/*
 * Loads one order through the negotiation state of the store, prices it again with buyLogic
 * whenever a choice on the screen changes, and sends the user's answer. Data runs from the store
 * through the instalment and delivery choices into totals, and the answer is built from the order,
 * its list and those totals. A quote (isManipulate) takes a longer way: pressing confirm opens the
 * payment sheet, and the answer goes out once onPaymentChosen brings the settled amounts. Other
 * orders are answered at once. Until both the order and its store are loaded, confirming does
 * nothing.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { tracker } from '../../../services/tracking';
import { getUserId } from '../../../services/userData';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { isStandingCoupon } from '../../../store/cartRules/linePrice';
import { buyLogic } from '../../../store/cartRules/orderTotals';
import { getsChange } from '../../../store/cartRules/payment';
import { Creators as NegotiationActions } from '../../../store/negotiation';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { NegotiationParams } from '../../../types/navigation';
import type { CancelReason } from '../../../types/orders';
import { PaymentType } from '../../../types/payment';
import { isOn, readAmount } from '../../../utils/amounts';
import { useNavigation } from '../../../utils/useNavigation';
import { changeAnswer, confirmation, type Settled } from './answers';
import { deliveryOptions } from './deliveryOptions';
import { isUngrouped } from './lineRules';
import { useAnswer } from './useAnswer';

/** An order that awaits the user's answer, its current price, and the actions to answer it. */
export function useNegotiation(params: NegotiationParams) {
  const { purchaseId, isManipulate, isPrescriptionProblem, delivery_modes } = params;
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ negotiation }) => negotiation);
  const payment = useAppSelector(({ persistedCart }) => persistedCart.my_card);
  const coupon = useAppSelector(({ cart }) => cart.coupon);
  const cancelling = useRef<SheetHandle>(null);
  const paying = useRef<SheetHandle>(null);

  // Does nothing without a purchaseId. The effect below runs it on opening and again when the
  // order changes; it is also returned, so that the screen can load once more.
  const load = useCallback(() => {
    if (purchaseId) dispatch(NegotiationActions.getPurchase(purchaseId));
  }, [dispatch, purchaseId]);
  useEffect(load, [load]);

  // Until the load begins, the store still holds the order that was shown before.
  const isOwn = state.purchaseId === purchaseId;
  const info = isOwn ? state.info : null;
  const store = isOwn ? state.store : null;
  const { list, cartTotal, totalSubsidyValue, hasCoverage } = state;

  // In a quote, a chosen payment without data rules the card out even if the order says card. With
  // no payment chosen, the order's own type decides.
  const isCardPayment =
    Number(info?.tp_pgto) === PaymentType.card &&
    // A quote is paid in the way that is chosen now, and only cards have instalments.
    !(isManipulate && payment && !payment.data);
  // Stays undefined until the user chooses, so that the order's own number applies first; a
  // missing, zero or unreadable number counts as 1.
  const [chosenInstallments, chooseInstallments] = useState<number>();
  const installments = isCardPayment ? (chosenInstallments ?? (Number(info?.total_installment) || 1)) : 1;
  const rate = store?.tx_juros?.find(({ qtd_parc }) => Number(qtd_parc) === installments);
  // A fraction, not a percentage: a fee_perc of 2.5 gives 0.025.
  const interestRate = readAmount(rate?.fee_perc) / 100;

  const companyPays = useAppSelector(({ user }) => isOn(user.st_company_delivery_fee));
  const options = useMemo(() => deliveryOptions(delivery_modes, companyPays), [delivery_modes, companyPays]);
  const [chosenId, setChosenId] = useState<number>();
  // A chosen id that isn't among the options falls back to the first one. With no options this is
  // undefined.
  const delivery = options.find(({ id }) => id === chosenId) ?? options[0];
  // Only a quote is priced with the delivery chosen here; other orders, and a quote without
  // options, keep delivery_fee_origin. Undefined totals also block confirm.
  const totals = useMemo(
    () =>
      info && store
        ? buyLogic({
            store,
            coupon: info.coupon_info ?? null,
            delivery_fee: isManipulate && delivery ? delivery.delivery_fee : info.delivery_fee_origin || 0,
            cartTotal,
            interestRate_redux: interestRate,
            installments,
            isCardPayment,
            totalSubsidyValue,
            subsidyUsed: info.vl_partner_refund ?? 0,
          })
        : undefined,
    [
      info,
      store,
      delivery,
      isManipulate,
      cartTotal,
      interestRate,
      installments,
      isCardPayment,
      totalSubsidyValue,
    ],
  );

  const { waiting, sendChange, sendConfirmed } = useAnswer(params);
  const isEmpty = state.totalValidProducts === 0;

  const confirm = async (settled?: Settled) => {
    if (!info || !totals) return;
    const shown = { purchaseId, userId: await getUserId(), info, list, totals };
    if (isManipulate || isPrescriptionProblem) {
      const given = { ...params, payment, delivery, twoSteps: params.st_prescription_two_steps };
      // Only the payment sheet passes settled amounts. A prescription problem comes here without
      // them, so the computed total is sent, and the coupon and the card below stay as they were.
      // They also stay after a failed sending, ready for another try.
      const request = confirmation(shown, { ...given, settled: settled ?? { total: totals.total } });
      const isSent = await sendConfirmed(request);
      // A quote has used the coupon and the cash that were chosen in the cart.
      if (isSent && settled?.couponId && !isStandingCoupon(coupon)) dispatch(CartActions.setCoupon(null));
      if (isSent && settled && getsChange(payment)) dispatch(PersistedCartActions.setCard(null));
      // Runs whether or not the answer was sent.
      dispatch(CartActions.validateCoupon());
    } else {
      await sendChange(changeAnswer(shown, { installments, interestRate, hasCoverage }));
    }
  };

  const onPressConfirm = () => {
    if (isEmpty) return;
    // A prescription problem needs at least one line marked 'R' before it can be confirmed.
    // Ungrouped orders skip this check.
    const isAnswered = !isPrescriptionProblem || list.some(({ action }) => action === 'R');
    if (!isUngrouped(info) && !isAnswered) {
      return showAlert('Espere um pouco!', 'Você deve remover pelo menos 1 item que precisa de receita!');
    }
    // Nothing is sent yet: the sheet leads to onPaymentChosen, which calls confirm with the
    // amounts.
    if (isManipulate) return paying.current?.open();
    confirm();
  };

  const onPaymentChosen = (total: number, discount: number, couponId: number | null) => {
    paying.current?.close();
    confirm({ total, discount, couponId });
  };

  // The screen is left before onCancel gets the reasons and the note. This hook sends no
  // cancellation itself; that is up to whoever passed the callback.
  const cancel = (reasons: CancelReason[], note: string) => {
    cancelling.current?.close();
    tracker(isPrescriptionProblem ? 'cancel_prescription_problem' : 'cancel_negotiation', { purchaseId });
    navigation.goBack();
    params.onCancel?.(reasons, note);
  };

  return {
    info,
    store,
    list,
    totals,
    hasFailed: isOwn && state.hasFailed,
    waiting,
    isEmpty,
    options,
    delivery,
    chooseDelivery: setChosenId,
    /** Undefined if the user can't choose them. */
    installments: isCardPayment && !isPrescriptionProblem ? installments : undefined,
    chooseInstallments,
    load,
    onPressConfirm,
    onPaymentChosen,
    cancel,
    cancelling,
    paying,
  };
}
