import dayjs from 'dayjs';
import { cancelNotification, scheduleNotification } from '../platform/localNotifications';
import type { BookingKind } from '../types/bookings';
import type { BookingNotice, BookingNoticeEntry } from '../types/health';
import { inOwnTurn } from './doseSchedule';
import { reportError } from './errorReport';

/** The last digits of the notices' ids, which keep the kinds apart. Each name is also the flag in the payload. */
const suffixes: Record<BookingKind, number> = { appointment: 300, exam: 100, vaccine: 200 };

/** A text throughout: as a number it would outgrow what phones take. */
const noticeId = (kind: BookingKind, booking: number, place: number) => `${booking}${place}${suffixes[kind]}`;

/**
 * Sets the notices that the reply to a booking asks for, and answers what the store keeps to cancel them by. The
 * booking stands, whatever fails here. A sign-out waits for them, and ends them.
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
          // Not every phone's own reader takes a date with a space before its time, as the services write some.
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

/** Ends the notices of a booking that is gone. */
export async function cancelNotifications(kind: BookingKind, { id, qtd }: BookingNoticeEntry) {
  for (let place = 0; place < qtd; place++) await cancelNotification(noticeId(kind, id, place));
}
