import type { BookingKind } from '../../../types/bookings';

/** What the button of the help page says that explains a kind of booking. */
export const howTexts: Record<BookingKind, string> = {
  appointment: 'Como acessar a consulta online?',
  exam: 'Como funciona o agendamento de exame?',
  vaccine: 'Como funciona o agendamento de vacina?',
};
