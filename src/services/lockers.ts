import type { LockerDeliveryType, LockerShipment } from '../types/lockers';
import type { Numeric } from '../types/values';
import { LockerLogApi, SlqApi } from './clients';

/** The locker's shipment of an order, with what is needed to open it. Fails without an answer. */
export async function fetchLockerShipment(
  purchaseId: Numeric,
  deliveryType: LockerDeliveryType,
): Promise<LockerShipment> {
  const { data } = await SlqApi.get(
    `/shipments/${encodeURIComponent(purchaseId)}/${encodeURIComponent(deliveryType)}`,
  );
  if (!data?.data) throw new Error('The reply can’t be read');
  return data.data;
}

/** Formats a date like "2027-01-31T18:05:09-03:00". */
function saoPauloTime(now: Date): string {
  // The Swedish format is "2027-01-31 18:05:09".
  const text = now.toLocaleString('sv-SE', { timeZone: 'America/Sao_Paulo' });
  const local = text.replace(' ', 'T');
  const minutes = Math.round((Date.parse(`${local}Z`) - now.getTime()) / 60_000);
  const [hour, minute] = [Math.abs(minutes) / 60, Math.abs(minutes) % 60].map(part =>
    String(Math.trunc(part)).padStart(2, '0'),
  );
  return `${local}${minutes < 0 ? '-' : '+'}${hour}:${minute}`;
}

/** Sends an event of a locker's door to the operator's log. Never fails. Not in use now. */
export function registerLockerLog(event_name: string, lock_id: Numeric): void {
  LockerLogApi.post('/v1/logs/register', {
    event_date: saoPauloTime(new Date()),
    event_name,
    lock_id,
  }).catch(() => undefined);
}
