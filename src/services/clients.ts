import axios, { AxiosHeaders, type AxiosInstance } from 'axios';
import { getItem } from '../platform/keyValueStore';
import { settings } from '../utils/settings';
import { holdSession } from './session';
import { dropEarlyAnswers, repeatLastStart, sendOrTake } from './startRequests';

/**
 * For a POST that changes nothing, such as a search, or that is safe to repeat, such as saving a favourite: it times
 * out as early as a GET. By this timeout `SendOnce.kt` recognises the requests that Android may repeat.
 */
export const reading = { timeout: 30_000 };

/**
 * For all other changes, such as a payment. Gateways time out earlier, so after this time only the services know the
 * outcome. Keep it longer than `reading`: by this timeout `SendOnce.kt` recognises what Android must not send twice.
 */
export const changing = { timeout: 90_000 };

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The request goes on, and gets its answer, after its user has signed out. */
    outlivesSession?: boolean;
  }
}

/** Ties a client's requests to the session in which they are made: once it has ended, none is sent or answered. */
function endWithSession(client: AxiosInstance) {
  // The interceptor added last runs first, so that it notes the session before anything that takes time.
  client.interceptors.request.use(request => {
    if (request.outlivesSession) return request;
    const hold = holdSession();
    const send = axios.getAdapter(request.adapter);
    request.adapter = ready => hold(undefined).then(() => hold(send(ready)));
    return request;
  });
  return client;
}

const clients: AxiosInstance[] = [];

/** Sends the requests of the last start at once, before their callers need them. */
export const sendStartRequests = () => repeatLastStart(clients);

/**
 * An HTTP client of one service. Every request carries the stored access token, bare, as `Authorization`. The
 * token is read again each time: the first request after a sign-in has the new one, after a logout none.
 *
 * `callerWins` keeps an `Authorization` that the caller gave; otherwise the stored token replaces it.
 */
function createClient(baseURL: string, { callerWins = false } = {}): AxiosInstance {
  // A path is always joined to the base address, so that the token can't reach another host.
  const client = axios.create({ baseURL, allowAbsoluteUrls: false, adapter: sendOrTake });
  clients.push(client);
  client.interceptors.request.use(async request => {
    request.timeout ||= (request.method === 'get' ? reading : changing).timeout;
    if (request.method !== 'get' && request.timeout !== reading.timeout) dropEarlyAnswers();
    if (callerWins && request.headers.has('Authorization')) return request;
    const token = await getItem('@Saluvia: access_token');
    if (token) request.headers.set('Authorization', token);
    else request.headers.delete('Authorization');
    return request;
  });
  return endWithSession(client);
}

/** The oldest service: users, addresses, logs, settings. Answers {`st`: 0 for success, `ms`, `dd`}. */
export const MainApi = createClient(settings.API);
/** Newer services: errors, terms, companies, bookings. Answer {`success`, `data`, `message`}. */
export const ApiV2 = createClient(settings.APIV2, { callerWins: true });
/** Company integration and leaflets. */
export const ApiV3 = createClient(settings.APIV3, { callerWins: true });
/** Company employees and their family members. */
export const B2bApi = createClient(settings.B2B, { callerWins: true });
/** Locker shipments. */
export const SlqApi = createClient(settings.SLQ_API);
/** Active coupons. */
export const SvqApi = createClient(settings.SVQ_API);
/** Pharmacy prices, subsidy, refunds. */
export const DrugstoreApi = createClient(settings.DRUGSTORE_API);
/** Pix payments at a pharmacy. */
export const SpqApi = createClient(settings.SPQ_API);
/** Orders, their prescriptions and messages, questions and answers. */
export const ScqApi = createClient(settings.SCQ_API);
/** Uploads, home information, product search. */
export const SaluApi = createClient(settings.SALU_API);
/** Club plans. */
export const ClubApi = createClient(settings.SALU_CLUBE_API, { callerWins: true });
/** Rooms of the chats about orders. */
export const ChatApi = createClient(settings.CHAT_API);
/** The marketplace's payment service: the user's cards. */
export const GatewaysApi = createClient(settings.GATEWAYS_API);

/** The card gateway, an outside service: it gets the application's key and never the user's token. */
export const IuguApi = endWithSession(
  axios.create({
    baseURL: settings.IUGU_API,
    ...reading,
    allowAbsoluteUrls: false,
    auth: { username: settings.IUGU_API_KEY, password: '' },
  }),
);

/** Photo quality. An outside service: its own key is the only header it gets, never the user's token. */
export const ClarifaiApi = axios.create({
  baseURL: settings.CLARIFAI_API,
  timeout: 15_000,
  allowAbsoluteUrls: false,
});
ClarifaiApi.interceptors.request.use(request => {
  request.headers = new AxiosHeaders({ Authorization: `Key ${settings.CLARIFAI_KEY}` });
  return request;
});
endWithSession(ClarifaiApi);

/** The log of locker doors, kept by their operator. An outside service, which gets its own key. */
export const LockerLogApi = endWithSession(
  axios.create({
    baseURL: settings.LOOP_BOX_API,
    ...reading,
    allowAbsoluteUrls: false,
    headers: { Authorization: `Bearer ${settings.LOOP_BOX_AUTHORIZATION}` },
  }),
);

/** Addresses and places, an outside service: it never gets the user's access token. */
export const placesClient = endWithSession(axios.create({ baseURL: settings.GOOGLE_PLACES_API, ...reading }));
