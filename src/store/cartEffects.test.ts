/*
 * Runs the complete store with its effects against local services and an in-memory storage,
 * dispatches the actions that screens would dispatch, and checks the state that results. Each test
 * gets a new store in `shop`; `goTo` brings it to a delivery place and waits for the replies, and
 * `add` puts one unit into the cart. Failures and delays are injected with
 * `services.current.addFault`. Where a late or absent reply matters, a test waits for `settled()`
 * before it asserts, since an earlier look would pass without proving anything.
 */
import { productsOf } from '../../sandbox/catalogue';
import { showAlert } from '../platform/alert';
import { setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import { until } from '../testing/until';
import type { DeliveryChoice } from '../types/delivery';
import { Creators as CartActions } from './cart';
import { createStore } from './createStore';
import { Creators as PersistedCartActions } from './persistedCart';
import { Creators as SearchActions } from './promotionsSearch';
import { Creators as RefundActions } from './refund';
import { Creators as StoreActions } from './store';
import { Creators as UserActions } from './user';

// Jest hoists this above the imports, so the effects get the mocked alert too and the tests can
// count its calls.
jest.mock('../platform/alert');

const services = localServices();

/**
 * The places differ in what is expected of them: `home` has the pharmacies of partners 1 and 2 and
 * store 501, `mothersHome` has partner 2 only, and `work` is a pick-up point whose own id, 601,
 * serves as the store.
 */
const home: DeliveryChoice = { address_id: 3001, uf: 'SP', lat: -23.5535, lng: -46.6546 };
const mothersHome: DeliveryChoice = { address_id: 3002, uf: 'RJ', lat: -22.9661, lng: -43.1826 };
const work: DeliveryChoice = { type: 'pickUp', id: 601, lat: -23.5622, lng: -46.6548 };

/**
 * Targets for `addFault`, spread together with a status, body or delay. A target with nothing
 * added makes the request fail. Paths are written here without the leading slash that recorded
 * requests have.
 */
const sections = { service: 'apiv2', path: 'partner-v2/sections' };
const storeInfo = { service: 'api', path: 'partner/store-info' };
const storeList = { service: 'api', path: 'beneficio/get-stores-from-request-v2' };
const addressFees = { service: 'api', path: 'user/address-v2' };
const coupons = { service: 'svq', path: 'active/101/V/1/1' };

let shop: ReturnType<typeof createStore>['store'];
/**
 * Reads the state anew at each call. The reducer returns new objects, so a cart kept in a variable
 * would go on showing the state before the next dispatch.
 */
const cart = () => shop.getState().cart;
/**
 * Throws for an unknown product, so that a change of the catalogue fails here and not in a later
 * expectation about the cart.
 */
const sold = (id: number, partnerId = 1) => {
  const product = productsOf(partnerId).find(({ ia }) => ia === id);
  if (!product) throw new Error(`Partner ${partnerId} doesn't sell ${id}`);
  return product;
};
/**
 * The `true` means that the user has confirmed, so the product is added without the warning that
 * an unconfirmed one, such as 1074 in a test below, opens. Calling it twice with one id raises the
 * line's `qtd` instead of adding a second line.
 */
const add = (id: number) => shop.dispatch(CartActions.addToCart(sold(id), true));

/**
 * `loading` is already true when the dispatch returns, so the first wait can't end too early. The
 * second one is needed because the store's details arrive by a separate request after the
 * pharmacies.
 */
async function goTo(place: DeliveryChoice) {
  shop.dispatch(PersistedCartActions.setDelivery(place));
  await until(() => !cart().loading);
  await until(() => shop.getState().store.id === shop.getState().promotionsSearch.store);
}

beforeEach(async () => {
  // Some tests expect an exact number of alerts, or none, so calls from earlier tests must not
  // count.
  jest.mocked(showAlert).mockClear();
  // A new map for every test, so that nothing persisted by one test is restored in the next.
  const files = new Map<string, string>();
  const storage = {
    getItem: async (key: string) => files.get(key) ?? null,
    setItem: async (key: string, value: string) => void files.set(key, value),
    removeItem: async (key: string) => void files.delete(key),
  };
  const made = createStore(storage);
  // The persisted state has to be restored first; otherwise the restoring could overwrite what a
  // test has already dispatched.
  await until(() => made.persistor.getState().bootstrapped);
  shop = made.store;
  // The same user is set in the key-value store and in the state. The id 101 also occurs in the
  // `coupons` path and in the expected log header, so these have to change together.
  await setItem('@Saluvia: user_id', '101');
  await setItem('@Saluvia: user_ic', '10');
  shop.dispatch(UserActions.setUser({ id: 101, st_delivery_fee_with_subsidy_balance: 1 }));
});

describe('a new list of people who can get subsidised products', () => {
  const me = { employee_id: 5, user_name: 'Ana' };
  const bruno = { employee_id: 6, user_name: 'Bruno' };
  const carla = { employee_id: 7, user_name: 'Carla' };
  const subsidised = { st_refund: 1, st_coverage: 1, using_st_refund: 1, perc_co_payment_purchase: 50 };

  // The last two columns are the person chosen before and the one expected. With 6 chosen, a list
  // of 5 and 6 keeps 6, a list of 5 alone gives 5, and a list of 5 and 7 gives null, because
  // neither can be preferred. With `price_refund` that last list gives 5, the user.
  test.each([
    ['the chosen person if still listed', [me, bruno], subsidised, 6, 6],
    ['the only person left', [me], subsidised, 6, 5],
    ['nobody, so that the cart asks for a person', [me, carla], subsidised, 6, null],
    ['the only person, although none was chosen before', [me], subsidised, null, 5],
    ['the user, if the cart doesn’t ask for a person', [me, carla], { ...subsidised, price_refund: 6 }, 6, 5],
    ['nobody if it has no subsidy', [me], {}, 6, null],
  ])('assigns a line to %s', (_who, people, fields, employee_id, expected) => {
    shop.dispatch(
      CartActions.setCart({
        cart: [{ id: 1, ia: 7001, nm: 'Dorfim', qtd: 1, vl: 24, employee_id, ...fields }],
      }),
    );
    shop.dispatch(RefundActions.setRefundPeople(people));
    expect(cart().cart[0].employee_id).toBe(expected);
    // Only the third case is expected to be unvalidated: its line has a subsidy but no person. The
    // last case has no person either, but without `st_refund` it needs none.
    expect(cart().refundProductsValidated).toBe(expected !== null || !('st_refund' in fields));
  });

  test('keeps `st_personal` of a line without a subsidy as the buyer has set it', () => {
    shop.dispatch(
      CartActions.setCart({ cart: [{ id: 1, ia: 7001, nm: 'Dorfim', qtd: 1, vl: 24, st_personal: true }] }),
    );
    shop.dispatch(RefundActions.setRefundPeople([me]));
    expect(cart().cart[0].st_personal).toBe(true);
  });
});

describe('choosing a place', () => {
  test('loads its pharmacies and the store with the balances, and chooses a delivery type', async () => {
    await goTo(home);
    expect(cart()).toMatchObject({ sectionIndex: 0, sectionError: false, isExpressEnable: true });
    expect(cart().sections.map(({ partner_id }) => partner_id)).toEqual([1, 2]);
    expect(cart().deliveryType).toMatchObject({ partner_id: 1 });
    expect(shop.getState()).toMatchObject({
      promotionsSearch: { store: 501, noStore: false },
      store: { vl_refund_free: 180 },
    });
  });

  test('uses the store of a pick-up point without requesting one', async () => {
    await goTo(work);
    expect(shop.getState().promotionsSearch.store).toBe(601);
    expect(services.current.requests.map(({ path }) => path)).not.toContain(
      '/beneficio/get-stores-from-request-v2',
    );
  });

  // The first request must have been sent before the second place is chosen, so that it is the one
  // that takes the delay. `settled()` then waits for this outdated reply, which would bring back
  // partners 1 and 2 if it were stored.
  test('twice, with a slow first reply, keeps only the second', async () => {
    services.current.addFault({ ...sections, delayMs: 100, times: 1 });
    shop.dispatch(PersistedCartActions.setDelivery(home));
    await until(() => services.current.requests.length === 1);
    await goTo(mothersHome);
    await services.current.settled();
    expect(cart().sections.map(({ partner_id }) => partner_id)).toEqual([2]);
  });

  // An empty list counts as "no pharmacy here" only in a successful reply, which empties the cart
  // in a test below. With `success: false` the same list is an error, and the cart has to survive
  // it.
  test.each([
    ['a failure', { status: 500 }],
    ['a refusal', { body: { success: false, data: null } }],
    ['a refusal with an empty list', { body: { success: false, data: [] } }],
    ['an empty answer', { body: {} }],
  ])('with %s keeps the previous sections and the cart, and sets the error', async (_what, fault) => {
    await goTo(home);
    add(1001);
    services.current.addFault({ ...sections, ...fault });
    shop.dispatch(PersistedCartActions.setDelivery(mothersHome));
    await until(() => cart().sectionError);
    expect(cart()).toMatchObject({ loading: false, sections: [{ id: 1 }, { id: 2 }], cart: [{ ia: 1001 }] });
  });

  // Ids 3999 and 699 are in no list, which proves a deletion only if the list itself could be
  // loaded. In the last two cases that request fails too, so the place stays selected. The error
  // is likewise expected to remain only where the place is kept; the cart's line stays in every
  // case.
  test.each([
    ['a deleted address', { ...home, address_id: 3999 }, null, false],
    ['a deleted pick-up point', { ...work, id: 699 }, null, false],
    ['an address that is still listed', mothersHome, null, true],
    ['a pick-up point that is still listed', work, null, true],
    ['an address whose list doesn’t load', { ...home, address_id: 3999 }, addressFees, true],
    ['a pick-up point whose list doesn’t load', { ...work, id: 699 }, storeList, true],
  ])('that is refused unselects only a deleted one: %s', async (_what, place, fault, isKept) => {
    await goTo(home);
    add(1001);
    shop.dispatch(UserActions.setUser({ ic: 10 }));
    services.current.addFault({ ...sections, body: { success: false, data: null } });
    if (fault) services.current.addFault(fault);
    shop.dispatch(PersistedCartActions.setDelivery(place));
    await until(() => !cart().loading);
    expect(shop.getState().persistedCart.delivery).toEqual(isKept ? place : null);
    expect(showAlert).toHaveBeenCalledTimes(isKept ? 0 : 1);
    expect([cart().sectionError, cart().cart.length]).toEqual([isKept, 1]);
  });

  // Checked without waiting: `loading` has to be false right after the dispatch, although the
  // delayed reply is still on its way.
  test('and then no place at all stops loading the pharmacies', async () => {
    services.current.addFault({ ...sections, delayMs: 50 });
    shop.dispatch(PersistedCartActions.setDelivery(home));
    expect(cart().loading).toBe(true);
    shop.dispatch(PersistedCartActions.setDelivery(null));
    expect(cart().loading).toBe(false);
  });

  // The cart belongs to partner 2 at position 1. The new list holds that pharmacy alone, so both
  // the cart's section and the one in view have to move to position 0, found by identity and not
  // by index.
  test('keeps the cart if its pharmacy has another position in the new list', async () => {
    await goTo(home);
    shop.dispatch(CartActions.setSection(1));
    shop.dispatch(CartActions.addToCart(sold(1001, 2), true));
    const [, second] = cart().sections;
    services.current.addFault({ ...sections, body: { success: true, data: [second] } });
    await goTo(home);
    expect(cart()).toMatchObject({ cart: [{ ia: 1001 }], sectionIndexCart: 0, sectionIndex: 0 });
    expect(showAlert).not.toHaveBeenCalled();
  });

  test('that no pharmacy serves empties the cart and tells the user', async () => {
    await goTo(home);
    services.current.addFault({ ...sections, body: { success: true, data: [] } });
    shop.dispatch(PersistedCartActions.setDelivery(mothersHome));
    await until(() => !cart().loading);
    // Without a pharmacy a product can't be added either, so the cart is still empty after this.
    add(1001);
    expect(cart()).toMatchObject({ cart: [], deliveryType: null });
    expect(showAlert).toHaveBeenCalledWith('Saluvia', expect.stringContaining('Nenhuma farmácia atende'));
  });

  // A cart of partner 1 survives a look at position 1 and a reload of the same place, where
  // partner 1 is still listed. At `mothersHome` only partner 2 is listed, so nobody there sells
  // the lines.
  test('of another partner empties the cart, but looking at another pharmacy does not', async () => {
    await goTo(home);
    add(1001);
    shop.dispatch(CartActions.setSection(1));
    await goTo(home);
    expect(cart().cart).toHaveLength(1);
    await goTo(mothersHome);
    expect(cart().cart).toEqual([]);
  });
});

describe('the delivery type', () => {
  beforeEach(() => goTo(home));

  // Each added product forces a more restrictive delivery type, and removing them in reverse order
  // leads back through the same ones. The indexes are positions in the cart: 2 is product 1035,
  // then 1 is product 1095.
  test('and the minimum for a free delivery change when lines are added or removed', () => {
    const chosen = () => [cart().deliveryType?.no_delivery_group_app, cart().freeDeliveryMin];
    add(1001);
    expect(chosen()).toEqual(['Entrega normal', 150]);
    add(1095);
    expect(chosen()).toEqual(['Entrega programada', 0]);
    add(1035);
    expect(chosen()).toEqual(['Entrega do fornecedor', 0]);
    shop.dispatch(CartActions.onRemove(2));
    expect(chosen()).toEqual(['Entrega programada', 0]);
    shop.dispatch(CartActions.onRemove(1));
    expect(chosen()).toEqual(['Entrega normal', 150]);
  });

  // Both carts have exactly one line, so comparing the number of lines would not reveal that the
  // supplier's delivery type of 1035 no longer fits.
  test('is chosen again for the first line after a cart with one line was emptied', () => {
    add(1035);
    shop.dispatch(CartActions.eraseCard());
    add(1001);
    expect(cart().deliveryType?.product_status_id).toBe(1);
  });

  // `setDeliveryType` is called without flags here, as for a user's choice, so an effect updates
  // the totals: the subsidy becomes 14.9. Adding 1011 makes the store choose a type with a fee of
  // 9.9, and the subsidy has to follow.
  test('changes the subsidy for its fee, whether chosen by the user or automatically', () => {
    add(1001);
    shop.dispatch(PersistedCartActions.setSubsidyForDelivery(true));
    const express = cart().sections[0].delivery_types?.[0] ?? null;
    shop.dispatch(CartActions.setDeliveryType(express));
    expect(cart()).toMatchObject({ deliveryType: { delivery_fee: 14.9 }, deliverySubsidyValue: 14.9 });
    add(1011);
    expect(cart()).toMatchObject({ deliveryType: { delivery_fee: 9.9 }, deliverySubsidyValue: 9.9 });
  });
});

describe('lines', () => {
  beforeEach(() => goTo(home));

  test('are not added for products without a price', () => {
    shop.dispatch(CartActions.addToCart({ ...sold(1001), preco: null, custo: null, pcf: null }));
    expect(cart().cart).toEqual([]);
    expect(showAlert).toHaveBeenCalledWith('Saluvia', 'Este produto não está à venda no momento.');
  });

  // Eleven units cost 11 × 12.9 = 141.9, below the minimum of 150, so the subsidy pays the fee of
  // 9.9. The twelfth raises the total to 154.8, delivery becomes free and no subsidy is left to
  // use.
  test('that reach the minimum for a free delivery need no subsidy for it', () => {
    for (let units = 0; units < 11; units++) add(1001);
    shop.dispatch(PersistedCartActions.setSubsidyForDelivery(true));
    expect(cart()).toMatchObject({ cartTotal: 141.9, deliverySubsidyValue: 9.9 });
    add(1001);
    expect(cart()).toMatchObject({ cartTotal: 154.8, totalSubsidyValue: 0 });
  });

  // Two units of 1010 at 18 and one of 1001 at 12.9 make 48.9; `cartSize` counts the two lines,
  // not the three units. After the removal, 1001 moves up and its `id` becomes 1, while `cartDict`
  // keeps 1010 with a count of 0.
  test('are counted, renumbered and priced with every change', () => {
    add(1010);
    add(1010);
    add(1001);
    expect(cart()).toMatchObject({ cartTotal: 48.9, cartDict: { 1010: 2, 1001: 1 }, cartSize: 2 });
    shop.dispatch(CartActions.setUseRefund(0));
    expect(cart()).toMatchObject({ cart: [{ using_st_refund: 0 }, {}], cartTotal: 48.9 });
    expect(cart().totalSubsidyValue).toBe(cart().deliverySubsidyValue);
    shop.dispatch(CartActions.onSubstract(0));
    shop.dispatch(CartActions.onRemove(0));
    expect(cart()).toMatchObject({
      cart: [{ id: 1, ia: 1001 }],
      cartDict: { 1010: 0, 1001: 1 },
      cartTotal: 12.9,
    });
  });

  // Without `cartDict` the reducer counts the units itself, here `{ 1001: 2 }`, so that the next
  // unit makes 3 and the total 38.7.
  test('stored without their counts, as when an order is bought again, can still grow', () => {
    shop.dispatch(CartActions.setCart({ cart: [{ id: 1, ia: 1001, nm: 'Paracetamol', qtd: 2, vl: 12.9 }] }));
    shop.dispatch(CartActions.onAdd(0));
    expect(cart()).toMatchObject({ cart: [{ qtd: 3 }], cartDict: { 1001: 3 }, cartTotal: 38.7 });
  });

  // Ten percent off 19.99 is 17.99 after rounding. The total is a multiple of this rounded unit
  // price: 35.98 for two units and 53.97 for three. Without the coupon the price returns to 19.99,
  // so a discount is never calculated from an already reduced price.
  test('hold the price after a standing coupon, which is recalculated for the next coupon', () => {
    const line = { id: 1, ia: 1001, nm: 'Paracetamol', qtd: 2, vl: 19.99 };
    shop.dispatch(CartActions.setCart({ cart: [line] }));
    shop.dispatch(CartActions.setCoupon({ id: 1, tp_use_coupon: 'B', coupon_value: '10.00' }));
    expect(cart()).toMatchObject({ cart: [{ realValue: 19.99, usedValue: 17.99 }], cartTotal: 35.98 });
    shop.dispatch(CartActions.onAdd(0));
    expect(cart()).toMatchObject({ cart: [{ usedValue: 17.99 }], cartTotal: 53.97 });
    shop.dispatch(CartActions.setCoupon(null));
    expect(cart()).toMatchObject({ cart: [{ usedValue: 19.99 }], cartTotal: 59.97 });
  });

  // The third unit of 1042 opens the warning and leaves `qtd` at 2. Confirming makes it 3, and the
  // next unit makes it 4 without a new warning. The line of 1001 is there to show that the
  // confirmation reaches position 1 and not the first line.
  test('warn once when they exceed the stock; the confirmed unit is added to the right line', () => {
    add(1001);
    add(1042);
    add(1042);
    shop.dispatch(CartActions.onAdd(1));
    const { from, selectedProduct } = cart();
    expect(from).toBe('forecast-change');
    expect(cart().cart[1].qtd).toBe(2);
    if (selectedProduct)
      shop.dispatch(CartActions.addToCart(selectedProduct, true, false, 'quantity-confirmed'));
    shop.dispatch(CartActions.onAdd(1));
    expect(cart()).toMatchObject({ openMessage: false, cart: [{ qtd: 1 }, { qtd: 4 }] });
  });

  // The product is read while the warning is open, and the cart is emptied before the confirmation
  // arrives. By then its line is gone, so nothing may be added, but the message still has to
  // close.
  test('that were removed are not added again without a price when a warning about them is confirmed', () => {
    add(1042);
    add(1042);
    shop.dispatch(CartActions.onAdd(0));
    const { selectedProduct } = cart();
    shop.dispatch(CartActions.eraseCard());
    if (selectedProduct)
      shop.dispatch(CartActions.addToCart(selectedProduct, true, false, 'quantity-confirmed'));
    expect(cart()).toMatchObject({ cart: [], openMessage: false });
  });

  // `verifyCartTime` is dispatched directly in place of a real restart. The product is added
  // without confirmation, because that is what opens the warning.
  test('have no open warning after a restart, nor the notice of a monthly purchase', () => {
    shop.dispatch(CartActions.addToCart(sold(1074)));
    shop.dispatch(CartActions.setHasOpenExpressModal(true));
    shop.dispatch(CartActions.setPurchaseWasScheduled(true));
    expect(cart().openMessage).toBe(true);
    shop.dispatch(CartActions.verifyCartTime());
    const closed = { openMessage: false, hasOpenExpressModal: false, purchaseWasScheduled: false };
    expect(cart()).toMatchObject(closed);
  });

  test('are logged when they are new, with the partner and the place', async () => {
    const isOurs = (body: unknown) => (body as { id: number }).id === 1032;
    const logs = () =>
      services.current.requests.filter(({ path, body }) => path.includes('gravar-log') && isOurs(body));
    add(1032);
    await until(() => logs().length);
    add(1032);
    // Gives a second log time to arrive; without this wait the count of 1 would hold even if each
    // unit were logged.
    await services.current.settled();
    expect(logs()).toHaveLength(1);
    expect(logs()[0].body).toEqual({
      id: 1032,
      origin: 'purchase',
      pid: 1,
      uf: 'SP',
      logHeader: '1.@.2.@.null.@.101.@.-23.5535.@.-46.6546.@.imei',
    });
  });
});

// The line asks for a subsidy of 753.15, more than the limit of 300. Comparing `app` with `toBe`
// shows that the second unit didn't even replace the state object, so no message was set again.
// Removing the line frees the subsidy and clears the flag, after which the message may appear
// anew.
test('the message about a used-up subsidy is shown once, and again if there was some left meanwhile', async () => {
  await goTo(home);
  shop.dispatch(PersistedCartActions.setSubsidyForDelivery(false));
  const subsidy = { st_refund: 1, using_st_refund: 1, perc_co_payment_purchase: '100', employee_id: 1 };
  const line = { id: 1, ia: 1010, nm: 'Losartana', qtd: 1, vl: 753.15, ...subsidy };
  shop.dispatch(CartActions.setCart({ cart: [line] }));
  const { app } = shop.getState();
  expect(app).toMatchObject({ openMessage: true, messages: { refund_limit_reached: true } });
  expect(app.message[0]).toBe('O seu limite de R$ 300,00 de subsídio foi alcançado.');

  shop.dispatch(CartActions.onAdd(0));
  expect(shop.getState().app).toBe(app);
  shop.dispatch(CartActions.onRemove(0));
  expect(shop.getState().app.messages.refund_limit_reached).toBe(false);
});

describe('a choice', () => {
  beforeEach(() => goTo(home));
  const chosen = () => shop.getState().persistedCart;

  // Looking at another pharmacy or reloading the place doesn't end a purchase, so the choice
  // holds. Emptying the cart ends it, and so does ordering just 1001 while 1010 stays in the cart.
  test('of the subsidy for the delivery fee holds for its cart, also after a look at another pharmacy', async () => {
    add(1001);
    expect(chosen().useSubsidyForDelivery).toBe(false);
    shop.dispatch(PersistedCartActions.setSubsidyForDelivery(true));
    shop.dispatch(CartActions.setSection(1));
    shop.dispatch(CartActions.setSection(0));
    await goTo(home);
    expect(chosen().useSubsidyForDelivery).toBe(true);
    shop.dispatch(CartActions.eraseCard());
    add(1001);
    expect(chosen().useSubsidyForDelivery).toBe(false);
    shop.dispatch(PersistedCartActions.setSubsidyForDelivery(true));
    add(1010);
    shop.dispatch(CartActions.takeOrdered([{ ia: 1001, qtd: 1 }]));
    expect(chosen().useSubsidyForDelivery).toBe(false);
  });

  test.each([
    ['a card', { id: 'card', data: {} }, true],
    ['a payroll discount, beside which the fee is paid apart', { id: 4, name: 'Desconto em Folha' }, false],
  ])('of %s: the subsidy pays a delivery that can’t become free: %#', (_what, payment, isUsed) => {
    shop.dispatch(UserActions.setUser({ st_not_payroll_disc_deliv_fee: 1 }));
    shop.dispatch(PersistedCartActions.setCard(payment));
    // The only delivery type has a fee and no minimum for a free delivery, so no further product
    // could save the user the fee.
    shop.dispatch(
      CartActions.setSections([{ id: 1, partner_id: 1, delivery_types: [{ id: 1, delivery_fee: 9.9 }] }]),
    );
    expect(chosen().useSubsidyForDelivery).toBe(isUsed);
  });

  test('of a delivery type stays while the user looks at another pharmacy', () => {
    add(1001);
    const [express] = cart().sections[0].delivery_types ?? [];
    shop.dispatch(CartActions.setDeliveryType(express));
    shop.dispatch(CartActions.setSection(1));
    shop.dispatch(CartActions.setSection(0));
    expect(cart().deliveryType).toEqual(express);
  });

  // The amount of change was meant for one particular total, so it can't hold for the next
  // purchase. The loop checks both ways in which a purchase ends, and sets the payment again each
  // time because the first round may have removed it.
  test.each([
    ['cash with change', { id: 1, name: 'Dinheiro', change: 100 }, false],
    ['exact cash', { id: 1, name: 'Dinheiro', change: 12.9, isExact: true }, true],
    ['Pix', { id: 16, name: 'Pix' }, true],
    ['a card', { id: 'card', data: {} }, true],
  ])('of %s for the next purchase: %#', (_what, payment, stays) => {
    const units = [{ ia: 1001, qtd: 1 }];
    for (const end of [CartActions.eraseCard(), CartActions.takeOrdered(units)]) {
      shop.dispatch(PersistedCartActions.setCard(payment));
      add(1001);
      expect(chosen().my_card).toEqual(payment);
      shop.dispatch(end);
      expect(chosen().my_card).toEqual(stays ? payment : null);
    }
  });

  // Going to `home` again shows that a mere reload forgets nothing. The pick-up point's store then
  // has `st_pay_pix: 0`, which removes the payment, and the installments go back to 0 with their
  // rate.
  test('that the settings of the next pharmacy rule out is forgotten', async () => {
    shop.dispatch(PersistedCartActions.setCard({ id: 16, name: 'Pix' }));
    shop.dispatch(CartActions.setInstallments(4));
    shop.dispatch(CartActions.setInterestRate(0.0199));
    await goTo(home);
    expect(chosen().my_card?.id).toBe(16);
    expect(cart().installments).toBe(4);
    services.current.addFault({ ...storeInfo, body: { st: 0, dd: [{ id: 601, st_pay_pix: 0 }] } });
    await goTo(work);
    expect(chosen().my_card).toBeNull();
    expect(cart()).toMatchObject({ installments: 0, interestRate_redux: 0 });
  });

  test('against equivalent medicines holds for its purchase, and the next one begins with the default again', async () => {
    services.current.addFault({
      ...storeInfo,
      body: { st: 0, dd: [{ id: 501, st_accept_laboratory_change: 1 }] },
    });
    // Waits for a new `store` object as well as for the end of loading, because `loading` alone
    // could be false before the reply has been stored.
    const openCart = async () => {
      const before = shop.getState().store;
      shop.dispatch(StoreActions.fetchStoreInfo());
      await until(() => !shop.getState().store.loading && shop.getState().store !== before);
      return chosen().checkLab;
    };
    // The second round proves the reset: the first one ends with `checkLab` false, and after the
    // cart is emptied it has to be true again.
    for (const _ of ['a purchase', 'the next one']) {
      shop.dispatch(CartActions.eraseCard());
      add(1001);
      expect(await openCart()).toBe(true);
      shop.dispatch(PersistedCartActions.setCheckLab(false));
      expect(await openCart()).toBe(false);
    }
  });
});

describe('late replies', () => {
  beforeEach(() => goTo(home));

  // The request for the old store must be on its way before 505 is chosen. Its reply comes 80 ms
  // later, when 505 is already loaded, and must not replace it.
  test('about a store that is no longer chosen are ignored', async () => {
    services.current.addFault({ ...storeInfo, delayMs: 80, times: 1 });
    shop.dispatch({ type: 'store/GET_STORE_INFO' });
    await until(() => services.current.requests.at(-1)?.path === '/partner/store-info');
    shop.dispatch(SearchActions.setStore(505));
    await until(() => shop.getState().store.id === 505);
    await services.current.settled();
    expect(shop.getState().store.id).toBe(505);
  });

  // Storing the same sections again requests the store list, which fails after 80 ms. The new
  // place's sections take 300 ms, so the failure arrives while they are still loading and must not
  // be taken for a failure of the new place.
  test('that fail do not remove the store of a place chosen meanwhile', async () => {
    services.current.addFault({ ...storeList, status: 500, delayMs: 80, times: 1 });
    shop.dispatch(CartActions.setSections(cart().sections));
    await until(() => services.current.requests.at(-1)?.path === '/beneficio/get-stores-from-request-v2');
    services.current.addFault({ ...sections, delayMs: 300, times: 1 });
    shop.dispatch(PersistedCartActions.setDelivery(work));
    await services.current.settled();
    expect(shop.getState().promotionsSearch.noStore).toBe(false);
  });

  test('about the fees of an address do not select that address again', async () => {
    services.current.addFault({ ...addressFees, delayMs: 80, times: 1 });
    shop.dispatch(PersistedCartActions.validateDelivery());
    await until(() => services.current.requests.at(-1)?.path === '/user/address-v2');
    await goTo(work);
    await services.current.settled();
    expect(shop.getState().persistedCart.delivery).toEqual(work);
  });

  test('about coupons do not replace a coupon chosen meanwhile', async () => {
    services.current.addFault({ ...coupons, delayMs: 80, times: 1 });
    shop.dispatch(CartActions.validateCoupon(null));
    await until(() => services.current.requests.at(-1)?.path === '/active/101/V/1/1');
    shop.dispatch(CartActions.setCoupon({ id: 802 }));
    await services.current.settled();
    expect(cart().coupon?.id).toBe(802);
  });
});

// `toEqual` compares the whole place, so it also shows that the exam's fee and partner stay as
// they were given, while the delivery fee `tx` and the vaccine's fields are added.
test('updating the fee of a vaccine visit leaves the fee of the exam visit unchanged', async () => {
  await goTo({ ...home, tx_exam: 25, pid_exam: 51 });
  shop.dispatch(PersistedCartActions.validateDelivery(null, 7));
  await until(() => shop.getState().persistedCart.delivery?.tx_vaccine);
  expect(shop.getState().persistedCart.delivery).toEqual({
    ...home,
    tx: 9.9,
    tx_exam: 25,
    pid_exam: 51,
    tx_vaccine: 20,
    pid_vaccine: 52,
  });
});

describe('checking the chosen coupon', () => {
  beforeEach(() => goTo(home));
  // Stores the coupon before checking it, as the check compares with the coupon in the state, and
  // waits for every reply so that an unchanged coupon is a real result.
  const check = async (coupon: Parameters<typeof CartActions.validateCoupon>[0]) => {
    shop.dispatch(CartActions.setCoupon(coupon ?? null));
    shop.dispatch(CartActions.validateCoupon(coupon));
    await services.current.settled();
    return cart().coupon;
  };

  test.each([
    ['without a choice, the first active coupon is taken', null, { id: 801 }],
    ['an active coupon stays', { id: 802 }, { id: 802 }],
    ['an expired coupon is replaced', { id: 1 }, { id: 801 }],
    ['the choice to use no coupon stays', { no_coupon: true }, { no_coupon: true }],
  ])('%s', async (_what, chosen, expected) => {
    expect(await check(chosen)).toMatchObject(expected);
  });

  // Coupon 1 would be replaced by 801 after a successful check, as above. A failure or a reply
  // without a list doesn't prove that it has expired, so it has to stay.
  test.each([
    ['a failing check', {}],
    ['a reply that says nothing about coupons', { body: { success: true, data: {} } }],
  ])('%s leaves it unchanged', async (_what, fault) => {
    services.current.addFault({ ...coupons, ...fault });
    expect(await check({ id: 1 })).toEqual({ id: 1 });
  });

  test('an expired exam coupon is removed', async () => {
    shop.dispatch(CartActions.setExamCoupon({ id: 1 }));
    shop.dispatch(CartActions.validateExamCoupon({ id: 1 }));
    // This wait is the check itself: it ends only when the coupon is gone.
    await until(() => cart().exam_coupon === null);
  });
});
