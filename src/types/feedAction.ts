/** What a link, a push message, a banner or the home's popup asks the application to do. */
export interface FeedAction {
  /** An operation and its arguments, joined by ";". */
  action?: string;
}
