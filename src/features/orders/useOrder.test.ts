import { act, renderHook } from '@testing-library/react-native';
import { useEffect as mockEffect } from 'react';
import { showAlert } from '../../platform/alert';
import { fetchOrder } from '../../services/orders';
import type { Order } from '../../types/orders';
import { useOrder } from './useOrder';

jest.mock('../../services/orders');
jest.mock('../../services/errorReport');
jest.mock('../../platform/alert');
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => () => void) => mockEffect(effect, [effect]),
}));

const mockNavigation = { isFocused: () => true };
jest.mock('../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));

const asked = jest.mocked(fetchOrder);
const answer = (status_id: Order['status_id']) => Promise.resolve({ id: 5, status_id });
/** Lets time pass in steps, so that the hook renders in between. */
async function wait(seconds: number) {
  for (let left = seconds; left >= 0; left--) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 1) * 1000));
  }
}
const follow = async () => {
  const hook = renderHook(() => useOrder(5, () => undefined));
  await wait(0);
  return hook;
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

test('loads the order every five seconds until it is registered', async () => {
  asked.mockReturnValueOnce(answer(0)).mockReturnValueOnce(answer(0)).mockReturnValue(answer('1'));
  const { result } = await follow();
  expect(result.current.order?.status_id).toBe(0);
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
  asked.mockReturnValueOnce(answer(0)).mockRejectedValueOnce(new Error()).mockRejectedValueOnce(new Error());
  asked.mockReturnValue(answer('1'));
  const { result } = await follow();
  await wait(20);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(result.current.order?.status_id).toBe('1');
});

test('only the result of the latest load is shown', async () => {
  let answerLate = (_: Order) => {};
  asked.mockReturnValueOnce(new Promise(resolve => (answerLate = resolve))).mockReturnValue(answer('18'));
  const { result } = await follow();
  await act(() => result.current.load());
  await act(async () => answerLate({ id: 5, status_id: '2' }));
  expect(result.current.order?.status_id).toBe('18');
});
