/*
 * Checks what the HTTP clients really send, and what callers get back, against local services that
 * record each request. Most tests store a token or add a fault, call a client or a function built
 * on it, and then compare the last recorded request or the error. Storage is shared by the tests
 * and therefore emptied before each. One test reads the Android source instead, because its time
 * limit must agree with the timeouts here.
 */
import { readFileSync } from 'node:fs';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { removeItem, setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import { ApiV2, changing, DrugstoreApi, MainApi, reading } from './clients';
import { ErrorHandling, replaceQuotes } from './errorReport';
import { reportMissingProduct } from './productReports';
import { deleteViewedProduct, saveFavorite } from './savedProducts';
import { saveAcceptTerm } from './terms';

const services = localServices();
const lastRequest = () => services.current.requests.at(-1);
/**
 * Waits for a request that may still be on its way when its function returns. The count is exact,
 * so an additional request fails the check too.
 */
const untilRequests = (count: number) => waitFor(() => expect(services.current.requests).toHaveLength(count));

beforeEach(() => AsyncStorage.clear());

test('each request carries the token stored at that moment, bare', async () => {
  await setItem('@Saluvia: access_token', 'first');
  await MainApi.get('/userv2/modal-alert-info');
  expect(lastRequest()).toMatchObject({ path: '/userv2/modal-alert-info', authorization: 'first' });

  await setItem('@Saluvia: access_token', 'second');
  await MainApi.get('userv2/modal-alert-info');
  expect(lastRequest()).toMatchObject({ path: '/userv2/modal-alert-info', authorization: 'second' });

  await removeItem('@Saluvia: access_token');
  // With no token stored, this client removes even the caller's header, so nothing is sent.
  await MainApi.get('userv2/modal-alert-info', { headers: { Authorization: 'mine' } });
  expect(lastRequest()?.authorization).toBeNull();
});

test("the caller's own Authorization wins on the newer services only", async () => {
  await setItem('@Saluvia: access_token', 'stored');
  for (const [client, service, sent] of [
    [ApiV2, 'apiv2', 'mine'],
    [MainApi, 'api', 'stored'],
    [DrugstoreApi, 'drugstore', 'stored'],
  ] as const) {
    services.current.addFault({ service, path: 'anything', body: {} });
    // The header is written in lower case on purpose of the check: axios finds it under any case.
    await client.get('/anything', { headers: { authorization: 'mine' } });
    expect(lastRequest()?.authorization).toBe(sent);
  }
});

test('a refusal reaches the caller with its reply', async () => {
  services.current.addFault({
    service: 'apiv2',
    path: 'coupons',
    status: 400,
    body: { message: { description: 'Cupom inválido' } },
  });
  await expect(ApiV2.post('/coupons', {})).rejects.toMatchObject({
    response: { status: 400, data: { message: { description: 'Cupom inválido' } } },
  });
});

test('requests that are safe to repeat time out early', async () => {
  const usual = reading.timeout;
  // Works because the timeout is read from this shared object at each request. A request sent with
  // `changing` would wait out the 1000 ms and get its answer instead of this error.
  reading.timeout = 100;
  const slow = { delayMs: 1000 };
  services.current.addFault({ service: 'apiv2', path: 'users/product-not-found', ...slow });
  services.current.addFault({ service: 'apiv2', path: 'favorites', ...slow });
  services.current.addFault({ service: 'api', path: 'historico/excluir', ...slow });
  const sent = [reportMissingProduct('Chá'), saveFavorite(1001, true, {}), deleteViewedProduct(1)];
  await Promise.all(sent.map(each => expect(each).rejects.toMatchObject({ code: 'ECONNABORTED' })));
  reading.timeout = usual;
});

test('Android’s automatic repetition covers requests that only read, and never a payment', () => {
  const code = readFileSync('modules/guards/android/src/main/java/br/com/saluvia/guards/SendOnce.kt', 'utf8');
  // Turns the seconds in the Kotlin code into milliseconds. If the pattern no longer matches, the
  // result is NaN and both comparisons fail. With timeouts of 30,000 and 90,000, it accepts 30 to
  // 89 seconds.
  const longestRepeated = Number(code.match(/SECONDS\.toNanos\((\d+)\)/)?.[1]) * 1000;
  expect(reading.timeout).toBeLessThanOrEqual(longestRepeated);
  expect(changing.timeout).toBeGreaterThan(longestRepeated);
});

test('an answer to a term is sent with the term’s id', async () => {
  await setItem('@Saluvia: user_id', '101');
  await saveAcceptTerm('allow_share_personal_id', false);
  await untilRequests(1);
  expect(lastRequest()).toMatchObject({
    path: '/users/accept-term',
    body: { user_id: '101', term_id: 5, st_accept: 0 },
  });
});

test('an error report takes only the texts of a failure, never its request', async () => {
  services.current.addFault({ service: 'api', path: 'pay' });
  // An axios error keeps the request's body in its `config`, so this failure carries the card
  // number that the report must leave out.
  const failure = await MainApi.post('/pay', { card: '4111111111111111' }).catch(error => error);
  await ErrorHandling("Erro d'água d'or", failure, failure);
  // The payment is the first request, the report the second.
  await untilRequests(2);

  const body = lastRequest()?.body as Record<string, unknown>;
  expect(JSON.stringify(body)).not.toContain('4111');
  // Only the first apostrophe is dropped. The user's id and name are null because storage was
  // emptied.
  expect(body).toMatchObject({
    errorName: "Erro dágua d'or",
    message: failure.message,
    userId: null,
    userName: null,
    platform: 'android',
  });
  expect([replaceQuotes(null), replaceQuotes(''), replaceQuotes(12)]).toEqual([null, '', '12']);
});
