import type { OfferKind } from '../../../types/bookings';

/** "As 14:30". A vaccine may have words in place of an hour, which stand alone. */
export function timeLine(kind: OfferKind, time?: string) {
  if (!time) return '';
  return kind === 'exam' || /\d{2}:\d{2}/.test(time) ? `As ${time}` : time;
}
