/*
 * Runs buy against local services and the real store, with only the alerts and the file store
 * replaced. A test queues faults for the coming requests, queues the button that the buyer will
 * press, and then buys. It judges the outcome by the returned value, the requests that the service
 * recorded, the orders it stored, the alert texts and the cart that is left. Faults and answers
 * must be queued before the call that is to meet them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Fault } from '../../../../sandbox/control';
import { showAlert } from '../../../platform/alert';
import { getItem, setItem } from '../../../platform/keyValueStore';
import { changing } from '../../../services/clients';
import { fetchSections } from '../../../services/delivery';
import { endSession } from '../../../services/session';
import { logout } from '../../../services/userData';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import type { CartItem } from '../../../types/cart';
import type { Purchase } from '../../../types/checkout';
import { buy } from './buy';
import { beforeSending, beginPurchase } from './sentOrder';

// The automatic mock does nothing, so a buyer presses no button unless a test has queued an
// answer.
jest.mock('../../../platform/alert');
// The require sits inside the factory because Jest moves this call above the imports.
jest.mock('../../../platform/fileStore', () => require('../../../platform/fileStore.web'));

const services = localServices();
/**
 * The bodies in order of arrival. Requests that were dropped or answered with an error count too,
 * which is how the tests see repeated sendings.
 */
const posts = () =>
  services.current.requests.filter(({ path }) => path === '/pedido').map(({ body }) => body);
const reports = () =>
  services.current.requests.filter(({ path }) => ['/error', '/usuario/ajuda'].includes(path));
/**
 * Ids above 9000 are taken for orders made during the test, which leaves out those that the
 * service starts with.
 */
const newOrders = () => services.current.state.orders.filter(({ id }) => id > 9000);
/**
 * The text is the second argument of showAlert; the title before it is ignored.
 */
const told = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);
/** What the buyer presses on the next alert. */
const answer = (button: string) =>
  jest
    .mocked(showAlert)
    .mockImplementationOnce((_title, _text, buttons) =>
      buttons?.find(({ text }) => text === button)?.onPress?.(),
    );
/**
 * Hits one request unless the caller passes another number of times. Faults added one after
 * another are used up in that order.
 */
const fail = (fault: Partial<Fault>) =>
  services.current.addFault({ service: 'scq', path: 'pedido', times: 1, ...fault });
/**
 * The service stores the order first and fails afterwards, so the order exists although the buyer
 * gets a 504.
 */
const lost = { late: true, status: 504 };

const line: CartItem = { id: 1, ia: 1010, nm: 'Losartana', qtd: 1, vl: 18, employee_name: 'Helena' };
const home = { address_id: 3001, address: 'Rua Augusta, 1508', name: 'Helena', uf: 'SP' };
let sections: Awaited<ReturnType<typeof fetchSections>>;

/**
 * Reads the store at the moment of the call, so the cart must be filled before. The given fields
 * come last and replace the defaults.
 */
async function purchase(fields: Partial<Purchase> = {}): Promise<Purchase> {
  const { cart, user } = store.getState();
  return {
    cart: cart.cart,
    cartNumber: cart.cartNumber,
    user,
    store: { id: 501 },
    delivery: home,
    deliveryType: sections[0].delivery_types?.find(({ id }) => id === 22) ?? null,
    availability: sections[0].forecast_info?.at(-1),
    sectionIndex: 0,
    payment: { id: 16, name: 'Pix' },
    totalPrice: 28.4,
    tax: 0.5,
    juros: 0,
    parc: null,
    fee_percent: null,
    request_type_id: 1,
    ...fields,
  };
}
/**
 * Replaces the lines of the cart; it doesn't add to them.
 */
const fill = (...cart: CartItem[]) => store.dispatch(CartActions.setCart({ cart }));

// The order of the steps matters: the storage is cleared before the user id is written, and the
// cart is filled before beginPurchase. Each test therefore starts with user 101, one line and a
// purchase just begun.
beforeEach(async () => {
  endSession();
  // Tests below lower this to 300 or 0, and the object is shared by the whole module, so it is set
  // back before each test.
  changing.timeout = 90_000;
  jest.mocked(showAlert).mockClear();
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '101');
  sections = await fetchSections(home, null);
  store.dispatch(CartActions.resetCart());
  fill(line);
  await beginPurchase();
});

test('an order is stored, and the cart is empty', async () => {
  // The mark that the post has to carry as request_user_hash.
  const mark = await getItem('@Saluvia: cart_timestamp');
  const id = await buy(await purchase());
  expect(newOrders()).toMatchObject([{ id, items: [{ ia: 1010, quantity: 1 }] }]);
  expect(posts()).toMatchObject([{ iu: '101', request_user_hash: mark }]);
  // The field belongs to repeated sendings, so a first one must lack it altogether.
  expect(posts()[0]).not.toHaveProperty('verify_order_duplicate');
  expect(store.getState().cart).toMatchObject({ cart: [], unanswered: null });
  expect(told()).toEqual([]);
});

// The turns share one store on purpose: a false after a true shows that the flag is written again
// by each purchase and not left over from the last one.
test('a purchase is announced as a monthly one only if it is, also when its first answer was lost', async () => {
  const monthly = { isScheduled: true, scheduledDay: 5, scheduledPeriod: 0 };
  for (const [fields, isMonthly] of [
    [monthly, true],
    [{}, false],
    [monthly, true],
    [{ request_type: 'manipulado' }, false],
  ] as const) {
    fill(line);
    fail(lost);
    expect(await buy(await purchase(fields))).toBeTruthy();
    expect(store.getState().cart.purchaseWasScheduled).toBe(isMonthly);
  }
});

test('a full storage doesn’t stop a purchase', async () => {
  // Rejects just the next write, which falls within beginPurchase.
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('QuotaExceededError'));
  await beginPurchase();
  expect(await buy(await purchase())).toBe(newOrders()[0].id);
});

// A result of 1 means that the service recognised the mark of an order it already has, 0 that the
// purchase failed, and 'new' stands for the id of the stored order. Silence leads to another
// sending, up to four in all. In the third row the second post is stored, the third gets a 504 and
// the fourth is recognised, hence 1 and 4. A 500 or an unreadable page isn't followed by another
// sending.
test.each<[what: string, faults: Partial<Fault>[], result: number | 'new', posts: number]>([
  ['a lost answer, then the service knows the order', [lost], 1, 2],
  ['a broken connection before the service got it', [{ drop: true }], 'new', 2],
  ['three times nothing, then an answer', [{ drop: true }, lost, { status: 504 }], 1, 4],
  ['four times nothing', [{ ...lost, times: 4 }], 0, 4],
  ['a failure after the order was stored', [{ late: true, status: 500 }], 0, 1],
  ["a hotel's sign-in page", [{ body: '<html>' }], 0, 1],
])('%s', async (_what, faults, result, count) => {
  for (const fault of faults) fail(fault);
  const id = await buy(await purchase());
  expect(id).toBe(result === 'new' ? newOrders()[0].id : result);
  expect(posts()).toHaveLength(count);
  // Every sending must carry the same mark, or the service would store the order twice.
  expect(new Set(posts().map(post => post.request_user_hash)).size).toBe(1);
  // The first post has no flag and each later one has 1: a count of 2 compares with undefined and
  // 1.
  expect(posts().map(post => post.verify_order_duplicate)).toEqual([undefined, 1, 1, 1].slice(0, count));
});

/** Buys while the service fails, so that the buyer can't tell whether there is an order. */
async function leaveUnanswered(fault: Partial<Fault> = { late: true, status: 500 }) {
  // By default the order is stored before the 500. A fault without late leaves no order behind,
  // while the buyer reads the same text in both cases.
  fail(fault);
  expect(await buy(await purchase())).toBe(0);
  expect(told()).toEqual([expect.stringMatching(/Verifique sua lista de pedidos\.$/)]);
  // Forgets this alert, so that told() later lists only what came after it.
  jest.mocked(showAlert).mockClear();
}
const other = { ...line, id: 2, ia: 1020 };
/**
 * Gives the new cart installments other than 0, so that the test can see whether buy resets them.
 */
const begin = (...cart: CartItem[]) => {
  store.dispatch(CartActions.eraseCard());
  fill(...cart);
  store.dispatch(CartActions.setInstallments(3));
};

// The third column is what stays in the cart once the ordered quantities are taken out. In the row
// 'more of it', 2 of product 1010 minus the 1 ordered leaves 1, and product 1020 stays whole.
test.each<[what: string, change: () => unknown, left: Partial<CartItem>[], fields?: Partial<Purchase>]>([
  ['the same cart', () => undefined, []],
  ['other terms', () => undefined, [], { payment: { id: 1, name: 'Dinheiro' }, totalPrice: 99 }],
  ['a cart emptied and filled again', () => begin(line), []],
  ['more of it', () => fill({ ...line, qtd: 2 }, other), [{ ia: 1010, qtd: 1 }, { ia: 1020 }]],
  ['something else', () => begin(other), [{ ia: 1020 }]],
])(
  'an order that was stored and not answered is shown, not made again: %s',
  async (_what, change, left, fields = {}) => {
    await leaveUnanswered();
    change();
    const openOrder = jest.fn();
    // Must be queued before buy, which shows the alert while it runs.
    answer('Ver pedido');
    // Undefined, not 0: no order was made and none failed, because the buyer was led to the
    // earlier one.
    expect(await buy(await purchase({ openOrder, ...fields }))).toBeUndefined();
    expect(posts()).toHaveLength(1);
    const [{ id }] = newOrders();
    expect(told()).toEqual([expect.stringContaining(`registrado com o número ${id}`)]);
    expect(openOrder).toHaveBeenCalledWith(id);
    expect(store.getState().cart.cart).toMatchObject(left);
    // The installments stay if none of the cart's products were ordered.
    expect(store.getState().cart.installments).toBe(left.length === 1 ? 3 : 0);

    // What is left must still be buyable, and as an order of its own, with the next id.
    if (left.length === 0) return;
    expect(await buy(await purchase())).toBe(id + 1);
    expect(newOrders()[1].items).toMatchObject(left.map(({ ia }) => ({ ia, quantity: 1 })));
  },
);

test.each<[what: string, settle: () => unknown]>([
  ['it was cancelled', () => services.current.changeOrder({ id: newOrders()[0].id, status_id: '7' })],
  [
    'a day has gone by',
    () => {
      // Moves the time of sending back by 24 hours, which is 86,400,000 milliseconds, instead of
      // waiting.
      const sent = store.getState().cart.unanswered;
      if (sent) store.dispatch(CartActions.orderSent({ ...sent, sentAt: sent.sentAt - 86_400_000 }));
    },
  ],
])('the same products make a new order once %s', async (_what, settle) => {
  await leaveUnanswered();
  settle();
  expect(await buy(await purchase())).toBe(newOrders()[1].id);
  // A new mark, since with the old one the service would recognise the earlier order and store
  // nothing.
  expect(posts()[1].request_user_hash).not.toBe(posts()[0].request_user_hash);
});

// Buyer 102 has the same products and still gets an order of their own. When 101 comes back, the
// first order is shown to them, so two orders exist in the end.
test('an unanswered order outlives a sign-out for its buyer alone', async () => {
  await leaveUnanswered();
  const buyAs = async (userId: string) => {
    await logout();
    await setItem('@Saluvia: user_id', userId);
    fill(line);
    await beginPurchase();
    return buy(await purchase());
  };
  expect(await buyAs('102')).toBe(newOrders()[1].id);
  expect(await buyAs('101')).toBeUndefined();
  expect(told()).toEqual([expect.stringContaining(`registrado com o número ${newOrders()[0].id}`)]);
  expect(newOrders()).toHaveLength(2);
});

// Without late, the 500 means that nothing was stored. The same cart may go out again at once,
// because its mark protects against a double order. A changed cart needs a new mark, so buy must
// first wait until the earlier order can no longer arrive.
test('an order that never arrived goes out again with its mark; another one waits until it can’t arrive any more', async () => {
  await leaveUnanswered({ status: 500 });
  fail({ status: 500 });
  await buy(await purchase());
  const { request_user_hash } = posts()[0];
  expect(posts()[1]).toMatchObject({ request_user_hash, verify_order_duplicate: 1 });
  // Shortens the wait from 90 seconds to 300 milliseconds after the earlier sending.
  changing.timeout = 300;
  fill({ ...line, qtd: 2 });
  // Read before buying, because a successful purchase clears the unanswered order.
  const { sentAt = 0 } = store.getState().cart.unanswered ?? {};
  expect(await buy(await purchase())).toBe(newOrders()[0].id);
  expect(Date.now() - sentAt).toBeGreaterThanOrEqual(300);
  expect(posts()[2].request_user_hash).not.toBe(request_user_hash);
  expect(posts()[2]).not.toHaveProperty('verify_order_duplicate');
});

test('nothing is ordered if the buyer empties the cart while an earlier order is looked for', async () => {
  await leaveUnanswered({ status: 500 });
  changing.timeout = 300;
  fill(other);
  const waiting = buy(await purchase());
  // Looks at the last request only: the first purchase has asked for the list of orders as well,
  // so searching all requests would succeed too early.
  await until(() => services.current.requests.at(-1)?.path === '/usuario/order');
  store.dispatch(CartActions.eraseCard());
  expect(await waiting).toBeUndefined();
  expect(told()).toEqual([expect.stringContaining('o pedido não foi enviado')]);
  expect(newOrders()).toEqual([]);
});

// The stored quantity goes from 1 to 3 and no longer matches what was sent. The order is still
// offered to the buyer, but with a text that says it may be theirs.
test('an unanswered order that the pharmacy has changed since isn’t taken for missing', async () => {
  await leaveUnanswered();
  services.current.changeOrder({ id: newOrders()[0].id, items: [{ ia: 1010, quantity: 3 }] });
  // With 0 there is no waiting for the earlier order to arrive.
  changing.timeout = 0;
  fill(line, other);
  answer('Ver pedido');
  expect(await buy(await purchase())).toBeUndefined();
  expect(told()).toEqual([
    expect.stringContaining(`pode ter sido registrado com o número ${newOrders()[0].id}`),
  ]);
  expect(newOrders()).toHaveLength(1);
});

/**
 * The default 500 applies only when no fault is passed. A test that gives just a delay gets a slow
 * list, not a failing one.
 */
const hideOrders = (times = 1, fault: Partial<Fault> = { status: 500 }) =>
  services.current.addFault({ service: 'api', path: 'usuario/order', times, ...fault });

test('an order isn’t sent again once its buyer has emptied the cart', async () => {
  // A 504 would normally lead to another sending. The delay leaves time to empty the cart before
  // that answer comes.
  fail({ status: 504, delayMs: 50 });
  const running = buy(await purchase());
  await until(() => posts().length);
  store.dispatch(CartActions.eraseCard());
  expect(await running).toBe(0);
  expect(told()).toEqual([expect.stringMatching(/Verifique sua lista de pedidos\.$/)]);
  expect(posts()).toHaveLength(1);
});

// The first order was sent with the line and the prescription 'old'. Once it is found, both leave
// the cart, while product 1020 and the prescription 'new', added later, stay for the next order.
test('a prescription leaves the cart with the order that it was sent with', async () => {
  const prescription = (...ids: string[]) => ({
    list: ids.map(id => ({ id, urlS3: `http://${id}`, st_digital_pdf: 0 as const })),
  });
  store.dispatch(CartActions.setPrescriptions(prescription('old')));
  fail({ late: true, status: 500 });
  await buy(await purchase({ prescriptions: prescription('old') }));
  fill(line, other);
  store.dispatch(CartActions.setPrescriptions(prescription('old', 'new')));
  answer('OK');
  await buy(await purchase({ prescriptions: prescription('old', 'new') }));
  expect(told().at(-1)).toContain('A receita que você anexou depois não foi enviada');
  expect(store.getState().cart).toMatchObject({
    cart: [{ ia: 1020 }],
    prescriptions: { list: [{ id: 'new' }] },
  });
});

// The refusal may sit in message, in a list of errors or in a single error object. With a
// requestId of 0 and no text, the buyer gets a general one. Nothing is kept as unanswered, so the
// next purchase starts afresh.
test.each<[reply: object, text: string]>([
  [{ success: false, data: null, message: { description: 'Sem estoque' } }, 'Sem estoque'],
  [{ data: { requestId: 0 }, errors: [{ error: 'Sem estoque' }] }, 'Sem estoque'],
  [{ errors: { error: 'Sem estoque' } }, 'Sem estoque'],
  [{ data: { requestId: 0 } }, 'Ocorreu um erro ao realizar o pedido. Tente novamente.'],
])('after a clear refusal there is no order: %j', async (body, text) => {
  fail({ body });
  expect(await buy(await purchase())).toBe(0);
  expect(told()).toEqual([text]);
  expect(store.getState().cart.unanswered).toBeNull();
});

test('a slow list of earlier orders doesn’t hold up a purchase', async () => {
  // Waits 50 milliseconds for a list that takes 1000; finishing in under 900 shows that buy went
  // on without it. The test sets the limit back itself, because beforeEach doesn't.
  beforeSending.timeout = 50;
  hideOrders(1, { delayMs: 1000 });
  const start = Date.now();
  expect(await buy(await purchase())).toBe(newOrders()[0].id);
  expect(Date.now() - start).toBeLessThan(900);
  beforeSending.timeout = 10_000;
});

// None of these says clearly that the order was made or refused. As the fault is late, the order
// is stored each time, and the next purchase has to find it instead of making a second one.
test.each([
  '<html>',
  { data: {}, errors: [] },
  { data: { requestId: null }, message: { description: 'Pedido recebido' } },
  { message: { description: 'Pedido recebido' } },
  { errors: {} },
  { success: false },
  { errors: [{ error: 5 }] },
])('after a response that makes no sense, the order may exist: %j', async body => {
  fail({ late: true, body });
  expect(await buy(await purchase())).toBe(0);
  expect(told()).toEqual([expect.stringMatching(/Verifique sua lista de pedidos\.$/)]);
  answer('OK');
  expect(await buy(await purchase())).toBeUndefined();
  expect(newOrders()).toHaveLength(1);
});

test('nothing is ordered if the buyer empties the cart before the order is sent', async () => {
  // The slow list holds buy at the step before sending, which is when the cart is emptied.
  hideOrders(1, { delayMs: 100 });
  const running = buy(await purchase());
  await until(() => services.current.requests.some(({ path }) => path === '/usuario/order'));
  store.dispatch(CartActions.eraseCard());
  expect(await running).toBeUndefined();
  expect(told()).toEqual([expect.stringContaining('o pedido não foi enviado')]);
  expect(posts()).toEqual([]);
});

// The second purchase can't read the orders, so it sends the cart and is refused. That refusal
// says nothing about the first sending, so the unanswered order must be kept, and the third
// purchase finds it.
test('a refused order leaves it open whether an earlier, unanswered one exists', async () => {
  await leaveUnanswered();
  hideOrders();
  fail({ body: { data: { requestId: 0 }, message: { description: 'Sem estoque' } } });
  expect(await buy(await purchase())).toBe(0);
  fill(line, other);
  answer('OK');
  expect(await buy(await purchase())).toBeUndefined();
  expect(told()).toEqual([
    expect.stringMatching(/^Sem estoque\n\nUm envio anterior deste pedido ficou sem resposta/),
    expect.stringContaining('registrado com o número'),
  ]);
});

// What buy can conclude depends on when the list was unreadable: before the order it can't tell
// older orders from the new one, and after it it can't tell whether the new one arrived.
describe('the buyer’s orders can’t be read', () => {
  // An answer without a list must count as unreadable, like a 500, and not as a buyer without
  // orders.
  test.each([{ status: 500 }, { body: {} }])(
    'before the order: an older order isn’t taken for this one (%j)',
    async fault => {
      // An order with the same products, which a later search could mistake for the unanswered
      // one.
      const older = await buy(await purchase());
      fill(line);
      hideOrders(1, fault);
      await leaveUnanswered({ status: 500 });
      expect(await buy(await purchase())).toBe(Number(older) + 1);
    },
  );

  // The cart is unchanged, so it goes out with its old mark and the service recognises it. No id
  // is known then, which is why openOrder gets undefined and the buyer sees the whole list.
  test('before an order that the service recognises: the buyer is led to their orders', async () => {
    hideOrders();
    await leaveUnanswered();
    const openOrder = jest.fn();
    answer('Ver pedidos');
    expect(await buy(await purchase({ openOrder }))).toBeUndefined();
    expect(told()).toEqual([expect.stringContaining('com estes mesmos produtos, já foi registrado')]);
    expect(openOrder).toHaveBeenCalledWith(undefined);
    expect(store.getState().cart).toMatchObject({ cart: [], unanswered: null });
    expect(newOrders()).toHaveLength(1);
  });

  // The changed cart can't go out with the old mark, and the order found might be an older one.
  // Looking at it leaves the cart as it was, so the buyer can come back and buy anyway, which
  // makes a second order.
  test('before an order that arrived: the buyer decides whether an order with the same products is this one', async () => {
    hideOrders();
    await leaveUnanswered();
    fill({ ...line, qtd: 2 });
    changing.timeout = 0;
    const { cart } = store.getState().cart;
    const openOrder = jest.fn();
    const [{ id }] = newOrders();
    answer('Ver pedido');
    expect(await buy(await purchase({ openOrder }))).toBeUndefined();
    expect(told()).toEqual([expect.stringContaining(`com o número ${id}`)]);
    expect(store.getState().cart.cart).toEqual(cart);
    answer('Comprar assim mesmo');
    expect(await buy(await purchase())).toBe(id + 1);
    expect(openOrder.mock.calls).toEqual([[id]]);
  });

  // The order reaches the service 100 milliseconds after sending, within the 300 that buy waits.
  // The older order is there from the start, so showing the first match at once would name the
  // wrong one.
  test('before an order that arrives late: an older order with the same products isn’t shown in its place', async () => {
    await buy(await purchase());
    fill(line);
    hideOrders();
    await leaveUnanswered({ status: 500, afterMs: 100 });
    fill({ ...line, qtd: 2 });
    changing.timeout = 300;
    answer('Ver pedido');
    expect(await buy(await purchase())).toBeUndefined();
    expect(told()).toEqual([expect.stringContaining(`com o número ${newOrders()[1].id}`)]);
  });

  test('after the order: the same products are sent again; for other products the buyer decides', async () => {
    await leaveUnanswered({ status: 500 });
    changing.timeout = 0;
    // Hides the list from both purchases that follow. The first repeats the same cart, which its
    // mark allows; the second has another quantity, so the buyer is asked.
    hideOrders(2);
    fail({ status: 500 });
    expect(await buy(await purchase())).toBe(0);
    fill({ ...line, qtd: 2 });
    answer('Comprar assim mesmo');
    expect(await buy(await purchase())).toBe(newOrders()[0].id);
  });
});

// Both carts hold product 1010. Subtracting the finished order by product alone would empty the
// cart that was just filled from order 5001.
test('an order that is answered after the cart was filled with an older one takes nothing out of the cart', async () => {
  fail({ delayMs: 50 });
  const running = buy(await purchase());
  await until(() => posts().length);
  store.dispatch(CartActions.buyAgain([line], 5001));
  expect(await running).toBe(newOrders()[0].id);
  expect(store.getState().cart).toMatchObject({ cart: [{ ia: 1010 }], requestId: 5001, unanswered: null });
});

// The second call is refused before the first has ended. The cart then grows to 3, of which the
// answered order takes 1, so 2 remain.
test('while an order is being sent, a second one is refused, and products added meanwhile stay in the cart', async () => {
  fail({ delayMs: 50 });
  const first = buy(await purchase());
  expect(await buy(await purchase())).toBeUndefined();
  expect(told()).toEqual([expect.stringContaining('ainda está sendo enviado')]);
  await until(() => posts().length);
  fill({ ...line, qtd: 3 });
  expect(await first).toBe(newOrders()[0].id);
  expect(store.getState().cart).toMatchObject({ cart: [{ ia: 1010, qtd: 2 }], unanswered: null });
});

// The promise of the first purchase must never settle after the session has ended, or its result
// would reach the next buyer's screen and cart.
test('an order that is answered after its buyer has left changes nothing for the next one', async () => {
  fail({ delayMs: 50 });
  const settled = jest.fn();
  buy(await purchase()).then(settled);
  await until(() => posts().length);
  endSession();
  await setItem('@Saluvia: user_id', '102');
  store.dispatch(CartActions.resetCart());
  fill(line);
  await beginPurchase();
  // Waits for the delayed answer, as the checks below would mean nothing before it has come.
  await services.current.settled();
  expect(settled).not.toHaveBeenCalled();
  expect(store.getState().cart.cart).toHaveLength(1);
  expect(await buy(await purchase())).toBeGreaterThan(9000);
});

// Emptying the cart stops further sendings, so the lost answer gives 0. The new cart has the same
// products, and the stored order must still be found for it.
test('an order whose answer is lost is found again, also when its buyer has begun the same cart anew meanwhile', async () => {
  fail({ ...lost, delayMs: 50 });
  const running = buy(await purchase());
  await until(() => posts().length);
  store.dispatch(CartActions.eraseCard());
  fill(line);
  await beginPurchase();
  expect(await running).toBe(0);
  answer('OK');
  expect(await buy(await purchase())).toBeUndefined();
  expect(newOrders()).toHaveLength(1);
});

const prescriptions = { list: [{ id: 'photo.jpg', urlS3: 'http://photo', st_digital_pdf: 0 as const }] };
const request = { request_type: 'manipulado' as const, prescriptions };

// The second purchase differs by its notes and becomes order 9002. The third has the store's
// emptied cart and still counts as the first request, which shows that the cart's lines play no
// part in recognising it.
test('a compounded request without an answer is sent again with its mark, unless the buyer has changed it', async () => {
  fail({ ...lost, times: 4 });
  expect(await buy(await purchase(request))).toBe(0);
  store.dispatch(CartActions.eraseCard());
  expect(await buy(await purchase({ ...request, cart: [line], obs: 'Sem lactose' }))).toBe(9002);
  expect(await buy(await purchase(request))).toBe(1);
  expect(newOrders()).toHaveLength(2);
});

test('a compounded request has a mark of its own and leaves the cart alone', async () => {
  // A known value for the cart's mark, so that the test can tell that the request uses another
  // one.
  await setItem('@Saluvia: cart_timestamp', '1');
  fail(lost);
  expect(await buy(await purchase(request))).toBe(1);
  expect(posts()[0].request_user_hash).not.toBe('1');
  expect(posts()[1]).toMatchObject({
    request_user_hash: posts()[0].request_user_hash,
    verify_order_duplicate: 1,
  });
  expect(store.getState().cart.cart).toHaveLength(1);
});

/**
 * Keyed by 22, the id of the delivery type that purchase() picks.
 */
const forecast = (dt_delivery: string) => ({ 22: { dt_delivery, dt_delivery_post: dt_delivery } });

// These checks stop the purchase before anything goes out, so buy returns undefined and the
// service has no post.
test.each<[what: string, fields: Partial<Purchase>, text: RegExp]>([
  ['no date is known', { availability: {} }, /^Ocorreu um erro ao calcular o seu prazo de entrega/],
  ['the date has changed', { availability: forecast('2026-12-24') }, /^Houve uma mudança no seu prazo/],
  [
    'a subsidy is owed',
    { user: { refund_request_invalidate_id: 5 }, subsidyValue: 10 },
    /regularizar seu débito ou não utilizar o subsídio\. Por favor/,
  ],
])('nothing is sent when %s', async (_what, fields, text) => {
  expect(await buy(await purchase(fields))).toBeUndefined();
  expect(posts()).toEqual([]);
  expect(told()).toEqual([expect.stringMatching(text)]);
});

test('the new dates go into the cart once the buyer has read that they changed', async () => {
  await buy(await purchase({ availability: forecast('2026-12-24') }));
  // Presses the first button by hand after buy has returned, since it is the press that puts the
  // new dates into the cart.
  jest.mocked(showAlert).mock.calls[0][2]?.[0].onPress?.();
  expect(store.getState().cart.sections).toEqual(sections);
});

test('the monthly limits of covered products are named', async () => {
  // One more than the limit of 10 that the alert names, on a line that uses the subsidy.
  fill({ ...line, qtd: 11, using_st_refund: 1 });
  expect(await buy(await purchase())).toBe(0);
  expect(told()).toEqual([
    expect.stringMatching(/^Limite mensal excedido para os seguintes itens:\n\n.+ - limite: 10$/),
  ]);
});

test('a purchase that cannot be sent is reported, without anything personal', async () => {
  const prescriptions = { list: [{ id: 'photo.jpg' }], ds_buyer_personal_id: '21738495655' };
  const payment = { id: 'card-101-1', data: { holder_name: 'HELENA D MOREIRA' } };
  expect(await buy(await purchase({ prescriptions, payment, obs: 'Portão azul' }))).toBe(0);
  // The reports may still be on their way when buy returns.
  await until(() => reports().length === 2);
  // Searching the whole text finds personal data at any depth of a report, whatever the field is
  // called.
  const sent = JSON.stringify(reports());
  expect(sent).toContain('Erro na compra');
  expect(sent).not.toMatch(/21738495655|HELENA|Helena|card-101-1|photo\.jpg|Augusta|Portão/);
});
