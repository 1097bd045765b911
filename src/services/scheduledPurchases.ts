/*
 * Lists the user's scheduled purchases, cancels one or moves it to another saved card. A load
 * without a list fails, while a change counts as done even if its reply is empty.
 */
import type { ScheduledPurchase } from '../types/orders';
import type { SavedCard } from '../types/payment';
import { ApiV2 } from './clients';
import { checkDone, readList, readReply, requireList } from './replies';
import { getUserId } from './userData';

export async function getSchedules(): Promise<ScheduledPurchase[]> {
  const { data } = await ApiV2.get(`/users/scheduled-purchases?user_id=${await getUserId()}`);
  // A success without data becomes {} here, so that `requireList` reports the missing list.
  const { scheduled_purchases } = readReply<{ scheduled_purchases?: unknown }>(data) ?? {};
  return requireList<ScheduledPurchase>(scheduled_purchases).map(each => ({
    ...each,
    purchase_items: readList(each.purchase_items),
  }));
}

export async function cancelSchedule(id: ScheduledPurchase['id']): Promise<void> {
  // Axios sends `data` as the body of the DELETE.
  const data = { scheduled_purchase_id: id, user_id: await getUserId() };
  checkDone((await ApiV2.delete('/users/scheduled-purchase', { data })).data);
}

export async function changeScheduleCard(id: ScheduledPurchase['id'], card: SavedCard['id']): Promise<void> {
  const body = { user_id: await getUserId(), scheduled_purchase_id: id, credit_card_id: card };
  checkDone((await ApiV2.put('/users/scheduled-purchase-credit-card', body)).data);
}
