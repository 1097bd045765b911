import { act, renderHook } from '@testing-library/react-native';
import { useEffect as mockEffect } from 'react';
import { showAlert } from '../../platform/alert';
import { fetchOrder } from '../../services/orders';
import type { Order } from '../../types/orders';
import { useOrder } from './useOrder';

jest.mock('../../services/orders');
jest.mock('../../services/errorReport');
jest.mock('../../platform/alert');
// Being mounted counts as having the focus here, and unmounting as losing it. The names start with
// "mock" because Jest moves these calls above the imports and rejects factories that use other
// outer variables.
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => () => void) => mockEffect(effect, [effect]),
  useRoute: () => ({ params: mockParams }),
}));
/**
 * Read at each render, so a test assigns new parameters and then renders again.
 */
let mockParams = {};
/**
 * Holds the callback of the latest render. Calling it plays a return to the application.
 */
let mockComeBack: () => void;
jest.mock('../../utils/useReturn', () => ({
  useReturn: (refresh: () => void) => {
    mockComeBack = refresh;
  },
}));

/**
 * One object serves all renders: the hook's load depends on it, and a new one each time would keep
 * restarting the polling timer.
 */
const mockNavigation = { isFocused: () => true };
jest.mock('../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));

const asked = jest.mocked(fetchOrder);
const answer = (status_id: Order['status_id']) => Promise.resolve({ id: 5, status_id });
/** Lets time pass in steps, so that the hook renders in between. */
async function wait(seconds: number) {
  // For 4.9 seconds this makes four steps of 1000 ms and one of 900 ms. For 0 it makes one step of
  // 0 ms, which still lets settled promises reach the hook.
  for (let left = seconds; left >= 0; left--) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 1) * 1000));
  }
}
const onLoaded = jest.fn();
const follow = async () => {
  const hook = renderHook((isAttaching: boolean) => useOrder(5, isAttaching, onLoaded), {
    initialProps: false,
  });
  await wait(0);
  return hook;
};

beforeEach(() => {
  jest.useFakeTimers();
  // Also drops queued answers, so none leaks into the next test. The replacements above are plain
  // functions and survive the reset.
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

test('loads the order every five seconds until it is registered', async () => {
  asked.mockReturnValueOnce(answer(0)).mockReturnValueOnce(answer(0)).mockReturnValue(answer('1'));
  const { result } = await follow();
  expect(result.current.order?.status_id).toBe(0);
  // Just short of the 5 seconds, so only the first load has happened. The two that follow use up
  // the zeros and get '1', which ends the polling.
  await wait(4.9);
  expect(asked).toHaveBeenCalledTimes(1);
  await wait(30);
  expect(asked).toHaveBeenCalledTimes(3);
  expect(result.current.order?.status_id).toBe('1');
});

test('stops loading once the screen is left', async () => {
  asked.mockReturnValue(answer(0));
  const { unmount } = await follow();
  unmount();
  await wait(30);
  expect(asked).toHaveBeenCalledTimes(1);
});

test('a lost connection is reported once, and the loading continues', async () => {
  // Both failures hit automatic loads, and the second stays silent because the user was already
  // told.
  asked.mockReturnValueOnce(answer(0)).mockRejectedValueOnce(new Error()).mockRejectedValueOnce(new Error());
  asked.mockReturnValue(answer('1'));
  const { result } = await follow();
  await wait(20);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(result.current.order?.status_id).toBe('1');
});

test('only the result of the latest load is shown', async () => {
  let answerLate = (_: Order) => {};
  // The first load stays open until answerLate is called, after the second has already brought 18.
  asked.mockReturnValueOnce(new Promise(resolve => (answerLate = resolve))).mockReturnValue(answer('18'));
  const { result } = await follow();
  await act(() => result.current.load());
  await act(async () => answerLate({ id: 5, status_id: '2' }));
  expect(result.current.order?.status_id).toBe('18');
});

const comeBack = async () => {
  act(() => mockComeBack());
  await wait(0);
};

test('after a return the order is updated without a sign, even if the connection is still waking up', async () => {
  asked.mockReturnValueOnce(answer('13')).mockRejectedValueOnce(new Error()).mockReturnValue(answer('2'));
  const { result } = await follow();
  await comeBack();
  expect(result.current).toMatchObject({ order: { status_id: '13' }, isLoading: false, isRefreshing: false });
  await wait(3);
  expect(result.current.order?.status_id).toBe('2');
  expect(showAlert).not.toHaveBeenCalled();
});

test('an unpaid order that can’t be updated stays, says so once, and is loaded until that succeeds', async () => {
  asked.mockReturnValueOnce(answer('13')).mockRejectedValue(new Error());
  const { result } = await follow();
  await comeBack();
  await wait(20);
  await comeBack();
  await wait(20);
  expect(result.current).toMatchObject({ order: { status_id: '13' }, isLoading: false, isRefreshing: false });
  expect(showAlert).toHaveBeenCalledTimes(1);
  asked.mockClear();
  await wait(20);
  // One attempt for each 5-second tick: these updates don't retry by themselves, or there would be
  // more.
  expect(asked).toHaveBeenCalledTimes(4);

  let answerLate = (_: Order) => {};
  asked.mockClear();
  asked.mockReturnValue(new Promise(resolve => (answerLate = resolve)));
  await wait(20);
  // While one update is still unanswered, the ticks at 10, 15 and 20 seconds start no other.
  expect(asked).toHaveBeenCalledTimes(1);
  await act(async () => answerLate({ id: 5, status_id: '2' }));
  await wait(20);
  expect(result.current.order?.status_id).toBe('2');
  expect(asked).toHaveBeenCalledTimes(1);
});

test('an order that was paid in another application shows it, although the service learns of it only minutes later', async () => {
  // Every call gives a new but equal object, so the single announcement below shows that content
  // decides, not identity.
  asked.mockImplementation(() => answer('13'));
  const { result } = await follow();
  await comeBack();
  await wait(180);
  expect(result.current.order?.status_id).toBe('13');
  expect(onLoaded).toHaveBeenCalledTimes(1);
  asked.mockImplementation(() => answer('2'));
  await wait(5);
  expect(result.current.order?.status_id).toBe('2');
});

test('a return, or a tapped message about the shown order, announces the order only if it has changed', async () => {
  asked.mockImplementation(() => answer('29'));
  const { rerender } = await follow();
  await comeBack();
  // New parameters without a change of focus are what a tapped message brings. That makes the
  // third load, after the first one and the return.
  mockParams = { purchaseId: '5' };
  rerender(false);
  await wait(0);
  expect(asked).toHaveBeenCalledTimes(3);
  expect(onLoaded).toHaveBeenCalledTimes(1);
  asked.mockImplementation(() => answer('2'));
  await comeBack();
  expect(onLoaded).toHaveBeenCalledTimes(2);
});

test('a load that is running when prescriptions are opened changes nothing until they are closed', async () => {
  let answerLate = (_: Order) => {};
  asked.mockReturnValueOnce(answer('1')).mockReturnValueOnce(new Promise(done => (answerLate = done)));
  asked.mockReturnValue(answer('2'));
  const { result, rerender } = await follow();
  await comeBack();
  // The argument is isAttaching. The answer that arrives next differs from the shown order, so it
  // is held back until the flag is false again.
  rerender(true);
  await act(async () => answerLate({ id: 5, status_id: '2' }));
  expect(result.current.order?.status_id).toBe('1');
  rerender(false);
  await wait(0);
  expect(result.current.order?.status_id).toBe('2');
});

test('closing the prescriptions doesn’t announce an order again that was loaded meanwhile without a change', async () => {
  asked.mockImplementation(() => answer('29'));
  const { result, rerender } = await follow();
  rerender(true);
  await act(() => result.current.load());
  // An unchanged order isn't held back, so it may be announced during the load itself. Clearing
  // the calls here leaves only those caused by closing.
  onLoaded.mockClear();
  rerender(false);
  await wait(0);
  expect(onLoaded).not.toHaveBeenCalled();
});
