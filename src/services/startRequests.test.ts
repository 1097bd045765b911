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

/** A start asked for the balance at store 501; the next one has just sent that again. */
beforeEach(async () => {
  await AsyncStorage.clear();
  forgetStart();
  await signIn('ana');
  await askBalance(501);
  await endStart();
  forgetStart();
  services.current.reset();
});

test('what the last start asked for is on its way before anybody asks, and is used once', async () => {
  await sendStartRequests();
  await untilReceived(1);
  const { data } = await askBalance(501);
  expect(data.dd[0].id).toBe(501);
  expect(received()).toHaveLength(1);
  await askBalance(501);
  expect(received()).toHaveLength(2);
});

test.each<[string, () => Promise<unknown>]>([
  ['another place', () => askBalance(502)],
  ['another user', () => signIn('rui').then(() => askBalance(501))],
  [
    'the same user after signing out',
    () =>
      logout()
        .then(() => signIn('ana'))
        .then(() => askBalance(501)),
  ],
  ['who changed something meanwhile', () => ApiV2.post('/users/phone', {}).then(() => askBalance(501))],
])('%s gets no answer that was sent for before', async (_, ask) => {
  await sendStartRequests();
  await untilReceived(1);
  await ask();
  expect(received().filter(path => path === '/partner/store-info')).toHaveLength(2);
});

test('after a failure whoever asks gets a try of their own', async () => {
  services.current.addFault({ service: 'api', path: 'partner/store-info', times: 1 });
  await sendStartRequests();
  await untilReceived(1);
  // By the time of another answer, the failure has come.
  await MainApi.post('/device/welcome', {}, reading);
  const { data } = await askBalance(501);
  expect(data.dd[0].id).toBe(501);
});

test('signing out leaves nothing to send at the next start', async () => {
  await logout();
  await signIn('rui');
  await sendStartRequests();
  await MainApi.get('/userv2/modal-alert-info');
  expect(received()).toEqual(['/userv2/modal-alert-info']);
});
