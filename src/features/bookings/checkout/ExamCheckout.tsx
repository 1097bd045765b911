/*
 * Passes an exam offer and its slot to BookingCheckout with the summary lines for an exam; the
 * vaccine checkout takes the same props type. The forecast is tested with `!= null`, so 0 days
 * still shows as "0 dia(s)".
 */
import type { HealthOffer, OfferSlot } from '../../../types/bookings';
import { BookingCheckout } from './BookingCheckout';

export type OfferCheckoutProps = {
  visible: boolean;
  onRequestClose: () => void;
  reloadHours: () => void;
  offer: HealthOffer;
  schedule: OfferSlot;
};

export const ExamCheckout = ({ schedule, ...props }: OfferCheckoutProps) => (
  <BookingCheckout
    {...props}
    kind="exam"
    slot={schedule}
    summary={[
      ['Laboratório:', props.offer.lab_name],
      ['Exame:', props.offer.name],
      ['Tipo de Atendimento:', props.offer.service_location],
      ['Data/Hora do Exame:', schedule.dt_time_f, 'below'],
      [
        'Previsão do Resultado:',
        props.offer.nu_days_result != null && `${props.offer.nu_days_result} dia(s)`,
      ],
    ]}
  />
);
