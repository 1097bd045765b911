/*
 * Moves orders between Pix and card and watches which writes reach the services. The first journey
 * compares the full list of writes, so a payment sent twice would show up as an extra entry. The
 * second cuts the connection and expects the page to keep the code, then to find out by itself
 * that the order was paid.
 */
import { enterHome, expect, followLink, test } from './harness';

test('a failed payment moves to Pix, then to a card, and is charged once though the answer is lost', async ({
  page,
  services,
}) => {
  await services.settleOldOrders();
  const writes = async () =>
    (await services.requests())
      .filter(({ method, path }) => method === 'PUT' || /add-status|generate/.test(path))
      .map(({ path, body }) => `${path} ${body.credit_card_id ?? body.st ?? ''}`.trim());
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await enterHome(page, 'pedidos@saluvia.test');

  await followLink(page, '/action/op_request/5116');
  await expect(page.getByText('Valor total: R$ 42,79 em 3x')).toBeVisible();
  await press('Trocar cartão de crédito');
  await expect(page.getByRole('radio', { name: /1082/ })).toBeVisible();
  await page.getByRole('dialog').getByLabel('Voltar').click();
  await expect(page.getByRole('radio', { name: /1082/ })).toBeHidden();
  // Looking at the cards and going back must not change the order.
  expect(await writes()).toEqual([]);

  await press('Pagar com PIX à vista');
  await press('Alterar para PIX');
  await page.getByRole('dialog', { name: 'Novidades' }).getByText('Entendi').click();
  await expect(page.getByText(/^Válido até/)).toBeVisible();
  await press('Visualizar código/QR Code');
  await expect(page.getByRole('button', { name: 'Código QR' })).toBeVisible();
  await press('Ok');

  const path = 'usuario/order-add-status';
  // Set only now, because the change to Pix has used the same path with status 13. Any earlier,
  // that request would have taken the single fault.
  await services.fail({ service: 'api', path, late: true, status: 504, delayMs: 500, times: 1 });
  await press('Trocar para cartão');
  await press('Alterar para Cartão');
  await page.getByRole('radio', { name: /1082/ }).click();
  await expect(page.getByRole('progressbar', { name: /Pedido confirmado/ })).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // Status 2 stands here once: after the lost answer, the page doesn't send it again.
  expect(await writes()).toEqual([
    '/partner-v2/change-order-tp-payment',
    '/usuario/order-add-status 13',
    '/users/order-credit-card card-108-2',
    '/usuario/order-add-status 2',
  ]);

  await followLink(page, '/action/op_request/5141');
  await expect(page.getByText(/^Vencido em/)).toBeVisible();
  await press('Gerar Novo Código Pix');
  await expect(page.getByText(/^Válido até/)).toBeVisible();
});

test('the Pix code of an order stays without a connection, until the order turns out to be paid', async ({
  page,
  context,
  services,
}) => {
  await services.settleOldOrders();
  await enterHome(page, 'pedidos@saluvia.test');
  await followLink(page, '/action/op_request/5113');
  await page.getByRole('dialog', { name: 'Novidades' }).getByText('Entendi').click();
  await page.getByRole('tab', { name: 'Início' }).click();
  await context.setOffline(true);
  await page.getByRole('tab', { name: 'Pedidos' }).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(page.getByText('Copiar código')).toBeVisible();

  // Changed while the page is still offline, so it can learn of the payment only after the
  // connection returns.
  await services.changeOrder({ id: 5113, status_id: '2' });
  await context.setOffline(false);
  // Nothing is pressed before this, so the longer limit gives the page time to ask again on its
  // own.
  await expect(page.getByRole('heading', { name: 'Pedido confirmado' })).toBeVisible({ timeout: 15_000 });
  await expect(page.getByRole('alertdialog')).toBeHidden();
});
