/*
 * Runs `buyAgain` against the application's store and the local services, with the alert mocked,
 * and reads the outcome from the cart, the alert texts and the recorded requests. The store is a
 * single object that the tests share, so `beforeEach` puts a known cart back before each of them.
 * The last table calls `orderAgainItems` directly, without the store, to pin down which price,
 * subsidy flags and person a line gets from an ordered item.
 */
import { showAlert } from '../../platform/alert';
import { setItem } from '../../platform/keyValueStore';
import { fetchSections } from '../../services/delivery';
import { store } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { Creators as StoreActions } from '../../store/store';
import { localServices } from '../../testing/localServices';
import type { CartItem, OrderedItem } from '../../types/cart';
import type { RefundPerson } from '../../types/user';
import { buyAgain } from './buyAgain';
import { orderAgainItems } from './orderAgainItems';

jest.mock('../../platform/alert');

const services = localServices();
/**
 * `showAlert` takes the title first and the text second; only the texts are kept, in the order of
 * the calls.
 */
const told = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);
const ids = () => store.getState().cart.cart.map(({ ia }) => ia);

beforeEach(async () => {
  // Calls recorded during an earlier test would otherwise still show up in `told`.
  jest.mocked(showAlert).mockClear();
  await setItem('@Saluvia: user_id', '101');
  store.dispatch(CartActions.eraseCard());
  store.dispatch(StoreActions.setStoreInfo({ id: 501, vl_refund_free: 180 }));
  // `buyAgain` takes the seller from the chosen section, so the sections have to be loaded before
  // a test starts.
  store.dispatch(CartActions.setSections((await fetchSections({ address_id: 3001 }, null)) ?? []));
  // This line, the 3 installments and the prescription are there to be lost: without them, a
  // replaced cart couldn't be told from an untouched one.
  store.dispatch(CartActions.setCart({ cart: [{ id: 1, ia: 1080, nm: 'Protetor solar', qtd: 1, vl: 50 }] }));
  store.dispatch(CartActions.setInstallments(3));
  store.dispatch(CartActions.setPrescriptions({ list: [{ id: 'photo.jpg' }] }));
});

test('an order whose products are all still sold replaces the cart and the choices made for it', async () => {
  expect(await buyAgain(5001, () => true)).toBe(true);
  expect(ids()).toEqual([1010, 1001, 1030, 1090]);
  const { cart } = store.getState();
  expect(cart).toMatchObject({
    requestId: 5001,
    installments: 0,
    prescriptions: null,
    sectionIndexCart: 0,
  });
  // The prices are floating-point numbers, so the sum is compared to within half a cent.
  expect(cart.cartTotal).toBeCloseTo(cart.cart.reduce((sum, { vl, qtd }) => sum + vl * qtd, 0));
  expect(cart.totalSubsidyValue).toBeGreaterThan(0);
  expect(told()).toEqual([]);
  // The count of units also covers lines that came from an order.
  store.dispatch(CartActions.onAdd(0));
  // `toMatchObject` also compares the length of an array, so the empty objects require three more
  // lines without saying what they hold.
  expect(store.getState().cart).toMatchObject({ cart: [{ qtd: 2 }, {}, {}, {}], cartDict: { 1010: 2 } });
});

test('of an order, only the products that are still sold get into the cart, and the buyer is told', async () => {
  // A partly available order still counts as a success: the result is true although an alert is
  // shown.
  expect(await buyAgain(5005, () => true)).toBe(true);
  expect(ids()).toEqual([1010]);
  expect(told()).toEqual([expect.stringMatching(/somente com os itens que estão disponíveis\.$/)]);
});

test.each([
  ['nothing is sold any more', 5006, /não estão disponíveis para compra nessa região\.$/],
  ['the service fails', 0, /^Não foi possível abrir este pedido/],
])('%s: the cart stays as it was', async (_what, orderId, text) => {
  // Order 0 marks the row with the failing service. The fault has to be set before `buyAgain`
  // sends its request.
  if (!orderId) services.current.addFault({ service: 'api', path: 'userv2/order-items-now-v2', status: 500 });
  const before = store.getState().cart;
  expect(await buyAgain(orderId, () => true)).toBe(false);
  // `toBe` compares identity, so even a new cart object with equal contents would fail here.
  expect(store.getState().cart).toBe(before);
  expect(told()).toEqual([expect.stringMatching(text)]);
});

test('the answer comes after the buyer has left: the cart stays as it was, and nothing is told', async () => {
  const before = store.getState().cart;
  // Order 5005 would raise an alert for a buyer who had stayed, so the empty list below shows that
  // `isWanted` is asked first.
  expect(await buyAgain(5005, () => false)).toBe(false);
  expect(store.getState().cart).toBe(before);
  expect(told()).toEqual([]);
});

test('if another pharmacy is chosen during the request, the products of that one are requested', async () => {
  // Not awaited yet: the call runs up to its first `await`, so it has read the first seller before
  // the next line chooses another section.
  const buying = buyAgain(5001, () => true);
  store.dispatch(CartActions.setSection(1));
  expect(await buying).toBe(true);
  const asked = services.current.requests.filter(({ path }) => path === '/userv2/order-items-now-v2');
  const { cart } = store.getState();
  // One request for seller 1 and one for the seller chosen meanwhile. The second answer is
  // accepted because the seller is unchanged by then.
  expect(asked.map(({ query }) => Number(query.pid))).toEqual([1, cart.partner_id]);
  expect(cart.partner_id).not.toBe(1);
});

/**
 * Ids count from 1, so 'Ana' is employee 1 and 'Bento' employee 2.
 */
const people = (...names: string[]) =>
  names.map((user_name, index): RefundPerson => ({ employee_id: index + 1, user_name }));
const item = (fields: Partial<OrderedItem>): OrderedItem => ({
  id: 9,
  ia: 7,
  nm: 'A',
  qtd: 1,
  vl: '40',
  employee_id: null,
  ...fields,
});
const nobody = { employee_id: null };

// The price is 40 in each row. With a benefit price of 30, the buyer's share becomes 30 / 40 = 75
// %, even where the item itself says 50. The holder's line keeps `vl` at 40 and carries the 30 in
// `preco_discount`, whereas a dependent's line has 30 as `vl` and 40 as `origin_vl`. A person is
// filled in only for the holder's subsidised line with a single candidate; with two or none,
// `employee_id` stays null.
test.each<
  [
    what: string,
    given: Partial<OrderedItem>,
    isDependent: number,
    people: RefundPerson[],
    line: Partial<CartItem>,
  ]
>([
  [
    'a benefit price for the holder',
    { st_refund: 1, vl_price_refund: 30 },
    0,
    people('Ana'),
    {
      st_coverage: 1,
      st_refund: 1,
      vl: 40,
      perc_co_payment_purchase: 75,
      preco_discount: 30,
      employee_id: 1,
      st_personal: true,
    },
  ],
  [
    'a benefit price for a dependent',
    { st_refund: 1, vl_price_refund: 30, perc_co_payment_purchase: 50 },
    1,
    people('Ana', 'Bento'),
    {
      st_coverage: 0,
      st_refund: 0,
      vl: 30,
      origin_vl: 40,
      perc_co_payment_purchase: 75,
      preco_discount: 30,
      ...nobody,
    },
  ],
  [
    'a percentage, and two people to choose from',
    { st_refund: 1, perc_co_payment_purchase: 50 },
    0,
    people('Ana', 'Bento'),
    {
      st_refund: 1,
      ...nobody,
    },
  ],
  [
    'no percentage, and no people to choose from',
    { st_refund: 1 },
    0,
    [],
    { st_coverage: 1, st_refund: 0, ...nobody },
  ],
  [
    'no subsidy, but a benefit price',
    { vl_price_refund: 30 },
    0,
    people('Ana'),
    {
      st_coverage: 0,
      st_refund: 0,
      vl: 30,
      ...nobody,
    },
  ],
])('an item as a line: %s', (_what, given, isDependent, of, line) => {
  // The line is numbered 1 by its place in the list, not by the item's own id of 9.
  expect(orderAgainItems([item(given)], isDependent, of)[0]).toMatchObject({ id: 1, ...line });
});
