import { cancelNotifications } from '../../../services/bookingNotices';
import { fetchBookings } from '../../../services/bookings';
import { useAfterChange } from '../../../services/changes';
import { store } from '../../../store';
import type { BookedItem, OfferKind } from '../../../types/bookings';
import type { BookingNoticeEntry } from '../../../types/health';
import { useFocusLoad } from '../../../utils/useLoad';
import { useReturn } from '../../../utils/useReturn';
import { checkoutKinds } from '../checkout/checkoutKinds';

/** Loads the list each time its screen is in front again, and after a change. A failed load keeps the previous list. */
export function useBookings(kind: OfferKind) {
  const bookings = useFocusLoad(async () => {
    const known = store.getState().appointments[checkoutKinds[kind].notices];
    const found = await fetchBookings(kind);
    endNoticesOfGone(kind, known, found.list);
    return found;
  });
  useReturn(bookings.refresh);
  useAfterChange(kind, bookings.reload);
  return bookings;
}

/**
 * Ends the notices of bookings that aren't listed any more. `known` are the notices from before the list was requested,
 * so that a booking made since then keeps its own.
 */
function endNoticesOfGone(kind: OfferKind, known: BookingNoticeEntry[], listed: BookedItem[]) {
  const ids = new Set(listed.map(booking => String(booking.scheduled_appointment_id)));
  const gone = known.filter(({ id }) => !ids.has(String(id)));
  if (gone.length === 0) return;
  for (const entry of gone) cancelNotifications(kind, entry);
  const { notices, setNotices } = checkoutKinds[kind];
  store.dispatch(setNotices(store.getState().appointments[notices].filter(entry => !gone.includes(entry))));
}
