/** The local notices scheduled for one booking, so that they can be cancelled with it. */
export interface BookingNoticeEntry {
  id: number;
  /** How many notices were scheduled. */
  qtd: number;
}
