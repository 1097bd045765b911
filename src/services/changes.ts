import { md5 } from 'js-md5';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { showAlert } from '../platform/alert';
import { getItem, removeItem, setItem } from '../platform/keyValueStore';
import { changing } from './clients';
import { gotNoAnswer, isRefused } from './replies';
import { holdSession, perSession } from './session';
import { getUserId } from './userData';

/** A change that runs was just sent, or its confirmation is being waited for. */
export type Phase = 'sending' | 'waiting';

/** After this long a person wants to know why the button is still busy. */
const PATIENCE_MS = 10_000;
const LOOK_EVERY_MS = 4000;
const DAY_MS = 86_400_000;

/** By what they are about: the changes that run, and how many have ended. */
const matters = perSession(() => ({ phases: new Map<string, Phase>(), ends: new Map<string, number>() }));
const listeners = new Set<() => void>();
const announce = () => {
  for (const listener of listeners) listener();
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** "order 5101" lies within "order": whoever follows all orders hears of it, too. */
const withOuter = (about: string) =>
  about.split(' ').map((_, place, words) => words.slice(0, place + 1).join(' '));

/** Does only this about a matter, whichever screen asks for it; for what can be sent again without harm. */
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

/** How the matter's change stands, on whatever screen it was asked for; nothing while none runs. */
export const useUnderWay = (about: string): Phase | undefined =>
  useSyncExternalStore(subscribe, () => matters().phases.get(about));

/** Words for a busy button, once a mere sign of loading no longer tells enough. */
export const busyText = (phase: Phase | undefined) =>
  phase === 'waiting' ? 'Aguardando a confirmação…' : undefined;

/**
 * Runs `reload` whenever a change of the matter has ended, so that every open page catches up with it; answers whether
 * it hasn't yet. A list follows all its entries by their first word: "order" hears of "order 5101".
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
 * What is known of a request without an answer, kept for its user over a restart and a sign-out. It says nothing to
 * others: all but the time are digests.
 */
type Note = { contents: string; before: string[]; sentAt: number };

/** The phone's clock may have been set back since. */
const ageOf = (sentAt: number) => Math.abs(Date.now() - sentAt);

const noteKey = (id: string) => `unanswered_change: ${id}`;

async function findNote(id: string, days: number): Promise<Note | undefined> {
  const note: Note | null = JSON.parse((await getItem(noteKey(id))) ?? 'null');
  if (note && ageOf(note.sentAt) < days * DAY_MS) return note;
  if (note) await forget(id);
}
const keep = (id: string, note: Note) => setItem(noteKey(id), JSON.stringify(note));
const forget = (id: string) => removeItem(noteKey(id));

/** Looks for what a request without an answer has left, until no answer can come any more. */
export async function lookFor<Found>(
  sentAt: number,
  find: () => Promise<Found | undefined>,
  hold = holdSession(),
): Promise<Found | 'missing' | 'unknown'> {
  // Nobody sets this clock.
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
  /** The matter, not the screen: whatever is done to an order shares its name. */
  about: string;
  /** What the person asked for. */
  contents: unknown;
  /** Names of what the services have of the matter; a new name means that the change was made. None: they can't tell. */
  traces?: () => Promise<(string | number)[]>;
  /** Happens once for ever, such as a cancellation: a trace from before counts, too. */
  isFinal?: boolean;
  /**
   * Made twice it would cost somebody money. The next try looks first also after a fault, since a service may answer with
   * one and do the work a moment later; and all this is remembered for a month, not a day. Not for others: the longer a
   * request is remembered, the likelier something else passes for it.
   */
  isCostly?: boolean;
  /** Uploads and the like. When it fails nothing was asked for. */
  prepare?: () => Promise<Prepared>;
  send: (prepared: Prepared) => Promise<unknown>;
  /**
   * The user for whom it is finished also after they have signed out: half of it would be worse. Its requests outlive
   * the session with a token of their own, and whoever tells what became of it waits `inSession`.
   */
  finishFor?: number;
};

/** "earlier": an earlier request with other contents was done, and nothing was sent now. */
export type Outcome = 'done' | 'earlier' | 'unknown' | 'running';

/**
 * Makes a change that must happen once. It outlives its screen, and fails when it was not made. No answer is neither a
 * yes nor a no: then the services are asked what they have, and as long as they can't tell a later try looks before it
 * sends anything.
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
    // Once there is an answer no other one is waited for: it counts as sent that much earlier.
    const sent = isLost ? note : { ...note, sentAt: note.sentAt - changing.timeout };
    // A refusal did nothing. An earlier request may be its reason, because that one has done the same.
    const open = isRefused(cause) ? earlier : sent;
    const found = await look(sent);
    if (found === 'made') return settle(open ?? sent);
    const isUnknown = open && (isLost || found === 'unknown');
    if (open && (isUnknown || isCostly)) await keep(id, open);
    else await forget(id);
    if (isUnknown) return 'unknown';
    throw cause;
  }
}

/** Tells the person that nobody knows yet, never that it failed. */
export const tellUnknown = () =>
  showAlert(
    'Ainda não sabemos',
    'Não recebemos a confirmação, e ainda não sabemos se a sua solicitação foi concluída. Você pode tentar de novo: antes de enviar, verificamos se ela já chegou, e nada é feito duas vezes.',
  );

/**
 * Tells the person that an earlier request has arrived, and what they ask for now wasn't sent. It may be another one:
 * with `send` they can say so, and keep what they have filled in; `leave` is for those who don't.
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
