/*
 * Checks what becomes of a change whose answer is lost or is a refusal, and of one that can't be
 * looked up. The alert is a mock that presses a chosen button at once, and the readings are
 * scripted, so that a whole dialogue runs without a screen.
 */
import { showAlert } from '../../platform/alert';
import { Refusal } from '../../services/replies';
import { sendOnce } from './sendOnce';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));

/** Presses that button whenever the person is asked. */
const answerBy = (label: string) =>
  jest
    .mocked(showAlert)
    .mockImplementation((_, __, buttons) => buttons?.find(({ text }) => text === label)?.onPress?.());

const lost = new Error('Network Error');
const outcomes =
  (...values: (number | Error)[]) =>
  async () => {
    // Each call uses up one value. `outcomes(1, lost, lost, 2)` reads 1 before the change, fails
    // twice, which asks two questions, and then reads 2, which is more than 1 and so counts as
    // done.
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
  await expect(sendOnce({ read: outcomes(1, lost, lost, 2), send, isDone })).resolves.toBe('done');
  expect(showAlert).toHaveBeenCalledTimes(2);
  expect(send).toHaveBeenCalledTimes(1);
});

test('what was not made fails, without a question', async () => {
  await expect(sendOnce({ read: outcomes(1, 1), send: fails(lost), isDone })).rejects.toBe(lost);
  const refusal = new Refusal('Saldo insuficiente');
  // The 2 is never read: a refusal is an answer, so it is thrown on without looking.
  await expect(sendOnce({ read: outcomes(1, 2), send: fails(refusal), isDone })).rejects.toBe(refusal);
  expect(showAlert).not.toHaveBeenCalled();
});

test('nothing is sent while it can’t be read what exists; who stops looking learns it in the wallet', async () => {
  answerBy('Ir para a carteira');
  const send = fails(lost);
  // The reading before the change fails here, so its error is passed on and no question is asked.
  await expect(sendOnce({ read: outcomes(lost), send, isDone })).rejects.toBe(lost);
  expect(send).not.toHaveBeenCalled();
  await expect(sendOnce({ read: outcomes(1, lost), send, isDone })).resolves.toBe('unknown');
});
