/*
 * Tests the path of an action from its text to its effect: `navigateFeed` splits it, tracks it and
 * runs the operation, and the tests look at the navigation, opened addresses, alerts or stored
 * values that result. The store is the real one and is shared by all tests, while navigation,
 * alerts, opening of addresses, tracking and sign-in are mocks. Products and orders also depend on
 * pharmacy sections, so their tests first choose a place and wait for the store to fill.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { showAlert } from '../../../platform/alert';
import { getItem, removeItem } from '../../../platform/keyValueStore';
import { openAddress } from '../../../platform/openAddress';
import { login } from '../../../services/signIn';
import { tracker } from '../../../services/tracking';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as LocationActions } from '../../../store/location';
import { Creators as PlaceActions } from '../../../store/persistedCart';
import { Creators as UserActions } from '../../../store/user';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import { useFeedActions } from './useFeedActions';

/**
 * Jest lifts `jest.mock` above the imports and lets a factory refer to outer variables whose names
 * start with `mock`. The object is read when the hook is called, by which time it has its value.
 */
const mockNavigation = { navigate: jest.fn() };
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));
jest.mock('../../../platform/alert');
jest.mock('../../../platform/openAddress');
jest.mock('../../../services/tracking');
jest.mock('../../../services/signIn');

const services = localServices();
const { navigate } = mockNavigation;
/**
 * Choosing this place makes the store load its sections; before that the list is empty and
 * products and orders have to wait.
 */
const place = { address_id: 3001, uf: 'SP', lat: -23.5535, lng: -46.6546, pid: 1 };
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const setLoading = jest.fn();

/**
 * Each call mounts a new hook with its own queue of waiting actions. A test that must see a queued
 * action run later keeps the result of a single call.
 */
const open = () => renderHook(() => useFeedActions(setLoading), { wrapper }).result;
/**
 * The async `act` waits for the whole action. Without `source` the default 'push' applies, which
 * counts as not coming from a link.
 */
const route = async (action: string, source?: string) => {
  const { current } = open();
  await act(() => current.navigateFeed({ action }, 0, source));
};

// Clearing the mocks empties their calls, but the store keeps its state between tests, so place,
// sections, user and location are set anew. The club rows need `st_saluclube: 1`, and the address
// templates need this id and location.
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(PlaceActions.reset());
  store.dispatch(CartActions.setSections([]));
  store.dispatch(UserActions.setUser({ id: 101, ic: 10, uf: 'SP', st_saluclube: 1 }));
  store.dispatch(LocationActions.onSuccessUserLocation({ lat: -23.5, lng: -46.6 }));
});

// `screen` gathers the rest of a row, which must equal the arguments of the single navigation. The
// purchase id stays the text '7001' because it is cut from the action, while the chat's id is the
// number 7001 because it comes from JSON.
test.each([
  ['exam', 'Exams'],
  ['appointments', 'MySettings'],
  ['help', 'FAQ'],
  ['payments', 'MyCards', { at_menu: true }],
  ['mysaluclub', 'SaluClubMain', { screen: 'SaluClubSignedPlans' }],
  [
    'op_request;7001',
    'Orders',
    { screen: 'UserDrugstorsStatus', params: { purchaseId: '7001' }, initial: false },
  ],
  ['sponsor_7_Alfa', 'Search', { screen: 'UserMyDrugsItems' }],
  [
    'op_chat_request={"pedidoId":7001}',
    'Orders',
    { screen: 'Chat', params: { pedidoId: 7001 }, initial: false },
  ],
])('%s opens %s', async (action, ...screen) => {
  await route(action);
  expect(navigate.mock.calls).toEqual([screen]);
});

// Four ways to open nothing: an unknown operation, a name that exists on each object's prototype
// but isn't an own key of the table, JSON that fails to parse and is caught, and an invitation for
// a user without `preB2B`.
test.each(['op_communitycomment;5', 'constructor', 'op_chat_request={', 'mgm;ABC123'])(
  '%s opens nothing',
  async action => {
    await route(action);
    expect(navigate).not.toHaveBeenCalled();
  },
);

test('the club opens only for users who can join it', async () => {
  store.dispatch(UserActions.setUser({ id: 101, ic: 10, uf: 'SP', st_saluclube: 0 }));
  await route('saluclub');
  await route('mysaluclub');
  expect(navigate).not.toHaveBeenCalled();
  // Tracking comes before the operation runs, so actions that the club condition stops are counted
  // too.
  expect(tracker).toHaveBeenCalledTimes(2);
});

test('the family opens for everybody but dependents, who could remove each other there', async () => {
  await route('dependents');
  expect(navigate.mock.calls).toEqual([['MyDependents']]);
  store.dispatch(UserActions.setUser({ id: 101, ic: 10, uf: 'SP', st_dependent: 1 }));
  await route('dependents');
  // The count is still 1 from the first call, so the dependent's attempt added nothing.
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('tracks where an action came from; values in the action replace the default ones', async () => {
  await route('coupons;utmSource;mail;utmCampaign;june', 'salu_link');
  await route('coupons;utmMedium;sms;eventType;tap');
  // A known name takes the token after it as its value: 'utmSource' is followed by 'mail'. The
  // source fills `utmMedium` unless the action names one, as 'sms' does in the second call.
  // `toEqual` ignores undefined properties, so the missing campaign values needn't be listed.
  expect(jest.mocked(tracker).mock.calls).toEqual([
    [
      'external_source_opened',
      {},
      { utmSource: 'mail', utmMedium: 'salu_link', utmCampaign: 'june' },
      'action',
    ],
    ['external_source_opened', {}, { utmMedium: 'sms' }, 'tap'],
  ]);
});

describe('addresses', () => {
  // From a push message the placeholders are filled with user 101 and the location -23.5,-46.6.
  // From a link the same text is opened unfilled, and addresses other than web pages are dropped.
  const template = 'https://mapa.test/?u=[user_id]&p=[lat],[lng]';
  test.each([
    ['push', template, 'https://mapa.test/?u=101&p=-23.5,-46.6'],
    ['push', 'whatsapp://send?phone=5511900000000', 'whatsapp://send?phone=5511900000000'],
    ['salu_link', template, template],
    ['salu_link', 'https:mapa.test', 'https://mapa.test'],
    ['salu_link', 'whatsapp:send', undefined],
    ['salu_link', 'tel:190', undefined],
  ])('from %s, %s opens %s outside', async (source, address, opened) => {
    // The action is split at each semicolon and the operation takes the first argument, so the
    // addresses in the table contain none.
    await route(`op_url_link;${address}`, source);
    expect(jest.mocked(openAddress).mock.calls).toEqual(opened ? [[opened]] : []);
  });

  test.each([
    ['https:saluvia.test', 'https://saluvia.test'],
    ['http://saluvia.test/a?b=1', 'http://saluvia.test/a?b=1'],
    ['javascript:alert(1)', undefined],
    ['file:///etc/hosts', undefined],
    ['https:', undefined],
  ])(
    '%s opens %s inside the application, or in the browser if it comes from a link',
    async (address, url) => {
      await route(`op_url;${address}`);
      expect(navigate.mock.calls).toEqual(url ? [['Feeds', { url }]] : []);
      await route(`op_url;${address}`, 'salu_link');
      // Checked after both calls, so a single entry also shows that the first one, without a link,
      // didn't use the browser.
      expect(jest.mocked(openAddress).mock.calls).toEqual(url ? [[url]] : []);
      expect(navigate).toHaveBeenCalledTimes(url ? 1 : 0);
    },
  );
});

test('a link signs the user in only if it has e-mail and digest, and shows the loading view', async () => {
  await route('login;ana@exemplo.com', 'salu_link');
  expect(login).not.toHaveBeenCalled();
  await route('login;ana@exemplo.com;ABC', 'salu_link');
  expect(login).toHaveBeenCalledWith('ana@exemplo.com', 'ABC');
  // One pair of calls for two attempts: the one without a digest returns before the loading view
  // is switched on.
  expect(setLoading.mock.calls).toEqual([[true], [false]]);
});

test('a product opens once the sections of the place have loaded, and only once', async () => {
  const { current } = open();
  // No sections are loaded yet, so the call stores the product in the queue and ends. '1001_4' is
  // split into the id 1001 and the request type 4.
  await act(() => current.navigateFeed({ action: 'op_medicine_section;1001_4' }, 1, 'salu_link'));
  expect(navigate).not.toHaveBeenCalled();

  act(() => void store.dispatch(PlaceActions.setDelivery(place)));
  await until(() => navigate.mock.calls.length > 0);
  // The product must come from the partner of the section with type 4, not simply from the first
  // section.
  const section = store.getState().cart.sections.find(({ request_type_id }) => request_type_id === 4);
  const medicine = [expect.objectContaining({ id: 1001, partner_id: section?.partner_id })];
  expect(navigate.mock.calls).toEqual([
    [
      'Search',
      {
        screen: 'Description',
        params: { medicine: expect.arrayContaining(medicine), request_type_id: 4 },
        initial: false,
      },
    ],
  ]);

  const { sections } = store.getState().cart;
  // Another address brings a new array of sections, which runs the waiting effect again. The queue
  // was emptied before the product opened, so the count stays at 1.
  act(() => void store.dispatch(PlaceActions.setDelivery({ ...place, address_id: 3002 })));
  await until(() => store.getState().cart.sections !== sections);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('buying an order again selects the section of its request type', async () => {
  store.dispatch(PlaceActions.setDelivery(place));
  await until(() => store.getState().cart.sections.length > 0);
  await route('order_again_section;7001_4');
  const { sections, sectionIndex } = store.getState().cart;
  // Repeating the order moves the cart's index to the section of type 4 before the cart opens.
  expect(sections[sectionIndex].request_type_id).toBe(4);
  expect(navigate).toHaveBeenCalledWith('Cart', { orderNow: 7001 });
});

test('a product that cannot be loaded opens nothing', async () => {
  store.dispatch(PlaceActions.setDelivery(place));
  // Without this wait the product would just be queued, and the test would pass without sending
  // the request that has to fail.
  await until(() => store.getState().cart.sections.length > 0);
  services.current.addFault({
    service: 'api',
    path: 'medicamento/listarapresentacoesmedicamentosidsaluvia',
    status: 500,
  });
  await route('op_medicine;1001');
  expect(navigate).not.toHaveBeenCalled();
});

test('an invitation stores its code, and a purchase link its store', async () => {
  await route('mgm;ABC123');
  await route('purchase;601');
  expect([await getItem('@Saluvia: MGM'), await getItem('@Saluvia: id_store')]).toEqual(['ABC123', '601']);
  // Removed first, so that the null below shows that a purchase link without a store writes
  // nothing.
  await removeItem('@Saluvia: id_store');
  await route('purchase');
  expect(await getItem('@Saluvia: id_store')).toBeNull();
});

test('a push message about a medicine asks whether the user has taken it', async () => {
  const { current } = open();
  const dose = { medicine_id: 5, medicine_name: 'Losartana', date_use: '2026-3-9', hour_use: '8:0:00' };
  // There is no `action`, appointment or exam here, so the medicine's name decides the branch.
  await act(() => current.navigateFeed({ ...dose, continuous: '0' }));
  const title = 'Hora de tomar medicamento!';
  expect(showAlert).toHaveBeenCalledWith(title, 'Você já tomou o Losartana?', expect.any(Array));
});
