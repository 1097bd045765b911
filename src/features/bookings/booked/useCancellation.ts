/*
 * Cancels a booked exam or vaccine from a bottom sheet. `ask` stores the booking and opens the
 * sheet, `confirm` insists on a reason and sends the change through makeChange, and a success sets
 * `isDone`, which closes the sheet after SUCCESS_MS. `onClosed` has to run once the sheet is
 * closed, since it clears the booking and `isDone` for the next use.
 */
import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { cancelNotifications } from '../../../services/bookingNotices';
import { cancelBooking, fetchBookings } from '../../../services/bookings';
import { makeChange, tellUnknown, useUnderWay } from '../../../services/changes';
import { tellFailure } from '../../../services/replies';
import type { BookedItem, OfferKind } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';

/** How many notices to cancel: a booking's own number isn't known after a restart, and few bookings have more. */
const MOST_NOTICES = 10;
/** How long the success is shown. */
const SUCCESS_MS = 1000;

const matterOf = (kind: OfferKind, booking?: BookedItem) => `${kind} ${booking?.id}`;

const cancel = (kind: OfferKind, booking: BookedItem, reason: string) =>
  makeChange({
    about: matterOf(kind, booking),
    contents: 'cancellation',
    isFinal: true,
    // Reads the list again: a trace is given once the booking's id has gone from it, and none
    // while it is still listed.
    traces: async () =>
      (await fetchBookings(kind)).list.some(({ id }) => id === booking.id) ? [] : ['cancelled'],
    send: () => cancelBooking(kind, booking, reason),
  });

export function useCancellation(kind: OfferKind) {
  const navigation = useNavigation();
  const sheet = useRef<SheetHandle>(null);
  /** The booking in the sheet. It can change during a cancellation, if the sheet is opened for another booking. */
  const [asked, setAsked] = useState<BookedItem>();
  // Updated at each render, so that `confirm` can see after its await which booking the sheet
  // holds now; its own `asked` stays the one it started with.
  const latest = useRef(asked);
  latest.current = asked;
  const phase = useUnderWay(matterOf(kind, asked));
  const [isDone, setDone] = useState(false);
  /** Kept when the sheet is closed. */
  const [reason, setReason] = useState('');

  useEffect(() => {
    if (!isDone) return;
    const timer = setTimeout(() => sheet.current?.close(), SUCCESS_MS);
    // Without this, a sheet closed early and opened for another booking would be shut by the old
    // timer.
    return () => clearTimeout(timer);
  }, [isDone]);

  const confirm = async () => {
    if (!asked) return;
    if (!reason) {
      showAlert(
        'Saluvia',
        'Para cancelar o agendamento, precisamos que você informe o motivo deste cancelamento',
      );
      return;
    }
    try {
      const outcome = await cancel(kind, asked, reason);
      if (outcome === 'running') return;
      if (outcome === 'unknown') return tellUnknown();
      cancelNotifications(kind, { id: asked.scheduled_appointment_id, qtd: MOST_NOTICES });
      // The sheet shows the success only if it still holds this booking and the screen is in
      // front. Otherwise an alert tells it, and the reason is left as it is.
      if (latest.current === asked && navigation.isFocused()) {
        setReason('');
        setDone(true);
      } else showAlert('Saluvia', 'Agendamento cancelado com sucesso.');
    } catch (cause) {
      tellFailure(cause);
    }
  };

  return {
    sheet,
    phase,
    isDone,
    reason,
    setReason,
    ask: (booking: BookedItem) => {
      setAsked(booking);
      sheet.current?.open();
    },
    confirm,
    onClosed: () => {
      setAsked(undefined);
      setDone(false);
    },
  };
}
