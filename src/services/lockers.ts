import type { LockerDeliveryType, LockerShipment } from '../types/lockers';
import type { Numeric } from '../types/values';
import { LockerLogApi, SlqApi } from './clients';

/** How the order is handed over at its locker. Fails without an answer. */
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

/** "2027-01-31T18:05:09-03:00" */
function saoPauloTime(now: Date): string {
  // Sweden writes dates this way.
  const text = now.toLocaleString('sv-SE', { timeZone: 'America/Sao_Paulo' });
  const local = text.replace(' ', 'T');
  const minutes = Math.round((Date.parse(`${local}Z`) - now.getTime()) / 60_000);
  const [hour, minute] = [Math.abs(minutes) / 60, Math.abs(minutes) % 60].map(part =>
    String(Math.trunc(part)).padStart(2, '0'),
  );
  return `${local}${minutes < 0 ? '-' : '+'}${hour}:${minute}`;
}

/** Tells the lockers' operator what happened to a door. Never fails. */
export function registerLockerLog(event_name: string, lock_id: Numeric): void {
  LockerLogApi.post('/v1/logs/register', {
    event_date: saoPauloTime(new Date()),
    event_name,
    lock_id,
  }).catch(() => undefined);
}
