import type { BookingKind } from '../../src/types/bookings';

export type HealthBooking = {
  id: number;
  user_id: number;
  kind: BookingKind;
  /** Id of the laboratory's offer, or of the professional. */
  offerId: number;
  /** On Brasília's clock: "2027-01-31 08:00:00". */
  dt_time: string;
  /** Who gets the vaccine. */
  patient?: string;
  /** Address of the PDF. */
  result?: string;
};

const daysAgo = (days: number, hour: string) =>
  `${new Date(Date.now() - days * 86_400_000).toISOString().slice(0, 10)} ${hour}:00`;

/** Past bookings, two with a result and one still waiting for it. */
export const seedHealthBookings = (): HealthBooking[] => [
  {
    id: 8101,
    user_id: 101,
    kind: 'exam',
    offerId: 1,
    dt_time: daysAgo(20, '08:30'),
    result: '/files/documents/resultado-de-exame.pdf',
  },
  { id: 8102, user_id: 101, kind: 'exam', offerId: 4, dt_time: daysAgo(2, '07:30') },
  {
    id: 8201,
    user_id: 101,
    kind: 'vaccine',
    offerId: 7,
    dt_time: daysAgo(40, '10:00'),
    patient: 'Helena Duarte Moreira',
    result: '/files/documents/comprovante-de-vacina.pdf',
  },
];
