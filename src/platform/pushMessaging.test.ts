/*
 * Checks that a tapped push message reaches its listener once and isn't handed out again as the
 * launch message, while a local reminder stays stored. The fake library keeps one stored response,
 * which the tap sets, the clearing empties and the later query reads.
 */
import * as Notifications from 'expo-notifications';

const { getLaunchMessage, onMessageOpened } =
  jest.requireActual<typeof import('./pushMessaging')>('./pushMessaging');

/**
 * Jest lifts `jest.mock` above these lines and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
let mockLast: unknown;
let mockTap: (response: unknown) => void;
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: (listener: typeof mockTap) => {
    mockTap = response => {
      // Stored before the listener runs, because the listener clears it: in the other order
      // `getLaunchMessage` would return the same message again.
      mockLast = response;
      listener(response);
    };
    return { remove: () => undefined };
  },
  getLastNotificationResponse: () => mockLast,
  clearLastNotificationResponse: () => {
    mockLast = undefined;
  },
}));

const response = (trigger: object, data: object | null = null) =>
  ({ notification: { request: { trigger, content: { title: 'Oi', body: null, data } } } }) as unknown;

test.each([
  ['of an iPhone', { type: 'push', payload: { aps: {}, action: 'exam' } }, null],
  ['that Android showed by itself', { type: 'push', remoteMessage: { data: { action: 'exam' } } }, null],
  ['that came while the application ran', { type: 'push' }, { action: 'exam' }],
])('a tapped message %s is followed once', async (_, trigger, data) => {
  const follow = jest.fn();
  onMessageOpened(follow);
  mockTap(response(trigger, data));
  // `toMatchObject` lets the extra `aps` key of the iPhone's payload pass.
  expect(follow.mock.calls).toMatchObject([
    [{ notification: { title: 'Oi', body: '' }, data: { action: 'exam' } }],
  ]);
  expect(await getLaunchMessage()).toBeFalsy();
});

test('a tapped local reminder is no push message, and is left for the code that asks about the dose', async () => {
  const follow = jest.fn();
  onMessageOpened(follow);
  mockTap(response({ type: 'date' }, { medicine_id: 1 }));
  expect(follow).not.toHaveBeenCalled();
  expect(await getLaunchMessage()).toBeFalsy();
  expect(Notifications.getLastNotificationResponse()).toBeTruthy();
});
