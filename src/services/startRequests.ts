import axios, { type AxiosAdapter, type AxiosInstance, type AxiosResponse } from 'axios';
import { getItem, setItem } from '../platform/keyValueStore';

/**
 * At a start most requests wait for the answers of others, and yet they are nearly always those of the last start.
 * So these are sent again at once, and who then asks for the same as the same user gets the answer that is on its
 * way. Addresses are remembered from start to start, answers never.
 */
const REMEMBERED = '@Saluvia: start_requests';

/** What was asked longer ago is asked again. */
const FRESH_MS = 10_000;

type Request = Parameters<AxiosAdapter>[0];

const send = axios.getAdapter(axios.defaults.adapter);
const tokenOf = ({ headers }: Request) => String(headers.get('Authorization') ?? '');
const addressOf = ({ baseURL, url, params }: Request) => JSON.stringify([baseURL, url, params]);

const early = new Map<string, { sentAt: number; answer: Promise<AxiosResponse> }>();

const nothingAsked = () => ({ token: '', addresses: new Set<string>() });
/** What the user in question has asked for since the application started; nothing once the start is over. */
let asked: ReturnType<typeof nothingAsked> | undefined = nothingAsked();

const sendEarly: AxiosAdapter = request => {
  const id = tokenOf(request) + addressOf(request);
  const answer = send(request);
  early.set(id, { sentAt: Date.now(), answer });
  // Asked for after that, it gets its own try.
  answer.catch(() => early.delete(id));
  return answer;
};

/** Sends a request, or hands out the answer that is on its way: once. */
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
    // Who takes the answer reads it, and hears of its failure.
    client?.get(path, { params, adapter: sendEarly, transformResponse: [] }).catch(() => undefined);
  }
}

/** A change may make other answers of those on their way. */
export const dropEarlyAnswers = () => early.clear();

/** The application can be used: the next start begins with what this one asked for. */
export async function endStart() {
  early.clear();
  const addresses = [...(asked?.addresses ?? [])];
  asked = undefined;
  if (addresses.length) await setItem(REMEMBERED, JSON.stringify(addresses));
}

/** For the end of a session: the next user's requests are another start's. */
export function forgetStart() {
  early.clear();
  asked = nothingAsked();
}
