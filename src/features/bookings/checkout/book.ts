import { scheduleNotifications } from '../../../services/bookingNotices';
import { fetchBookings, postBooking } from '../../../services/bookings';
import { makeChange } from '../../../services/changes';
import { inSession } from '../../../services/session';
import { store } from '../../../store';
import type {
  BookingKind,
  HealthBookingReply,
  HealthBookingRequest,
  VaccinePatientFields,
} from '../../../types/bookings';
import { checkoutKinds } from './checkoutKinds';

export type Booking = {
  kind: BookingKind;
  /** Id of the laboratory's offer, or of the professional. */
  offerId: number;
  request: HealthBookingRequest & Partial<VaccinePatientFields>;
};

/** Books and charges the card, once. Fails when nothing was booked. */
export async function book({ kind, offerId, request }: Booking) {
  let reply: HealthBookingReply | undefined;
  const outcome = await makeChange({
    about: kind,
    contents: [offerId, request],
    // No service lists consultations. After a lost answer, the service itself refuses the same consultation again.
    traces:
      kind === 'appointment' ? undefined : async () => (await fetchBookings(kind)).list.map(({ id }) => id),
    isCostly: true,
    send: async () => {
      reply = await postBooking(kind, offerId, request);
    },
  });
  if (reply) remind(kind, reply);
  return outcome;
}

/** Sets the notices that the service wants for a booking, and stores them, so that they can be cancelled with it. */
async function remind(kind: BookingKind, { id, notifications }: HealthBookingReply) {
  if (!id || !notifications) return;
  const entry = await inSession(scheduleNotifications(kind, id, notifications));
  const { notices, setNotices } = checkoutKinds[kind];
  store.dispatch(setNotices([...store.getState().appointments[notices], entry]));
}
