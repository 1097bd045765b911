import type { ChatRoom } from '../types/orders';
import type { ActionOf } from './actions';

export const Types = { SAVE_MESSAGE: 'qtdOrder/SAVE_MESSAGE', SAVE_ROOM: 'qtdOrder/SAVE_ROOM' } as const;

export interface ChatState {
  /** The order chat is on the screen, so its messages need no alert. */
  onChat: boolean;
  /** The room of the order whose chat was opened last. */
  room: ChatRoom | null;
}

const initialState: ChatState = { onChat: false, room: null };

export const Creators = {
  setOnChat: (onChat: boolean) => ({ type: Types.SAVE_MESSAGE, payload: { onChat } }),
  setRoom: (room: ChatRoom | null) => ({ type: Types.SAVE_ROOM, payload: { room } }),
};

export default function chat(state: ChatState = initialState, action: ActionOf<typeof Creators>): ChatState {
  switch (action.type) {
    case Types.SAVE_MESSAGE:
    case Types.SAVE_ROOM:
      return { ...state, ...action.payload };
    default:
      return state;
  }
}
