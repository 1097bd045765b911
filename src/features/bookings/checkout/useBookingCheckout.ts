import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { offerField } from '../../../services/bookings';
import { useUnderWay } from '../../../services/changes';
import { reportError } from '../../../services/errorReport';
import { Refusal, tellReason } from '../../../services/replies';
import { pause } from '../../../services/session';
import { tracker } from '../../../services/tracking';
import { useAppDispatch, useAppSelector } from '../../../store';
import { couponSlots } from '../../../store/couponSlots';
import type { BookingKind, BookingSlot, HealthOffer } from '../../../types/bookings';
import { isOn, readAmount } from '../../../utils/amounts';
import { useNavigation } from '../../../utils/useNavigation';
import { type Booking, book } from './book';
import { bookingAmounts, bookingPrice } from './bookingPrice';
import { checkoutKinds } from './checkoutKinds';
import { isComplete, patientFields, type VaccinePatient } from './patient/patientRules';
import { useVisitFee } from './useVisitFee';

export type CheckoutInput = {
  kind: BookingKind;
  /** A laboratory's offer, or the same fields of a professional. */
  offer: Pick<HealthOffer, 'id' | 'price' | 'interest_rate' | 'vl_min_installment' | 'tp_service_location'>;
  slot: BookingSlot;
  visible: boolean;
  onRequestClose: () => void;
  /** Loads the free hours again. */
  reloadHours: () => void;
  /** The patient of a vaccine. */
  patient?: VaccinePatient;
};

/** How long the success is shown before the next screen opens. */
const SUCCESS_MS = 1500;
const USUAL_MINIMUM = 5;

export function useBookingCheckout({
  kind,
  offer,
  slot,
  visible,
  onRequestClose,
  reloadHours,
  patient,
}: CheckoutInput) {
  const own = checkoutKinds[kind];
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const coupon = useAppSelector(couponSlots[own.coupons].chosen);
  const count = useAppSelector(state => state.cart[own.count]) ?? 0;
  const rate = useAppSelector(state => state.cart[own.rate]) ?? 0;
  const { my_card: payment, delivery } = useAppSelector(state => state.persistedCart);
  /** The phase of a running booking of this kind, on whatever page it was started. */
  const phase = useUnderWay(kind);
  const [isBooked, setBooked] = useState(false);

  const checkCoupon = () => dispatch(own.checkCoupon(coupon));
  const checkForChoice = useEffectEvent(checkCoupon);
  const hasCoupon = Boolean(coupon);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is checked for whatever is chosen anew; in place of one that has ended comes another
  useEffect(() => {
    checkForChoice();
  }, [offer.id, slot.dt_time, hasCoupon]);

  /** True while a booking is running, and after one that was made or whose outcome is unknown. */
  const mayBeBooked = useRef(false);
  const leave = () => {
    onRequestClose();
    // Another user may have taken the chosen hour. One that this user may have booked stays listed: if the outcome is unknown,
    // only the same hour can be tried again without paying twice.
    if (!mayBeBooked.current) reloadHours();
  };

  const fee = useVisitFee(kind === 'appointment' ? undefined : kind, offer.id, visible, leave);
  const minInstallment =
    offer.vl_min_installment == null ? USUAL_MINIMUM : readAmount(offer.vl_min_installment);
  const price = bookingPrice({
    price: offer.price,
    fee,
    coupon,
    plan: { count, rate },
    rates: offer.interest_rate,
    minInstallment,
    plansOnPrice: kind === 'appointment',
  });

  const forgetPlan = useCallback(() => {
    dispatch(own.setCount(0));
    dispatch(own.setRate(0));
  }, [own, dispatch]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each offer begins without instalments
  useEffect(forgetPlan, [offer.id, forgetPlan]);
  const isPlanLost = visible && fee !== undefined && price.plan.count !== count;
  useEffect(() => {
    if (isPlanLost) forgetPlan();
  }, [isPlanLost, forgetPlan]);

  const isAtHome = kind !== 'appointment' && isOn(offer.tp_service_location);

  /** Whether the checkout is still open, and so shows the outcome itself. */
  const isAwaited = useRef(false);
  useEffect(() => {
    isAwaited.current = visible;
    return () => {
      isAwaited.current = false;
    };
  }, [visible]);
  const openBookings = () => {
    if (isAwaited.current && navigation.isFocused()) {
      navigation.reset({ index: 1, routes: [{ name: 'Home' }, { name: own.next }] });
    } else {
      // Resets the checkout, which would otherwise show the success again when opened.
      setBooked(false);
      mayBeBooked.current = false;
      onRequestClose();
    }
  };

  const pay = async (booking: Booking) => {
    mayBeBooked.current = true;
    try {
      const outcome = await book(booking);
      if (outcome === 'running') return;
      if (outcome === 'unknown') return own.tellUnknown();
      dispatch(couponSlots[own.coupons].choose(null));
      forgetPlan();
      if (outcome === 'earlier') {
        openBookings();
        return showAlert(
          'Saluvia',
          'O horário que você pediu antes já estava agendado. Nada mais foi agendado nem cobrado.',
        );
      }
      const { value, discount_value, coupon_id, total_installment } = booking.request;
      // The usage statistics must get neither the patient's data nor the card.
      tracker(own.event, {
        [offerField(kind)]: offer.id,
        value,
        discount_value,
        coupon_id,
        total_installment,
      });
      if (isAwaited.current) {
        setBooked(true);
        await pause(SUCCESS_MS);
      } else showAlert('Saluvia', 'Seu agendamento foi realizado.');
      openBookings();
    } catch (cause) {
      if (!(cause instanceof Refusal)) reportError(own.report, cause);
      mayBeBooked.current = false;
      if (!isAwaited.current) reloadHours();
      // The coupon may have ended in the meantime.
      checkCoupon();
      tellReason(
        cause,
        'Aconteceu um erro ao fazer seu pedido, por favor entre em contato para mais informações',
      );
    }
  };

  const confirm = () => {
    if (isAtHome && !delivery?.address_id) return showAlert('Saluvia', own.noAddress);
    if (patient && !isComplete(patient)) return showAlert('Saluvia', 'Adicione as informações do paciente');
    // Pix or cash may be left from the cart, but a booking is charged at once.
    if (!payment?.data) return showAlert('Saluvia', 'Selecione a forma de pagamento');
    pay({
      kind,
      offerId: offer.id,
      request: {
        dt_time: slot.dt_time,
        ...bookingAmounts(price, coupon),
        payment_hash: payment.id,
        ...(kind !== 'appointment' && { address_id: isAtHome ? delivery?.address_id : null }),
        ...(patient && patientFields(patient)),
      },
    });
  };

  return {
    coupon,
    checkCoupon,
    price,
    minInstallment,
    isAtHome,
    /** Whether the fee for a visit to the address is still being loaded. */
    isChecking: fee === undefined,
    phase,
    isBooked,
    leave,
    confirm,
  };
}
