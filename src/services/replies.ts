import { isAxiosError } from 'axios';
import { showAlert } from '../platform/alert';

/** A service's refusal, with its reason as a text for the user. */
export class Refusal extends Error {
  constructor(
    message?: string,
    /** Title for the alert, if the service sent one. */
    readonly title?: string,
  ) {
    super(message);
  }
}

type OldReply = { st: number; ms?: string; dd?: unknown };
type NewReply = { success: boolean; data?: unknown; message?: { title?: string; description?: string } };

/**
 * Returns the data of a service's reply. The oldest service sends {`st`: 0 for success, `ms`, `dd`}, the newer ones
 * {`success`, `data`, `message`}. Throws a `Refusal` if the service refused, and another error on an unreadable reply,
 * such as the sign-in page of a hotel's network.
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
 * Checks the reply to a change whose data isn't needed; it may be empty. Throws on a refusal, and on the sign-in page
 * of a network, since the change then never reached the service.
 */
export function checkDone(reply: unknown): void {
  if (typeof reply === 'string' && reply.trimStart().startsWith('<')) throw new Error('The reply is a page');
  const { st, success } = (reply ?? {}) as Partial<OldReply & NewReply>;
  if (st !== undefined || success !== undefined) readReply(reply);
}

/** The records of a list, without entries that aren't records, so that one bad entry doesn't hide the others. */
export const readList = <Entry>(list: unknown): Entry[] =>
  Array.isArray(list) ? list.filter(entry => entry !== null && typeof entry === 'object') : [];

/** Like `readList`, but throws if there is no list, where that means a failed load instead of an empty list. */
export function requireList<Entry>(list: unknown): Entry[] {
  if (!Array.isArray(list)) throw new Error('The reply has no list');
  return readList(list);
}

/** The records in a reply of the oldest service, which may omit `dd` if there are none. */
export function readRecords<Entry>(reply: unknown): Entry[] {
  const { st, dd } = (reply ?? {}) as Partial<OldReply>;
  return readList(st === undefined && Array.isArray(dd) ? dd : readReply(reply));
}

/**
 * A copy of the record, with entries that aren't records removed from the given list fields. A `null` list counts as
 * missing.
 */
export const withLists = <Entry extends object>(record: Entry, ...fields: (keyof Entry)[]): Entry => ({
  ...record,
  ...Object.fromEntries(
    fields
      .filter(field => record[field] !== undefined)
      .map(field => [field, record[field] ? readList(record[field]) : undefined]),
  ),
});

const NO_CONNECTION = 'Ops! Aparentemente você está sem conexão com a internet.';

/** Tells the user why something didn't work: the service's own reason, or else that there is no connection. */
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

/** Whether there was no connection, a timeout or a gateway error: the service may still be working on the request. */
export const gotNoAnswer = (cause: unknown) =>
  isAxiosError(cause) && [undefined, 502, 503, 504].includes(statusOf(cause));
