import type { ReminderInfo } from './treatments';

/** What a link, a push message, a banner or the home's popup asks the application to do. */
export interface FeedAction extends Partial<Omit<ReminderInfo, 'id'>> {
  /** An operation and its arguments, joined by ";". A push message may have the fields below instead. */
  action?: string;
  /** A consultation or an exam is due. */
  appointment?: unknown;
  exam?: unknown;
}
