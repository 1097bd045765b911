/*
 * Folds lists of actions through the root reducer and checks the slices that come out, without a
 * store, effects or services. Every case starts from one shared baseline, the state before any
 * real action, and applies its actions in order, so a later action sees what the earlier ones
 * left. The table states one rule for one slice per row. The tests after it compare whole slices,
 * or check which slices changed at all. The baseline is never rebuilt, so a reducer that changed
 * its state in place would spoil the cases that follow.
 */
import { SIGNED_OUT } from '../services/storeLink';
import { Creators as AppActions } from './app';
import { Creators as BalanceActions } from './balance';
import { Creators as CartActions } from './cart';
import { Creators as ChatActions } from './chat';
import { Creators as ColaborationActions } from './communityColaboration';
import { Creators as LocationActions } from './location';
import { Creators as NegotiationActions } from './negotiation';
import { Creators as PersistedCartActions } from './persistedCart';
import { Creators as PresentationActions } from './presentation';
import { Creators as SearchActions } from './promotionsSearch';
import { Creators as RefundActions } from './refund';
import { type RootState, rootReducer } from './rootReducer';
import { Creators as StoreActions } from './store';
import { Creators as UserActions } from './user';

type Action = Parameters<typeof rootReducer>[1];

/**
 * Without a state to start from, each slice falls back to its own initial state.
 */
const initial = rootReducer(undefined, { type: 'nothing' });
/**
 * `reduce` also passes the index and the list as further arguments, so a third parameter of
 * `rootReducer` would receive a number here. An empty list gives back `initial` itself.
 */
const stateAfter = (actions: Action[]) => actions.reduce(rootReducer, initial);

/**
 * The `reset` row stores this same card both as the payment and for the delivery fee, which shows
 * that `reset` goes by field and not by card.
 */
const card = { id: 'abc', data: { display_number: 'XXXX-XXXX-XXXX-1234' } };
const address = { address_id: 8, lat: -15.7, lng: -47.8 };
/**
 * The store's initial state has no `vl_refund_free`, so a 50 that is still there after a failed
 * load can only come from the settings stored before it.
 */
const store = { id: 4, nm: 'Farmácia Central', vl_refund_free: 50 };
const line = { id: 1, vl: 10, qtd: 1 };

// The slice name is checked by the compiler, but `expected` is a plain object, so a misspelled
// field in it shows up only when the row runs. In the row about a failed load of store settings,
// the first action stores id 4 over the initial state, the second sets `loading` to true, and the
// third sets the error and `loading` to false while id 4 and the empty `tx_juros` stay.
test.each<[rule: string, slice: keyof RootState, expected: object, actions: Action[]]>([
  [
    '`reset` removes payment and place, but not the card for the delivery fee',
    'persistedCart',
    { my_card: null, delivery: null, checkLab: false, my_delivery_payment: { tp_pgto: 3, item: card } },
    [
      PersistedCartActions.setCard(card),
      PersistedCartActions.setDelivery(address),
      PersistedCartActions.setCheckLab(true),
      PersistedCartActions.setDeliveryPayment({ tp_pgto: 3, item: card }),
      PersistedCartActions.reset(),
    ],
  ],
  [
    'a refreshed user keeps the fields that the new record lacks',
    'user',
    { id: 1, nm: 'Ana', st_block: 1, uf: 'DF' },
    [UserActions.setUser({ id: 1, uf: 'DF', st_block: 1 }), UserActions.setUser({ nm: 'Ana' })],
  ],
  [
    'while a new position is being read, the old one is removed',
    'location',
    { location: null, loading: true, error: '' },
    [LocationActions.onSuccessUserLocation({ lat: 1, lng: 2 }), LocationActions.getUserLocation()],
  ],
  [
    'a found position keeps the text of the previous error',
    'location',
    { location: { lat: 1, lng: 2 }, loading: false, error: 'Sem sinal' },
    [
      LocationActions.onErrorUserLocation('Sem sinal'),
      LocationActions.onSuccessUserLocation({ lat: 1, lng: 2 }),
    ],
  ],
  [
    'the settings of a new pharmacy replace all of the previous ones',
    'store',
    { ...initial.store, id: 2 },
    [StoreActions.setStoreInfo({ id: 1, vl_refund_free: 90 }), StoreActions.setStoreInfo({ id: 2 })],
  ],
  [
    'if store settings fail to load, the previous ones stay',
    'store',
    { ...store, loading: false, error: 'Network Error', tx_juros: [] },
    [
      StoreActions.setStoreInfo(store),
      StoreActions.fetchStoreInfo(),
      StoreActions.onErrorStoreInfo('Network Error'),
    ],
  ],
  [
    'if the list of people fails to load, the previous one stays',
    'refund',
    { refund_people: [{ employee_id: 1, user_name: 'Ana' }], error: 'x', loading_refund_persons: false },
    [
      RefundActions.setRefundPeople([{ employee_id: 1, user_name: 'Ana' }]),
      RefundActions.onErrorRefundPeople('x'),
    ],
  ],
  [
    'loading another changed order removes the data of the previous one',
    'negotiation',
    { info: null, list: [], store: null, cartTotal: 0, updateList: false, loading: true },
    [
      NegotiationActions.setPurchaseInfo({ store, info: {}, list: [line] }),
      NegotiationActions.updateList([line]),
      NegotiationActions.getPurchase(2),
    ],
  ],
  [
    'resetting the search keeps its filters, term and aisle names',
    'promotionsSearch',
    { store: '', noStore: false, searchTerm: 'dipirona', promotions: 1, categories: { 3: 'Bebê' } },
    [
      SearchActions.setStore(7),
      SearchActions.setNoStores(true),
      SearchActions.setSearchTerm('dipirona'),
      SearchActions.setPromotions(1),
      SearchActions.setCategories({ 3: 'Bebê' }),
      SearchActions.resetPromotions(),
    ],
  ],
  [
    'turning a filter on closes the list of aisles; removing the sponsor does not',
    'promotionsSearch',
    { promotions: 1, showsAisles: false },
    [
      SearchActions.setPromotions(1),
      SearchActions.showAisles(true),
      CartActions.setSponsor(null),
      SearchActions.setPromotions(1),
    ],
  ],
  [
    'a message without a text only marks its name as shown',
    'app',
    { openMessage: false, messages: { refund_limit_reached: true }, messageSize: '50%' },
    [AppActions.setMessage({ message: '', messageName: 'refund_limit_reached' })],
  ],
  [
    'a message opens its dialog; after clearing its name it can be shown again',
    'app',
    { openMessage: true, message: ['a', 'b'], messages: { limit: false }, messageSize: '90%' },
    [
      AppActions.setMessage({ message: ['a', 'b'], messageName: 'limit', size: '90%' }),
      AppActions.clearMessage('limit'),
    ],
  ],
  [
    'removing a like sets `loading`',
    'communityColaboration',
    { loading: true },
    [ColaborationActions.deslikeGetRequest({ idpav: 1 })],
  ],
])('%s', (_rule, slice, expected, actions) => {
  // Compares only the fields that `expected` names and lets further ones pass. Arrays must also
  // agree in length, so `list: []` does require an empty list.
  expect(stateAfter(actions)[slice]).toMatchObject(expected);
});

test('a successful response replaces the whole state of its slice', () => {
  const { presentation } = stateAfter([PresentationActions.getPresentationSuccess({ dd: [] })]);
  // Unlike the partial match of the table, `toEqual` fails on any additional field that has a
  // value.
  expect(presentation).toEqual({ data: { dd: [] }, loading: false, error: null });
});

test('resetting the user removes all fields, and the password digest is never stored', () => {
  const record = { id: 1, nm: 'Ana', ps: '5f4dcc3b' };
  expect(stateAfter([UserActions.setUser(record)]).user).not.toHaveProperty('ps');
  // `nm` has no initial value, so a reset that merely merged the initial state over the record
  // would keep 'Ana' and fail here.
  expect(stateAfter([UserActions.setUser(record), UserActions.resetUser()]).user).toEqual(initial.user);
});

test('signing out resets every slice, except for the data that belong to the phone', () => {
  // `SIGNED_OUT` has to come last, after the slices have been filled. `location` and `app` are set
  // apart because each keeps something.
  const { location, app, ...others } = stateAfter([
    LocationActions.onSuccessUserLocation({ lat: 1, lng: 2 }),
    AppActions.setAppOpened(true),
    AppActions.setHomeInfo({ header: {}, config: {} } as never),
    StoreActions.setStoreInfo(store),
    RefundActions.setRefundPeople([{ employee_id: 1, user_name: 'Ana' }]),
    ChatActions.setOnChat(true),
    SearchActions.setSearchTerm('dipirona'),
    PersistedCartActions.setDeliveryPayment({ tp_pgto: 3, item: card }),
    UserActions.setUser({ id: 1, nm: 'Ana' }),
    { type: SIGNED_OUT },
  ]);
  // Takes the same two slices out of the baseline, so that both sides cover the same names. A new
  // slice is included by itself; one that should outlive signing out must be taken out on both
  // sides.
  const { location: _, app: __, ...fresh } = initial;
  expect(others).toEqual(fresh);
  expect(location.location).toEqual({ lat: 1, lng: 2 });
  // `appOpened` survives, while the home information set above is back to its initial value.
  expect(app).toEqual({ ...initial.app, appOpened: true });
});

test('`updateList` changes even if the same list of a changed order is stored again', () => {
  const list = [line];
  const once = stateAfter([NegotiationActions.updateList(list)]);
  // A flag that was simply set to true would still be true after the second action, and code that
  // waits for a change would miss it. Passing the very same array shows that the change doesn't
  // depend on a new list.
  expect(rootReducer(once, NegotiationActions.updateList(list)).negotiation.updateList).toBe(false);
});

test.each([
  ['chat', ChatActions.setOnChat(true)],
  ['balance', BalanceActions.toggleShowBalance()],
  ['nobody', { type: 'searchMedicines/REQUESTSECOND' }],
])('an action of %s leaves the records of all other slices unchanged', (owner, action) => {
  const state = rootReducer(initial, action) as unknown as Record<string, unknown>;
  // Compares by identity, so a slice that returns an equal but new object for a foreign action
  // counts as changed. Such copies would make selectors report changes where there are none.
  const changed = Object.entries(initial).filter(([slice, before]) => state[slice] !== before);
  // The owner must appear too, so an action without effect on its own slice also fails.
  expect(changed.map(([slice]) => slice)).toEqual(owner === 'nobody' ? [] : [owner]);
});
