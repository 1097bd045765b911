/*
 * Covers orders whose price or content is settled after they were sent: a pharmacy's changes, the
 * quote for a compounded medicine, and a refused prescription. `services.changeOrder` plays the
 * pharmacy's part by altering an order while the page is open. Each step compares the total on the
 * screen with a known sum, and the requests recorded at the end show that the amount was sent once
 * and as displayed.
 */
import type { Page } from '@playwright/test';
import { enterHome, expect, followLink, savedCoupon, test } from './harness';

/**
 * Climbs two levels from the label to the element that holds both label and amount, so a change in
 * that nesting breaks the checks of sums. `exact` keeps "Total" from matching "Novo valor total".
 */
const total = (page: Page, label: string) => page.getByText(label, { exact: true }).locator('xpath=../..');

test('an order that the pharmacy changed is answered line by line, and charged once at the total shown', async ({
  page,
  services,
}) => {
  await services.settleOldOrders();
  // Makes this the newest order, which the list shows first.
  await services.changeOrder({ id: 5111, created: new Date().toISOString() });
  await enterHome(page, 'pedidos@saluvia.test');
  await page.getByRole('tab', { name: 'Pedidos' }).click();
  await page.getByRole('button', { name: 'Acompanhar' }).first().click();
  await expect(page.getByText('Houve alteração no seu pedido!')).toBeVisible();
  const sum = total(page, 'Novo valor total');
  // The sum follows each answer at once: the added item makes 68,20 into 78,20, the other option
  // chosen for the first line adds 16,26 to give 94,46, and refusing a line takes off 25,16, which
  // leaves 69,30.
  await expect(sum).toContainText('R$ 68,20');

  await page.getByRole('button', { name: 'Outras opções' }).nth(1).click();
  const options = page.getByRole('dialog', { name: 'Outras opções' });
  await options.getByRole('button', { name: 'Adicionar item' }).click();
  await options.getByRole('button', { name: 'Confirmar' }).click();
  await expect(options).toBeHidden();
  await expect(sum).toContainText('R$ 78,20');
  await page.getByRole('button', { name: 'Outras opções' }).first().click();
  await options.getByRole('radio').nth(1).click();
  await options.getByRole('button', { name: 'Confirmar' }).click();
  await expect(sum).toContainText('R$ 94,46');
  await page.getByRole('radio', { name: 'Recusar' }).first().click();
  await expect(sum).toContainText('R$ 69,30');

  const answer = { service: 'drugstore', path: 'partner/order-request-change' };
  await services.fail({ ...answer, status: 504, late: true });
  // The dialog has a "Confirmar" of its own; until it has gone, the click below could match two
  // buttons and fail.
  await expect(options).toHaveCount(0);
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByRole('heading', { name: 'Pedido confirmado' })).toBeVisible();
  await expect(total(page, 'Total').last()).toContainText('R$ 69,30');
  const answers = (await services.requests()).filter(({ path }) => path === `/${answer.path}`);
  // The 504 hides the outcome from the application, yet it must show the confirmed order without
  // sending the answer again, which might charge twice.
  expect(answers).toHaveLength(1);
});

test('a compounded medicine is ordered with a prescription, and its quote is paid by Pix', async ({
  page,
  services,
}) => {
  await enterHome(page);
  await page.getByText('Manipulados', { exact: true }).click();
  await page.getByRole('button', { name: 'Anexar receita' }).click();
  await page.getByRole('radio', { name: 'Digital' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText(/Anexar arquivo/).click();
  const pdf = await page.request.get('/files/documents/modelo-digital.pdf');
  const file = { name: 'receita.pdf', mimeType: 'application/pdf', buffer: await pdf.body() };
  await (await chooser).setFiles(file);
  await page.getByPlaceholder('(Opcional)').fill('Sem corante');
  await page.getByRole('button', { name: 'Enviar', exact: true }).click();
  await expect(page.getByText('Aguarde enquanto registramos o seu pedido')).toBeVisible();
  const order = (await services.requests()).find(({ path }) => path === '/pedido')?.body;
  // No price exists before a pharmacy has made a quote, so the order is sent with a total of 0.
  expect(order).toMatchObject({ request_type_id: 7, vl_total: 0, client_note: 'Sem corante' });
  const number = page.getByText(/^#9\d+$/).last();
  // Drops the "#" to get the id that `changeOrder` needs: "#9001" becomes 9001.
  const id = Number((await number.textContent())?.slice(1));

  await services.changeOrder({ id, status_id: '26' });
  await page.getByRole('button', { name: 'Ver orçamento' }).click();
  await page.getByRole('button', { name: /Fórmula da Serra/ }).click();
  const sum = total(page, 'Valor total');
  await expect(sum).toContainText('R$ 171,40');
  await page.getByRole('radio', { name: /Grátis/ }).click();
  // Free delivery takes off R$ 18,50: 171,40 − 18,50 = 152,90.
  await expect(sum).toContainText('R$ 152,90');
  await page.getByRole('button', { name: 'Confirmar' }).click();
  const payment = page.getByRole('dialog', { name: 'Confirme forma de pagamento' });
  await payment.getByRole('button', { name: 'Formas de pagamento' }).click();
  await page.getByRole('radio', { name: /Pagar com Pix/ }).click();
  await expect(payment.getByRole('button', { name: 'Pix' })).toBeVisible();
  // The account's coupon is already deducted.
  await expect(total(page, 'Valor total').last()).toContainText('R$ 137,90');
  await payment.getByRole('button', { name: 'Confirmar' }).click();

  await expect(page.getByRole('progressbar', { name: /Aguardando pagamento/ })).toBeVisible();
  await expect(page.getByText(`#${id}`).last()).toBeVisible();
  const confirmed = (await services.requests()).filter(({ path }) => path === '/usuario/order-add-status');
  expect(confirmed).toHaveLength(1);
  // The service fee is sent apart from the order's value: 134,90 + 3,00 = 137,90, the total shown
  // before confirming. That is 152,90 less a coupon of 15,00.
  expect(confirmed[0].body).toMatchObject({ order_value: 134.9, vl_service_fee: 3, st: 13, tp_pgto: 16 });
  // The quote has used the coupon up.
  await expect.poll(() => savedCoupon(page)).toMatchObject({ id: 802 });
});

test('a refused prescription can still be replaced after a look at a quote', async ({ page, services }) => {
  await services.settleOldOrders();
  await enterHome(page, 'pedidos@saluvia.test');
  await followLink(page, '/action/op_request/5126');
  await page.getByRole('button', { name: 'Ver orçamento' }).click();
  const prescriptions = page.getByRole('dialog', { name: 'Receitas' });
  await page.getByRole('button', { name: /Botica do Largo/ }).click();
  await prescriptions.getByRole('button', { name: 'Voltar' }).click();
  await page.getByRole('button', { name: /Fórmula da Serra/ }).click();
  await expect(page.getByText('Seu orçamento')).toBeVisible();
  // Returns from the other pharmacy's quote to the list. Choosing Botica do Largo must again ask
  // for a prescription, as it did before, and not be affected by the quote just seen.
  await page.goBack();
  await page.getByRole('button', { name: /Botica do Largo/ }).click();
  await expect(prescriptions).toBeVisible();
});
