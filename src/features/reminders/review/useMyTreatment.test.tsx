/*
 * Tests that a treatment is saved on an iPhone whether or not its user allows notices. The hook
 * runs in a bare screen against local services, with the platform, alerts, notices and permission
 * mocked. After `save`, the test compares the scheduled notices and the alert messages, and
 * expects the list to open for both answers.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { scheduleNotification } from '../../../platform/localNotifications';
import { hasPushPermission, requestPushPermission } from '../../../platform/pushMessaging';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import type { MedicineSchedule } from '../../../types/treatments';
import { useMyTreatment } from './useMyTreatment';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
// Keeps the real module and replaces only the platform's name.
jest.mock('../../../platform/device', () => ({
  ...jest.requireActual('../../../platform/device'),
  platformName: 'ios',
}));
jest.mock('../../../platform/localNotifications', () => ({ scheduleNotification: jest.fn() }));
jest.mock('../../../platform/pushMessaging', () => ({
  hasPushPermission: jest.fn(),
  requestPushPermission: jest.fn(),
}));

localServices();
const medicine = {
  medicine_name: 'Losartana',
  number_days: '3',
  use_monday: 1,
  arr_hours_range: ['08:00:00'],
} as MedicineSchedule;

// The columns are the title, the user's answer, the alert messages and the number of scheduled
// notices. A refusal costs the three notices and adds one alert, but not the saved treatment.
test.each([
  ['allows', true, [], 3],
  ['refuses', false, [expect.stringContaining('nem todos os lembretes')], 0],
])(
  'saving a treatment on an iPhone asks for notices, which its user %s',
  async (_, isAllowed, alerts, doses) => {
    jest.clearAllMocks();
    await AsyncStorage.clear();
    await setItem('@Saluvia: user_id', '101');
    jest.mocked(hasPushPermission).mockResolvedValue(false);
    // Granting changes what `hasPushPermission` answers from then on, because the code that runs
    // after the request may ask again.
    jest.mocked(requestPushPermission).mockImplementation(async () => {
      jest.mocked(hasPushPermission).mockResolvedValue(isAllowed);
      return isAllowed;
    });
    const navigate = jest.fn();
    let screen = {} as ReturnType<typeof useMyTreatment>;
    const view = openScreen(() => {
      // A focused page makes the hook navigate. Without focus it would show a "foi salvo" alert
      // instead, and the expected messages would no longer match.
      screen = useMyTreatment({ medicines: [medicine] }, { isFocused: () => true, navigate } as never);
      return null;
    });
    await act(screen.save);
    // `save` doesn't wait for `topUpReminders`, so the notices may come after it ends. With 0
    // expected, the condition can hold at once.
    await until(() => jest.mocked(scheduleNotification).mock.calls.length === doses);
    // Takes the second argument of each call, the message; the first is the title.
    expect(jest.mocked(showAlert).mock.calls.map(([, message]) => message)).toEqual(alerts);
    expect(navigate).toHaveBeenCalledWith('MyTreatments');
    view.unmount();
  },
);
