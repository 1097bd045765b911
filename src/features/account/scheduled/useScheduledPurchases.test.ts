/*
 * Tests the hook for scheduled purchases against local services in which single requests can be
 * made to fail, to answer late or to return a given body. The first test runs a cancellation
 * through several kinds of failure and checks both the remaining list and the number of alerts.
 * The second makes a card change and a cancellation overlap.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import type { SavedCard } from '../../../types/payment';
import { useScheduledPurchases } from './useScheduledPurchases';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));

const services = localServices();
const list = { service: 'apiv2', path: 'users/scheduled-purchases', times: 1 };
const cancellation = { service: 'apiv2', path: 'users/scheduled-purchase', times: 1 };

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '101');
});

// The two numbers are the purchases left out of 3 and the alerts shown. "2, 0" is the case in
// which the cancellation took effect although its response was lost, so the user sees a plain
// success.
test.each([
  ['shows an alert if it failed', [cancellation], 3, 1],
  ['shows an alert if its outcome is unknown', [cancellation, list], 3, 1],
  ['shows an alert if the response is a web page', [{ ...cancellation, status: 200, body: '<html>' }], 3, 1],
  ['succeeds if only its response was lost', [{ ...cancellation, late: true }], 2, 0],
  ['isn’t sent if the purchases can’t be loaded before', [list], 3, 1],
])('a cancellation %s', async (_, faults, left, alerts) => {
  const { result } = renderHook(useScheduledPurchases);
  await until(() => result.current.data?.length === 3);
  // Added once the first list is there, so that the faults hit the requests of the cancellation
  // and not the initial load. The copy keeps the constants shared by the rows unchanged.
  for (const fault of faults) services.current.addFault({ ...fault });
  await act(async () => {
    if (result.current.data) await result.current.cancel(result.current.data[0]);
  });
  expect(result.current.data).toHaveLength(left);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});

test('a list that arrives late does not bring back a cancelled purchase', async () => {
  const { result } = renderHook(useScheduledPurchases);
  await until(() => result.current.data?.length === 3);
  const [first, second, third] = result.current.data ?? [];
  // The outdated answer: it still holds all three purchases and arrives after the first one was
  // cancelled.
  const body = { success: true, data: { scheduled_purchases: [first, second, third] } };
  services.current.addFault({ ...list, body, delayMs: 500 });
  const lists = () => services.current.requests.filter(({ path }) => path === '/users/scheduled-purchases');

  let slow = Promise.resolve();
  act(() => {
    // Not awaited here, since the cancellation has to happen while this change is still waiting
    // for its list. The made-up card doesn't matter; the call is needed for the reload it
    // triggers.
    slow = result.current.changeCard(second, { id: 'none', data: {} } as SavedCard);
  });
  // The first request was the initial load, the second is the reload by `changeCard`. Cancelling
  // before it is sent would let the delayed answer go to another request.
  await until(() => lists().length === 2);
  await act(() => result.current.cancel(first));
  await act(() => slow);
  expect(result.current.data).toEqual([second, third]);
});
