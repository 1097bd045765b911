/*
 * Follows orders that change while their page is open, by the service, by a cancellation or by a
 * new prescription. The services' log shows which writes were sent and in what order, while the
 * page shows what the user learns of them. Old orders are settled before each test, so that it
 * starts from a known list. Faults are set just before the step they should hit.
 */
import { enterHome, expect, followLink, test, whileAway } from './harness';

const owner = 'pedidos@saluvia.test';

test.beforeEach(({ services }) => services.settleOldOrders());

test('an order page updates by itself; the order is cancelled with a typed reason, and listed as finished', async ({
  page,
  services,
}) => {
  // The first two attempts to cancel are turned down and the third succeeds, which is why three
  // DELETE requests are expected later from one press.
  await services.fail({ service: 'api', path: 'user/order', method: 'DELETE', body: { st: -1 }, times: 2 });
  await enterHome(page, owner);
  await page.getByRole('tab', { name: 'Pedidos' }).click();
  await page.getByRole('button', { name: 'Acompanhar' }).first().click();
  await expect(page.getByText('Aguarde enquanto registramos o seu pedido')).toBeVisible();
  // The order changes at the service only, so the new text shows that the page asks by itself.
  await services.changeOrder({ id: 5100, status_id: '1' });
  await expect(page.getByText('Aguarde o seu pedido ser confirmado')).toBeVisible();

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

  await expect(page.getByRole('progressbar', { name: 'Etapa 4 de 4: Pedido cancelado' })).toBeVisible();
  const cancellations = (await services.requests()).filter(({ method }) => method === 'DELETE');
  expect(cancellations).toHaveLength(3);
  // Looks at the last attempt, the one that was accepted, to see that the typed reason survived
  // the repeats.
  expect(cancellations[2].body.actions_messages.messages).toEqual([{ id: 79, tx_note: 'Mudei de médico' }]);

  // Screens below the open one stay in the page with their own back buttons, so the last is the
  // one on top.
  await page.getByLabel('Voltar').last().click();
  await page.getByRole('tab', { name: 'Finalizados' }).click();
  await expect(page.getByText('#5100')).toBeVisible();
});

test('a refused prescription is replaced, and no file is lost when an upload fails', async ({
  page,
  services,
}) => {
  await enterHome(page, owner);
  // The next step loads the application anew, and a user not yet stored would be signed out by it.
  await page.waitForFunction(() => JSON.parse(localStorage.saluvia).user?.includes('"id":108'));
  await page.goto('/action/op_request/5129');
  const prescriptions = page.getByRole('dialog', { name: 'Receitas' });
  await expect(prescriptions.getByText('A receita está vencida.')).toBeVisible();

  const attach = async () => {
    await prescriptions.getByText('Digital', { exact: true }).click();
    // The chooser is awaited before the click that opens it, since the event isn't repeated for a
    // late listener.
    const chooser = page.waitForEvent('filechooser');
    await prescriptions.getByText(/^Anexar/).click();
    const file = { name: 'nova.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };
    await (await chooser).setFiles(file);
    await expect(prescriptions.getByText('nova.pdf')).toBeVisible();
  };

  await attach();
  await services.fail({ service: 'salu', path: 'upload-file', times: 1 });
  const send = prescriptions.getByText('Enviar receita(s)');
  await send.click();
  await page.getByRole('button', { name: 'Ok, entendi' }).click();
  // Lists only the requests that drop a prescription or move the order on, so uploads don't appear
  // here.
  const changes = async () =>
    (await services.requests())
      .map(({ method, path }) => `${method} ${path}`)
      .filter(each => /DELETE|add-status/.test(each));
  // The failed upload stops everything after it: the old prescription is still there and the order
  // hasn't moved.
  expect(await changes()).toEqual([]);

  await attach();
  // The response to the new status is lost, but the order shows that it has moved on.
  await services.fail({
    service: 'api',
    path: 'usuario/order-add-status',
    late: true,
    status: 504,
    times: 1,
  });
  await send.click();
  await expect(prescriptions).toBeHidden();
  await expect(page.getByText('Aguarde o seu pedido ser confirmado')).toBeVisible();
  // The old prescription goes first and the status follows, each once, though the answer to the
  // status was lost.
  expect(await changes()).toEqual([
    'DELETE /prescriptions/exclude-prescription',
    'POST /usuario/order-add-status',
  ]);
});

test('an order that changes while its buyer fetches a prescription is shown once the prescriptions are closed', async ({
  page,
  services,
}) => {
  await enterHome(page, owner);
  await followLink(page, '/action/op_request/5129');
  const prescriptions = page.getByRole('dialog', { name: 'Receitas' });
  await prescriptions.getByText('Digital', { exact: true }).click();
  const chooser = page.waitForEvent('filechooser');
  await prescriptions.getByText(/^Anexar/).click();
  const file = { name: 'nova.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };
  // The order moves on while the file chooser is still open, as it may when the user is in another
  // application.
  await whileAway(page, () => services.changeOrder({ id: 5129, status_id: '1' }));
  await services.settled();
  await (await chooser).setFiles(file);
  // The dialog is still open and takes the file, so the change of the order hasn't closed it under
  // the user.
  await expect(prescriptions.getByText('nova.pdf')).toBeVisible();

  await prescriptions.getByLabel('Voltar').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(page.getByText('Aguarde o seu pedido ser confirmado')).toBeVisible();
  // With the dialog gone, a further change shows at once on the return to the page.
  await whileAway(page, () => services.changeOrder({ id: 5129, status_id: '2' }));
  await expect(page.getByRole('heading', { name: 'Pedido confirmado' })).toBeVisible();
});
