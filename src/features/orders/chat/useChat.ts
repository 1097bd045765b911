/*
 * Connects one order's chat to the chat service and keeps its messages and the text being written.
 * The room is found first; its id then starts the connection, which goes through login,
 * subscription and history in that order before live messages are taken in. Sending doesn't add to
 * the list: a message appears when the stream brings it back. Leaving the screen stops the
 * sequence at its next step and unsubscribes.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { showAlert } from '../../../platform/alert';
import { type ChatClient, createChatClient } from '../../../platform/chatClient';
import { getItem } from '../../../platform/keyValueStore';
import { showToast } from '../../../platform/toast';
import { fetchChatRoom, notifyChat } from '../../../services/chat';
import { reportError } from '../../../services/errorReport';
import { readList } from '../../../services/replies';
import { useAppSelector } from '../../../store';
import { Creators as ChatActions } from '../../../store/chat';
import type { ChatEntry, ChatMessage } from '../../../types/chat';
import type { Numeric } from '../../../types/values';
import { useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';

/**
 * Counted in calendar days back from now; setDate rolls over the month, so 1 March 2027 gives 27
 * February.
 */
const HISTORY_DAYS = 2;

/** The user's name on the chat service. */
const chatNameOf = (email: string | null) => (email ?? '').split('@')[0];

/**
 * Used for history and live messages alike, so both leave out entries with a t and decide in the
 * same way which are the user's own.
 */
const toEntries = (messages: unknown, ownName: string): ChatEntry[] =>
  readList<ChatMessage>(messages)
    .filter(({ t }) => !t)
    .map(({ _id, msg, ts, u }) => ({
      _id,
      text: msg,
      createdAt: new Date(ts),
      isOwn: u?.username === ownName,
    }));

/** The chat about one order: its room, the messages of the last days and those that come. */
export function useChat(pedidoId: Numeric) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  // The store holds one room, with the order it belongs to.
  const known = useAppSelector(state => state.chat.room);
  /** Newest first; `undefined` until the history is loaded. */
  const [messages, setMessages] = useState<ChatEntry[]>();
  const [text, setText] = useState('');
  const client = useRef<ChatClient>(undefined);

  useEffect(() => {
    dispatch(ChatActions.setOnChat(true));
    return () => {
      dispatch(ChatActions.setOnChat(false));
    };
  }, [dispatch]);

  const {
    value: roomId,
    hasFailed,
    reload,
  } = useLoad(async () => {
    // Number() lets "5120" match the stored 5120; another order has its room fetched and stored in
    // its place.
    if (known?.pedidoId === Number(pedidoId)) return known.roomId;
    const found = await fetchChatRoom(pedidoId);
    dispatch(ChatActions.setRoom({ roomId: found, pedidoId: Number(pedidoId) }));
    return found;
  });

  /** Tells the user that the chat can't be loaded, and leaves the screen. */
  const giveUp = useEffectEvent((cause: unknown) => {
    reportError('Erro ao carregar chat', cause);
    showAlert(
      'Saluvia',
      'Ocorreu um erro ao carregar o chat. Por favor, tente novamente mais tarde ou fale conosco',
      [{ text: 'OK', onPress: () => navigation.goBack() }],
      { cancelable: false },
    );
  });
  // giveUp is an effect event and so no dependency: only another room makes a new connection.
  useEffect(() => {
    if (!roomId) return;
    const chat = createChatClient();
    client.current = chat;
    // Belongs to this run of the effect. Waiting steps can't be cancelled, so it is checked after
    // connect, login and history.
    let isLeft = false;
    const enter = async () => {
      const [email, token] = await Promise.all([
        getItem('@Saluvia: user_email'),
        getItem('@Saluvia: access_token'),
      ]);
      const user = chatNameOf(email);
      await chat.connect();
      if (isLeft) return;
      await chat.login({ user, token });
      if (isLeft) return;
      chat.subscribeRoom(roomId);
      const since = new Date();
      since.setDate(since.getDate() - HISTORY_DAYS);
      const history = await chat.loadHistory(roomId, since);
      if (isLeft) return;
      if (!history) throw new Error('The chat service gave no history');
      setMessages(toEntries(history.updated, user));
      // Registered after the history is set, so that setMessages above can't overwrite live
      // messages.
      chat.onStreamData('stream-room-messages', ({ fields }) => {
        const live = toEntries(fields.args, user);
        const isLive = ({ _id }: ChatEntry) => live.some(each => each._id === _id);
        // A message that was changed arrives again with the same id.
        setMessages(now => [...live, ...(now ?? []).filter(each => !isLive(each))]);
      });
    };
    // An error after leaving is dropped, or its alert would appear over another screen.
    enter().catch(cause => !isLeft && giveUp(cause));
    return () => {
      isLeft = true;
      chat.unsubscribeAll();
    };
  }, [roomId]);

  // Blank text sends nothing. The field is emptied before the reply comes, so the user can go on
  // writing.
  const send = async () => {
    const written = text.trim();
    if (!written || !roomId) return;
    setText('');
    try {
      // A refusal, a failure and a missing client all end in the same catch.
      if (!(await client.current?.sendMessage(written, roomId))) throw new Error('The message was refused');
    } catch {
      // Keeps what was typed meanwhile: "Olá" returns above "Tudo bem", or alone if the field is
      // still empty.
      setText(now => [written, now].filter(Boolean).join('\n'));
      return showToast('Erro ao enviar mensagem');
    }
    // If this fails, the message doesn't return to the field: it is already sent, and would be sent twice.
    notifyChat(pedidoId, written).catch(cause => reportError('Erro ao avisar do chat', cause));
  };

  return { messages, text, setText, send, hasFailed, reload };
}
