/*
 * Checks that a purchase makes one order when its response is late, lost or an error, and when two
 * tabs share the cart. The helpers bring a page to its last step, a fault is set for the coming
 * request, and only then is the purchase finished. Tabs of one context share localStorage, so what
 * one does to the cart reaches the other. The orders are counted at the service, not on the
 * screen.
 */
import type { Page } from '@playwright/test';
import type { Order } from '../sandbox/data/orders';
import { enterHome, expect, test } from './harness';

/** Opens the home as a user who paid by Pix before, and adds one product to the cart. */
async function fillCart(page: Page) {
  // The stored payment method spares the tests from choosing one on the way to the order.
  await enterHome(page, undefined, { my_card: { id: 16, name: 'Pix' } });
  await page.getByRole('button', { name: 'Adicionar Paracetamol' }).first().click();
}

/**
 * Goes from the home to the last step before the purchase. Needs a product in the cart and a
 * payment method already chosen, since it picks neither.
 */
async function goToUseType(page: Page) {
  await page.getByRole('button', { name: /^Ver carrinho/ }).click();
  await page.getByRole('button', { name: 'Próximo' }).click();
  await page.getByRole('button', { name: 'Fazer pedido' }).click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
}

async function ordersOf(page: Page): Promise<Order[]> {
  const { dd } = await (await page.request.get('/api/usuario/order?iu=101&tpg=100')).json();
  // Leaves out the orders that were there from the start: 5109 is dropped, while 9001, the first
  // new one, is kept.
  return dd.filter(({ id }: Order) => id > 9000);
}

test('one order is made, though its response is lost and the page reloaded in the middle', async ({
  page,
  services,
}) => {
  await fillCart(page);
  await goToUseType(page);
  await page.getByRole('checkbox', { name: 'Paracetamol' }).click();
  // The order is stored, but its response is held back for a minute, so the page is reloaded
  // without having seen it.
  await services.fail({ service: 'scq', path: 'pedido', late: true, delayMs: 60_000, times: 1 });
  await services.fail({ service: 'scq', path: 'pedido', status: 504, times: 1 });
  // Starts waiting before the click, or a quick request could go by unnoticed.
  const sent = page.waitForRequest(/pedido/);
  await page.getByRole('button', { name: 'Finalizar compra' }).click();
  await sent;
  // Reloading before the order exists would test a purchase that never arrived, instead of a lost
  // response.
  await expect.poll(() => ordersOf(page)).toHaveLength(1);
  await page.reload();
  // The product isn't ticked again, so this second run relies on what was kept across the reload.
  await goToUseType(page);
  await page.getByRole('button', { name: 'Finalizar compra' }).click();
  await isLedToOrder(page);
});

/** Expects that the user is led to the order that got no response, and that no second order was made. */
async function isLedToOrder(page: Page) {
  await expect(page.getByRole('alertdialog')).toContainText('registrado com o número 9001');
  await page.getByRole('button', { name: 'Ver pedido' }).click();
  await expect(page.getByText('#9001').filter({ visible: true }).first()).toBeVisible();
  // Without a cart button, the cart is known to be empty: the products of the found order don't
  // wait to be bought again.
  await expect(page.getByRole('button', { name: /^Ver carrinho/ })).toHaveCount(0);
  expect(await ordersOf(page)).toHaveLength(1);
}

test('a cart that was emptied and refilled in another tab, and is paid another way, makes no second order', async ({
  page,
  services,
  context,
}) => {
  await fillCart(page);
  const other = await context.newPage();
  await other.goto('/');
  await goToUseType(page);
  await page.getByRole('checkbox', { name: 'Paracetamol' }).click();
  // The order is stored although the page is told that it failed, which is why the alert sends the
  // user to the list of orders.
  await services.fail({ service: 'scq', path: 'pedido', late: true, status: 500, times: 1 });
  await page.getByRole('button', { name: 'Finalizar compra' }).click();
  await expect(page.getByRole('alertdialog')).toContainText('Verifique sua lista de pedidos');

  await other.bringToFront();
  await other.getByRole('button', { name: /^Ver carrinho/ }).click();
  // Emptying and refilling gives a new cart with the same product, so the earlier order can't be
  // recognised by the cart having stayed untouched.
  await other.getByText('Limpar').click();
  await other.getByRole('button', { name: 'Adicionar Paracetamol' }).first().click();
  await other.getByRole('button', { name: /^Ver carrinho/ }).click();
  await other.getByRole('button', { name: 'Próximo' }).click();
  // Swaps Pix for a card, so the payment differs from that of the first order, too.
  await other.getByRole('button', { name: 'Pix' }).click();
  await other.getByRole('radio', { name: '1111' }).click();
  await other.getByText('Entendi').click();
  await other.getByRole('button', { name: 'Fazer pedido' }).click();
  await other.getByRole('button', { name: 'Confirmar' }).click();
  await other.getByRole('checkbox', { name: 'Paracetamol' }).click();
  await other.getByRole('button', { name: 'Finalizar compra' }).click();
  await isLedToOrder(other);
});

/**
 * Parses twice, since the stored object holds the cart as a JSON string of its own. Returns the
 * product names in the order of the cart.
 */
const cartOf = (page: Page) =>
  page.evaluate(() =>
    JSON.parse(JSON.parse(localStorage.saluvia).cart).cart.map((line: { nm: string }) => line.nm),
  );

test('what is added while an order is on its way stays in the cart, also in another tab', async ({
  page,
  services,
  context,
}) => {
  await fillCart(page);
  const other = await context.newPage();
  await other.goto('/');
  await expect(other.getByRole('button', { name: /^Ver carrinho/ })).toBeVisible();
  await goToUseType(page);
  await page.getByRole('checkbox', { name: 'Paracetamol' }).click();
  // Three seconds leave the other tab time to add a product before the order is answered.
  await services.fail({ service: 'scq', path: 'pedido', delayMs: 3000, times: 1 });
  await page.getByRole('button', { name: 'Finalizar compra' }).click();
  await other.getByRole('button', { name: 'Adicionar Dipirona' }).first().click();
  // The second product must be stored before the page is left, or the test wouldn't show that it
  // survives the order.
  await expect.poll(() => cartOf(other)).toHaveLength(2);
  await page.goBack();
  await page.getByRole('button', { name: 'Ver pedido' }).click();
  await expect(page.getByText('#9001').filter({ visible: true }).first()).toBeVisible();
  // The list must match in length, too: one order with one product, without the one added later.
  expect(await ordersOf(page)).toMatchObject([{ itens: [{ nm: 'Paracetamol' }] }]);
  // The finished order takes out only what it bought, not the whole cart.
  expect(await cartOf(page)).toEqual(['Dipirona monoidratada']);
  await expect(other.getByRole('button', { name: /^Ver carrinho/ })).toContainText('1');
});

test('the same cart bought in two tabs at once makes one order', async ({ page, services, context }) => {
  await fillCart(page);
  const other = await context.newPage();
  await other.goto('/');
  await goToUseType(other);
  await page.bringToFront();
  await goToUseType(page);
  // The tabs share this choice, too.
  await page.getByRole('checkbox', { name: 'Paracetamol' }).click();
  await expect(other.getByRole('checkbox', { name: 'Paracetamol' })).toBeChecked();
  // The first tab reads the earlier orders before it sends its own.
  await services.fail({ service: 'api', path: 'usuario/order', delayMs: 4000, times: 1 });
  const reading = page.waitForRequest(/usuario\/order/);
  await page.getByRole('button', { name: 'Finalizar compra' }).click();
  // From here the first tab is held up while it reads, so the second tab presses the button in the
  // middle of the first one's purchase.
  await reading;
  await other.getByRole('button', { name: 'Finalizar compra' }).click();
  await expect(other.getByRole('alertdialog')).toContainText('ainda está sendo enviado');
  await expect(page.getByText('#9001').filter({ visible: true }).first()).toBeVisible();
  await other.getByRole('button', { name: 'OK' }).click();
  expect(await ordersOf(page)).toHaveLength(1);
  expect(await cartOf(other)).toEqual([]);
});
