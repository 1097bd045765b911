import type { BookingKind } from '../../../types/bookings';

/** For each kind of booking, the text of the help page's button that explains it. */
export const howTexts: Record<BookingKind, string> = {
  appointment: 'Como acessar a consulta online?',
  exam: 'Como funciona o agendamento de exame?',
  vaccine: 'Como funciona o agendamento de vacina?',
};
