/*
 * Checks that a refused notice leaves the others set, and that the returned entry is enough to
 * rebuild the id of each notice when its booking ends.
 */
import { setItem } from '../platform/keyValueStore';
import { cancelNotification, scheduleNotification } from '../platform/localNotifications';
import { cancelNotifications, scheduleNotifications } from './bookingNotices';

jest.mock('../platform/localNotifications', () => ({
  scheduleNotification: jest.fn(async () => undefined),
  cancelNotification: jest.fn(async () => undefined),
}));
jest.mock('./errorReport');

test('one failing notice doesn’t stop the others, and all are cancelled with their booking', async () => {
  // Eleven notices give the last one the two-digit place 10, so its id joins 42, 10 and 100 to
  // '4210100'.
  const notices = Array.from({ length: 11 }, (_, place) => ({
    title: 'Exame',
    msg: `Aviso ${place}`,
    date: '2027-03-01 08:00:00',
  }));
  await setItem('@Saluvia: user_id', '101');
  jest.mocked(scheduleNotification).mockRejectedValueOnce(new Error('refused'));
  const entry = await scheduleNotifications('exam', 42, notices);
  const set = jest.mocked(scheduleNotification).mock.calls.map(([notice]) => notice);
  expect(set[10]).toEqual({
    id: '4210100',
    date: new Date(2027, 2, 1, 8),
    title: 'Exame',
    message: 'Aviso 10',
    payload: { id: '4210', exam: true },
  });
  await cancelNotifications('exam', entry);
  // Includes the refused first notice, since `qtd` counts the notices asked for.
  expect(jest.mocked(cancelNotification).mock.calls.flat()).toEqual(set.map(({ id }) => id));
});
