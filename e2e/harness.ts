import { join } from 'node:path';
import { test as base, expect, type Page } from '@playwright/test';
import type { Control, Fault, RecordedRequest } from '../sandbox/control';
import { digest } from '../sandbox/credentials';
import { seedPassword } from '../sandbox/data/accounts';
import type { Order } from '../sandbox/data/orders';
import { type Sandbox, startSandbox } from '../sandbox/server';

export { expect };

/** What a journey may do to the local services: look at the requests they got, or make some fail. */
type Services = {
  /** Returns all requests, once they are answered. */
  requests(): Promise<RecordedRequest[]>;
  events(): Promise<Control['events']>;
  fail(fault: Fault): Promise<void>;
  /** Waits until all requests are answered and the page shows the result. */
  settled(): Promise<void>;
  changeOrder(order: Partial<Order>): Promise<void>;
  /** Marks the locker orders of pedidos@saluvia.test as delivered and rated, so that the home ignores them. */
  settleOldOrders(): Promise<void>;
};

/** Every journey begins with the seeded data, and fails if the page leaves an error uncaught. */
export const test = base.extend<{ services: Services; uncaught: undefined }, { sandbox: Sandbox }>({
  // Each worker has its own local services, since journeys that run at the same time change their data.
  sandbox: [
    // biome-ignore lint/correctness/noEmptyPattern: a fixture names those it needs
    async ({}, use) => {
      const sandbox = await startSandbox({ dist: join(__dirname, '..', 'dist', 'web') });
      await use(sandbox);
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ sandbox }, use) => use(sandbox.url),
  services: [
    async ({ sandbox, page }, use) => {
      sandbox.reset();
      await use({
        requests: async () => {
          await sandbox.settled();
          return [...sandbox.requests];
        },
        events: async () => [...sandbox.events],
        fail: async fault => sandbox.addFault(fault),
        settled: async () => {
          await sandbox.settled();
          await page.evaluate(() => new Promise(done => requestAnimationFrame(() => setTimeout(done))));
        },
        changeOrder: async order => sandbox.changeOrder(order),
        settleOldOrders: async () => {
          const settled = { status_id: '6', evaluation: { rate: 5, comment: '' } };
          for (const id of [5109, 5117]) sandbox.changeOrder({ id, ...settled });
        },
      });
    },
    { auto: true },
  ],
  uncaught: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('pageerror', error => errors.push(String(error.stack ?? error)));
      await use(undefined);
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});

/** For `test.use`: allows camera and microphone. The camera shows a film, or the browser's test picture. */
export const cameraThatSees = (film?: string): Parameters<typeof test.use>[0] => ({
  permissions: ['camera', 'microphone'],
  launchOptions: async ({ launchOptions }, use) =>
    use({
      ...launchOptions,
      args: [
        ...(launchOptions.args ?? []),
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        ...(film ? [`--use-file-for-fake-video-capture=${film}`] : []),
      ],
    }),
});

/** Opens the application as the user of a seeded account, without the way through the sign-in screens. */
export async function signIn(page: Page, email: string) {
  const reply = await page.request.post('/api/login', {
    data: { grant_type: 'password', username: email, password: digest(seedPassword) },
  });
  const { access_token } = await reply.json();
  // Storage is filled from another page of the same address, since the application would already use it.
  await page.goto('/_sandbox/events');
  await page.evaluate(token => {
    const { sub } = JSON.parse(atob(token.split('.')[1].replace(/-/g, '+').replace(/_/g, '/')));
    localStorage.setItem('@Saluvia: access_token', token);
    // An earlier visit would have stored the user id, with which a restored delivery place looks for its store.
    localStorage.setItem('@Saluvia: user_id', JSON.parse(sub).id);
  }, access_token);
  const refreshed = page.waitForResponse(response => response.url().includes('/usuario/getuser'));
  await page.goto('/');
  await refreshed;
}

/** Opens the home of a seeded account that has a delivery place and, in `chosen`, other saved fields of the cart. */
export async function enterHome(page: Page, email = 'empresa@saluvia.test', chosen: object = {}) {
  await page.addInitScript(chosen => {
    const delivery = {
      address_id: 3001,
      address: 'Rua Augusta, 1508',
      lat: -23.5535,
      lng: -46.6546,
      uf: 'SP',
      pid: 1,
    };
    localStorage.saluvia ??= JSON.stringify({ persistedCart: JSON.stringify({ delivery, ...chosen }) });
  }, chosen);
  await signIn(page, email);
  // A dialog may already cover the home.
  await expect(page.getByRole('tab', { name: 'Início', includeHidden: true })).toBeAttached();
}

/** Signs out from the open menu. */
export async function signOut(page: Page) {
  await page.getByText('Editar conta').click();
  await page.getByText('Sair do aplicativo').click();
  await expect(page.getByText('Crie sua conta')).toBeVisible();
  // Waits for the application to go back in the browser's history, which would interrupt a navigation that follows.
  await page.waitForFunction(() => !history.state?.step);
}

/** Waits until the user is stored, a moment after the sign-in, so that the next start knows them. */
export const userIsStored = (page: Page) =>
  page.waitForFunction(() => /"id":[1-9]/.test(JSON.parse(localStorage.saluvia ?? '{}').user ?? ''));

/** Follows a link into the application as the user whose home is open. */
export async function followLink(page: Page, path: string) {
  // Without a stored user the next start would begin at the sign-in, which follows no links to products.
  await userIsStored(page);
  await page.goto(path);
}

/** The cart's coupon, as the next start would find it. */
export const savedCoupon = (page: Page) =>
  page.evaluate(() => JSON.parse(JSON.parse(localStorage.saluvia).cart).coupon);

/** Runs `work` while the user is in another application or tab. */
export async function whileAway(page: Page, work: () => Promise<unknown>) {
  const show = (state: DocumentVisibilityState) =>
    page.evaluate(state => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await show('hidden');
  await work();
  await show('visible');
}
