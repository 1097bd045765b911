/*
 * Drives the browser's notices with fake timers and a mocked `localStorage` that always reads as
 * empty, so pending notices live only in the module's memory. Moving the timers and moving the
 * clock are separate steps, which is how a sleeping computer is imitated.
 */
import { cancelNotification, onNoticeOpened, scheduleNotification } from './localNotifications.web';

const setItem = jest.fn();
Object.defineProperty(globalThis, 'localStorage', {
  configurable: true,
  value: { getItem: () => null, setItem },
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000);

test('a year of doses is stored in a single write, without the cancelled one', async () => {
  const date = inMinutes(1);
  for (let id = 0; id < 4000; id++) {
    await scheduleNotification({ id: String(id), date, title: '', message: '', payload: {} });
  }
  await cancelNotification('7');
  // Storing waits for a timer without delay: the first change starts it, and the thousands that
  // follow only replace the list it will store.
  jest.advanceTimersByTime(1);
  expect(setItem).toHaveBeenCalledTimes(1);
  expect(JSON.parse(setItem.mock.calls[0][1])).toHaveLength(3999);
});

test('after the computer has slept, what came due within the last hour is asked a minute later at most', async () => {
  const opened: string[] = [];
  onNoticeOpened(({ title }) => opened.push(title));
  for (const [title, minutes] of Object.entries({ awake: 5, night: 300, morning: 460, noon: 720 })) {
    await scheduleNotification({ id: title, date: inMinutes(minutes), title, message: '', payload: {} });
  }
  jest.advanceTimersByTime(5 * 60_000);
  expect(opened).toEqual(['awake']);
  // Timers stand still during the sleep.
  jest.setSystemTime(inMinutes(8 * 60));
  // The clock now goes from minute 485 to 486: `night` is 186 minutes late and dropped, `morning`
  // is 26 late and reported, `noon` still waits.
  jest.advanceTimersByTime(60_000);
  expect(opened).toEqual(['awake', 'morning']);
});
