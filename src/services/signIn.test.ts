/*
 * Signs in against local services and checks what is left behind: the stored token and user id,
 * the alerts and the number of login requests. The later group signs in one user first, since a
 * failed or declined second sign-in must leave that session as it was.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { digest as digestOf } from '../../sandbox/credentials';
import { seedPassword } from '../../sandbox/data/accounts';
import { showAlert } from '../platform/alert';
import { getItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import { MainApi } from './clients';
import { federatedGrant, login, passwordDigest, passwordGrant, requestToken, startSession } from './signIn';
import { getUserDataFromServer } from './userData';

jest.mock('../platform/alert');

const services = localServices();
const digest = digestOf(seedPassword);
const userId = () => getItem('@Saluvia: user_id');
const sentLogins = () => services.current.requests.filter(({ path }) => path === '/login');

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

// 'ç' and 'ã' take two bytes each in UTF-8, so a digest over one byte per character would differ.
test('digests the salted password over its UTF-8 bytes, as the services do', () => {
  expect(passwordDigest('coração')).toBe(digestOf('coração'));
  expect(passwordDigest('coração')).toMatch(/^[0-9A-F]{32}$/);
});

test('sends a password as JSON and an identity as a form, each with its fields in order', async () => {
  const sent: unknown[] = [];
  const usual = MainApi.defaults.adapter;
  // An adapter gets the body after Axios has serialised it, so this records the exact text and
  // sends nothing.
  MainApi.defaults.adapter = async config => {
    sent.push(config.data);
    return { data: {}, status: 200, statusText: '', headers: {}, config };
  };
  try {
    await requestToken(passwordGrant(' ana@exemplo.com', 'ABC'));
    // The '+' must become %2B, since a plain one means a space in a form.
    await requestToken(
      await federatedGrant({ user_id: 'ana+1@exemplo.com', token: '{"a":1}', federated_issuer: 'apple' }),
    );
  } finally {
    MainApi.defaults.adapter = usual;
  }
  const client = { client_id: 'saluvia-app', client_secret: '00000' };
  expect(sent).toEqual([
    JSON.stringify({ grant_type: 'password', ...client, username: ' ana@exemplo.com', password: 'ABC' }),
    'grant_type=federated&client_id=saluvia-app&client_secret=00000&user_id=ana%2B1%40exemplo.com' +
      '&token=%7B%22a%22%3A1%7D&federated_issuer=apple&device_id=',
  ]);
});

// A token decides: with one, the sign-in succeeds and an `errorMessage` causes no alert. A message
// alone gives false and one alert; with neither, the promise rejects without an alert.
test.each([
  [{ access_token: 'a.b.c' }, true, 'a.b.c', 0],
  [{ access_token: 'a.b.c', errorMessage: 'Aviso' }, true, 'a.b.c', 0],
  [{ errorMessage: 'Senha inválida' }, false, null, 1],
  [{}, 'a failure', null, 0],
  ['<html></html>', 'a failure', null, 0],
])('the reply %j to a sign-in means %s', async (body, outcome, token, alerts) => {
  services.current.addFault({ service: 'api', path: 'login', body });
  const session = startSession(passwordGrant('ana@exemplo.com', digest));
  expect(await session.catch(() => 'a failure')).toBe(outcome);
  expect(await getItem('@Saluvia: access_token')).toBe(token);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});

describe('with a user signed in, another sign-in by digest', () => {
  // This sign-in is the first request in the counts below, so 1 means that the second attempt sent
  // none.
  beforeEach(async () => {
    await login('empresa@saluvia.test', digest);
    expect(await userId()).toBe('101');
  });

  test.each([
    ['without an e-mail', 'empresa', digest, 1],
    ['with an invalid digest', 'publico@saluvia.test', 'x', 1],
    ['that the server refuses', 'empresa@saluvia.test', '0'.repeat(32), 2],
  ])('%s leaves the user signed in', async (_, username, handedOver, requests) => {
    await login(username, handedOver);
    expect(showAlert).toHaveBeenCalledWith('Saluvia', 'Ocorreu um erro ao fazer o login');
    expect(sentLogins()).toHaveLength(requests);
    // Loading the user again checks the session with the services, beyond the id that was stored.
    await getUserDataFromServer();
    expect(await userId()).toBe('101');
  });

  test.each([
    ['Cancelar', '101', 1],
    ['Entrar', '104', 2],
  ])('for another user asks first: after "%s", user %s is signed in', async (answer, id, requests) => {
    // Presses the named button as soon as the dialog is shown. "Cancelar" leaves the count at 1:
    // the question comes before the request.
    jest
      .mocked(showAlert)
      .mockImplementationOnce((_title, _message, buttons) =>
        buttons?.find(({ text }) => text === answer)?.onPress?.(),
      );
    await login('publico@saluvia.test', digest);
    expect(await userId()).toBe(id);
    expect(sentLogins()).toHaveLength(requests);
  });
});
