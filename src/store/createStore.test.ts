/*
 * Runs the real store on storage in memory and on HTTP requests that the tests answer. `start`
 * opens a store on `files` and waits until the record is restored, so a second call acts as a
 * restart, or as another browser tab if the storage is marked `isShared`. Changes reach `files`
 * through `persistor.flush()` and another tab through `catchUp()`, so the order of these calls
 * decides what a test proves. Effects leave their calls in `requests`, to be answered in a chosen
 * order.
 */
import type { InternalAxiosRequestConfig } from 'axios';
import { ApiV2, MainApi } from '../services/clients';
import { SIGNED_OUT } from '../services/storeLink';
import { Creators as AppActions } from './app';
import { Creators as AppointmentActions } from './appointments';
import { Creators as CartActions } from './cart';
import { createStore } from './createStore';
import { Creators as DosageActions } from './dosage';
import { Creators as PersistedCartActions } from './persistedCart';
import { Creators as DraftActions } from './prescriptionDrafts';
import { Creators as SearchActions } from './promotionsSearch';
import { Creators as QtdOrderActions } from './qtdOrder';
import { Creators as RefundActions } from './refund';
import { Creators as UserActions } from './user';

/**
 * Outlives the single stores of a test, which is what makes a second `start` a restart.
 */
const files = new Map<string, string>();
const storage = {
  getItem: async (key: string) => files.get(key) ?? null,
  setItem: async (key: string, value: string) => void files.set(key, value),
  removeItem: async (key: string) => void files.delete(key),
};

/**
 * Waits for the restored state, because `catchUp` returns false until the persistor is
 * bootstrapped and earlier changes could be mixed with the restoring.
 */
async function start(ownStorage: Parameters<typeof createStore>[0] = storage) {
  const { store, persistor, catchUp } = createStore(ownStorage);
  await new Promise<void>(restored => {
    const look = () => persistor.getState().bootstrapped && restored();
    persistor.subscribe(look);
    // Restoring may have ended before the subscription, in which case no further notice would
    // come. Resolving the promise twice does no harm.
    look();
  });
  return { ...store, persistor, catchUp };
}

/** Requests that the test has yet to answer. */
let requests: {
  url: string;
  params: Record<string, unknown>;
  answer: (data: unknown) => void;
  fail: () => void;
}[];
/**
 * The timer fires after the promise callbacks already queued, so sagas and adapters have moved on
 * by then.
 */
const settled = () => new Promise(resolve => setTimeout(resolve, 5));

beforeEach(() => {
  files.clear();
  requests = [];
  // Replaces the network: a request stays open until the test calls its `answer` or `fail`. Those
  // of `ApiV2` are answered at once and are not recorded.
  MainApi.defaults.adapter = (config: InternalAxiosRequestConfig) =>
    new Promise((resolve, reject) => {
      const answer = (data: unknown) => resolve({ data, status: 200, statusText: '', headers: {}, config });
      requests.push({
        url: config.url ?? '',
        params: config.params,
        answer,
        fail: () => reject(new Error('offline')),
      });
    });
  ApiV2.defaults.adapter = async config => ({ data: {}, status: 200, statusText: '', headers: {}, config });
});

const place = { address_id: 8, uf: 'DF', lat: -15.7, lng: -47.8 };
const line = { id: 1, ia: 7001, nm: 'Dorfim', qtd: 2, vl: 9.9 };
/** A booked exam with two notices. */
const notices = { id: 900, qtd: 2 };

describe('what survives a restart', () => {
  test('the cart, the place and the notices of bookings are saved, but not the flags of slices such as `app`', async () => {
    const first = await start();
    first.dispatch(AppointmentActions.setExamAppointments([notices]));
    first.dispatch(PersistedCartActions.setDelivery(place));
    first.dispatch(CartActions.setCart({ cart: [line], cartDict: { 7001: 2 } }));
    first.dispatch(AppActions.setPostActivation(true));
    // Writes now instead of waiting for the throttle of 100 ms.
    await first.persistor.flush();

    const { cart, persistedCart, appointments, app } = (await start()).getState();
    expect(cart.cart).toEqual([expect.objectContaining(line)]);
    expect(cart.cartTime).toEqual(expect.any(String));
    expect(persistedCart.delivery).toEqual(place);
    expect(appointments.exam_list).toEqual([notices]);
    expect(app.postActivation).toBe(false);

    // The record has one key per saved slice, plus `_persist`, which redux-persist adds for its
    // own version data.
    const slices = Object.keys(JSON.parse(files.get('saluvia') ?? ''));
    expect(slices.sort()).toEqual([
      '_persist',
      'appointments',
      'cart',
      'location',
      'persistedCart',
      'refund',
      'store',
      'user',
    ]);
  });

  test('fields that an older version did not save have their initial values', async () => {
    // Each slice is JSON text inside the JSON record, hence the two calls of `stringify`. The
    // slice is merged field by field, so only `delivery` replaces an initial value.
    files.set('saluvia', JSON.stringify({ persistedCart: JSON.stringify({ delivery: place }) }));
    const { persistedCart } = (await start()).getState();
    expect(persistedCart).toMatchObject({ delivery: place, useSubsidyForDelivery: true, my_card: null });
  });

  test('a damaged record is replaced by the initial state, which can be saved again', async () => {
    // The text breaks off inside the cart, so the record as a whole can't be parsed and no slice
    // can be recovered from it.
    files.set('saluvia', '{"cart":"{\\"cart\\":[{\\"id\\":1,');
    const store = await start();
    expect(store.getState().cart.cart).toEqual([]);
    store.dispatch(PersistedCartActions.setDelivery(place));
    await store.persistor.flush();
    expect((await start()).getState().persistedCart.delivery).toEqual(place);
  });

  test.each([
    [0.32, 1],
    [0.33, 0],
    [-0.4, 0],
  ])('a cart last changed %d hours ago has %d lines after the start', async (hours, lines) => {
    // 0.32 hours are 19.2 minutes and 0.33 hours are 19.8, so the rows enclose the age limit
    // closely. The negative row puts the change 24 minutes into the future, as after a clock was
    // set back, and expects an empty cart too.
    const cartTime = new Date(Date.now() - hours * 3_600_000);
    files.set('saluvia', JSON.stringify({ cart: JSON.stringify({ cart: [line], cartTime }) }));
    const store = await start();
    store.dispatch(CartActions.verifyCartTime());
    expect(store.getState().cart.cart).toHaveLength(lines);
  });

  test('however old the last cart is, a coupon chosen for the next one stays, but no repetition', async () => {
    // The date is in 1970, so the cart is far beyond the age limit although it has no lines to
    // lose.
    const empty = { cart: [], cartTime: new Date(0), coupon: { id: 802 }, isScheduled: true };
    files.set('saluvia', JSON.stringify({ cart: JSON.stringify(empty) }));
    const store = await start();
    store.dispatch(CartActions.verifyCartTime());
    expect(store.getState().cart).toMatchObject({ coupon: { id: 802 }, isScheduled: false });
  });
});

describe('two tabs of a browser', () => {
  type Tab = Awaited<ReturnType<typeof start>>;
  const cartIn = (tab: Tab) => tab.getState().cart.cart.map(({ ia }) => ia);
  const added = { ...line, id: 2, ia: 7002 };
  // `isShared` turns on the merging before each save and in `catchUp`. A plain `start()` just
  // reads the record, which shows what was really saved.
  const openTab = () => start({ ...storage, isShared: true });
  let tabs: [Tab, Tab];
  const signIn = async (tab: Tab, id: number) => {
    tab.dispatch(UserActions.setUser({ id }));
    await tab.persistor.flush();
  };
  // Runs after the outer `beforeEach`, which has emptied `files`. A first tab saves the user and
  // is then left alone; the two tabs under test restore that same user.
  beforeEach(async () => {
    await signIn(await openTab(), 101);
    tabs = [await openTab(), await openTab()];
  });

  test('a tab that is shown merges the purchase of the other tab, but not its open dialogs', async () => {
    const [first, second] = tabs;
    first.dispatch(PersistedCartActions.setDelivery(place));
    first.dispatch(CartActions.setCart({ cart: [line] }));
    first.dispatch(CartActions.setOpenMessage(true));
    first.dispatch(CartActions.setPurchaseWasScheduled(true));
    const family = [{ employee_id: 5, user_name: 'Ana' }];
    first.dispatch(RefundActions.setRefundPeople(family));
    first.dispatch(AppointmentActions.setExamAppointments([notices]));
    await first.persistor.flush();

    expect(await second.catchUp()).toBe(true);
    expect(cartIn(second)).toEqual([7001]);
    expect(second.getState().refund.refund_people).toEqual(family);
    expect(second.getState().appointments.exam_list).toEqual([notices]);
    expect(second.getState().persistedCart.delivery).toEqual(place);
    // Both flags were set to true in the first tab and are part of the saved slice, so the merge
    // itself has to leave them out.
    expect(second.getState().cart).toMatchObject({ openMessage: false, purchaseWasScheduled: false });
    // The merged place differs from the one the second tab had, so `catchUp` also dispatches
    // `placeChosen`.
    expect(second.getState().app.placeChoices).toBe(1);
    // The record is the one this tab has just read, so there is nothing to merge.
    expect(await second.catchUp()).toBe(false);
  });

  test('changes that both tabs save one after the other are all kept', async () => {
    const [first, second] = tabs;
    first.dispatch(CartActions.setCart({ cart: [line] }));
    await first.persistor.flush();
    // The second tab hasn't seen the new line yet. Its save first calls `catchUp`, merges the line
    // and flushes again, so the record gets both changes.
    second.dispatch(CartActions.setInstallments(3));
    await second.persistor.flush();
    expect((await start()).getState().cart).toMatchObject({ cart: [line], installments: 3 });

    // This line is not saved yet when the second tab reads the record of the first, whose cart has
    // just 7001. Taking over that cart whole would lose 7002; the lines are the same in the old
    // and the new record, so they count as unchanged.
    second.dispatch(CartActions.setCart({ cart: [line, added] }));
    first.dispatch(CartActions.setOpenMessage(true));
    await first.persistor.flush();
    await second.catchUp();
    expect(cartIn(second)).toEqual([7001, 7002]);
  });

  test('a tab that has only merged saves nothing, since it may see a newer change late', async () => {
    const [first] = tabs;
    /** What the second tab reads while it doesn't see the newest record yet. */
    let late: string | undefined;
    // While `late` is set, reads give that older text, but writes still go to `files`.
    const getItem = async (key: string) => late ?? storage.getItem(key);
    const second = await start({ ...storage, getItem, isShared: true });
    // `settled` starts undefined, which counts as having changes to save. This first save sets it,
    // so that the merge below is recognized as nothing but a merge.
    await second.persistor.flush();
    first.dispatch(CartActions.setCart({ cart: [line] }));
    await first.persistor.flush();
    await second.catchUp();
    late = files.get('saluvia');
    first.dispatch(CartActions.setCart({ cart: [line, added] }));
    await first.persistor.flush();
    // The contents equal `settled`, so `setItem` returns without writing. A write would put the
    // cart with 7001 alone over the newer record.
    await second.persistor.flush();
    expect(cartIn(await start())).toEqual([7001, 7002]);

    late = undefined;
    await second.catchUp();
    // This is a change of the tab's own, so the contents differ from `settled` and are saved.
    second.dispatch(CartActions.setCart({ cart: [added] }));
    await second.persistor.flush();
    expect(cartIn(await start())).toEqual([7002]);
  });

  test('fields that a record lacks are not taken for changes, which would empty the cart of a tab', async () => {
    // The record has neither a cart nor a place. The second tab then saves all slices, its empty
    // cart included, while the first tab has a line; an empty cart that merely appears in the
    // record must not replace it.
    files.set('saluvia', JSON.stringify({ user: JSON.stringify({ id: 101 }) }));
    const [first, second] = [await openTab(), await openTab()];
    second.dispatch(PersistedCartActions.setDelivery(place));
    await second.persistor.flush();
    first.dispatch(CartActions.setCart({ cart: [line] }));
    await first.persistor.flush();
    await second.catchUp();
    expect([cartIn(first), cartIn(second)]).toEqual([[7001], [7001]]);
    expect(first.getState().persistedCart.delivery).toEqual(place);
  });

  test('a tab that was opened before the user was saved does not overwrite the purchase of another tab', async () => {
    // Removes the user saved in `beforeEach`, so both tabs open without one.
    files.clear();
    const first = await openTab();
    const second = await openTab();
    first.dispatch(UserActions.setUser({ id: 101 }));
    first.dispatch(CartActions.setCart({ cart: [line] }));
    await first.persistor.flush();
    second.dispatch(PersistedCartActions.setDelivery(place));
    await second.persistor.flush();
    // From here on both tabs have the same user, and the save and the merges that follow must keep
    // the line.
    second.dispatch(UserActions.setUser({ id: 101 }));
    await second.persistor.flush();
    await first.catchUp();
    await second.catchUp();
    expect([cartIn(first), cartIn(second)]).toEqual([[7001], [7001]]);
  });

  test('each tab keeps showing its own pharmacy, whose delivery its open cart has', async () => {
    const [first, second] = tabs;
    // One number serves as section, pharmacy, delivery type and fee, so type 1 belongs to index 0
    // and type 2 to index 1.
    const sections = [1, 2].map(id => ({ id, partner_id: id, delivery_types: [{ id, delivery_fee: id }] }));
    first.dispatch(CartActions.setSections(sections));
    first.dispatch(CartActions.setCart({ cart: [line] }));
    await first.persistor.flush();
    await second.catchUp();
    expect(second.getState().cart.sectionIndex).toBe(0);
    second.dispatch(CartActions.setSection(1));
    await second.persistor.flush();
    // After merging, `catchUp` selects the section that this tab had before, so index 1 from the
    // record doesn't stay.
    await first.catchUp();
    expect(first.getState().cart).toMatchObject({ sectionIndex: 0, deliveryType: { id: 1 } });
  });

  test('each tab keeps its own instalments until the cart is emptied in any tab', async () => {
    const [first, second] = tabs;
    first.dispatch(CartActions.setCart({ cart: [line] }));
    first.dispatch(CartActions.setInstallments(3));
    first.dispatch(CartActions.setInterestRate(0.02));
    await first.persistor.flush();
    await second.catchUp();
    second.dispatch(CartActions.setInstallments(1));
    second.dispatch(CartActions.setInterestRate(0));
    second.dispatch(CartActions.setCart({ cart: [line, added] }));
    await second.persistor.flush();
    await first.catchUp();
    expect(cartIn(first)).toEqual([7001, 7002]);
    expect(first.getState().cart).toMatchObject({ installments: 3, interestRate_redux: 0.02 });

    // Both changes go into one save, so the record never shows an empty cart. The first tab must
    // still notice that the cart was emptied in between and drop its 3 instalments.
    second.dispatch(CartActions.eraseCard());
    second.dispatch(CartActions.setCart({ cart: [added] }));
    await second.persistor.flush();
    await first.catchUp();
    expect(cartIn(first)).toEqual([7002]);
    expect(first.getState().cart).toMatchObject({ installments: 0, interestRate_redux: 0 });
  });

  const filesWith = (...ids: string[]) => ids.map(id => ({ id }));
  // Each row gives the other tab's changes and the ids expected in the first tab's draft. The
  // changes are saved and merged one at a time, so the third row goes through two merges.
  test.each([
    ['orders all', [CartActions.eraseCard()], ['unsent']],
    ['orders some products', [CartActions.takeOrdered([line], filesWith('sent'))], ['also sent', 'unsent']],
    [
      'deletes one file, then empties the cart',
      [CartActions.setPrescriptions({ list: filesWith('also sent') }), CartActions.eraseCardData()],
      ['unsent'],
    ],
    [
      'attaches another one',
      [CartActions.setPrescriptions({ list: filesWith('sent', 'also sent', 'new') })],
      ['sent', 'also sent', 'unsent', 'new'],
    ],
    ['adds a product', [CartActions.setCart({ cart: [line, added] })], ['sent', 'also sent', 'unsent']],
  ])(
    'a tab lists the prescriptions of the cart and its own unsent one after the other tab %s',
    async (_, changes, ids) => {
      const [first, second] = tabs;
      first.dispatch(CartActions.setCart({ cart: [line] }));
      first.dispatch(CartActions.setPrescriptions({ list: filesWith('sent', 'also sent') }));
      const list = filesWith('sent', 'also sent', 'unsent');
      // `prescriptionDrafts` is not a saved slice, so the second tab never learns of `unsent`.
      // `mergeFiles` has to apply the difference between two records to the draft instead of
      // replacing its list.
      first.dispatch(DraftActions.changeDraft('cart', { list, removed: [] }));
      await first.persistor.flush();
      for (const change of changes) {
        // The second tab needs the latest cart first, or its change would start from an outdated
        // list.
        await second.catchUp();
        second.dispatch(change);
        await second.persistor.flush();
        await first.catchUp();
      }
      expect(first.getState().prescriptionDrafts.cart?.list).toEqual(filesWith(...ids));
    },
  );

  test('while the storage is full, added lines stay and removed lines do not come back', async () => {
    // redux-persist logs a failed write, which would clutter the test output.
    jest.spyOn(console, 'error').mockImplementation();
    let isFull = false;
    const setItem = async (key: string, value: string) => {
      if (isFull) throw new Error('full');
      files.set(key, value);
    };
    const tab = await start({ ...storage, setItem, isShared: true });
    tab.dispatch(CartActions.setCart({ cart: [line] }));
    await tab.persistor.flush();
    isFull = true;
    // The record keeps the cart with 7001 during both rounds. After a failed write `known` goes
    // back to that record, so `catchUp` finds it unchanged; otherwise it would look like another
    // tab's change and could bring 7001 back.
    for (const cart of [[line, added], [added]]) {
      tab.dispatch(CartActions.setCart({ cart }));
      await tab.persistor.flush();
      await tab.catchUp();
      expect(cartIn(tab)).toEqual(cart.map(({ ia }) => ia));
    }
    isFull = false;
    // Changes nothing, so that the contents to save are those that didn't fit.
    tab.dispatch(CartActions.setInstallments(tab.getState().cart.installments));
    // The failed writes left `settled` undefined, so these contents are not skipped as already
    // saved.
    await tab.persistor.flush();
    expect(cartIn(await start())).toEqual([7002]);
  });

  test('a tab that signs out does not merge the former user’s cart from the other tab', async () => {
    const [first, second] = tabs;
    first.dispatch(CartActions.setCart({ cart: [line] }));
    await first.persistor.flush();
    // The second tab hasn't merged the line yet, so the save that follows is the first to meet it,
    // when the user is already gone.
    second.dispatch({ type: SIGNED_OUT });
    await second.persistor.flush();
    expect(cartIn(second)).toEqual([]);
    expect(cartIn(await start())).toEqual([]);
  });
});

test('records in the store cannot be changed in place', async () => {
  const store = await start();
  store.dispatch(CartActions.setCart({ cart: [line] }));
  // `Reflect.set` returns false for a frozen record, where an assignment in strict mode would
  // throw. The store freezes its state only if `__DEV__` is true.
  expect(Reflect.set(store.getState().cart.cart[0], 'qtd', 3)).toBe(false);
});

describe('effects', () => {
  test('a newer request cancels the older one of the same kind, but no others', async () => {
    const store = await start();
    store.dispatch(PersistedCartActions.setDelivery(place));
    store.dispatch(QtdOrderActions.getQtdRequest());
    store.dispatch(DosageActions.getDosageRequest('dipirona'));
    // Lets the first dosage request reach the adapter; otherwise there might be no older request
    // to answer.
    await settled();
    store.dispatch(DosageActions.getDosageRequest('ácido fólico'));
    await settled();
    const [older, newer] = requests.filter(({ url }) => url.includes('concentracao'));
    const orders = requests.find(({ url }) => url === '/user/qtd-order');
    expect(newer.params).toEqual({ uf: 'DF', nm: 'ácido fólico' });

    // The older answer comes last on purpose: without the cancelling, its 500mg would replace the
    // newer list.
    newer.answer({ dd: [{ cc: '5mg' }, { cc: '10mg' }] });
    older.answer({ dd: [{ cc: '500mg' }] });
    orders?.answer({ qtd: 4 });
    await settled();
    const { dosage, qtdOrder } = store.getState();
    expect(dosage.data).toEqual({
      dd: [
        { id: 0, cc: '5mg' },
        { id: 1, cc: '10mg' },
      ],
    });
    // This request was sent before the second dosage request and must survive it.
    expect(qtdOrder.qtd).toBe(4);
  });

  test('a handler that failed still handles the next action', async () => {
    const store = await start();
    // Lacks the payload that `getCategories` would give it, so the handler fails on it.
    store.dispatch({ type: 'promotionsSearch/GET_CATEGORIES' });
    store.dispatch(SearchActions.getCategories([{ id: 3, no_category_group: 'Bebê' }]));
    expect(store.getState().promotionsSearch.categories).toEqual({ 3: 'Bebê' });
  });

  test('the number of orders is 0 if it cannot be loaded', async () => {
    const store = await start();
    // Starts from 4, so that the 0 at the end must come from the failure and not from the initial
    // state.
    store.dispatch(QtdOrderActions.setQtdOrder(4));
    store.dispatch(QtdOrderActions.getQtdRequest());
    await settled();
    requests[0].fail();
    await settled();
    expect(store.getState().qtdOrder.qtd).toBe(0);
  });
});
