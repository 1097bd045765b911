// People buy while the services fail at random: answers are lost before and after the order was stored, people press
// twice, leave the cart, add a product, fill it anew, change place and payment, start the application anew or sign out.
// `npm run faults` does the same with more purchases.

import { EventEmitter } from 'node:events';
import { writeSync } from 'node:fs';
import type { AlertButton } from 'react-native';
import { productsOf } from '../../../sandbox/catalogue';
import type { Fault } from '../../../sandbox/control';
import type { Order } from '../../../sandbox/data/orders';
import { type Sandbox, startSandbox } from '../../../sandbox/server';
import { sellingPrice } from '../../store/cartRules/sellingPrice';
import { chance, oneOf, seed } from '../../testing/dice';
import type { SelectedPayment } from '../../types/payment';

/** Whether a buyer who is asked about an earlier order chooses "Comprar assim mesmo". */
let mockBuysAnyway = () => true;
jest.mock('../../platform/alert', () => ({
  showAlert: (_title: string, _text: string, buttons: AlertButton[] = []) => {
    const goesOn = buttons.at(-1)?.text !== 'Comprar assim mesmo' || mockBuysAnyway();
    buttons.at(goesOn ? -1 : 0)?.onPress?.();
  },
}));
jest.mock('../../platform/fileStore', () => require('../../platform/fileStore.web'));

/** The simulated tab whose modules are being loaded, or whose code asks for a lock. */
let mockTab = { isOpen: true };
const mockStorage = new Map<string, string>();
/** The storage never answers a closed tab, which ends whatever the tab was doing. */
jest.mock('@react-native-async-storage/async-storage', () => {
  const tab = mockTab;
  const alive =
    <Input extends unknown[], Result>(act: (...input: Input) => Result) =>
    (...input: Input) =>
      new Promise<Result>(resolve => {
        if (tab.isOpen) resolve(act(...input));
      });
  return {
    getItem: alive((key: string) => mockStorage.get(key) ?? null),
    setItem: alive((key: string, value: string) => void mockStorage.set(key, value)),
    removeItem: alive((key: string) => void mockStorage.delete(key)),
    multiRemove: alive((keys: string[]) => keys.forEach(key => void mockStorage.delete(key))),
    getAllKeys: alive(() => [...mockStorage.keys()]),
  };
});

/** Stands in for the browser's locks, which become free when their tab is closed. */
const locks = new Map<string, { isOpen: boolean }>();
const request = async (name: string, _options: object, work: (lock: object | null) => Promise<unknown>) => {
  const tab = mockTab;
  if (locks.get(name)?.isOpen) return work(null);
  locks.set(name, tab);
  try {
    return await work({});
  } finally {
    if (locks.get(name) === tab) locks.delete(name);
  }
};
Object.defineProperty(globalThis, 'navigator', { value: { locks: { request } } });
jest.mock('../../platform/oneTab', () => {
  const tab = mockTab;
  const { inOneTab } = jest.requireActual('../../platform/oneTab.web');
  return {
    inOneTab: (...input: unknown[]) => {
      mockTab = tab;
      return inOneTab(...input);
    },
  };
});

// Each start loads an HTTP client of its own, and all of them listen on the same few connections.
EventEmitter.defaultMaxListeners = 0;

const count = Number(process.env.PURCHASES ?? 12);

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

async function until(isTrue: () => unknown) {
  for (let tries = 0; !isTrue(); tries++) {
    if (tries > 1000) throw new Error(`Never came true: ${isTrue}`);
    await pause(5);
  }
}

let services: Sandbox;

/** For each open tab, the function that saves its state before the user goes to another tab. */
const leaveTab = new Map<object, () => Promise<unknown>>();

async function startApplication() {
  const tab = { isOpen: true };
  mockTab = tab;
  jest.resetModules();
  const clients = require('../../services/clients') as typeof import('../../services/clients');
  // Milliseconds after which no order can arrive any more. On a busy machine one takes over a tenth of a second.
  clients.changing.timeout = 300;
  for (const client of Object.values(clients)) {
    if (!('defaults' in client)) continue;
    const { pathname } = new URL(client.defaults.baseURL ?? '');
    client.defaults.baseURL = services.url + pathname;
  }
  const { store, persistor, catchUp } = require('../../store') as typeof import('../../store');
  await until(() => persistor.getState().bootstrapped);
  const { Creators: cart } = require('../../store/cart') as typeof import('../../store/cart');
  const { Creators: place } =
    require('../../store/persistedCart') as typeof import('../../store/persistedCart');
  const { Creators: user } = require('../../store/user') as typeof import('../../store/user');
  const { buy } = require('./shared/buy') as typeof import('./shared/buy');
  const { beginPurchase } = require('./shared/sentOrder') as typeof import('./shared/sentOrder');
  const { purchaseNow } = require('./purchaseNow') as typeof import('./purchaseNow');
  const { logout } = require('../../services/userData') as typeof import('../../services/userData');

  const goTo = async (address_id: number) => {
    store.dispatch(place.setDelivery({ address_id, uf: 'SP', lat: -23.5535, lng: -46.6546 }));
    await until(() => store.getState().cart.sections.length > 0 && store.getState().store.id);
    await persistor.flush();
  };
  const enter = async (id: number) => {
    mockStorage.set('@Saluvia: user_id', String(id));
    store.dispatch(user.setUser({ id, employee_id: id === buyer ? 7001 : undefined }));
    await goTo(3001);
  };
  await enter(Number(mockStorage.get('@Saluvia: user_id')));
  leaveTab.set(tab, persistor.flush);
  const add = (product: Product) => {
    store.dispatch(cart.addToCart(product, true));
    // Saves at once. This usually takes a tenth of a second, and a tab closed before that would forget the product.
    return persistor.flush();
  };
  return {
    close: () => {
      tab.isOpen = false;
      leaveTab.delete(tab);
    },
    /** The user goes to this tab. */
    show: async () => {
      for (const leave of leaveTab.values()) await leave();
      await catchUp();
    },
    /** Signs out, and signs in the user `id`. */
    handOver: async (id: number) => {
      await logout();
      // Saving usually takes a tenth of a second. No user signs in before that.
      await persistor.flush();
      await enter(id);
    },
    lines: () => store.getState().cart.cart,
    add,
    /** Replaces the cart's contents with the products `ids`. */
    fill: async (ids: number[]) => {
      store.dispatch(cart.eraseCard());
      for (const id of ids) await add(products.find(({ ia }) => ia === id) as Product);
    },
    goTo,
    payWith: (payment: SelectedPayment) => store.dispatch(place.setCard(payment)),
    open: async () => {
      await persistor.flush();
      await beginPurchase();
    },
    /** Sends the order. Returns false if a success is reported for an order with other terms than the confirmed ones. */
    press: async () => {
      const { delivery, my_card } = store.getState().persistedCart;
      const terms = `${delivery?.address_id} ${my_card?.id}`;
      const purchase = purchaseNow(terms);
      const id = await buy(purchase);
      const order =
        id === 1 ? services.state.orders.at(-1) : services.state.orders.find(each => each.id === id);
      return !id || order?.client_note === terms;
    },
    total: () => purchaseNow('').totalPrice,
  };
}

type Product = ReturnType<typeof productsOf>[number];

const faults: Partial<Fault>[] = [
  { drop: true },
  { drop: true, late: true },
  { status: 504 },
  { status: 504, late: true },
  { status: 500 },
  { status: 500, late: true },
  { status: 500, afterMs: 10 },
  { status: 502, late: true },
  { status: 429 },
  { body: '<html>Wi-Fi</html>' },
  { body: '<html>Wi-Fi</html>', late: true },
  { body: { success: true, data: {}, errors: [] }, late: true },
  { body: { message: { description: 'Pedido recebido' } }, late: true },
  { delayMs: 15 },
  { delayMs: 15, late: true },
];
/** Only used as the first response, because the service doesn't refuse an order that it has stored. */
const refusal = { body: { data: { requestId: 0 }, message: { description: 'Tente mais tarde' } } };
const buyer = 101;
const pix: SelectedPayment = { id: 16, name: 'Pix' };
const payments: SelectedPayment[] = [
  { id: 'card-101-1', data: {} },
  pix,
  { id: 4, name: 'Desconto em Folha' },
];
/** Only a few, so that buyers often order the same products again. */
const products = productsOf(1, ({ stock, isControlled }) => !stock && !isControlled)
  .filter(sellingPrice)
  .slice(0, 4);

/** `lost` counts the units that were put into carts and never ordered, `doubled` those that were ordered too often. */
const emptyReport = {
  purchases: 0,
  posts: 0,
  orders: 0,
  signOuts: 0,
  questions: 0,
  lost: 0,
  doubled: 0,
  wrongCharges: 0,
  wrongSuccesses: 0,
};
let report = emptyReport;

beforeAll(async () => {
  services = await startSandbox();
  Object.assign(services.state.benefits[7001], { payrollLimit: 1e6, subsidyLimit: 1e6 });
  mockStorage.set('@Saluvia: user_id', String(buyer));
});
afterAll(() => services.close());

type Application = Awaited<ReturnType<typeof startApplication>>;

/** The products that one buyer wants, the totals that the cart has shown, and how many orders existed before. */
type Wish = { units: number[]; totals: number[]; ordersBefore: number };
const put = async ({ show, add }: Application, { units }: Wish) => {
  const product = oneOf(products);
  await show();
  await add(product);
  units.push(product.ia);
};

/** Closes a tab and opens another one in its place. */
async function reopen(tabs: Application[], tab: Application) {
  tab.close();
  const opened = await startApplication();
  tabs[tabs.indexOf(tab)] = opened;
  return opened;
}

/** Signs out in the first tab, and signs in the user `id`. The other tabs start anew, as they do in a browser. */
async function handOver(tabs: Application[], id: number) {
  const [first, ...others] = tabs;
  for (const other of others) other.close();
  await first.handOver(id);
  for (const other of others) await reopen(tabs, other);
}

/**
 * Sends orders until the cart is empty, each time from a random tab. Returns true if the buyer signs out and doesn't come
 * back.
 */
async function buyInTheEnd(tabs: Application[], wish: Wish, payments: SelectedPayment[]) {
  for (let presses = 0; presses < 60; presses++) {
    let now = oneOf(tabs);
    await now.show();
    if (now.lines().length === 0) return false;
    wish.totals.push(now.total());
    let isSeen = false;
    mockBuysAnyway = () => {
      report.questions++;
      const missing = missingIn(orderedSince(wish.ordersBefore), wish.units);
      isSeen = missingIn(missing, unitsOf(savedLines())).length > 0;
      return !isSeen;
    };
    const pressing = now.press();
    const manner = chance();
    if (manner < 0.1) {
      await pause(chance() * 30);
      now = await reopen(tabs, now);
      await now.open();
    } else if (manner < 0.15) {
      await pause(chance() * 30);
      if (chance() < 0.5) return true;
      // The buyer signs out and in again, and wants the same products.
      const units = unitsOf(now.lines());
      await handOver(tabs, Number(mockStorage.get('@Saluvia: user_id')));
      now = tabs[0];
      await now.fill(units);
      now.payWith(oneOf(payments));
      await now.open();
    } else {
      let pressingAgain: Promise<boolean> | undefined;
      const other = oneOf(tabs);
      if (manner < 0.3) {
        await other.show();
        wish.totals.push(other.total());
        pressingAgain = other.press();
      }
      if (manner > 0.9) await put(other, wish);
      if (manner > 0.8) await other.open();
      if (!(await pressing)) report.wrongSuccesses++;
      await pressingAgain;
      await now.show();
      if (isSeen) await now.fill(missingIn(orderedSince(wish.ordersBefore), wish.units));
      if (chance() < 0.1) await put(now, wish);
      if (chance() < 0.5) await now.open();
    }
    if (now.lines().length === 0) return false;
    // The buyer doesn't know of any order, and may fill the cart anew.
    if (chance() < 0.3) await now.fill(unitsOf(now.lines()));
    if (chance() < 0.3) now.payWith(oneOf(payments));
    if (chance() < 0.3) await now.goTo(oneOf([3001, 3003]));
  }
  throw new Error('The services fail for ever');
}

/** The cart that all tabs share. */
const savedLines = () => JSON.parse(JSON.parse(mockStorage.get('saluvia') ?? '').cart).cart;
const unitsOf = (lines: { ia: number; qtd: number }[]) =>
  lines.flatMap(({ ia, qtd }) => Array<number>(qtd).fill(ia));
const orderedSince = (count: number) =>
  services.state.orders
    .slice(count)
    .flatMap(({ items }) => unitsOf(items.map(({ ia, quantity }) => ({ ia, qtd: quantity }))));

/** The `wanted` products that `found` lacks, each as often as it is missing. */
const missingIn = (found: number[], wanted: number[]) => {
  const left = [...found];
  return wanted.filter(each => {
    const place = left.indexOf(each);
    if (place >= 0) left.splice(place, 1);
    return place < 0;
  });
};

test.each([1, 2])(
  `${count} people get what they put into their carts, once (tabs: %i)`,
  async tabCount => {
    report = { ...emptyReport };
    const tabs = [await startApplication()];
    if (tabCount === 2) tabs.push(await startApplication());
    const { state } = services;
    for (; report.purchases < count; report.purchases++) {
      const [ordersBefore, benefitBefore] = [state.orders.length, { ...state.benefits[7001] }];
      const owner = Number(mockStorage.get('@Saluvia: user_id'));
      const wish: Wish = { units: [], totals: [], ordersBefore };
      for (let units = 1 + Math.floor(chance() * 3); units > 0; units--) await put(tabs[0], wish);
      const own = owner === buyer ? payments : [pix];
      tabs[0].payWith(oneOf(own));
      await tabs[0].open();
      services.clearFaults();
      const strikes = Array.from({ length: Math.floor(chance() * 6) }, () => oneOf(faults));
      for (const strike of chance() < 0.2 ? [refusal, ...strikes] : strikes) {
        services.addFault({ service: 'scq', path: 'pedido', times: 1, ...strike });
      }
      if (chance() < 0.3) services.addFault({ service: 'api', path: 'usuario/order', status: 500, times: 1 });
      if (chance() < 0.3) services.addFault({ service: 'api', path: 'usuario/order', delayMs: 60, times: 2 });
      const hasLeft = await buyInTheEnd(tabs, wish, own);
      if (hasLeft) {
        report.signOuts++;
        await handOver(tabs, oneOf([buyer, 104]));
        // Requests that are still running end within this time.
        await pause(40);
        // The buyer comes back more than a day later, when the note of an unanswered order no longer counts.
        mockStorage.delete(`unanswered_order: ${owner}`);
      }

      const orders = state.orders.slice(ordersBefore);
      report.orders += orders.length;
      const ordered = orderedSince(ordersBefore);
      if (!hasLeft) report.lost += missingIn(ordered, wish.units).length;
      report.doubled += missingIn(wish.units, ordered).length;
      const chargeOf = (order: Order) => Number(order.vl_total) + Number(order.vl_service_fee);
      const payroll = state.benefits[7001].payrollUsed - benefitBefore.payrollUsed;
      const due = orders.reduce(
        (sum, order) => sum + (order.brand_tp_payment_id === 4 ? chargeOf(order) : 0),
        0,
      );
      const isRight =
        orders.every(order => order.user_id === owner) &&
        orders.every(order => wish.totals.some(total => Math.abs(total - chargeOf(order)) < 0.005)) &&
        Math.abs(payroll - due) < 0.005;
      if (!isRight) report.wrongCharges++;
    }
    report.posts = services.requests.filter(({ path }) => path === '/pedido').length;
    // Written directly, because the test runner delays printed texts, and loses those of the last test.
    if (process.env.PURCHASES) writeSync(1, `${JSON.stringify({ seed, tabCount, ...report }, null, 2)}\n`);
    expect(report).toMatchObject({ lost: 0, doubled: 0, wrongCharges: 0, wrongSuccesses: 0 });
  },
  600_000,
);
