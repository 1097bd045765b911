/*
 * Checks how `checkSignature` reads the service's verdict and when it stops waiting, with
 * `MainApi.post` replaced for a single call each time.
 */
import { MainApi } from './clients';
import { checkSignature } from './prescriptions';

test.each([
  ['an explicit "no"', { dd: [{ isValidSignature: false }] }, false],
  ['a "yes"', { dd: [{ isValidSignature: true }] }, true],
  ['an empty reply', {}, true],
])('%s of the signature service counts as %s', async (_, data, verdict) => {
  jest.spyOn(MainApi, 'post').mockResolvedValueOnce({ data });
  expect(await checkSignature({ id: 'a', name: 'receita.pdf', urlS3: 'https://s3/a' })).toBe(verdict);
});

test('the check of a signature ends after 15 seconds', async () => {
  jest.useFakeTimers();
  // This promise never settles, so only the timer can end the race.
  jest.spyOn(MainApi, 'post').mockReturnValueOnce(new Promise(() => undefined));
  const told = jest.fn();
  checkSignature({ id: 'a' }).then(told);
  // The async variant also runs pending promise callbacks, so an answer given too early would
  // already have reached `told`.
  await jest.advanceTimersByTimeAsync(14_999);
  expect(told).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(told).toHaveBeenCalledWith('late');
  jest.useRealTimers();
});
