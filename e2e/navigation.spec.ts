import type { JSHandle, Page } from '@playwright/test';
import type { NavigationContainerRef, NavigationState } from '@react-navigation/native';
import type { RouteParams } from '../src/types/navigation';
import { enterHome, expect, test } from './harness';

type Navigation = NavigationContainerRef<RouteParams>;

/**
 * Returns the application's own navigation, with which a journey can open any route directly, as a screen does.
 * Finds it in React's tree, since the application has no access for tests.
 */
const navigation = (page: Page) =>
  page.waitForFunction(() => {
    // biome-ignore lint/suspicious/noExplicitAny: React's inner records
    const root = document.getElementById('root') as any;
    const fibers = [
      root?.[Object.keys(root ?? {}).find(key => key.startsWith('__reactContainer')) as string],
    ];
    for (const fiber of fibers) {
      if (fiber?.memoizedProps?.navigationInChildEnabled && fiber.memoizedProps.ref?.current) {
        return fiber.memoizedProps.ref.current as Navigation;
      }
      fibers.push(...[fiber?.child, fiber?.sibling].filter(Boolean));
    }
  }) as Promise<JSHandle<Navigation>>;

async function ask(page: Page, name: string, params?: object) {
  const to = await navigation(page);
  await to.evaluate((found, payload) => found.dispatch({ type: 'NAVIGATE', payload }), { name, params });
}

/** Expects these open routes in the visible navigators, such as "Tabs Main Home Description". */
const expectOpen = (page: Page, routes: string) =>
  expect
    .poll(async () =>
      (await navigation(page)).evaluate(found => {
        const names: string[] = [];
        let state = found.getRootState() as NavigationState | undefined;
        while (state) {
          const open =
            state.type === 'tab' ? [state.routes[state.index]] : state.routes.slice(0, state.index + 1);
          names.push(...open.map(route => route.name));
          state = open[open.length - 1].state as NavigationState | undefined;
        }
        return names.join(' ');
      }),
    )
    .toBe(routes);

const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

test('a route opens where it was asked for, and only once', async ({ page }) => {
  await enterHome(page);
  await ask(page, 'Description', { medicine: [] });
  await ask(page, 'Coupons');
  await ask(page, 'Description', { medicine: [] });
  await expectOpen(page, 'Tabs Main Home Description');

  await tab(page, 'Busca');
  await ask(page, 'Description', { medicine: [] });
  await expectOpen(page, 'Tabs Search UserMyDrugsItems Description');

  // No navigator that is drawn has these routes, so nothing happens.
  await ask(page, 'SendPrice');
  await ask(page, 'UserMyPurchases');
  await expectOpen(page, 'Tabs Search UserMyDrugsItems Description');

  await ask(page, 'Orders', {
    screen: 'TrackingCode',
    params: { trackingCode: 'SV123456789BR' },
    initial: false,
  });
  await expectOpen(page, 'Tabs Orders UserMyPurchases TrackingCode');
  await expect(page.getByRole('tab', { name: 'Início' })).toBeHidden();

  await ask(page, 'Cart');
  await expectOpen(page, 'Tabs Cart Card');
  await page.goBack();
  await expectOpen(page, 'Tabs Orders UserMyPurchases TrackingCode');
  await page.goBack();
  await expectOpen(page, 'Tabs Orders UserMyPurchases inProgress');
  await tab(page, 'Início');
  await expectOpen(page, 'Tabs Main Home Description');

  // The search has this route, too, but the cart was opened from the home.
  await ask(page, 'Cart');
  await ask(page, 'Manufacturer');
  await expectOpen(page, 'Tabs Main Home Description Manufacturer');
});

test('a double tap that opens another tab opens nothing there', async ({ page, services }) => {
  await enterHome(page);
  await tab(page, 'Busca');
  await expect(page.getByText('Paracetamol').filter({ visible: true }).first()).toBeVisible();
  await tab(page, 'Início');

  const tile = page.getByRole('button', { name: 'Promoções', exact: true });
  await tile.scrollIntoViewIfNeeded();
  const { x = 0, y = 0 } = (await tile.boundingBox()) ?? {};
  await page.mouse.dblclick(x + 20, y + 20, { delay: 90 });
  await services.settled();
  await expectOpen(page, 'Tabs Search UserMyDrugsItems');
});

test("the browser's Back works like a phone's back button, and the address never changes", async ({
  page,
}) => {
  await enterHome(page);
  await tab(page, 'Pedidos');
  await ask(page, 'TrackingCode', { trackingCode: 'SV123456789BR' });
  await ask(page, 'Compare', { medicine: [] });
  await expectOpen(page, 'Tabs Compare');
  expect(new URL(page.url()).pathname + new URL(page.url()).search).toBe('/');

  await page.goBack();
  await expectOpen(page, 'Tabs Orders UserMyPurchases TrackingCode');
  await page.goBack();
  await page.goBack();
  await expectOpen(page, 'Tabs Main Home');
  // The screens that Back has closed are gone: the browser's Forward does nothing.
  await page.goForward();
  await expectOpen(page, 'Tabs Main Home');

  await ask(page, 'Exams');
  await ask(page, 'Coupons');
  await page.reload();
  await expectOpen(page, 'Tabs Main Home');
});

test('Back leaves an alert open until it is answered, and then leads to the welcome page', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByText('Entrar', { exact: true }).click();
  await page.getByPlaceholder('E-mail').fill('sem arroba');
  await page.getByPlaceholder('Senha').fill('x');
  await page.getByPlaceholder('Senha').press('Enter');
  const alert = page.getByRole('alertdialog');
  await expect(alert).toBeVisible();
  await page.goBack();
  await expect(alert).toBeVisible();
  await alert.getByRole('button').click();
  // The closed alert takes its step out of the browser's history, and a Back in that instant would be lost.
  await expect.poll(() => page.evaluate(() => history.state?.step)).toBe(1);
  await page.goBack();
  await expectOpen(page, 'Login');
});
