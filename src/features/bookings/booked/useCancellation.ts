import { useRef, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { cancelNotifications } from '../../../services/bookingNotices';
import { cancelBooking } from '../../../services/bookings';
import { tellFailure } from '../../../services/replies';
import { store } from '../../../store';
import { isSignedIn } from '../../../store/isSignedIn';
import type { BookedItem, OfferKind } from '../../../types/bookings';

/** After a restart nobody knows how many notices a booking has: hardly one has more. */
const MOST_NOTICES = 10;
/** Lets the success view be seen. */
const SUCCESS_MS = 1000;

/** `load` reads the list of bookings, and answers nothing when that fails. */
export function useCancellation(kind: OfferKind, load: () => Promise<BookedItem[] | undefined>) {
  const sheet = useRef<SheetHandle>(null);
  /** What the sheet asks about. It may be closed, and opened for another booking, while the service works. */
  const asked = useRef<BookedItem>(undefined);
  const [step, setStep] = useState<'asking' | 'sending' | 'done'>('asking');
  /** Stays when the sheet is closed. */
  const [reason, setReason] = useState('');

  const ask = (booking: BookedItem) => {
    asked.current = booking;
    sheet.current?.open();
  };
  const onClosed = () => {
    asked.current = undefined;
    setStep('asking');
  };

  /** Answers why it wasn't cancelled; nothing when it was. */
  const cancel = async (booking: BookedItem) => {
    try {
      await cancelBooking(kind, booking, reason);
      load();
    } catch (cause) {
      // The answer may be lost, or tell of a booking that was cancelled before: only the list knows.
      const listed = await load();
      if (!listed || listed.some(({ id }) => id === booking.id)) return cause;
    }
    cancelNotifications(kind, { id: booking.scheduled_appointment_id, qtd: MOST_NOTICES });
  };

  const confirm = async () => {
    const booking = asked.current;
    if (!booking) return;
    if (!reason) {
      showAlert(
        'Saluvia',
        'Para cancelar o agendamento, precisamos que você informe o motivo deste cancelamento',
      );
      return;
    }
    setStep('sending');
    const { id: userId } = store.getState().user;
    const failure = await cancel(booking);
    if (!isSignedIn(userId)) return;
    if (failure) tellFailure(failure);
    if (asked.current !== booking) return;
    if (failure) return setStep('asking');
    setReason('');
    setStep('done');
    setTimeout(() => asked.current === booking && sheet.current?.close(), SUCCESS_MS);
  };

  return { sheet, step, reason, setReason, ask, confirm, onClosed };
}
