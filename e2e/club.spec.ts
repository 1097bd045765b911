/*
 * Signs, pays and exchanges plans for pets, with a failure of the service placed where a careless
 * order of requests would do harm. `services.fail` refuses a single request, so the same action
 * can be repeated at once and must then succeed. The recorded requests show what was sent to the
 * service, beyond what the page tells.
 */
import { enterHome, expect, test } from './harness';

test('a person signs plans for two pets, one of them again after it was refused', async ({
  page,
  services,
}) => {
  await enterHome(page);
  await page.getByRole('button', { name: 'SaluClube' }).first().click();
  await page.getByRole('button', { name: 'Ver Petvira Saúde' }).last().click();
  await page.getByRole('button', { name: /Petvira Leve/ }).click();
  await expect(page.getByText('Exames de sangue e de imagem')).toBeVisible();
  await page.getByRole('button', { name: 'Próximo' }).click();

  await page.getByText('Adicionar Pet').click();
  await page.getByLabel('Nome do Pet *').first().fill('Rex');
  await page.getByLabel('Nome do Pet *').last().fill('Mia');
  await page.getByRole('button', { name: 'Enviar' }).click();
  await page.getByText('Formas de pagamento').click();
  await page.getByText(/1111/).click();

  // Refuses one of the two orders. Either may arrive first, so the message below may name Rex or
  // Mia, but not both.
  await services.fail({ service: 'saluclube', path: 'order', body: { success: false }, times: 1 });
  await page.getByRole('button', { name: 'Assinar plano' }).click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(/seguintes pets: (Rex|Mia)\./);
  await alert.getByRole('button').click();
  await page.getByRole('button', { name: 'Assinar plano' }).click();

  await expect(page.getByText('Seus Planos')).toBeVisible();
  await expect(page.getByText('Rex', { exact: true })).toBeVisible();
  await expect(page.getByText('Mia', { exact: true })).toBeVisible();
  // Two of the four are the new plans. If the second press had signed the accepted pet again too,
  // there would be five.
  await expect(page.getByRole('button', { name: 'Ver Detalhes' })).toHaveCount(4);
});

test('a person pays a plan with another card, and exchanges it for another one', async ({
  page,
  services,
}) => {
  await enterHome(page);
  await page.getByRole('button', { name: 'Meus planos' }).first().click();
  const failure = page.getByText('Pagamento recusado: cartão sem limite');
  await expect(failure).toBeVisible();
  await page.getByRole('button', { name: 'Ver Detalhes' }).last().click();
  await page.getByText('Trocar cartão de crédito').click();
  await page.getByText('Formas de pagamento').waitFor();
  // Leaves the choice of a card without choosing, then opens it again: this must work a second
  // time, and must send no payment.
  await page.getByRole('button', { name: 'Voltar' }).last().click();
  await page.getByText('Trocar cartão de crédito').click();
  await page.getByText(/4444/).click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Troca de forma de pagamento realizada com sucesso');
  await alert.getByRole('button').click();
  await expect(page.getByText('Seus Planos')).toBeVisible();
  await expect(failure).toBeHidden();
  const payments = (await services.requests()).filter(({ path }) => path.startsWith('/order/update-payment'));
  // A single request with the chosen card also proves that the visit that was broken off changed
  // nothing.
  expect(payments.map(({ body }) => body)).toEqual([{ hash_payment: 'card-101-2' }]);

  await page.getByRole('button', { name: 'Ver Detalhes' }).last().click();
  await page.getByText('Fazer portabilidade').click();
  // Kept as a function because the exchange is run twice: once with the cancellation refused, then
  // with it let through.
  const exchange = async () => {
    const plans = page.getByRole('button', { name: /Petvira Leve/ });
    await plans.last().click();
    await page.getByText('Sim, estou ciente e desejo trocar meu plano').click();
  };
  // While the old plan can't be cancelled, no second plan is signed.
  await services.fail({
    service: 'saluclube',
    path: 'order/cancelation',
    body: { success: false },
    times: 1,
  });
  await exchange();
  await expect(alert).toContainText('Houve um erro ao realizar o cancelamento da assinatura');
  // Compares the whole path, so that the refused request to `/order/cancelation` doesn't count as
  // an order. An order sent before the cancellation would leave the user paying for two plans.
  expect((await services.requests()).filter(({ path }) => path === '/order')).toEqual([]);
  await alert.getByRole('button').click();
  await exchange();
  await expect(page.getByText('Seus Planos')).toBeVisible();
  await expect(page.getByText('Bento')).toBeVisible();
  await expect(page.getByText('Petvira Leve')).toHaveCount(2);
});
