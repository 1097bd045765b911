/*
 * Checks that the requests of one application start are sent early at the next, and that an early
 * response reaches only a matching caller. The tests look at what the local services received: a
 * used early response adds no request, an unused one leaves a second. Before each test a whole
 * earlier start is played through, which leaves one remembered address.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import { ApiV2, MainApi, reading, sendStartRequests } from './clients';
import { endStart, forgetStart } from './startRequests';
import { logout } from './userData';

const services = localServices();
const signIn = (token: string) => setItem('@Saluvia: access_token', token);
const askBalance = (store: number) => MainApi.get('/partner/store-info', { params: { is: store, iu: 101 } });
const received = () => services.current.requests.map(({ path }) => path);
const untilReceived = (count: number) => waitFor(() => expect(received()).toHaveLength(count));

/** The last start requested the balance at store 501; the next start has just begun. */
beforeEach(async () => {
  await AsyncStorage.clear();
  // Early responses and recorded addresses live in module memory, which clearing the storage
  // doesn't touch.
  forgetStart();
  await signIn('ana');
  await askBalance(501);
  await endStart();
  // `endStart` switches recording off; this switches it on again, as a new launch would.
  forgetStart();
  services.current.reset();
});

test('a request of the last start is sent before any caller needs it, and its response is used once', async () => {
  await sendStartRequests();
  await untilReceived(1);
  const { data } = await askBalance(501);
  expect(data.dd[0].id).toBe(501);
  expect(received()).toHaveLength(1);
  await askBalance(501);
  expect(received()).toHaveLength(2);
});

// Another store changes the address and another user the token, so the lookup misses. The last two
// cases repeat both exactly; there only dropping the early response can force a second request.
test.each<[string, () => Promise<unknown>]>([
  ['another store', () => askBalance(502)],
  ['another user', () => signIn('rui').then(() => askBalance(501))],
  [
    'the same user after signing out',
    () =>
      logout()
        .then(() => signIn('ana'))
        .then(() => askBalance(501)),
  ],
  ['the same user after a change', () => ApiV2.post('/users/phone', {}).then(() => askBalance(501))],
])('the early response isn’t used for %s', async (_, ask) => {
  await sendStartRequests();
  await untilReceived(1);
  await ask();
  expect(received().filter(path => path === '/partner/store-info')).toHaveLength(2);
});

test('after an early request has failed, the caller’s own request is sent', async () => {
  // With `times: 1` the fault hits the early request alone, so the caller's own can succeed.
  services.current.addFault({ service: 'api', path: 'partner/store-info', times: 1 });
  await sendStartRequests();
  await untilReceived(1);
  // Once this later request is answered, the early one has failed.
  await MainApi.post('/device/welcome', {}, reading);
  const { data } = await askBalance(501);
  expect(data.dd[0].id).toBe(501);
});

test('signing out leaves nothing to send at the next start', async () => {
  await logout();
  await signIn('rui');
  await sendStartRequests();
  // Gives a wrongly repeated request the chance to arrive before the list is compared.
  await MainApi.get('/userv2/modal-alert-info');
  expect(received()).toEqual(['/userv2/modal-alert-info']);
});
