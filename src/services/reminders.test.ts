/*
 * Runs the reminder functions against local services, with alerts, alarms and notifications
 * replaced by mocks. Results are read from the mocks' calls, the stored values and the requests
 * that the services recorded. Dates and ids can be exact because the clock is faked and the
 * storage emptied before each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { setAlarm } from '../platform/alarmLauncher';
import { showAlert } from '../platform/alert';
import { getItem, setItem } from '../platform/keyValueStore';
import { scheduleNotification } from '../platform/localNotifications';
import { localServices } from '../testing/localServices';
import { until } from '../testing/until';
import { askAboutDose, openNotice, renewReminders } from './reminders';

jest.mock('../platform/alert');
jest.mock('../platform/alarmLauncher');
jest.mock('../platform/localNotifications', () => ({ scheduleNotification: jest.fn() }));

const services = localServices();
const notices = () => jest.mocked(scheduleNotification).mock.calls.map(([notice]) => notice);
const everyDay = [1, 1, 1, 1, 1, 1, 1];
const look = { title: 'Hora!', hasAlarm: true };
/**
 * The last dose was at 08:00 on 9 March and the clock starts at 12:30 that day, so this treatment
 * is due for renewal.
 */
const reminder = {
  medicine_name: 'Losartana',
  medicine_id: 5,
  date_use: '2026-3-9',
  hour_use: '8:0:00',
  continuous: 1,
  last_day: new Date(2026, 2, 9, 8).toISOString(),
  days: everyDay,
  arr_hours_range: ['08:00', '20:00'],
};

// The three functions under `doNotFake` stay real, so that asynchronous work goes on while `Date`
// stands at 12:30.
beforeEach(async () => {
  jest.clearAllMocks();
  // A Monday.
  jest.useFakeTimers({
    now: new Date(2026, 2, 9, 12, 30),
    doNotFake: ['setTimeout', 'setImmediate', 'nextTick'],
  });
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '101');
});
afterEach(() => jest.useRealTimers());

test('renews ten days, with a notice and an alarm under a new id for each dose', async () => {
  const stored = [{ id: '5', continuos: 1, schedules: ['0'] }];
  await setItem('@Saluvia: my_schedule_treatments', JSON.stringify(stored));
  // The stored number is the next free id: the 29 doses take 3 to 31, which leaves 32.
  await setItem('last_id_medicine', '3');
  // A push message holds lists as texts.
  const texts = { ...reminder, days: '[1,1,1,1,1,1,1]', arr_hours_range: '["08:00"]' } as never;
  // Both renewals start at once and share the counter. The ten doses of medicine 5 must still come
  // first, as ids 3 to 12, before the 19 of medicine 6; otherwise the slice below would mix the
  // two.
  await Promise.all([renewReminders(texts, look), renewReminders({ ...reminder, medicine_id: 6 }, look)]);

  expect(notices()[0]).toMatchObject({
    id: '3',
    date: new Date(2026, 2, 10, 8),
    title: 'Hora!',
    message: 'Você já tomou o Losartana?',
    payload: {
      id: '3',
      medicine_id: 5,
      continuous: 1,
      date_use: '2026-3-10',
      hour_use: '8:0:00',
      last_day: new Date(2026, 2, 19, 8).toISOString(),
      arr_hours_range: ['08:00'],
    },
  });
  expect(setAlarm).toHaveBeenCalledWith('3', new Date(2026, 2, 10, 8).getTime());
  const ids = notices().map(({ id }) => id);
  expect(new Set(ids).size).toBe(29);
  expect(await getItem('last_id_medicine')).toBe('32');
  const [entry] = JSON.parse((await getItem('@Saluvia: my_schedule_treatments')) ?? '');
  expect(entry.schedules).toEqual(['0', ...ids.slice(0, 10)]);
});

// Renewal needs both a treatment without an end and a `last_day` that isn't after now. 9 March
// 08:00 is over and gives ten notices at one dose a day; 12 March isn't. '0' as a text counts as
// off.
test.each([
  ['without an end, after its last reminder', {}, 10],
  ['without an end, with reminders to come', { last_day: new Date(2026, 2, 12, 8).toISOString() }, 0],
  ['with an end', { continuous: '0' }, 0],
])('asking about a dose renews a treatment only if it is due: %s', async (_, change, days) => {
  await askAboutDose({ ...reminder, arr_hours_range: ['08:00'], ...change });
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(notices()).toHaveLength(days);
});

test('"Não" is sent to the service and asks again in ten minutes; a failed request shows an alert', async () => {
  // A continuous treatment would be renewed here, and its notices would mix with the snoozed one.
  await askAboutDose({ ...reminder, continuous: 0 });
  const [no, yes] = jest.mocked(showAlert).mock.calls[0][2] ?? [];
  services.current.addFault({ service: 'apiv2', path: 'treatments-control/treatments-control', times: 1 });
  yes.onPress?.();
  await until(() => jest.mocked(showAlert).mock.calls.length > 1);
  expect(showAlert).toHaveBeenLastCalledWith(
    'Saluvia',
    'não foi possível status do medicamento, verifique sua conexão',
  );

  no.onPress?.();
  const answers = () =>
    services.current.requests.filter(({ path }) => path.startsWith('/treatments-control'));
  await until(() => answers().length > 1);
  // Index 0 is the failed "Sim", which was recorded as well.
  expect(answers()[1].body).toEqual({
    arr_user_medicines_hours: [
      { user_medicines_id: 5, date_use: '2026-3-9', hour_use: '8:0:00', confirmed_use: 0 },
    ],
  });
  expect(notices()).toMatchObject([
    { id: '5', date: new Date(2026, 2, 9, 12, 40), payload: { medicine_id: 5 } },
  ]);
});

test.each([
  ['of a booking opens its screen', { exam: true }, true, ['ExamAppointments']],
  ['that wasn’t tapped opens no screen', { exam: true }, false, []],
  ['with an empty payload opens no screen', {}, true, []],
])('a notice %s', (_, payload, isTapped, screens) => {
  // This fakes `setTimeout` too, which `beforeEach` left real. 2300 ms is just past the 2200 ms
  // before the screen opens.
  jest.useFakeTimers();
  const openScreen = jest.fn();
  openNotice({ title: 'Exame', message: 'Amanhã', payload, isTapped }, openScreen);
  jest.advanceTimersByTime(2300);
  expect(openScreen.mock.calls.flat()).toEqual(screens);
});
