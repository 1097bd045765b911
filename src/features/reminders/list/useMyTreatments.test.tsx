/*
 * Tests how the hook deletes a treatment when the service answers, fails or answers badly. Each
 * case saves a treatment and starts its reminders, mounts the hook in a bare screen, and adds its
 * faults only after the first load. It then deletes in the order the hook needs, `askToDelete`
 * before `remove`. At the end the list, the number of alerts and the stored reminders must agree
 * on whether the treatment is gone.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import { getItem, setItem } from '../../../platform/keyValueStore';
import { startReminders } from '../../../services/doseSchedule';
import { dosingOf, treatmentSaver } from '../../../services/treatments';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import type { MedicineSchedule } from '../../../types/treatments';
import { useMyTreatments } from './useMyTreatments';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../../platform/localNotifications', () => ({
  scheduleNotification: jest.fn(),
  cancelNotification: jest.fn(async () => undefined),
}));

const services = localServices();
/**
 * The base of each fault. Cases add `late` for a lost response, or a status and body for an answer
 * that doesn't confirm the deletion.
 */
const deletion = { service: 'apiv2', path: 'treatments', method: 'DELETE', times: 1 };
const medicine = {
  medicine_name: 'Losartana',
  number_days: '3',
  use_monday: 1,
  arr_hours_range: ['08:00:00'],
} as MedicineSchedule;

// The columns are the title, the faults, the treatments left and the alerts. A lost response still
// expects 0 and 0, because `remove` loads the list again and no longer finds the medicine there.
test.each([
  ['removes the treatment', [], 0, 0],
  ['removes the treatment even if the response is lost', [{ ...deletion, late: true }], 0, 0],
  ['shows an alert if it fails', [deletion], 1, 1],
  ['shows an alert if it is refused', [{ ...deletion, status: 200, body: { success: false } }], 1, 1],
  ['shows an alert if the response is a web page', [{ ...deletion, status: 200, body: '<html>' }], 1, 1],
])('a deletion %s', async (_, faults, left, alerts) => {
  // Mock calls and storage outlive a case, so an earlier alert or reminder would otherwise be
  // counted in the next one.
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '101');
  const [id] = await treatmentSaver()({ medicines: [medicine] });
  await startReminders([dosingOf(medicine, id)]);

  // Each render replaces `screen`, so read it again after every wait instead of keeping its
  // fields.
  let screen = {} as ReturnType<typeof useMyTreatments>;
  const view = openScreen(() => {
    screen = useMyTreatments();
    return null;
  });
  await until(() => screen.loaded?.treatments);
  for (const fault of faults) services.current.addFault({ ...fault });
  // No sheet is rendered here, so its ref is null and the hook's optional calls on it do nothing.
  screen.askToDelete(screen.loaded?.treatments?.[0] as never);
  await act(screen.remove);

  expect(screen.loaded?.treatments ?? []).toHaveLength(left);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
  const reminded = async () => JSON.parse((await getItem('@Saluvia: my_schedule_treatments')) ?? '').length;
  // Polls up to 50 times with waits of 10 ms, about half a second. If the count already equals
  // `left`, it doesn't wait at all.
  let count = await reminded();
  // The reminders are updated a moment after the list.
  for (let tries = 0; count !== left && tries < 50; tries++) {
    await act(() => new Promise(resolve => setTimeout(resolve, 10)));
    count = await reminded();
  }
  expect(count).toBe(left);
  view.unmount();
});
