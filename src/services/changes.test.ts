/*
 * Runs changes against a fake service whose records and answers are set independently, so that an
 * answer can be lost although the change was made. `ask` starts a change and `settled` moves the
 * fake clock on until an outcome can be expected; the tests then compare the outcome and often the
 * number of requests sent. `endSession` plays a restart if the user id stays the same, and a
 * sign-out if another id is stored after it. Stored notes outlive it, but running changes don't.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { setItem } from '../platform/keyValueStore';
import { makeChange, runAlone, useAfterChange, useUnderWay } from './changes';
import { Refusal } from './replies';
import { endSession } from './session';

/**
 * Without a status the error carries no response, as when the connection is lost.
 */
const failure = (status?: number) =>
  new AxiosError('', '', undefined, undefined, status ? ({ status } as never) : undefined);
const noAnswer = failure();

/** A fake service: `has` are the records it made, and `ask` says how it answers. */
const service = { has: [] as string[], isReadable: true, sent: 0 };
const traces = async () => {
  if (!service.isReadable) throw failure();
  return service.has;
};
type Answer = { makes?: boolean; afterMs?: number; fails?: Error };
/**
 * A thrown error becomes the resolved value, so that tests can compare it with `toBe` like any
 * other outcome.
 */
const ask = (contents: string, { makes, afterMs = 0, fails }: Answer = {}, more = {}) =>
  makeChange({
    about: 'refund',
    contents,
    traces,
    send: async () => {
      service.sent++;
      // The record comes from a timer of its own, so it can appear long after the request has
      // failed at 1 ms.
      if (makes) setTimeout(() => service.has.push(`${contents} ${service.sent}`), afterMs);
      await new Promise(done => setTimeout(done, 1));
      if (fails) throw fails;
    },
    ...more,
  }).catch((cause: Error) => cause);

/** The outcome of a change after `ms` of fake time, or 'pending'. */
async function settled<Value>(change: Promise<Value>, ms = 100_000) {
  // Stays 'pending' if the change never settles. The default time must exceed `changing.timeout`,
  // or a search for traces would still be running.
  let value: Value | 'pending' = 'pending';
  change.then(found => {
    value = found;
  });
  await jest.advanceTimersByTimeAsync(ms);
  return value;
}

let userId = 100;
beforeEach(async () => {
  jest.useFakeTimers();
  // The older record must not count as a trace of a new request, as it is already in the note's
  // `before`.
  Object.assign(service, { has: ['an older one'], isReadable: true, sent: 0 });
  // Notes are stored by user and matter, so a new id keeps a note of one test from being found by
  // the next.
  await setItem('@Saluvia: user_id', String(++userId));
  endSession();
});
afterEach(() => jest.useRealTimers());

test.each<[string, Answer, string]>([
  ['a success', { makes: true }, 'done'],
  ['a lost answer to a change that was made', { makes: true, fails: noAnswer }, 'done'],
  [
    'a gateway timeout before the service was ready',
    { makes: true, afterMs: 70_000, fails: failure(504) },
    'done',
  ],
  ['a server error after the change was made', { makes: true, fails: failure(500) }, 'done'],
  ['no answer and no trace', { fails: noAnswer }, 'unknown'],
  ['a server error', { fails: failure(500) }, 'failed'],
  ['a refusal', { fails: new Refusal('Limite') }, 'failed'],
])('outcome after %s', async (_, answer, expected) => {
  const outcome = await settled(ask('A', answer));
  // A failed change must throw the very error that `send` threw, not a copy or a wrapper.
  expect(outcome).toBe(expected === 'failed' ? answer.fails : expected);
  expect(service.sent).toBe(1);
});

test('while traces can’t be read the outcome is unknown, and nothing is sent', async () => {
  const first = ask('A', { makes: true, fails: noAnswer });
  // Lets the change read the older records and send its request first. If reading failed before
  // that, nothing would be sent.
  await jest.advanceTimersByTimeAsync(0);
  service.isReadable = false;
  expect(await settled(first)).toBe('unknown');
  expect(await settled(ask('A'))).toBe('unknown');
  service.isReadable = true;
  expect(await settled(ask('A'))).toBe('done');
  expect(service.sent).toBe(1);
});

test('after a restart a new try only looks for traces, until the first request has timed out', async () => {
  ask('A', { makes: true, afterMs: 60_000, fails: noAnswer });
  await jest.advanceTimersByTimeAsync(10_000);
  endSession();
  expect(await settled(ask('A'))).toBe('done');

  ask('B', { fails: noAnswer });
  await jest.advanceTimersByTimeAsync(10_000);
  endSession();
  // The search ends without a trace, but the first request was only 10 s old when this try began,
  // so it doesn't send. The two requests are one for A and one for B.
  expect(await settled(ask('B'))).toBe('unknown');
  expect(service.sent).toBe(2);
  expect(await settled(ask('B', { makes: true }))).toBe('done');
  expect(service.sent).toBe(3);
});

test('an earlier request with other contents gives "earlier"', async () => {
  // The record appears at 95 s, after the search has given up but within the 100 s of `settled`,
  // so the next try finds it at once.
  const lost = ask('key A', { makes: true, afterMs: 95_000, fails: noAnswer });
  expect(await settled(lost)).toBe('unknown');
  expect(await settled(ask('key B'))).toBe('earlier');
  // "key C" arrives late, so the service refuses "key D" as a repetition.
  expect(await settled(ask('key C', { fails: noAnswer }))).toBe('unknown');
  // The record added here stands for the late "key C". The refusal is settled with the note of
  // "key C", whose contents differ from "key D", hence "earlier".
  const refused = ask('key D', { makes: true, fails: new Refusal('Nota repetida') });
  expect(await settled(refused)).toBe('earlier');
});

describe('a change that would cost money twice', () => {
  const DAY_MS = 86_400_000;
  // The error comes at 1 ms and the record at 3 s, so the single look after the error misses it.
  // Only the note kept for a costly change lets the next try find it.
  const faultFirst = { makes: true, afterMs: 3000, fails: failure(500) };

  test.each([
    ['the same request', 'A', 'done'],
    ['a corrected request', 'B', 'earlier'],
  ])('is looked for after a server error, before %s is sent', async (_, contents, outcome) => {
    expect(await settled(ask('A', faultFirst, { isCostly: true }), 1000)).toBe(faultFirst.fails);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await settled(ask(contents, {}, { isCostly: true }), 1000)).toBe(outcome);
    expect(service.sent).toBe(1);
  });

  test('is sent again at once if it left no trace, and is still looked for if the second try is refused', async () => {
    await settled(ask('A', { fails: failure(500) }, { isCostly: true }), 1000);
    const refusal = new Refusal('Cartão recusado');
    // The refusal must not erase the note of the first try, whose record can still turn up, as it
    // does next.
    expect(await settled(ask('A', { fails: refusal }, { isCostly: true }), 1000)).toBe(refusal);
    service.has.push('A, late');
    expect(await settled(ask('A', {}, { isCostly: true }), 1000)).toBe('done');
    expect(service.sent).toBe(2);
  });

  test.each([
    ['is remembered for a month', true, 29, 1],
    ['is forgotten after a month', true, 31, 2],
    ['is forgotten after a day if it isn’t marked as costly', false, 2, 2],
  ])('%s', async (_, isCostly, days, sent) => {
    expect(await settled(ask('A', { fails: noAnswer }, { isCostly }))).toBe('unknown');
    service.has.push('A, late');
    jest.setSystemTime(Date.now() + days * DAY_MS);
    // Both ways end in 'done', so only the count tells them apart: a remembered request is
    // recognized by its late record, while a forgotten one is sent again.
    expect(await settled(ask('A', {}, { isCostly }))).toBe('done');
    expect(service.sent).toBe(sent);
  });
});

test('setting the clock back doesn’t prolong the wait', async () => {
  const HOUR_MS = 3_600_000;
  const first = ask('A', { fails: noAnswer });
  await jest.advanceTimersByTimeAsync(10_000);
  jest.setSystemTime(Date.now() - HOUR_MS);
  expect(await settled(first, 90_000)).toBe('unknown');
  // By now the clock shows 10 + 90 - 3600 = -3500 s since the request. Taken as an absolute age,
  // this is past the timeout, so the change is sent; a negative age would keep the answer at
  // 'unknown'.
  expect(await settled(ask('A', { makes: true }), 1000)).toBe('done');
  expect(service.sent).toBe(2);
});

test('a final change that was already made isn’t sent again', async () => {
  // The older record alone proves that a final change was made.
  expect(await settled(ask('cancel', {}, { isFinal: true }))).toBe('done');
  expect(service.sent).toBe(0);
});

test('a change whose preparation failed counts as never sent', async () => {
  const cause = new Error('Arquivo vazio');
  const withoutPapers = { prepare: () => Promise.reject(cause) };
  // Preparation fails before the note is stored, so the next try has nothing to look for and sends
  // at once.
  expect(await settled(ask('A', {}, withoutPapers))).toBe(cause);
  expect(await settled(ask('A', { makes: true }))).toBe('done');
  expect(service.sent).toBe(1);
});

test.each<[string, Error, string]>([
  ['no answer', noAnswer, 'unknown'],
  ['an unreadable answer', new Error('The reply can’t be read'), 'unknown'],
  ['a refusal', new Refusal('Horário ocupado'), 'a failure'],
  ['a server error', failure(500), 'unknown'],
])('outcome of a change without traces after %s', async (_, fails, outcome) => {
  // `more` is spread last in `ask`, so this removes the traces. Then only a refusal proves that
  // nothing was made, and even a server error gives 'unknown'.
  const found: unknown = await settled(ask('A', { fails }, { traces: undefined }));
  expect(found === fails ? 'a failure' : found).toBe(outcome);
});

test('one change of a matter runs at a time, and every screen sees it', async () => {
  let show = () => {};
  // Stays open until `show` is called, so that the time between the end of the change and the end
  // of the reload can be observed.
  const reload = jest.fn(() => new Promise<void>(resolve => (show = resolve)));
  const reloadList = jest.fn();
  const { result } = renderHook(() => {
    const isOutdated = useAfterChange('refund 7', reload);
    useAfterChange('refund', reloadList);
    return useUnderWay('refund 7') ?? (isOutdated ? 'catching up' : undefined);
  });
  const ask7 = (answer?: Answer) => ask('A', answer, { about: 'refund 7' });
  let first: ReturnType<typeof ask> | undefined;
  await act(async () => {
    first = ask7({ makes: true, afterMs: 20_000, fails: noAnswer });
  });
  expect(result.current).toBe('sending');
  expect(await ask7()).toBe('running');
  // 15 s is past the 10 s of patience, but the record appears only at 20 s.
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(result.current).toBe('waiting');
  expect(reload).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(await first).toBe('done');
  expect(result.current).toBe('catching up');
  await act(async () => show());
  expect(result.current).toBeUndefined();
  expect(reload).toHaveBeenCalledTimes(1);
  // The end of "refund 7" also counts for its first word, "refund", which the list follows.
  expect(reloadList).toHaveBeenCalledTimes(1);
  expect(service.sent).toBe(1);
});

test('a change with `finishFor` is finished after a sign-out', async () => {
  // With `finishFor` the change isn't held to the session, and its note is filed under the given
  // id, not that of whoever signs in next.
  const left = ask('A', { makes: true, afterMs: 20_000, fails: noAnswer }, { finishFor: userId });
  await jest.advanceTimersByTimeAsync(0);
  endSession();
  await setItem('@Saluvia: user_id', 'somebody else');
  expect(await settled(left)).toBe('done');
});

test('a change never settles after its user has signed out, and doesn’t block the next user', async () => {
  const left = ask('A', { makes: true });
  const alone = runAlone('settings', () => new Promise(() => undefined));
  await jest.advanceTimersByTimeAsync(0);
  endSession();
  await setItem('@Saluvia: user_id', 'somebody else');
  expect(await settled(left)).toBe('pending');
  expect(await settled(alone)).toBe('pending');
  // Would be 'running' if the work left open by the previous user still occupied the matter.
  expect(await settled(runAlone('settings', async () => 'saved'))).toBe('saved');
  expect(await settled(ask('A', { makes: true }))).toBe('done');
});
