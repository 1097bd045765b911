import { md5 } from 'js-md5';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { showAlert } from '../platform/alert';
import { getItem, removeItem, setItem } from '../platform/keyValueStore';
import { changing } from './clients';
import { gotNoAnswer, isRefused } from './replies';
import { holdSession, perSession } from './session';
import { getUserId } from './userData';

/** A running change is `sending` at first, and `waiting` once it takes longer than `PATIENCE_MS`. */
export type Phase = 'sending' | 'waiting';

/** After this long a person wants to know why the button is still busy. */
const PATIENCE_MS = 10_000;
const LOOK_EVERY_MS = 4000;
const DAY_MS = 86_400_000;

/** By matter: the phase of its running change, and how many changes have ended. */
const matters = perSession(() => ({ phases: new Map<string, Phase>(), ends: new Map<string, number>() }));
const listeners = new Set<() => void>();
const announce = () => {
  for (const listener of listeners) listener();
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** "order 5101" gives "order" and "order 5101", so that a list of all orders is updated, too. */
const withOuter = (about: string) =>
  about.split(' ').map((_, place, words) => words.slice(0, place + 1).join(' '));

/**
 * Runs `work` unless other work about the same matter is running, on whatever screen it was started. Only for work that
 * is safe to repeat: other changes need `makeChange`.
 */
export async function runAlone<Result>(
  about: string,
  work: () => Promise<Result>,
): Promise<Result | 'running'> {
  const { phases, ends } = matters();
  if (phases.has(about)) return 'running';
  const show = (phase: Phase) => {
    phases.set(about, phase);
    announce();
  };
  show('sending');
  const timer = setTimeout(() => show('waiting'), PATIENCE_MS);
  try {
    return await work();
  } finally {
    clearTimeout(timer);
    phases.delete(about);
    for (const matter of withOuter(about)) ends.set(matter, (ends.get(matter) ?? 0) + 1);
    announce();
  }
}

/** The phase of the matter's running change, on whatever screen it was started; `undefined` if none is running. */
export const useUnderWay = (about: string): Phase | undefined =>
  useSyncExternalStore(subscribe, () => matters().phases.get(about));

/** The text of a busy button; `undefined` as long as its loading indicator is enough. */
export const busyText = (phase: Phase | undefined) =>
  phase === 'waiting' ? 'Aguardando a confirmação…' : undefined;

/**
 * Runs `reload` after each change of the matter, so that every open page shows the new state, and returns true until
 * it has ended. "order" also covers "order 5101", for lists.
 */
export function useAfterChange(about: string, reload: () => unknown): boolean {
  const ends = useSyncExternalStore(subscribe, () => matters().ends.get(about) ?? 0);
  const [seen, setSeen] = useState(ends);
  const follow = useEffectEvent(reload);
  useEffect(() => {
    if (seen === ends) return;
    let isLast = true;
    const catchUp = async () => {
      try {
        await follow();
      } finally {
        if (isLast) setSeen(ends);
      }
    };
    catchUp();
    return () => {
      isLast = false;
    };
  }, [ends, seen]);
  return seen !== ends;
}

/**
 * A request that has no answer yet, stored for its user across restarts and sign-outs. All but the time are digests, so
 * that other users of the phone learn nothing from it.
 */
type Note = { contents: string; before: string[]; sentAt: number };

/** Absolute, since the phone's clock may have been set back after `sentAt`. */
const ageOf = (sentAt: number) => Math.abs(Date.now() - sentAt);

const noteKey = (id: string) => `unanswered_change: ${id}`;

async function findNote(id: string, days: number): Promise<Note | undefined> {
  const note: Note | null = JSON.parse((await getItem(noteKey(id))) ?? 'null');
  if (note && ageOf(note.sentAt) < days * DAY_MS) return note;
  if (note) await forget(id);
}
const keep = (id: string, note: Note) => setItem(noteKey(id), JSON.stringify(note));
const forget = (id: string) => removeItem(noteKey(id));

/**
 * Calls `find` until it returns something, or until the request sent at `sentAt` has timed out. Then returns 'missing',
 * or 'unknown' if the last call of `find` failed.
 */
export async function lookFor<Found>(
  sentAt: number,
  find: () => Promise<Found | undefined>,
  hold = holdSession(),
): Promise<Found | 'missing' | 'unknown'> {
  // Unlike `Date.now()`, this clock can't be changed by the user.
  const end = performance.now() + changing.timeout - ageOf(sentAt);
  for (;;) {
    const found = await find().catch(() => 'unknown' as const);
    if (found && found !== 'unknown') return found;
    const left = end - performance.now();
    if (left <= 0) return found ?? 'missing';
    await hold(new Promise(done => setTimeout(done, Math.min(LOOK_EVERY_MS, left))));
  }
}

type Change<Prepared> = {
  /**
   * The matter, such as "order 5101". All changes of an order share this name, whatever screen they come from. Lists are
   * updated by its first words: the list of orders follows "order".
   */
  about: string;
  /** What the user asked for; tells a repeated request from a different one. */
  contents: unknown;
  /**
   * Ids of the matter's records in the services: a new id means that the change was made. Omitted if they can't tell.
   */
  traces?: () => Promise<(string | number)[]>;
  /** Can happen only once ever, such as a cancellation: any trace, even an old one, means that it was made. */
  isFinal?: boolean;
  /**
   * Making the change twice would cost money. So the next try looks for traces after a server error, too, since the
   * service may still finish its work, and a request is remembered for a month instead of a day. Not for other changes:
   * the longer a request is remembered, the likelier another one is mistaken for it.
   */
  isCostly?: boolean;
  /** Work before the request, such as uploads. If it fails, the request isn't sent. */
  prepare?: () => Promise<Prepared>;
  send: (prepared: Prepared) => Promise<unknown>;
  /**
   * Id of the user for whom the change is finished even if they sign out, because half of it would be worse. Its
   * requests need `outlivesSession` and their own token; a caller that shows the outcome must await it `inSession`.
   */
  finishFor?: number;
};

/** "earlier": an earlier request with other contents was done, and this one wasn't. */
export type Outcome = 'done' | 'earlier' | 'unknown' | 'running';

/**
 * Makes a change that must happen only once, even if its screen closes meanwhile. Throws if the change wasn't made. If
 * no answer comes, it looks for traces of the change in the services. While they can't tell, it returns 'unknown', and
 * the next call looks again before it sends anything.
 */
export const makeChange = <Prepared = void>(change: Change<Prepared>): Promise<Outcome> =>
  runAlone(change.about, () => make(change));

async function make<Prepared>(change: Change<Prepared>) {
  const { about, contents, traces, isFinal, isCostly, prepare, send, finishFor } = change;
  const hold = finishFor ? async <Value>(awaited: Value | PromiseLike<Value>) => awaited : holdSession();
  const userId = finishFor ? String(finishFor) : await hold(getUserId());
  const id = md5(JSON.stringify([userId, about]));
  const wanted = md5(JSON.stringify(contents) ?? '');
  const read = async () => (await hold(traces?.() ?? [])).map(name => md5(String(name)));

  /** Whether a request left a trace. */
  const look = ({ before, sentAt }: Note) =>
    lookFor(
      sentAt,
      async () => ((await read()).some(name => !before.includes(name)) ? ('made' as const) : undefined),
      hold,
    );
  const settle = async (made: Note): Promise<Outcome> => {
    await forget(id);
    return made.contents === wanted ? 'done' : 'earlier';
  };

  const earlier = traces && (await hold(findNote(id, isCostly ? 30 : 1)));
  if (earlier) {
    const mayStillCome = ageOf(earlier.sentAt) < changing.timeout;
    const found = await look(earlier);
    if (found === 'made') return settle(earlier);
    if (found === 'unknown' || mayStillCome) return 'unknown';
  }

  const now = earlier ? [] : await read();
  if (isFinal && now.length) return 'done';
  const prepared = (await hold(prepare?.())) as Prepared;
  const before = earlier?.before ?? now;
  const note = { contents: wanted, before, sentAt: Date.now() };
  if (traces) await hold(keep(id, note));
  try {
    await hold(send(prepared));
    await forget(id);
    return 'done';
  } catch (cause) {
    if (!traces) {
      if (isRefused(cause)) throw cause;
      return 'unknown';
    }
    const isLost = gotNoAnswer(cause);
    // After an error response no other answer can come: with this earlier time, `look` checks once without waiting.
    const sent = isLost ? note : { ...note, sentAt: note.sentAt - changing.timeout };
    // A refused request changed nothing, but the reason may be that the earlier request succeeded.
    const unsettled = isRefused(cause) ? earlier : sent;
    const found = await look(sent);
    if (found === 'made') return settle(unsettled ?? sent);
    const isUnknown = unsettled && (isLost || found === 'unknown');
    if (unsettled && (isUnknown || isCostly)) await keep(id, unsettled);
    else await forget(id);
    if (isUnknown) return 'unknown';
    throw cause;
  }
}

/** Tells the user that the outcome isn't known yet, since "failed" could be wrong. */
export const tellUnknown = () =>
  showAlert(
    'Ainda não sabemos',
    'Não recebemos a confirmação, e ainda não sabemos se a sua solicitação foi concluída. Você pode tentar de novo: antes de enviar, verificamos se ela já chegou, e nada é feito duas vezes.',
  );

/**
 * Tells the user that an earlier request succeeded and the current one wasn't sent. With `choice`, they can still send
 * it, in case it is a different request, without filling in the form again; `leave` runs if they decline.
 */
export const tellEarlier = (choice?: { send: () => unknown; leave: () => unknown }) =>
  showAlert(
    'Sua solicitação anterior chegou',
    `Ela foi recebida com os dados que você informou naquela vez. Nada foi enviado agora. ${
      choice ? 'Se esta é outra solicitação, envie-a também.' : 'Confira-a antes de fazer outra.'
    }`,
    choice && [
      { text: 'Enviar também', onPress: () => void choice.send() },
      { text: 'Não enviar', onPress: () => void choice.leave() },
    ],
  );
