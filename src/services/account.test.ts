/*
 * Runs eraseAccount against the local services, with faults put in the way of its request. The
 * tests look at the services' own accounts and requests as well as at the promise, since an answer
 * can differ from what was really done. Every test starts from cleared storage and a new login.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { digest } from '../../sandbox/credentials';
import { seedPassword } from '../../sandbox/data/accounts';
import { removeItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import { settings } from '../utils/settings';
import { eraseAccount } from './account';
import { login } from './signIn';

const services = localServices();
/**
 * Counts what was sent, whatever the answer, so a test can show that no deletion was even tried.
 */
const deletions = () => services.current.requests.filter(({ method }) => method === 'DELETE');
const isThere = () => services.current.state.accounts.some(({ record }) => record.id === 104);

beforeEach(async () => {
  await AsyncStorage.clear();
  await login('publico@saluvia.test', digest(seedPassword));
});

test('an account is deleted, or the deletion fails', async () => {
  const deletion = { service: 'apiv2', path: 'users/104' };
  // With `times: 1` a fault is used up by one request. The three faults thus fail three calls in
  // turn, and the fourth call goes through.
  services.current.addFault({ ...deletion, times: 1 });
  await expect(eraseAccount()).rejects.toThrow();
  const refusal = { success: false, error: 'Há um pedido aberto.' };
  services.current.addFault({ ...deletion, body: refusal, times: 1 });
  await expect(eraseAccount()).rejects.toThrow('Há um pedido aberto.');
  // A network's sign-in page can answer in place of the service. Such HTML must not pass for a
  // successful deletion.
  services.current.addFault({ ...deletion, body: '<html>Entre na rede do hotel</html>', times: 1 });
  await expect(eraseAccount()).rejects.toThrow();
  expect(isThere()).toBe(true);
  await eraseAccount();
  expect(isThere()).toBe(false);
});

test('a deletion whose answer was lost counts as done', async () => {
  // The request reaches the service but its answer doesn't arrive as usual. eraseAccount must
  // still resolve, because an error would speak of an account that is already gone.
  services.current.addFault({ service: 'apiv2', path: 'users/104', late: true, times: 1 });
  await eraseAccount();
  expect(isThere()).toBe(false);
});

test('neither the account for demonstrations nor one without an id is deleted', async () => {
  const { PROTECTED_ACCOUNT_ID } = settings;
  // The setting is changed on the shared object after the imports, so eraseAccount has to read it
  // at the time of the call. It resolves quietly for this account, whereas a missing id rejects.
  settings.PROTECTED_ACCOUNT_ID = '104';
  await eraseAccount();
  settings.PROTECTED_ACCOUNT_ID = PROTECTED_ACCOUNT_ID;

  await removeItem('@Saluvia: user_id');
  await expect(eraseAccount()).rejects.toThrow();
  // Covers both halves of the test: neither call sent a DELETE.
  expect(deletions()).toEqual([]);
});
