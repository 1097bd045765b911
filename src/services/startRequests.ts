import axios, { type AxiosAdapter, type AxiosInstance, type AxiosResponse } from 'axios';
import { getItem, setItem } from '../platform/keyValueStore';

/**
 * When the application starts, most requests wait for the responses of others, although they are nearly always the same
 * as at the last start. So those are sent at once, and a caller that makes the same request for the same user gets the
 * early response. Only the addresses are stored, never responses.
 */
const REMEMBERED = '@Saluvia: start_requests';

/** After this time an early response is no longer used. */
const FRESH_MS = 10_000;

type Request = Parameters<AxiosAdapter>[0];

const send = axios.getAdapter(axios.defaults.adapter);
const tokenOf = ({ headers }: Request) => String(headers.get('Authorization') ?? '');
const addressOf = ({ baseURL, url, params }: Request) => JSON.stringify([baseURL, url, params]);

const early = new Map<string, { sentAt: number; answer: Promise<AxiosResponse> }>();

const nothingAsked = () => ({ token: '', addresses: new Set<string>() });
/** Addresses requested with `token` since the application started; `undefined` once the start is over. */
let asked: ReturnType<typeof nothingAsked> | undefined = nothingAsked();

const sendEarly: AxiosAdapter = request => {
  const id = tokenOf(request) + addressOf(request);
  const answer = send(request);
  early.set(id, { sentAt: Date.now(), answer });
  // After a failure, a later caller sends the request again.
  answer.catch(() => early.delete(id));
  return answer;
};

/** Returns the early response to a request if no caller has taken it yet; otherwise sends the request. */
export const sendOrTake: AxiosAdapter = request => {
  if (request.method !== 'get') return send(request);
  const token = tokenOf(request);
  const address = addressOf(request);
  if (asked && token) {
    if (asked.token !== token) asked = { token, addresses: new Set() };
    asked.addresses.add(address);
  }
  const sent = early.get(token + address);
  early.delete(token + address);
  return sent && Date.now() - sent.sentAt < FRESH_MS ? sent.answer : send(request);
};

/** Sends what the last start asked for. */
export async function repeatLastStart(clients: AxiosInstance[]) {
  for (const address of JSON.parse((await getItem(REMEMBERED)) ?? '[]')) {
    const [service, path, params] = JSON.parse(address);
    const client = clients.find(({ defaults }) => defaults.baseURL === service);
    // The later caller parses the response and handles errors.
    client?.get(path, { params, adapter: sendEarly, transformResponse: [] }).catch(() => undefined);
  }
}

/** For each change that is sent: early responses may be out of date after it. */
export const dropEarlyAnswers = () => early.clear();

/** Call once the application can be used: stores the requests of this start for the next one. */
export async function endStart() {
  early.clear();
  const addresses = [...(asked?.addresses ?? [])];
  asked = undefined;
  if (addresses.length) await setItem(REMEMBERED, JSON.stringify(addresses));
}

/** For the end of a session: the next user's requests are recorded separately. */
export function forgetStart() {
  early.clear();
  asked = nothingAsked();
}
