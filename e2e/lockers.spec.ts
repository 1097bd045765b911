/*
 * Follows three orders that are out of the shop's hands: one waits for a prescription at a locker,
 * one is tracked as a parcel, and one has a chat that fails to load. The locker order must get its
 * status before the home opens, and the other two are opened by link in the same session.
 */
import { enterHome, expect, followLink, test } from './harness';

test('a prescription is left in a locker; a parcel is followed; the chat leads back to its order', async ({
  page,
  services,
}) => {
  await services.changeOrder({ id: 5109, status_id: '6' });
  // The home opens the order that waits for its user at a locker.
  await enterHome(page, 'pedidos@saluvia.test');
  const tutorial = page.getByRole('dialog', { name: 'Como deixar a receita no locker' });
  await tutorial.getByText('Vamos lá').click();
  await tutorial.getByText('Próximo').click();
  // A slide outside the viewport still counts as visible, so only this check shows that the
  // tutorial has moved on.
  await expect(tutorial.getByText('siga as instruções de depósito')).toBeInViewport();
  await tutorial.getByText('Próximo').click();
  await tutorial.getByText('Finalizar').click();

  await expect(page.getByText('Deposite a sua receita')).toBeVisible();
  await expect(page.getByLabel('Código QR do locker')).toBeVisible();
  await expect(page.getByText('3.', { exact: true })).toBeVisible();
  // Only the first confirmation is refused, so pressing the same button again after the alert goes
  // through.
  await services.fail({
    service: 'api',
    path: 'usuario/order-add-status',
    body: { st: 1, ms: 'A porta ainda está aberta.' },
    times: 1,
  });
  await page.getByRole('button', { name: 'Já terminei', exact: true }).click();
  await page.getByRole('button', { name: 'Sim, já terminei' }).click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('A porta ainda está aberta.');
  await alert.getByRole('button').click();
  await page.getByRole('button', { name: 'Sim, já terminei' }).click();
  await expect(page.getByText('Aguarde o seu pedido ser confirmado')).toBeVisible();

  await followLink(page, '/action/op_request/5118');
  await page.getByText('Rastrear código do pedido').click();
  // A list of texts also checks their number and order: the delivery comes first and the posting
  // last.
  await expect(page.getByText(/^Objeto/)).toHaveText([
    'Objeto saiu para entrega',
    'Objeto em trânsito',
    'Objeto postado',
  ]);

  await followLink(page, '/action/op_request/5120');
  await page.getByText('Conversar com o entregador').click();
  await expect(alert).toContainText('Ocorreu um erro ao carregar o chat');
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Conversar com o entregador')).toBeVisible();
});
