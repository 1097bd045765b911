// People buy while the services fail at random: answers are lost before and after the order was stored, people press
// twice, leave the cart, or start the application anew. `npm run faults` does the same with more purchases.
import { productsOf } from '../../../sandbox/catalogue';
import type { Fault } from '../../../sandbox/control';
import { type Sandbox, startSandbox } from '../../../sandbox/server';
import { sellingPrice } from '../../store/cartRules/sellingPrice';
import type { SelectedPayment } from '../../types/payment';

jest.mock('../../platform/alert');
jest.mock('../../platform/fileStore', () => require('../../platform/fileStore.web'));

const mockStorage = new Map<string, string>();
/** How often the application was started. An earlier start is as dead as a closed window. */
let mockStarts = 0;
jest.mock('@react-native-async-storage/async-storage', () => {
  const start = mockStarts;
  const alive =
    <Input extends unknown[], Result>(act: (...input: Input) => Result) =>
    (...input: Input) =>
      new Promise<Result>(resolve => {
        if (start === mockStarts) resolve(act(...input));
      });
  return {
    getItem: alive((key: string) => mockStorage.get(key) ?? null),
    setItem: alive((key: string, value: string) => void mockStorage.set(key, value)),
    removeItem: alive((key: string) => void mockStorage.delete(key)),
    multiRemove: alive((keys: string[]) => keys.forEach(key => void mockStorage.delete(key))),
    getAllKeys: alive(() => [...mockStorage.keys()]),
  };
});

const count = Number(process.env.PURCHASES ?? 12);
const seed = Number(process.env.SEED ?? 7);

/** The same seed gives the same purchases. */
let dice = seed;
function chance(): number {
  dice = (dice * 48_271) % 2_147_483_647;
  return dice / 2_147_483_647;
}
const oneOf = <Each>(list: Each[]) => list[Math.floor(chance() * list.length)];
const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

async function until(isTrue: () => unknown) {
  for (let tries = 0; !isTrue(); tries++) {
    if (tries > 1000) throw new Error(`Never came true: ${isTrue}`);
    await pause(5);
  }
}

let services: Sandbox;

async function startApplication() {
  mockStarts++;
  jest.resetModules();
  const clients = Object.values(require('../../services/clients') as typeof import('../../services/clients'));
  for (const client of clients) {
    if (!('defaults' in client)) continue;
    const { pathname } = new URL(client.defaults.baseURL ?? '');
    client.defaults.baseURL = services.url + pathname;
  }
  const { store, persistor } = require('../../store') as typeof import('../../store');
  await until(() => persistor.getState().bootstrapped);
  const { Creators: cart } = require('../../store/cart') as typeof import('../../store/cart');
  const { Creators: place } =
    require('../../store/persistedCart') as typeof import('../../store/persistedCart');
  const { Creators: user } = require('../../store/user') as typeof import('../../store/user');
  const { buy } = require('./shared/buy') as typeof import('./shared/buy');
  const { beginPurchase } = require('./shared/purchaseMark') as typeof import('./shared/purchaseMark');
  const { purchaseNow } = require('./purchaseNow') as typeof import('./purchaseNow');

  store.dispatch(user.setUser({ id: 101, employee_id: 7001 }));
  store.dispatch(place.setDelivery({ address_id: 3001, uf: 'SP', lat: -23.5535, lng: -46.6546 }));
  await until(() => store.getState().cart.sections.length > 0 && store.getState().store.id);
  return {
    state: () => store.getState().cart,
    add: (product: ReturnType<typeof productsOf>[number]) => store.dispatch(cart.addToCart(product, true)),
    payWith: (payment: SelectedPayment) => store.dispatch(place.setCard(payment)),
    open: async () => {
      await persistor.flush();
      await beginPurchase();
    },
    press: () => buy(purchaseNow('')),
    total: () => purchaseNow('').totalPrice,
    erase: () => store.dispatch(cart.eraseCard()),
  };
}

const faults: Partial<Fault>[] = [
  { drop: true },
  { drop: true, late: true },
  { status: 504 },
  { status: 504, late: true },
  { status: 500 },
  { status: 502, late: true },
  { status: 429 },
  { body: '<html>Wi-Fi</html>' },
  { body: '<html>Wi-Fi</html>', late: true },
  { delayMs: 15 },
  { delayMs: 15, late: true },
];
/** Only as the first answer: the service doesn't refuse what it has stored. */
const refusal = { body: { data: { requestId: 0 }, message: { description: 'Tente mais tarde' } } };
const payments: SelectedPayment[] = [
  { id: 'card-101-1', data: {} },
  { id: 16, name: 'Pix' },
  { id: 4, name: 'Desconto em Folha' },
];
const products = productsOf(1, ({ stock, isControlled }) => !stock && !isControlled).filter(sellingPrice);

const report = { purchases: 0, posts: 0, orders: 0, lost: 0, doubled: 0, wrongCharges: 0, fullCarts: 0 };

beforeAll(async () => {
  services = await startSandbox();
  Object.assign(services.state.benefits[7001], { payrollLimit: 1e6, subsidyLimit: 1e6 });
  mockStorage.set('@Saluvia: user_id', '101');
});
afterAll(() => services.close());

type Application = Awaited<ReturnType<typeof startApplication>>;

/** Presses until the order is known to exist. Answers every total that was shown on the way. */
async function buyInTheEnd(
  application: Application,
): Promise<{ application: Application; totals: number[] }> {
  let now = application;
  const totals: number[] = [];
  for (let presses = 0; presses < 40; presses++) {
    totals.push(now.total());
    const pressing = now.press();
    const manner = chance();
    if (manner < 0.1) {
      await pause(chance() * 30);
      now = await startApplication();
      await now.open();
      // The order may have arrived just before.
      if (now.state().cart.length === 0) return { application: now, totals };
      continue;
    }
    if (manner < 0.3) now.press();
    if (manner > 0.8) await now.open();
    const result = await pressing;
    if (result === 1) now.erase();
    if (result) return { application: now, totals };
    if (chance() < 0.5) await now.open();
  }
  throw new Error('The services fail for ever');
}

test(`${count} purchases make ${count} orders`, async () => {
  let application = await startApplication();
  const { state } = services;
  for (; report.purchases < count; report.purchases++) {
    const [ordersBefore, benefitBefore] = [state.orders.length, { ...state.benefits[7001] }];
    const chosen = Array.from({ length: 1 + Math.floor(chance() * 3) }, () => oneOf(products));
    for (const product of chosen) application.add(product);
    const payment = oneOf(payments);
    application.payWith(payment);
    await application.open();
    const units = application.state().cart.reduce((sum, { qtd }) => sum + qtd, 0);
    services.clearFaults();
    const strikes = Array.from({ length: Math.floor(chance() * 6) }, () => oneOf(faults));
    for (const strike of chance() < 0.2 ? [refusal, ...strikes] : strikes) {
      services.addFault({ service: 'scq', path: 'pedido', times: 1, ...strike });
    }
    const bought = await buyInTheEnd(application);
    application = bought.application;

    const orders = state.orders.slice(ordersBefore);
    report.orders += orders.length;
    if (orders.length === 0) report.lost++;
    if (orders.length > 1) report.doubled++;
    const [order] = orders;
    const charged = Number(order?.vl_total) + Number(order?.vl_service_fee);
    const payroll = state.benefits[7001].payrollUsed - benefitBefore.payrollUsed;
    const isCharged =
      bought.totals.some(total => Math.abs(total - charged) < 0.005) &&
      Math.abs(payroll - (payment.id === 4 ? charged : 0)) < 0.005 &&
      order.items.reduce((sum, { quantity }) => sum + quantity, 0) === units;
    if (!isCharged) report.wrongCharges++;
    if (application.state().cart.length > 0) report.fullCarts++;
  }
  const posts = services.requests.filter(({ path }) => path === '/pedido');
  report.posts = posts.length;
  if (process.env.PURCHASES) process.stdout.write(`${JSON.stringify({ seed, ...report }, null, 2)}\n`);
  expect(report).toMatchObject({ orders: count, lost: 0, doubled: 0, wrongCharges: 0, fullCarts: 0 });
}, 600_000);
