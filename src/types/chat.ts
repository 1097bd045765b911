/** A message as the chat service gives it. */
export interface ChatMessage {
  _id: string;
  msg: string;
  /** When it was sent. */
  ts: string | number | Date;
  u?: { username?: string };
  /** Set only for system messages, such as "somebody came in", which aren't shown. */
  t?: string;
}

/** A message as the screen shows it. */
export interface ChatEntry {
  _id: string;
  text: string;
  createdAt: Date;
  isOwn: boolean;
}
