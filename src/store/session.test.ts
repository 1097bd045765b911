/*
 * Tests how a user's session starts, is refreshed and ends, with a store on AsyncStorage and local
 * services whose answers a test can change. Each test begins with empty storage and a new store
 * connected to the services. Most tests sign in, refresh the user and then compare the store, the
 * stored keys or the requests. A fault has to be added before the request that it is meant for.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { accessToken } from '../../sandbox/credentials';
import { showAlert } from '../platform/alert';
import * as storage from '../platform/keyValueStore';
import { likePrice } from '../services/priceCommunity';
import { saveAccessToken } from '../services/signIn';
import { connectStore, SIGNED_OUT } from '../services/storeLink';
import { getUserData, getUserDataFromServer, logout, tellSessionOver } from '../services/userData';
import { localServices } from '../testing/localServices';
import { until } from '../testing/until';
import { Creators as CartActions } from './cart';
import { createStore } from './createStore';
import { Creators as DeliveryActions } from './persistedCart';
import { Creators as SearchActions } from './promotionsSearch';
import { Creators as RefundActions } from './refund';

// With the alert mocked, the last test can count the messages and press their button itself.
jest.mock('../platform/alert');

const services = localServices();
/**
 * Replaced before each test, so read it inside a test and don't keep a reference to an earlier
 * one.
 */
let store: ReturnType<typeof createStore>['store'];

/**
 * Writes just the token. It skips `saveAccessToken`, which would also remove the data of a former
 * user.
 */
const signIn = (id: number) => storage.setItem('@Saluvia: access_token', accessToken({ id }));
/**
 * Returns the service's own record rather than a copy, so a test can change what the server will
 * answer. An unknown id throws at once instead of failing later in an unclear way.
 */
const recordOf = (id: number) => {
  const account = services.current.state.accounts.find(({ record }) => record.id === id);
  if (!account) throw new Error(`No account ${id}`);
  return account.record;
};

beforeEach(async () => {
  await AsyncStorage.clear();
  store = createStore(AsyncStorage).store;
  connectStore(store);
});

test('refreshing the user fills the store and the stored keys, and removes keys without a value', async () => {
  // A text that is easy to find: the last check searches the whole state for it, to show that this
  // field doesn't get into the store.
  recordOf(101).ps = 'DIGEST';
  // 0 counts as no value here, so the refresh has to remove the key that is stored as "1" below.
  recordOf(101).st_dependent = 0;
  await storage.setItem('@Saluvia: user_st_dependent', '1');
  await signIn(101);

  const reply = await getUserDataFromServer();

  expect(reply?.dd?.[0]).toMatchObject({ id: 101 });
  expect(store.getState().user).toMatchObject({ id: 101, nm: 'Helena Duarte Moreira', ic: 10 });
  expect(await storage.getItem('@Saluvia: user_id')).toBe('101');
  expect(await storage.getItem('@Saluvia: user_company')).toBe('10');
  expect(await storage.getItem('@Saluvia: user_st_dependent')).toBeNull();
  expect(JSON.stringify(store.getState())).not.toContain('DIGEST');
});

test('refreshing the user without a token, or with a failing server, changes nothing', async () => {
  jest.spyOn(console, 'log').mockReturnValueOnce();
  expect(await getUserDataFromServer()).toEqual({});
  expect(await getUserData()).toBeUndefined();
  // Without a token, no request leaves at all.
  expect(services.current.requests).toEqual([]);

  await signIn(101);
  await getUserDataFromServer();
  // Added after a good refresh, so that there is a user whom the failure could wrongly remove.
  services.current.addFault({ service: 'api', path: 'usuario/getuser', status: 500 });
  expect(await getUserDataFromServer()).toEqual({});
  expect(store.getState().user.id).toBe(101);
});

test('a user without a CPF stays signed in; a user whom the server does not know is signed out', async () => {
  recordOf(101).cp = '';
  await signIn(101);
  await getUserDataFromServer();
  expect(store.getState().user.id).toBe(101);

  await signIn(999);
  await getUserDataFromServer();
  // Id 0 is what the user slice holds while nobody is signed in.
  expect(store.getState().user.id).toBe(0);
});

// The cases are an empty object, a refusal by the service, a page that isn't JSON, and a success
// whose user has no fields. None of them says that the user is unknown, so the reply is `{}` and
// user 101 stays.
test.each([
  ['nothing', {}],
  ['a refusal', { st: 1, ms: 'Tente mais tarde', dd: null }],
  ["a hotel's page", '<html>Bem-vindo ao Wi-Fi</html>'],
  ['no readable user', { st: 0, dd: [{}] }],
])('a response with %s does not sign the user out', async (_, body) => {
  jest.spyOn(console, 'log').mockReturnValueOnce();
  await signIn(101);
  await getUserDataFromServer();
  services.current.addFault({ service: 'api', path: 'usuario/getuser', body });
  expect(await getUserDataFromServer()).toEqual({});
  expect(store.getState().user.id).toBe(101);
});

test('signing in again as the same user keeps the data; signing in as another user removes them', async () => {
  const place = { address_id: 3, lat: 1, lng: 1 };
  await signIn(101);
  await getUserDataFromServer();
  store.dispatch(DeliveryActions.setDelivery(place));
  // The same id, 101, so the delivery place stays even though the token is saved anew.
  await saveAccessToken(accessToken({ id: 101 }));
  expect(store.getState().persistedCart.delivery).toEqual(place);
  // Another id, so the place and the stored name go. The new token must survive that removal,
  // which the last check shows.
  await saveAccessToken(accessToken({ id: 104 }));
  expect(store.getState().persistedCart.delivery).toBeNull();
  expect(await storage.getItem('@Saluvia: user_name')).toBeNull();
  expect(await storage.getItem('@Saluvia: access_token')).toBe(accessToken({ id: 104 }));
});

test('a late response about the former user does not replace the user who has signed in since', async () => {
  await signIn(101);
  // `times: 1` delays the first answer alone, so the answer about user 104 can overtake the one
  // about user 101.
  services.current.addFault({ service: 'api', path: 'usuario/getuser', delayMs: 60, times: 1 });
  getUserDataFromServer();
  // Without this wait, the token could change before the first request has left, and there would
  // be no late answer to test.
  await waitFor(() =>
    expect(services.current.requests).toContainEqual(expect.objectContaining({ path: '/usuario/getuser' })),
  );
  await saveAccessToken(accessToken({ id: 104 }));
  await getUserDataFromServer();
  // Lets the delayed answer arrive before the checks; otherwise they could pass too early.
  await services.current.settled();
  expect(store.getState().user.id).toBe(104);
  expect(await storage.getItem('@Saluvia: user_id')).toBe('104');
});

test('a logout removes all data of the user from the store and the storage', async () => {
  await signIn(101);
  await getUserDataFromServer();
  // This key and the next one don't belong to the user: the check below expects both to survive
  // the logout.
  await storage.setItem('@Saluvia: url', 'digest of the last link');
  await storage.setItem('last_id_medicine', '7');
  // `as never` lets an incomplete object pass the type check; the test needs no more of the card
  // than something to remove.
  const card = { id: 'card-1' } as never;
  store.dispatch(DeliveryActions.setCard(card));
  store.dispatch(DeliveryActions.setDeliveryPayment(card));
  store.dispatch(DeliveryActions.setDelivery({ id: 3, lat: 1, lng: 1 } as never));
  store.dispatch(CartActions.setCpfPermissions(true));
  store.dispatch(SearchActions.setStore(8));
  store.dispatch(RefundActions.setRefundPeople([{ employee_id: 7001, user_name: 'Helena Duarte Moreira' }]));
  // The response to this request arrives after the logout.
  services.current.addFault({ service: 'drugstore', path: 'store/refund-request-persons', delayMs: 60 });
  store.dispatch(RefundActions.fetchRefundPeople());
  await waitFor(() =>
    expect(services.current.requests).toContainEqual(
      expect.objectContaining({ path: '/store/refund-request-persons' }),
    ),
  );

  await logout();
  await services.current.settled();

  // The key "saluvia" is left out of the comparison. The rest is sorted, because the order of the
  // stored keys doesn't matter.
  const keys = (await storage.getAllKeys()).filter(key => key !== 'saluvia');
  expect([...keys].sort()).toEqual(['@Saluvia: url', 'last_id_medicine']);
  const { persistedCart, cart, user, promotionsSearch } = store.getState();
  expect(persistedCart).toMatchObject({ my_card: null, my_delivery_payment: null, delivery: null });
  expect(cart).toMatchObject({ cart: [], cpfPermissions: false });
  // `toEqual` compares the whole slice, so a field added to the signed-out user has to be added
  // here as well.
  expect(user).toEqual({ id: 0, ic: 0, uf: '', birthDate: '', created: false });
  expect(promotionsSearch.store).toBe('');
  // Searching the state as text finds the name in whichever slice it was left, including `refund`,
  // whose delayed answer comes after the logout.
  expect(JSON.stringify(store.getState())).not.toContain('Helena');
});

test('a response about the user that arrives after the logout is ignored', async () => {
  await signIn(101);
  services.current.addFault({ service: 'api', path: 'usuario/getuser', delayMs: 60, times: 1 });
  getUserDataFromServer();
  // The logout has to come after the request has left and before its answer, 60 ms later.
  await until(() => services.current.requests.some(({ path }) => path === '/usuario/getuser'));
  await logout();
  await signIn(104);
  await getUserDataFromServer();
  await services.current.settled();

  expect(store.getState().user.id).toBe(104);
  expect(await storage.getItem('@Saluvia: user_name')).toBe('Marina Campos Rocha');
});

test('a request that is still reading its user id at the logout is not sent', async () => {
  await signIn(101);
  await getUserDataFromServer();
  // Not awaited, so that the logout starts while the call is still reading the user id. The empty
  // `catch` keeps its rejection from counting as unhandled.
  likePrice(5).catch(() => undefined);
  await logout();
  await signIn(104);
  await services.current.settled();
  expect(services.current.requests.map(({ path }) => path)).not.toContain('/comunidade/curtir-preco');
});

test('when the storage fails to remove all keys at once, they are removed one by one', async () => {
  jest.spyOn(console, 'log').mockReturnValueOnce();
  await signIn(101);
  await getUserDataFromServer();
  // Just one bulk removal fails, which forces the way that removes key by key.
  jest.mocked(AsyncStorage.multiRemove).mockRejectedValueOnce(new Error('disk full'));
  await logout();
  expect(await storage.getItem('@Saluvia: access_token')).toBeNull();
  expect(await storage.getItem('@Saluvia: user_name')).toBeNull();
});

// From 1 to 4 March is exactly 3 days, so a limit of 3 still holds, and one second more ends the
// session. The third case has the same times with a space instead of the "T". A limit of 0 lets a
// session of a whole year go on, and an unreadable start doesn't end one.
test.each([
  ['2027-03-01T00:00:00', '2027-03-04T00:00:00', 3, true],
  ['2027-03-01T00:00:00', '2027-03-04T00:00:01', 3, false],
  ['2027-03-01 00:00:00', '2027-03-04 00:00:01', 3, false],
  ['2027-03-01T00:00:00', '2028-03-01T00:00:00', 0, true],
  ['no date', '2027-03-04T00:00:00', 3, true],
])(
  'a session started at %s, checked at %s with a limit of %i days, continues: %s',
  async (start, now, days, goesOn) => {
    const user = { ...recordOf(101), nu_days_user_session_duration: days };
    // Each answer serves one request: the first refresh gets the start of the session, the second
    // the time to compare with it.
    const answer = (date_time_server: string) =>
      services.current.addFault({
        service: 'api',
        path: 'usuario/getuser',
        times: 1,
        body: { st: 0, dd: [{ ...user, date_time_server }] },
      });
    await signIn(101);
    answer(start);
    await getUserDataFromServer();
    answer(now);
    const reply = await getUserDataFromServer();

    // An ended session replies undefined, unlike the `{}` of a failed request.
    expect(reply !== undefined).toBe(goesOn);
    expect(store.getState().user.id).toBe(goesOn ? 101 : 0);
  },
);

test('a session that the service has ended ends while the storage is full, too', async () => {
  await signIn(101);
  await getUserDataFromServer();
  await storage.setItem('@Saluvia: date_time_server', '2020-01-01T00:00:00');
  // Set after the lines that need to write, because each `setItem` rejects from here until
  // `mockRestore`.
  const full = jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('QuotaExceededError'));
  await getUserDataFromServer();
  full.mockRestore();
  expect(store.getState().user.id).toBe(0);
});

test('a session that the service has ended is told until it is read, and a sign-out by the user never', async () => {
  // Removes calls left by earlier tests, since the checks below count from zero.
  jest.mocked(showAlert).mockClear();
  await signIn(101);
  await getUserDataFromServer();
  await logout();
  await tellSessionOver();
  // The user's own logout leaves nothing to tell.
  expect(showAlert).not.toHaveBeenCalled();

  await signIn(101);
  await getUserDataFromServer();
  await storage.setItem('@Saluvia: date_time_server', '2020-01-01T00:00:00');
  const dispatch = jest.spyOn(store, 'dispatch');
  // Several requests find it out at once, since a phone's storage takes its time.
  const { getItem } = storage;
  // The original `getItem` is taken out first, as the replacement would otherwise call itself. The
  // 50 ms pause on the date keys lets the three refreshes overlap, so that each can find the
  // session over.
  const slow = jest.spyOn(storage, 'getItem').mockImplementation(async key => {
    const value = await getItem(key);
    if (key.includes('date_time')) await new Promise(done => setTimeout(done, 50));
    return value;
  });
  // Not awaited: one after another, the later calls would start when the session has already
  // ended.
  for (let request = 0; request < 3; request++) getUserDataFromServer();
  await until(() => store.getState().user.id === 0);
  await services.current.settled();
  slow.mockRestore();
  // However many requests notice the end, the store is told once.
  expect(dispatch.mock.calls.filter(([{ type }]) => type === SIGNED_OUT)).toHaveLength(1);

  await tellSessionOver();
  await tellSessionOver();
  // Two calls give two alerts, because showing the message doesn't count as reading it.
  expect(showAlert).toHaveBeenCalledTimes(2);
  // The third argument of the last alert holds its buttons. Pressing the first one marks the
  // message as read, so the next call adds no alert and the count stays at 2.
  jest.mocked(showAlert).mock.lastCall?.[2]?.[0].onPress?.();
  await tellSessionOver();
  expect(showAlert).toHaveBeenCalledTimes(2);
});
