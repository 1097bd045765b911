/*
 * Runs `onceOnly` on scripted readings: `outcomes` gives what one read after another returns or
 * throws, and `isDone` takes a higher number as proof of the change. The alert is mocked, so
 * `answerBy` can press a button for the person. The tests check the outcome and how often
 * something was sent or asked.
 */
import { showAlert } from '../platform/alert';
import { setItem } from '../platform/keyValueStore';
import { onceOnly } from './onceOnly';
import { Refusal } from './replies';

jest.mock('../platform/alert', () => ({ showAlert: jest.fn() }));

/** Presses that button whenever the person is asked. */
const answerBy = (label: string) =>
  jest
    .mocked(showAlert)
    .mockImplementation((_, __, buttons) => buttons?.find(({ text }) => text === label)?.onPress?.());

const lost = new Error('Network Error');
/**
 * Takes one value per reading and throws the errors among them. A reading beyond the list gives
 * NaN, for which `isDone` is false.
 */
const outcomes =
  (...values: (number | Error)[]) =>
  async () => {
    const value = values.shift();
    if (value instanceof Error) throw value;
    return Number(value);
  };
const fails = (cause: Error) => jest.fn().mockRejectedValue(cause);
const isDone = (now: number, before: number) => now > before;

beforeEach(() => jest.clearAllMocks());

test('a change whose answer is lost counts as made once it can be read', async () => {
  answerBy('Verificar de novo');
  const send = fails(lost);
  // 1 is the state before sending. Each of the two lost readings brings up the alert, and then 2 >
  // 1 proves the change.
  await expect(onceOnly({ read: outcomes(1, lost, lost, 2), isDone })(send)).resolves.toBe('done');
  expect(showAlert).toHaveBeenCalledTimes(2);
  expect(send).toHaveBeenCalledTimes(1);
});

test('what was not made fails, and the next try sends nothing if the first has arrived meanwhile', async () => {
  const send = fails(lost);
  // The first try reads 1 before and after sending, so it fails. It keeps 1 as its starting point,
  // and the second try's reading of 2 ends it before sending.
  const change = onceOnly({ read: outcomes(1, 1, 2), isDone });
  await expect(change(send)).rejects.toBe(lost);
  await expect(change(send)).resolves.toBe('done');
  expect(send).toHaveBeenCalledTimes(1);
  expect(showAlert).not.toHaveBeenCalled();
});

test('a double tap sends once', async () => {
  const send = jest.fn();
  const change = onceOnly({ read: outcomes(1, 1), isDone });
  await Promise.all([change(send), change(send)]);
  expect(send).toHaveBeenCalledTimes(1);
});

test('a refusal is an answer', async () => {
  const refusal = new Refusal('Saldo insuficiente');
  // A refusal clears the starting point. Otherwise the reading of 2 would pass for the refused
  // change, and the second try would send nothing.
  const change = onceOnly({ read: outcomes(1, 2), isDone });
  await expect(change(fails(refusal))).rejects.toBe(refusal);
  await expect(change(jest.fn())).resolves.toBe('done');
});

test('nothing is sent while it can’t be read what exists; who stops looking learns it in the wallet', async () => {
  answerBy('Ir para a carteira');
  const send = fails(lost);
  await expect(onceOnly({ read: outcomes(lost), isDone })(send)).rejects.toBe(lost);
  expect(send).not.toHaveBeenCalled();
  await expect(onceOnly({ read: outcomes(1, lost), isDone })(send)).resolves.toBe('unknown');
});

test('once somebody else has signed in nothing is sent or asked', async () => {
  const signInAnother = async () => {
    await setItem('@Saluvia: user_id', '113');
    throw lost;
  };
  await setItem('@Saluvia: user_id', '112');
  // The owner is read when `onceOnly` is called, so the first user's id must be stored before.
  const change = onceOnly({ read: outcomes(1, lost, 1), isDone });
  await expect(change(signInAnother)).resolves.toBe('unknown');
  const send = jest.fn();
  // The reading comes before the check of the user, so a lost one still rejects. The next, 1,
  // succeeds, and then the other user is noticed.
  await expect(change(send)).rejects.toBe(lost);
  await expect(change(send)).resolves.toBe('unknown');
  expect(send).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
});
