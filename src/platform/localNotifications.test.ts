/**
 * Runs the phone's `onNoticeOpened` against a mocked expo-notifications; the mock keeps the
 * listener, so that the test can report taps itself.
 */
const { onNoticeOpened } = jest.requireActual<typeof import('./localNotifications')>('./localNotifications');

let mockTap: (response: object) => void;
jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => undefined,
  addNotificationResponseReceivedListener: (listener: typeof mockTap) => {
    mockTap = listener;
  },
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse: () => undefined,
}));

test('each tap is reported once, even for two notices shown at the same moment', () => {
  const opened: string[] = [];
  onNoticeOpened(({ title }) => opened.push(title));
  const tap = (identifier: string) =>
    mockTap({ notification: { date: 1000, request: { identifier, content: { title: identifier } } } });
  // All three carry the date 1000: the repeated identifier counts as the same tap, while
  // Metformina differs by its identifier alone.
  for (const notice of ['Losartana', 'Losartana', 'Metformina']) tap(notice);
  expect(opened).toEqual(['Losartana', 'Metformina']);
});
