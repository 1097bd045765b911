import { isAxiosError } from 'axios';
import { showAlert } from '../platform/alert';

/** A service's "no", with its reason in words for the user. */
export class Refusal extends Error {
  constructor(
    message?: string,
    /** The alert's, when the service gave one. */
    readonly title?: string,
  ) {
    super(message);
  }
}

type OldReply = { st: number; ms?: string; dd?: unknown };
type NewReply = { success: boolean; data?: unknown; message?: { title?: string; description?: string } };

/**
 * What a service was asked for. The oldest one answers {`st`: 0 for success, `ms`, `dd`}, the newer ones
 * {`success`, `data`, `message`}. Fails with a `Refusal` when it says no, and with any other error on a reply
 * that is neither, such as the sign-in page of a hotel's network.
 */
export function readReply<Data>(reply: unknown): Data {
  const { st, ms, dd } = (reply ?? {}) as Partial<OldReply>;
  if (st !== undefined) {
    if (Number(st) === 0) return dd as Data;
    throw new Refusal(ms ?? '');
  }
  const { success, data, message } = (reply ?? {}) as Partial<NewReply>;
  if (success === true) return data as Data;
  if (success === false) throw new Refusal(message?.description ?? ms ?? '', message?.title);
  throw new Error('The reply can’t be read');
}

/**
 * For a change whose answer nobody reads, and which may come without words. Fails on a "no", and on the page of a
 * network that wants its own sign-in first: nothing was done then.
 */
export function checkDone(reply: unknown): void {
  if (typeof reply === 'string' && reply.trimStart().startsWith('<')) throw new Error('The reply is a page');
  const { st, success } = (reply ?? {}) as Partial<OldReply & NewReply>;
  if (st !== undefined || success !== undefined) readReply(reply);
}

/** The records of a list; what isn't one is left out, so that one bad entry doesn't hide the others. */
export const readList = <Entry>(list: unknown): Entry[] =>
  Array.isArray(list) ? list.filter(entry => entry !== null && typeof entry === 'object') : [];

/** The same where nothing else makes sense: a reply without its list is a failed load, not an empty one. */
export function requireList<Entry>(list: unknown): Entry[] {
  if (!Array.isArray(list)) throw new Error('The reply has no list');
  return readList(list);
}

/** The records of the oldest service, which may leave the list out where there is none. */
export function readRecords<Entry>(reply: unknown): Entry[] {
  const { st, dd } = (reply ?? {}) as Partial<OldReply>;
  return readList(st === undefined && Array.isArray(dd) ? dd : readReply(reply));
}

/** A record whose lists of records, where it has them, hold nothing else. */
export const withLists = <Entry extends object>(record: Entry, ...fields: (keyof Entry)[]): Entry => ({
  ...record,
  ...Object.fromEntries(fields.filter(field => record[field]).map(field => [field, readList(record[field])])),
});

const NO_CONNECTION = 'Ops! Aparentemente você está sem conexão com a internet.';

/** Tells the user why something didn't work: the service's own reason, or that nothing was heard of it. */
export const tellFailure = (cause: unknown, title = 'Saluvia') =>
  showAlert(title, (cause instanceof Refusal && cause.message) || NO_CONNECTION);

/** Tells the user why something didn't work: the service's own reason, or else `fallback`. */
export function tellReason(cause: unknown, fallback: string) {
  const { title, description } =
    cause instanceof Refusal
      ? { title: cause.title, description: cause.message }
      : (isAxiosError(cause) && cause.response?.data?.message) || {};
  const isSaid = Boolean(description) && typeof description === 'string';
  showAlert((isSaid && title) || 'Saluvia', isSaid ? description : fallback);
}

const statusOf = (cause: unknown) => (isAxiosError(cause) ? cause.response?.status : undefined);

/** Whether a change was surely not made. After any other failure it may have been. */
export function isRefused(cause: unknown) {
  const status = statusOf(cause) ?? 0;
  return cause instanceof Refusal || (status >= 400 && status < 500);
}

/** No connection, none in time, or a gateway that gave up: the service may still be at work. */
export const gotNoAnswer = (cause: unknown) =>
  isAxiosError(cause) && [undefined, 502, 503, 504].includes(statusOf(cause));
