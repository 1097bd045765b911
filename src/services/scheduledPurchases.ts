import type { ScheduledPurchase } from '../types/orders';
import type { SavedCard } from '../types/payment';
import { ApiV2 } from './clients';
import { readList, readReply } from './replies';
import { getUserId } from './userData';

export async function getSchedules(): Promise<ScheduledPurchase[]> {
  const { data } = await ApiV2.get(`/users/scheduled-purchases?user_id=${await getUserId()}`);
  return readList(readReply<{ scheduled_purchases?: unknown }>(data)?.scheduled_purchases);
}

export const cancelSchedule = async (id: ScheduledPurchase['id']) =>
  ApiV2.delete('/users/scheduled-purchase', {
    data: { scheduled_purchase_id: id, user_id: await getUserId() },
  });

export const changeScheduleCard = async (id: ScheduledPurchase['id'], card: SavedCard['id']) =>
  ApiV2.put('/users/scheduled-purchase-credit-card', {
    user_id: await getUserId(),
    scheduled_purchase_id: id,
    credit_card_id: card,
  });
