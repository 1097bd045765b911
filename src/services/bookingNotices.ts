import dayjs from 'dayjs';
import { cancelNotification, scheduleNotification } from '../platform/localNotifications';
import type { BookingKind } from '../types/bookings';
import type { BookingNotice, BookingNoticeEntry } from '../types/health';
import { inOwnTurn } from './doseSchedule';
import { reportError } from './errorReport';

/** The last digits of a notice's id, different for each kind. The kind's name is also the flag in the payload. */
const suffixes: Record<BookingKind, number> = { appointment: 300, exam: 100, vaccine: 200 };

/** Concatenates texts, since as a number the id would be too large for phones. */
const noticeId = (kind: BookingKind, booking: number, place: number) => `${booking}${place}${suffixes[kind]}`;

/**
 * Sets the notices that the reply to a booking asks for, and returns the entry that the store keeps to cancel them. A
 * notice that can't be set is only reported, since the booking is made. A sign-out waits for this, then ends the
 * notices.
 */
export async function scheduleNotifications(
  kind: BookingKind,
  booking: number,
  notices: BookingNotice[] = [],
): Promise<BookingNoticeEntry> {
  await inOwnTurn(async () => {
    for (const [place, { title, msg, date }] of notices.entries()) {
      try {
        await scheduleNotification({
          id: noticeId(kind, booking, place),
          // `new Date` can't read a space between date and time on every phone, and the services send some.
          date: dayjs(date).toDate(),
          title,
          message: msg,
          payload: { id: `${booking}${place}`, [kind]: true },
        });
      } catch (cause) {
        reportError('Erro agendar aviso', cause);
      }
    }
  });
  return { id: booking, qtd: notices.length };
}

/** Ends the notices of a booking that no longer exists. */
export async function cancelNotifications(kind: BookingKind, { id, qtd }: BookingNoticeEntry) {
  for (let place = 0; place < qtd; place++) await cancelNotification(noticeId(kind, id, place));
}
