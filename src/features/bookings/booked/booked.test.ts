/*
 * Tests the hooks behind the booked list without drawing it, against local services with one
 * booking for tomorrow. One test checks which notices survive a reload, and a table of cases
 * follows a cancellation through success, a lost answer, a failure and a refusal. Alerts and
 * notifications are mocked, so their calls serve as the evidence. A last test covers the wording
 * of times.
 */
import { act } from '@testing-library/react-native';
import type { Fault } from '../../../../sandbox/control';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { cancelNotification } from '../../../platform/localNotifications';
import { store } from '../../../store';
import { Creators } from '../../../store/appointments';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import { timeLine } from './timeLine';
import { useBookings } from './useBookings';
import { useCancellation } from './useCancellation';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../../platform/localNotifications', () => ({
  cancelNotification: jest.fn(async () => undefined),
}));

const services = localServices();
/**
 * The base of each fault, spread and extended where it is used. It applies to one request, so the
 * next one is answered normally.
 */
const bookings = { service: 'apiv2', path: 'partner/exam-schedule-appointment', times: 1 };
/**
 * Flattens the arguments of all calls into one list of the cancelled notices' ids.
 */
const ended = () => jest.mocked(cancelNotification).mock.calls.flat();
const noted = () => store.getState().appointments.exam_list.map(({ id }) => id);

/**
 * Replaced on every render, so the tests have to read its fields anew after each step; a field
 * taken out earlier would be stale.
 */
let screen: ReturnType<typeof useBookings> & ReturnType<typeof useCancellation>;
const openList = () =>
  openScreen(() => {
    // If both hooks return a field of the same name, the cancellation's wins.
    screen = { ...useBookings('exam'), ...useCancellation('exam') };
    return null;
  });

beforeEach(async () => {
  // Forgets earlier calls but keeps the mocks' implementations, so `cancelNotification` still
  // returns a promise.
  jest.clearAllMocks();
  store.dispatch(Creators.setExamAppointments([]));
  await setItem('@Saluvia: user_id', '101');
  // One day in milliseconds is added to now, and the first ten characters of the ISO text are the
  // date in UTC. The booking is thus in the future whenever the tests run.
  const day = new Date(Date.now() + 86_400_000).toISOString().slice(0, 10);
  const booking = { user_id: 101, kind: 'exam', offerId: 1, dt_time: `${day} 08:00:00` } as const;
  services.current.state.healthBookings.push({ id: 57, ...booking });
});

test('only bookings that are no longer listed lose their notices', async () => {
  const before = [
    { id: 57, qtd: 2 },
    { id: 58, qtd: 2 },
  ];
  store.dispatch(Creators.setExamAppointments(before));
  // An answer that succeeds but carries no list says nothing about which bookings are gone, so
  // both notices must remain.
  services.current.addFault({ ...bookings, body: { success: true, data: {} } });
  openList();
  await until(() => !screen.isLoading);
  expect(noted()).toEqual([57, 58]);

  // The delay leaves time to add booking 59 to the store while the request is still under way.
  services.current.addFault({ ...bookings, late: true, delayMs: 50 });
  const loaded = act(screen.reload);
  // Booked after the list was requested.
  store.dispatch(Creators.setExamAppointments([...before, { id: 59, qtd: 1 }]));
  await loaded;
  // 58 is missing from the answer and goes. 59 is missing too, but stays, because the list was
  // requested before it existed.
  expect(noted()).toEqual([57, 59]);
  // Booking 58 had a `qtd` of 2, hence two cancelled notices and none for the others.
  expect(ended()).toEqual(['580100', '581100']);
});

const refusal = { success: false, message: { description: 'Tarde demais.' } };

// Each case has a title, a fault and the alert expected at the end. No alert means that the
// cancellation counts as done, which includes an answer lost after the service has acted.
test.each<[string, Partial<Fault> | undefined, string | undefined]>([
  ['that is accepted', undefined, undefined],
  ['whose answer is lost', { late: true, status: 504 }, undefined],
  ['that fails', { status: 500 }, 'Ops! Aparentemente você está sem conexão com a internet.'],
  ['that is refused', { body: refusal }, 'Tarde demais.'],
])('a cancellation %s', async (_, fault, message) => {
  openList();
  await until(() => screen.value);
  const booking = screen.value?.list.find(({ id }) => id === 57);
  // Limited to DELETE, so that loading the list doesn't use up the fault.
  if (fault) services.current.addFault({ ...bookings, method: 'DELETE', ...fault });
  act(() => screen.ask(booking as never));
  // Confirming without a reason only brings the alert. No request is sent, so the fault is still
  // waiting for the second attempt.
  await act(screen.confirm);
  expect(showAlert).toHaveBeenLastCalledWith(
    'Saluvia',
    expect.stringContaining('precisamos que você informe'),
  );

  // A single space is enough to count as a reason.
  act(() => screen.setReason(' '));
  await act(screen.confirm);
  await until(() => !screen.isLoading);
  expect([screen.phase, screen.isDone]).toEqual([undefined, !message]);
  // After a failure the reason is kept for another attempt; after a success it is cleared.
  expect(screen.reason).toBe(message ? ' ' : '');
  expect(screen.value?.list.some(({ id }) => id === 57)).toBe(Boolean(message));
  // The store knows no number of notices for this booking, so ten are cancelled.
  expect(ended()).toHaveLength(message ? 0 : 10);
  // On success the only alert is the earlier one about the missing reason.
  if (message) expect(showAlert).toHaveBeenLastCalledWith('Saluvia', message);
  else expect(showAlert).toHaveBeenCalledTimes(1);
});

// The same rule holds for both kinds, and a missing time gives an empty text.
test('an hour gets the word "As", other texts are shown unchanged', () => {
  expect([timeLine('exam', '07:30'), timeLine('vaccine', '14:30')]).toEqual(['As 07:30', 'As 14:30']);
  expect([timeLine('vaccine', 'Pela manhã'), timeLine('vaccine')]).toEqual(['Pela manhã', '']);
});
