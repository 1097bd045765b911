/*
 * Checks how the application starts: before its scripts arrive, after a failed load, from stored
 * states that are whole, damaged or forbidden, and in a wide window. Many tests prepare the page
 * with a route or a script, which must be in place before the page is opened. Two use a second tab
 * of the same context, since tabs there share their storage. The browser's history is watched
 * through a step number, because going back is part of several journeys.
 */
import type { Frame, Page } from '@playwright/test';
import { seedPassword } from '../sandbox/data/accounts';
import { expect, signIn, test, userIsStored } from './harness';

const brand = (page: Page) => page.getByRole('img', { name: 'Saluvia' }).first();
const wayIn = (page: Page) => page.getByText('Entrar', { exact: true });
/** Waits for the step in the browser's history that follows a moment after a screen has opened. */
const stepsNoted = (frame: Page | Frame, count: number) =>
  expect.poll(() => frame.evaluate(() => window.history.state?.step)).toBe(count);

/** Opens the page as on a slow phone: the application loads only when the returned function is called. */
async function openBeforeScripts(page: Page) {
  // The empty function gives the variable a value until the promise is made. Its executor runs at
  // once, so the real one is in place well before it is returned.
  let bring = () => {};
  const later = new Promise<void>(done => {
    bring = done;
  });
  // Holds back the application's script, matched by its file name, until the promise is resolved.
  await page.route(/\/index-\w+\.js/, async route => {
    await later;
    await route.continue();
  });
  // With the script held back, the load event may not come, so `goto` returns as soon as the
  // document has begun to arrive.
  await page.goto('/', { waitUntil: 'commit' });
  return bring;
}

test('the first page shows the brand and the way in', async ({ page }) => {
  await page.goto('/');
  await expect(brand(page)).toBeVisible();
  await expect(wayIn(page)).toBeVisible();
});

test('a reload knows the user from the stored state alone', async ({ page, services }) => {
  await signIn(page, 'empresa@saluvia.test');
  await userIsStored(page);

  await services.fail({ service: '/api', path: '/usuario/getuser' });
  await page.reload();
  // Waits for some text first. On a page that is still empty, the check that the way in is hidden
  // would pass without proof.
  await expect(page.locator('#root')).toContainText(/\S/);
  await expect(wayIn(page)).toBeHidden();
});

for (const [way, isHeld] of [
  ['a double tap', false],
  ['a finger that lies on a button meanwhile', true],
] as const) {
  test(`the first page is there before the application, and ${way} counts once`, async ({ page }) => {
    const bring = await openBeforeScripts(page);
    await wayIn(page).hover();
    await page.mouse.down();
    // A double tap is pressed and released twice before the script arrives. The held finger stays
    // down until the application has taken over the page.
    if (!isHeld) {
      await page.mouse.up();
      await page.mouse.down();
      await page.mouse.up();
    }
    bring();
    await expect(page.locator('#root')).toContainText('Entrar');
    // Releases the finger that was held. The double tap has already ended by now.
    await page.mouse.up();
    await expect(page.getByPlaceholder('Senha')).toBeVisible();
    // The step in the browser's history follows a moment after the screen: no person would go back sooner.
    await page.waitForFunction(() => history.state?.step === 1);

    await stepsNoted(page, 1);
    // One step back must be enough to leave the form. Had the two taps opened it twice, the
    // password field would still be there.
    await page.goBack();
    await expect(page.getByPlaceholder('Senha')).toBeHidden();
    await expect(wayIn(page)).toBeVisible();
  });
}

test('the application is fetched again when it failed to load', async ({ page }) => {
  let isFirst = true;
  await page.route(/\/index-\w+\.js/, route => {
    // The answer is chosen before the flag changes: the first request is cut off, and later ones
    // pass.
    const answer = isFirst ? route.abort() : route.continue();
    isFirst = false;
    return answer;
  });
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.locator('#root')).toContainText('Entrar');
});

// The three records break at different depths. The first isn't valid JSON as a whole, the second
// is valid but has no `cart`, and in the third the text inside `cart` can't be parsed though the
// user can.
for (const [damage, record] of [
  ['that is cut off', '{"cart":"{}","user":"{\\"id\\":10'],
  [
    'of an interrupted sign-out',
    '{"user":"{\\"id\\":101,\\"ic\\":10}","persistedCart":"{\\"delivery\\":{\\"address_id\\":3001}}"}',
  ],
  ['with an unreadable part', '{"cart":"{\\"cart\\":[","user":"{\\"id\\":101,\\"ic\\":10}"}'],
]) {
  test(`a stored state ${damage} starts the application afresh`, async ({ page }) => {
    // An init script runs before the page's own scripts, so the application finds the record at
    // its very first look.
    await page.addInitScript(text => localStorage.setItem('saluvia', text), record);
    await page.goto('/');
    await expect(page.locator('#root')).toContainText('Entrar');
  });
}

test('in a browser that allows no storage, the application works while the page is open', async ({
  page,
}) => {
  await page.addInitScript(() => {
    // The getter throws on every access to the property, so even asking whether storage exists
    // fails, as it does in a browser that denies it.
    const get = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    };
    Object.defineProperty(window, 'localStorage', { get, configurable: true });
  });
  await page.goto('/');
  await wayIn(page).click();
  await page.getByPlaceholder('E-mail').fill('empresa@saluvia.test');
  await page.getByPlaceholder('Senha').fill(seedPassword);
  await page.getByPlaceholder('Senha').press('Enter');
  await expect(page.getByText('Meus endereços')).toBeVisible();
});

test('a sign-out in one tab ends the session in the others', async ({ page, context }) => {
  await signIn(page, 'empresa@saluvia.test');
  await userIsStored(page);
  const other = await context.newPage();
  await other.goto('/_sandbox/events');
  // A browser reports a change of storage to the other tabs, not to the one that made it. The
  // removal therefore has to come from the second tab.
  await other.evaluate(() => localStorage.removeItem('@Saluvia: access_token'));
  await expect(page.locator('#root')).toContainText('Entrar');
});

test('a session that the service has ended is explained in every tab, until that is read', async ({
  page,
  context,
}) => {
  await signIn(page, 'empresa@saluvia.test');
  await userIsStored(page);
  const other = await context.newPage();
  await other.goto('/');
  await expect(wayIn(other)).toBeHidden();
  // An old server time makes the reloaded tab find its session ended, and the other tab has to
  // learn of it without a reload.
  await page.evaluate(() => localStorage.setItem('@Saluvia: date_time_server', '2020-01-01T00:00:00'));
  await page.reload();
  const alerts = [page, other].map(tab => tab.getByRole('alertdialog', { name: 'Sua sessão terminou' }));
  // Both alerts must be seen before either is closed, which is why there are two loops.
  for (const alert of alerts) await expect(alert).toBeVisible();
  for (const alert of alerts) await alert.getByRole('button').click();
  // Once read, the explanation must not come back with a reload.
  await page.reload();
  await expect(page.locator('#root')).toContainText('Entrar');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a wide window keeps the shape of a phone, and Back works there', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/');
  // In a wide window the application lives in a frame, so the outer page has no root of its own.
  // The frame's root is 430 wide in a window of 1280.
  await expect(page.locator('#root')).toHaveCount(0);
  const phone = page.frameLocator('iframe');
  expect((await phone.locator('#root').boundingBox())?.width).toBe(430);

  await phone.getByText('Entrar', { exact: true }).click();
  await expect(phone.getByPlaceholder('Senha')).toBeVisible();
  // The first entry of `frames()` is the outer page, and the second is the frame that holds the
  // application and its history state.
  await stepsNoted(page.frames()[1], 1);
  // Playwright's own `goBack` would wait for the outer page to change, which it doesn't.
  await page.evaluate(() => history.back());
  await expect(phone.getByPlaceholder('Senha')).toBeHidden();
  await expect(phone.getByText('Entrar', { exact: true })).toBeVisible();
});
