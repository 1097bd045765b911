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

const initial = rootReducer(undefined, { type: 'nothing' });
const stateAfter = (actions: Action[]) => actions.reduce(rootReducer, initial);

const card = { id: 'abc', data: { display_number: 'XXXX-XXXX-XXXX-1234' } };
const address = { address_id: 8, lat: -15.7, lng: -47.8 };
const store = { id: 4, nm: 'Farmácia Central', vl_refund_free: 50 };
const line = { id: 1, vl: 10, qtd: 1 };

test.each<[rule: string, slice: keyof RootState, expected: object, actions: Action[]]>([
  [
    'logging out forgets payment and place, not the card of the delivery fee',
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
    'a new position is awaited without the old one',
    'location',
    { location: null, loading: true, error: '' },
    [LocationActions.onSuccessUserLocation({ lat: 1, lng: 2 }), LocationActions.getUserLocation()],
  ],
  [
    'a found position leaves the last error text',
    'location',
    { location: { lat: 1, lng: 2 }, loading: false, error: 'Sem sinal' },
    [
      LocationActions.onErrorUserLocation('Sem sinal'),
      LocationActions.onSuccessUserLocation({ lat: 1, lng: 2 }),
    ],
  ],
  [
    'nothing of the last pharmacy stays with the next one',
    'store',
    { ...initial.store, id: 2 },
    [StoreActions.setStoreInfo({ id: 1, vl_refund_free: 90 }), StoreActions.setStoreInfo({ id: 2 })],
  ],
  [
    'store settings that fail to load keep the last good ones',
    'store',
    { ...store, loading: false, error: 'Network Error', tx_juros: [] },
    [
      StoreActions.setStoreInfo(store),
      StoreActions.fetchStoreInfo(),
      StoreActions.onErrorStoreInfo('Network Error'),
    ],
  ],
  [
    'a family that fails to load stays as it was known',
    'refund',
    { refund_people: [{ employee_id: 1, user_name: 'Ana' }], error: 'x', loading_refund_persons: false },
    [
      RefundActions.setRefundPeople([{ employee_id: 1, user_name: 'Ana' }]),
      RefundActions.onErrorRefundPeople('x'),
    ],
  ],
  [
    'the next changed order starts from nothing',
    'negotiation',
    { info: null, list: [], store: null, cartTotal: 0, updateList: false, loading: true },
    [
      NegotiationActions.setPurchaseInfo({ store, info: {}, list: [line] }),
      NegotiationActions.updateList([line]),
      NegotiationActions.getPurchase(2),
    ],
  ],
  [
    'ending the search keeps its filters, term and aisles',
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
    'who chooses what to see leaves the aisles, whoever clears a choice stays',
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
    'a message without text only marks its name',
    'app',
    { openMessage: false, messages: { refund_limit_reached: true }, messageSize: '50%' },
    [AppActions.setMessage({ message: '', messageName: 'refund_limit_reached' })],
  ],
  [
    'a shown message opens, and its cleared name may show again',
    'app',
    { openMessage: true, message: ['a', 'b'], messages: { limit: false }, messageSize: '90%' },
    [
      AppActions.setMessage({ message: ['a', 'b'], messageName: 'limit', size: '90%' }),
      AppActions.clearMessage('limit'),
    ],
  ],
  [
    'taking a like back is not a like',
    'communityColaboration',
    { loading: true },
    [ColaborationActions.deslikeGetRequest({ idpav: 1 })],
  ],
])('%s', (_rule, slice, expected, actions) => {
  expect(stateAfter(actions)[slice]).toMatchObject(expected);
});

test('an answer replaces the whole look-up', () => {
  const { presentation } = stateAfter([PresentationActions.getPresentationSuccess({ dd: [] })]);
  expect(presentation).toEqual({ data: { dd: [] }, loading: false, error: null });
});

test('a signed-out user leaves no field behind, and no password digest is ever held', () => {
  const record = { id: 1, nm: 'Ana', ps: '5f4dcc3b' };
  expect(stateAfter([UserActions.setUser(record)]).user).not.toHaveProperty('ps');
  expect(stateAfter([UserActions.setUser(record), UserActions.resetUser()]).user).toEqual(initial.user);
});

test('signing out leaves what belongs to the phone, in every slice', () => {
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
  const { location: _, app: __, ...fresh } = initial;
  expect(others).toEqual(fresh);
  expect(location.location).toEqual({ lat: 1, lng: 2 });
  expect(app).toEqual({ ...initial.app, appOpened: true });
});

test('the very same list of an order being answered still counts as a change', () => {
  const list = [line];
  const once = stateAfter([NegotiationActions.updateList(list)]);
  expect(rootReducer(once, NegotiationActions.updateList(list)).negotiation.updateList).toBe(false);
});

test.each([
  ['chat', ChatActions.setOnChat(true)],
  ['balance', BalanceActions.toggleShowBalance()],
  ['nobody', { type: 'searchMedicines/REQUESTSECOND' }],
])('an action of %s leaves the other slices the same records', (owner, action) => {
  const state = rootReducer(initial, action) as unknown as Record<string, unknown>;
  const changed = Object.entries(initial).filter(([slice, before]) => state[slice] !== before);
  expect(changed.map(([slice]) => slice)).toEqual(owner === 'nobody' ? [] : [owner]);
});
