/*
 * Tests when a push message leads to an alert, to a direct call of `route`, or to nothing. The
 * messaging module is replaced by one that hands its listener to the test, which can then deliver
 * messages by calling `mockReceive`. Timers are fake, so the pauses are checked to the
 * millisecond.
 */
import { act, renderHook } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import type { PushMessage } from '../../../platform/pushMessaging';
import { store } from '../../../store';
import { Creators as ChatActions } from '../../../store/chat';
import { usePushMessages } from './usePushMessages';

/**
 * Filled when the hook subscribes, so a test must render the hook before it delivers a message.
 */
let mockReceive: (message: PushMessage) => void;
/**
 * Read at the time of the call, so a test sets it before rendering; null stands for a start
 * without a message.
 */
let mockLaunch: PushMessage | null = null;
const mockStop = jest.fn();
jest.mock('../../../platform/pushMessaging', () => ({
  onMessage: (listener: typeof mockReceive) => {
    mockReceive = listener;
    return mockStop;
  },
  onMessageOpened: () => mockStop,
  getLaunchMessage: async () => mockLaunch,
}));
jest.mock('../../../platform/alert');
jest.useFakeTimers();

const message = (action: string) => ({ notification: { title: 'Oi', body: 'Veja' }, data: { action } });
const route = jest.fn();
const alerts = () => jest.mocked(showAlert).mock.calls;

beforeEach(() => jest.clearAllMocks());

test('a message that arrives while the application is in front asks the user; for an order, it asks later', async () => {
  renderHook(() => usePushMessages(route));
  mockReceive(message('coupons'));
  expect(alerts()).toMatchObject([['Oi', 'Veja', [{ text: 'OK' }], { cancelable: false }]]);
  // Presses OK; until then the action must wait.
  alerts()[0][2]?.[0].onPress?.();
  expect(route).toHaveBeenCalledWith({ action: 'coupons' });

  mockReceive(message('op_request;7001'));
  // Still one alert after 2999 ms; the next millisecond completes the pause of 3000.
  await jest.advanceTimersByTimeAsync(2999);
  expect(alerts()).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(alerts()).toHaveLength(2);
});

test('a chat message shows no alert while the chat is open', () => {
  renderHook(() => usePushMessages(route));
  store.dispatch(ChatActions.setOnChat(true));
  mockReceive(message('op_chat_request={"pedidoId":7001}'));
  expect(alerts()).toEqual([]);
  // Also returns the shared store to a closed chat for later tests.
  store.dispatch(ChatActions.setOnChat(false));
  mockReceive(message('op_chat_request={"pedidoId":7001}'));
  expect(alerts()[0][2]).toMatchObject([{ text: 'Ver depois' }, { text: 'Ir para o chat' }]);
});

test('the message that started the application is carried out after a pause for the home', async () => {
  mockLaunch = message('exam');
  const { unmount } = renderHook(() => usePushMessages(route));
  await act(() => jest.advanceTimersByTimeAsync(2199));
  expect(route).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  // The second argument marks an action that started the application; the pause before it is 2199
  // + 1 = 2200 ms.
  expect(route).toHaveBeenCalledWith({ action: 'exam' }, true);
  unmount();
  // One stop for each of the two subscriptions, to arriving and to opened messages.
  expect(mockStop).toHaveBeenCalledTimes(2);
});
