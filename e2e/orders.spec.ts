import { enterHome, expect, test } from './harness';

const owner = 'pedidos@saluvia.test';

/** The home would open an order that waits in a locker. */
const emptyLockers = async (change: (order: { id: number; status_id: string }) => Promise<void>) => {
  for (const id of [5109, 5117]) await change({ id, status_id: '6' });
};

test('an order that waits is cancelled with a reason of its own, and stands among the finished ones', async ({
  page,
  services,
}) => {
  await emptyLockers(services.changeOrder);
  await services.fail({ service: 'api', path: 'user/order', method: 'DELETE', body: { st: -1 }, times: 2 });
  await enterHome(page, owner);
  await page.getByRole('tab', { name: 'Pedidos' }).click();
  await page.getByText('#5101').click();
  await page.getByRole('button', { name: 'Acompanhar' }).nth(1).click();
  await expect(page.getByText('o pagamento PIX ficará disponível somente após')).toBeVisible();

  await page.getByRole('button', { name: 'Cancelar pedido' }).click();
  const sheet = page.getByRole('dialog', { name: 'Cancelar pedido' });
  await sheet.getByRole('button', { name: 'Cancelar pedido' }).click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('pelo menos um motivo');
  await alert.getByRole('button').click();
  await sheet.getByRole('checkbox', { name: 'Outro motivo' }).click();
  await sheet.getByPlaceholder('Motivo do cancelamento').fill('Mudei de médico');
  await sheet.getByRole('button', { name: 'Cancelar pedido' }).click();
  await expect(alert).toContainText('Pedido cancelado com sucesso!');
  await alert.getByRole('button').click();

  await expect(page.getByText('Pedido cancelado')).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Etapa 4 de 4: Pedido cancelado' })).toBeVisible();
  const cancellations = (await services.requests()).filter(({ method }) => method === 'DELETE');
  expect(cancellations).toHaveLength(3);
  expect(cancellations[2].body.actions_messages.messages).toEqual([{ id: 79, tx_note: 'Mudei de médico' }]);

  await page.getByLabel('Voltar').last().click();
  await page.getByRole('tab', { name: 'Finalizados' }).click();
  await expect(page.getByText('#5101')).toBeVisible();
});

test('an order that is being registered changes by itself, and is asked for no more once it is left', async ({
  page,
  services,
}) => {
  await emptyLockers(services.changeOrder);
  await enterHome(page, owner);
  const registering = page.getByText('Aguarde enquanto registramos o seu pedido');
  await page.getByRole('tab', { name: 'Pedidos' }).click();
  await page.getByRole('button', { name: 'Acompanhar' }).first().click();
  await expect(registering).toBeVisible();
  await services.changeOrder({ id: 5100, status_id: '1' });
  await expect(page.getByText('Aguarde o seu pedido ser confirmado')).toBeVisible();

  await services.changeOrder({ id: 5100, status_id: 0 });
  await page.getByRole('tab', { name: 'Busca' }).click();
  await page.getByRole('tab', { name: 'Pedidos' }).click();
  await expect(registering).toBeVisible();
  await page.getByRole('tab', { name: 'Busca' }).click();
  await expect(page.getByText('Não encontrou seu produto?')).toBeVisible();
  const asked = async () =>
    (await services.requests()).filter(({ path }) => path === '/usuario/order').length;
  const before = await asked();
  await page.waitForTimeout(6000);
  expect(await asked()).toBe(before);
});
