/*
 * Runs the whole chat screen with the real store and local fake services, while the chat client,
 * alerts, toasts and navigation are mocked. Messages written in the field go to the fake client,
 * which hands them back through the stream handler, and so they appear on the screen as they would
 * from a real room. The tests then compare what is shown with the requests made and the state of
 * the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showAlert } from '../../../platform/alert';
import { type ChatClient, type ChatDelivery, createChatClient } from '../../../platform/chatClient';
import { setItem } from '../../../platform/keyValueStore';
import { showToast } from '../../../platform/toast';
import { reportError } from '../../../services/errorReport';
import { store } from '../../../store';
import { Creators as ChatActions } from '../../../store/chat';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import type { ScreenProps } from '../../../types/navigation';
import { Chat } from './Chat';

const mockNavigation = { goBack: jest.fn() };
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));
jest.mock('../../../platform/alert');
jest.mock('../../../platform/toast');
jest.mock('../../../platform/chatClient');
jest.mock('../../../services/errorReport');
jest.mock('../../../components/headers/useStatusBar');

// The first render loads much of the toolkit, which takes long on a busy machine.
jest.setTimeout(30_000);
const services = localServices();
/**
 * A value in t marks an event of the room, such as somebody entering, which the screen leaves out.
 */
const message = (_id: string, username: string, msg: string, t?: string) => ({
  _id,
  msg,
  t,
  ts: '2027-01-04T12:00:00Z',
  u: { username },
});

/** A fake chat service that delivers each sent message to the room, and so back to its sender. */
function service() {
  // Does nothing until the screen registers its stream handler, which happens after the history
  // has loaded.
  let deliver = (_: ChatDelivery) => {};
  const client = {
    connect: jest.fn(async () => undefined),
    login: jest.fn(async () => undefined),
    subscribeRoom: jest.fn(),
    loadHistory: jest.fn<ReturnType<ChatClient['loadHistory']>, [string, Date]>(async () => ({
      updated: [
        message('2', 'entregador', 'Estou a caminho'),
        message('1', 'entregador', 'entrou na sala', 'uj'),
      ],
    })),
    onStreamData: jest.fn((_: string, handler: typeof deliver) => {
      deliver = handler;
    }),
    sendMessage: jest.fn(async (text: string) => {
      // The text doubles as the id, so the same text sent twice would show as one message. The
      // author "ana" makes it the user's own.
      deliver({ fields: { args: [message(text, 'ana', text)] } });
      return true;
    }),
    unsubscribeAll: jest.fn(),
  };
  // Clearing the mocks doesn't remove this return value, so a test that needs a fresh client has
  // to call service() itself.
  jest.mocked(createChatClient).mockReturnValue(client);
  return client;
}

const open = (pedidoId: number | string) => {
  const props = { route: { params: { pedidoId } } } as ScreenProps<'Chat'>;
  return render(
    <Provider store={store}>
      <Chat {...props} />
    </Provider>,
  );
};
const write = (text: string) => {
  fireEvent.changeText(screen.getByLabelText('Mensagem'), text);
  fireEvent.press(screen.getByText('Enviar'));
};
const sent = (path: string) => services.current.requests.filter(request => request.path === path);

beforeEach(async () => {
  jest.clearAllMocks();
  // The store is shared by the tests. A room left in it would spare the next chat its request for
  // the room.
  store.dispatch(ChatActions.setRoom(null));
  await setItem('@Saluvia: user_id', '108');
  await setItem('@Saluvia: user_name', 'Ana');
  // The part before the @ becomes the user's name on the chat service, here "ana".
  await setItem('@Saluvia: user_email', 'ana@saluvia.test');
  await setItem('@Saluvia: access_token', 'token-of-ana');
});

test('messages are sent and received, and the other side is notified', async () => {
  const client = service();
  // The id is text here and a number in the second opening below; both must lead to the same
  // stored room.
  const { unmount } = open('5120');
  await screen.findByText('Estou a caminho');
  expect(screen.queryByText('entrou na sala')).toBeNull();
  expect(client.login).toHaveBeenCalledWith({ user: 'ana', token: 'token-of-ana' });
  expect(store.getState().chat).toEqual({ onChat: true, room: { roomId: 'pedido-5120', pedidoId: 5120 } });

  // 30 times 13 characters, less the trimmed last space, makes 389: the chat gets the whole text,
  // the notification its first 280.
  const long = 'Portão azul. '.repeat(30).trim();
  write(long);
  await screen.findByText(long);
  // The notification goes out after the message and isn't awaited by the screen, so it has to be
  // waited for.
  await until(() => sent('/user/chat-notificate').length);
  expect(sent('/user/chat-notificate')[0].body).toEqual({
    request_id: '5120',
    msg: long.slice(0, 280),
    title: 'Saluvia - Ana',
    user_id: '108',
  });

  unmount();
  expect(client.unsubscribeAll).toHaveBeenCalled();
  expect(store.getState().chat.onChat).toBe(false);

  open(5120);
  await screen.findByText('Estou a caminho');
  // One request for two openings: the second took the room from the store.
  expect(sent('/chatapi')).toHaveLength(1);
});

test.each([
  ['refuses', async () => false],
  ['fails', () => Promise.reject(new Error())],
])('a message that the service %s comes back to the field', async (_, reply) => {
  // Replaces the delivery as well, so the message doesn't reach the list in either case.
  service().sendMessage.mockImplementation(reply);
  open(5120);
  await screen.findByText('Estou a caminho');
  write('Olá');
  await until(() => jest.mocked(showToast).mock.calls.length);
  expect(showToast).toHaveBeenCalledWith('Erro ao enviar mensagem');
  // The field was emptied on sending, so this value was put back.
  expect(screen.getByLabelText('Mensagem').props.value).toBe('Olá');
  expect(sent('/user/chat-notificate')).toEqual([]);
});

test('a sent message doesn’t come back to the field if its notification fails', async () => {
  service();
  services.current.addFault({ service: 'api', path: 'user/chat-notificate', status: 500 });
  open(5120);
  await screen.findByText('Estou a caminho');
  write('Olá');
  await screen.findByText('Olá');
  // The report shows that the notification has already failed; checked earlier, the empty field
  // would prove nothing.
  await until(() => jest.mocked(reportError).mock.calls.length);
  expect(screen.getByLabelText('Mensagem').props.value).toBe('');
  expect(showToast).not.toHaveBeenCalled();
});

test('without a history the user is told, and leaves the chat', async () => {
  // No history makes the hook throw, which leads to the alert rather than to the retry page.
  service().loadHistory.mockResolvedValue(undefined);
  open(5120);
  await until(() => jest.mocked(showAlert).mock.calls.length);
  const [, words, buttons] = jest.mocked(showAlert).mock.calls[0];
  expect(words).toMatch('Ocorreu um erro ao carregar o chat');
  // The alert is mocked, so the test presses its button itself.
  buttons?.[0].onPress?.();
  expect(mockNavigation.goBack).toHaveBeenCalled();
});

test('a chat that is left while it connects enters no room', async () => {
  const client = service();
  let connected = () => {};
  // Keeps the connection pending until the test calls connected().
  client.connect.mockReturnValue(
    new Promise(resolve => {
      connected = () => resolve(undefined);
    }),
  );
  const { unmount } = open(5120);
  // Leaving must wait until connecting has begun, or the check that follows it wouldn't be
  // reached.
  await until(() => client.connect.mock.calls.length);
  unmount();
  // The connection succeeds after the screen is gone; the hook must stop there, before it logs in.
  await act(async () => connected());
  expect(client.login).not.toHaveBeenCalled();
  expect(client.subscribeRoom).not.toHaveBeenCalled();
});
