import { cancelNotifications, scheduleNotifications } from '../../../services/bookingNotices';
import { fetchBookings, postBooking } from '../../../services/bookings';
import { onceOnly } from '../../../services/onceOnly';
import { store } from '../../../store';
import { isSignedIn } from '../../../store/isSignedIn';
import type {
  BookingKind,
  HealthBookingReply,
  HealthBookingRequest,
  VaccinePatientFields,
} from '../../../types/bookings';
import { checkoutKinds } from './checkoutKinds';

export type Booking = {
  kind: BookingKind;
  /** The laboratory's configuration, or the professional. */
  offerId: number;
  request: HealthBookingRequest & Partial<VaccinePatientFields>;
};

/** Each kind counts its bookings by itself. */
const nameOf = (kind: BookingKind, id: number) => `${kind} ${id}`;

/** What this run has booked: no such booking tells what became of another try. */
const known = new Set<string>();

function newTry({ kind, offerId }: Booking) {
  let found: string | undefined;
  const sendOnce = onceOnly<string[]>({
    read: async () => {
      // Consultations are listed nowhere. After a lost answer only the service knows, and refuses the same one.
      if (kind === 'appointment') return [];
      const { list } = await fetchBookings(kind);
      return list.filter(each => String(each.offerId) === String(offerId)).map(({ id }) => nameOf(kind, id));
    },
    isDone: (now, before) => {
      found = now.find(id => !before.includes(id) && !known.has(id));
      return found !== undefined;
    },
    leave: 'Ver agendamentos',
  });
  return { sendOnce, findId: () => found, hour: '' };
}

/** By what they book, until it is known what became of them: also after their checkout was left. */
const tries = new Map<string, ReturnType<typeof newTry>>();

/**
 * Books and charges the card, once: a try whose answer was lost is looked for in the list of bookings, at once and
 * before the next one is sent. "earlier" means that it was found then, with another hour than the one wanted now, for
 * which nothing was sent. "unknown" means that the person will look into the list. It fails when nothing was booked.
 */
export async function bookOnce(booking: Booking): Promise<'done' | 'earlier' | 'unknown'> {
  const { kind, offerId, request } = booking;
  const { id: userId } = store.getState().user;
  const what = [userId, kind, offerId, request.nm_patient].join('/');
  const attempt = tries.get(what) ?? newTry(booking);
  tries.set(what, attempt);
  let reply: HealthBookingReply | undefined;
  const outcome = await attempt.sendOnce(async () => {
    attempt.hour = request.dt_time;
    reply = await postBooking(kind, offerId, request);
  });
  if (outcome === 'unknown') return outcome;
  tries.delete(what);
  known.add(reply ? nameOf(kind, reply.id) : (attempt.findId() ?? ''));
  if (reply && isSignedIn(userId)) remind(userId, kind, reply);
  return attempt.hour === request.dt_time ? 'done' : 'earlier';
}

/** Sets the notices that the service wants for a booking, and notes them so that they can be ended with it. */
async function remind(userId: number, kind: BookingKind, { id, notifications }: HealthBookingReply) {
  if (!id || !Array.isArray(notifications)) return;
  const entry = await scheduleNotifications(kind, id, notifications);
  if (!isSignedIn(userId)) return cancelNotifications(kind, entry);
  const { notices, setNotices } = checkoutKinds[kind];
  store.dispatch(setNotices([...store.getState().appointments[notices], entry]));
}
