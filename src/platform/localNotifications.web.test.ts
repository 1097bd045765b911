import { cancelNotification, scheduleNotification } from './localNotifications.web';

test('a year of doses is stored in a single write, without the cancelled one', async () => {
  const setItem = jest.fn();
  Object.defineProperty(globalThis, 'localStorage', {
    configurable: true,
    value: { getItem: () => null, setItem },
  });
  jest.useFakeTimers();
  const date = new Date(Date.now() + 60_000);
  for (let id = 0; id < 4000; id++) {
    await scheduleNotification({ id: String(id), date, title: '', message: '', payload: {} });
  }
  await cancelNotification('7');
  jest.advanceTimersByTime(1);
  expect(setItem).toHaveBeenCalledTimes(1);
  expect(JSON.parse(setItem.mock.calls[0][1])).toHaveLength(3999);
  jest.useRealTimers();
});
