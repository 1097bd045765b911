import type { OfferKind } from '../../../types/bookings';

/** "As 14:30". A vaccine may have a text instead of an hour, such as "Pela manhã", which is returned unchanged. */
export function timeLine(kind: OfferKind, time?: string) {
  if (!time) return '';
  return kind === 'exam' || /\d{2}:\d{2}/.test(time) ? `As ${time}` : time;
}
