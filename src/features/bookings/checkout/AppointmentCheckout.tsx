/*
 * Turns a professional and a chosen slot into the props of BookingCheckout. The professional's id,
 * price and smallest instalment form the `offer` together with the instalment rates, and the slot
 * passes unchanged. The other props go through in the `sheet` spread. A summary value that comes
 * out empty hides its line, as a session duration of 0 does.
 */
import type { ConsultationSlot, Professional } from '../../../types/bookings';
import type { InstallmentRate } from '../../../types/store';
import { BookingCheckout } from './BookingCheckout';

type Props = {
  visible: boolean;
  onRequestClose: () => void;
  reloadHours: () => void;
  professional: Professional;
  schedule: ConsultationSlot;
  installments: InstallmentRate[];
};

/** The checkout of an online consultation. */
export const AppointmentCheckout = ({ professional, schedule, installments, ...sheet }: Props) => (
  <BookingCheckout
    {...sheet}
    kind="appointment"
    offer={{
      id: professional.health_professional_id,
      price: professional.vl_consultation,
      interest_rate: installments,
      vl_min_installment: professional.vl_min_installment,
    }}
    slot={schedule}
    summary={[
      ['Profissional:', professional.name],
      ['Especialidade:', professional.speciality],
      ['Tipo de Atendimento:', 'Videoconferência'],
      ['Duração da Sessão:', !!professional.session_duration && `${professional.session_duration} minutos`],
      ['Data/Hora da Consulta:', [schedule.date_f, schedule.time_f].filter(Boolean).join(' '), 'below'],
    ]}
  />
);
