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
  /** All that they got, once it is answered. */
  requests(): Promise<RecordedRequest[]>;
  events(): Promise<Control['events']>;
  fail(fault: Fault): Promise<void>;
  /** Until all requests are answered and the page shows what came of it. */
  settled(): Promise<void>;
  changeOrder(order: Partial<Order>): Promise<void>;
  /** Those of pedidos@saluvia.test: the home would open what waits in a locker, and ask how others were. */
  settleOldOrders(): Promise<void>;
};

/** Every journey begins with the seeds, and must leave no error behind that the page didn't catch. */
export const test = base.extend<{ services: Services; uncaught: undefined }, { sandbox: Sandbox }>({
  // Each worker has local services of its own, for the journeys beside it change theirs.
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

/** For `test.use`: a phone whose camera and microphone are let in. It sees a film, or the browser's test picture. */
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
  // A page of the same address that isn't the application, which would be at work while it is being left.
  await page.goto('/_sandbox/events');
  await page.evaluate(token => {
    const { sub } = JSON.parse(atob(token.split('.')[1].replace(/-/g, '+').replace(/_/g, '/')));
    localStorage.setItem('@Saluvia: access_token', token);
    // Stored by an earlier visit: a delivery place that is restored at once looks for its store with it.
    localStorage.setItem('@Saluvia: user_id', JSON.parse(sub).id);
  }, access_token);
  const refreshed = page.waitForResponse(response => response.url().includes('/usuario/getuser'));
  await page.goto('/');
  await refreshed;
}

/** Opens the home of a seeded account whose owner has chosen where to deliver, and what else is given. */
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
  // What waits for the user may already lie over it.
  await expect(page.getByRole('tab', { name: 'Início', includeHidden: true })).toBeAttached();
}

/** Signs out from the open menu. */
export async function signOut(page: Page) {
  await page.getByText('Editar conta').click();
  await page.getByText('Sair do aplicativo').click();
  await expect(page.getByText('Crie sua conta')).toBeVisible();
  // The application still goes back in the browser's history, which would break off the way to another address.
  await page.waitForFunction(() => !history.state?.step);
}

/** Until the next start will know the user, which is a moment after this one does. */
export const userIsStored = (page: Page) =>
  page.waitForFunction(() => /"id":[1-9]/.test(JSON.parse(localStorage.saluvia ?? '{}').user ?? ''));

/** Follows a link into the application as the user whose home is open. */
export async function followLink(page: Page, path: string) {
  // A start that finds no user stored begins at the sign-in, which knows no products.
  await userIsStored(page);
  await page.goto(path);
}
