import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
  /** A laboratory's offer, or a professional with the id, the price and the plans of one. */
  offer: Pick<HealthOffer, 'id' | 'price' | 'interest_rate' | 'vl_min_installment' | 'tp_service_location'>;
  slot: BookingSlot;
  visible: boolean;
  onRequestClose: () => void;
  /** Who gets a vaccine. */
  patient?: VaccinePatient;
};

/** Lets the success view be seen before the next screen comes. */
const SUCCESS_MS = 1500;
const USUAL_MINIMUM = 5;

export function useBookingCheckout({ kind, offer, slot, visible, onRequestClose, patient }: CheckoutInput) {
  const own = checkoutKinds[kind];
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const coupon = useAppSelector(couponSlots[own.coupons].chosen);
  const count = useAppSelector(state => state.cart[own.count]) ?? 0;
  const rate = useAppSelector(state => state.cart[own.rate]) ?? 0;
  const { my_card: payment, delivery } = useAppSelector(state => state.persistedCart);
  /** How a booking of this kind stands, whichever page it was made on. */
  const phase = useUnderWay(kind);
  const [isBooked, setBooked] = useState(false);

  const checkCoupon = () => dispatch(own.checkCoupon(coupon));
  const checkForChoice = useEffectEvent(checkCoupon);
  const hasCoupon = Boolean(coupon);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is checked for whatever is chosen anew; in place of one that has ended comes another
  useEffect(() => {
    checkForChoice();
  }, [offer.id, slot.dt_time, hasCoupon]);

  const fee = useVisitFee(kind === 'appointment' ? undefined : kind, offer.id, visible, onRequestClose);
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

  const isPlanLost = visible && fee !== undefined && price.plan.count !== count;
  useEffect(() => {
    if (!isPlanLost) return;
    dispatch(own.setCount(0));
    dispatch(own.setRate(0));
  }, [isPlanLost, own, dispatch]);

  const isAtHome = kind !== 'appointment' && isOn(offer.tp_service_location);

  /** Somebody still looks at this page, and waits for what becomes of the booking. */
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
      // Or it would show again what is booked.
      setBooked(false);
      onRequestClose();
    }
  };

  const pay = async (booking: Booking) => {
    try {
      const outcome = await book(booking);
      if (outcome === 'running') return;
      if (outcome === 'unknown') return own.tellUnknown();
      dispatch(couponSlots[own.coupons].choose(null));
      dispatch(own.setCount(0));
      dispatch(own.setRate(0));
      if (outcome === 'earlier') {
        openBookings();
        return showAlert(
          'Saluvia',
          'O horário que você pediu antes já estava agendado. Nada mais foi agendado nem cobrado.',
        );
      }
      const { value, discount_value, coupon_id, total_installment } = booking.request;
      // Neither the patient nor the card is anything for the usage statistics.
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
      // It may have ended meanwhile.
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
    /** The service is being asked whether, and for what, it comes to the address. */
    isChecking: fee === undefined,
    phase,
    isBooked,
    confirm,
  };
}
