import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { cancelNotifications } from '../../../services/bookingNotices';
import { fetchBookings } from '../../../services/bookings';
import { store } from '../../../store';
import type { BookedItem, OfferKind } from '../../../types/bookings';
import type { BookingNoticeEntry } from '../../../types/health';
import { checkoutKinds } from '../checkout/checkoutKinds';

/** The list is loaded at every look at its screen. A load that fails leaves the one shown. */
export function useBookings(kind: OfferKind) {
  /** Nothing until it could be loaded once. */
  const [bookings, setBookings] = useState<Awaited<ReturnType<typeof fetchBookings>>>();
  const [isLoading, setLoading] = useState(true);
  /** Counts the requests: an answer that comes late must not bring back what has been cancelled since. */
  const turns = useRef({ asked: 0, shown: 0 });

  /** Answers the list; nothing when it couldn't be loaded. */
  const load = async () => {
    const turn = ++turns.current.asked;
    const known = store.getState().appointments[checkoutKinds[kind].notices];
    setLoading(true);
    const found = await fetchBookings(kind).catch(() => undefined);
    if (found && turn > turns.current.shown) {
      turns.current.shown = turn;
      setBookings(found);
      endNoticesOfGone(kind, known, found.list);
    }
    if (turn === turns.current.asked) setLoading(false);
    return found?.list;
  };
  const onFocus = useEffectEvent(() => {
    load();
  });
  useFocusEffect(useCallback(() => onFocus(), []));

  return { bookings, isLoading, load };
}

/** `known` are the notices of before the list was asked for: a booking made since is not in it, and keeps its own. */
function endNoticesOfGone(kind: OfferKind, known: BookingNoticeEntry[], listed: BookedItem[]) {
  const ids = new Set(listed.map(booking => String(booking.scheduled_appointment_id)));
  const gone = known.filter(({ id }) => !ids.has(String(id)));
  if (gone.length === 0) return;
  for (const entry of gone) cancelNotifications(kind, entry);
  const { notices, setNotices } = checkoutKinds[kind];
  store.dispatch(setNotices(store.getState().appointments[notices].filter(entry => !gone.includes(entry))));
}
