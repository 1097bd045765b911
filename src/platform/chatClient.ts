import type { ChatMessage } from '../types/chat';

export type ChatDelivery = { fields: { args: ChatMessage[] } };

/** A connection to the chat service. Each operation ends by itself: it completes, or fails. */
export interface ChatClient {
  connect(): Promise<unknown>;
  /** The service identifies the user by their access token; there is no password. */
  login(user: { user: string; token: string | null }): Promise<unknown>;
  /** Starts the room's live messages. */
  subscribeRoom(roomId: string): unknown;
  /** `updated`: the messages sent after `since`, newest first. */
  loadHistory(roomId: string, since: Date): Promise<{ updated: ChatMessage[] } | undefined>;
  onStreamData(event: 'stream-room-messages', handler: (delivery: ChatDelivery) => void): unknown;
  /** True when the message was accepted. */
  sendMessage(text: string, roomId: string): Promise<boolean | undefined>;
  /** Ends the live messages. */
  unsubscribeAll(): unknown;
}

const nothing = async () => undefined;

/** A placeholder until there is a chat service. It returns no history, so no chat opens. */
export const createChatClient = (): ChatClient => ({
  connect: nothing,
  login: nothing,
  subscribeRoom: nothing,
  loadHistory: nothing,
  onStreamData: nothing,
  sendMessage: nothing,
  unsubscribeAll: nothing,
});
