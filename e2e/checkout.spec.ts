/*
 * Takes two carts through the checkout. The first has every choice that shapes an order, namely
 * instalments, repetition and whom a product is for, and compares them with the one request that
 * results. The second is stopped by one obstacle after another, and each is removed before the
 * next press of the button. Locators such as `goOn` and `order` are looked up anew at each click,
 * so they stay valid while the page changes.
 */
import { enterHome, expect, followLink, test } from './harness';

test('two products, paid in three instalments and repeated every month, make one order', async ({
  page,
  services,
}) => {
  await enterHome(page);
  await page.getByRole('button', { name: 'Adicionar Paracetamol' }).first().click();
  // The cart opens from a product page as well as from the home.
  await page.getByText('Tiras para teste de glicemia').first().click();
  await page.getByText('Adicionar', { exact: true }).click();
  // Paracetamol costs 12,90, as in the cart's journey, which leaves 89,90 for the test strips.
  // `last()` picks one button where the home and the product page may both have it.
  await page.getByRole('button', { name: 'Ver carrinho: 2 produtos, R$ 102,80' }).last().click();
  await page.getByRole('button', { name: 'Próximo' }).click();

  await page.getByRole('button', { name: 'Escolher forma de pagamento' }).click();
  await page.getByRole('radio', { name: '1111' }).click();
  await page.getByText('3x ').click();
  await page.getByText('Entendi').click();
  await page.getByText('Você gostaria de repetir essa compra?').click();
  await page.getByText('Selecione um período').click();
  await page.getByRole('radio', { name: '3 meses', exact: true }).click();
  // The pattern accepts any day, because the one proposed may depend on when the test runs.
  await page.getByText(/^Dia \d+$/).click();
  await page.getByRole('radio', { name: '12', exact: true }).click();
  await expect(page.getByText(/^Próxima compra: 12\//)).toBeVisible();

  await page.getByRole('button', { name: 'Fazer pedido' }).click();
  await expect(page.getByText('Valor Total')).toBeVisible();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await page.getByRole('checkbox', { name: 'Paracetamol' }).click();
  // The double click must still end in a single order, which the array of one element below
  // demands.
  await page.getByRole('button', { name: 'Finalizar compra' }).dblclick();
  await expect(page.getByText('Compra realizada com sucesso!')).toBeVisible();
  await expect(page.getByRole('button', { name: /Ver carrinho/ })).toHaveCount(0);

  const sent = await services.requests();
  const orders = sent.filter(({ path }) => path === '/pedido').map(({ body }) => body);
  expect(orders).toEqual([expect.objectContaining({ parc: 3, nu_months_sc: 3, nu_day_sc: 12 })]);
  // Compared with a tolerance, since the sum of two decimal fractions may be off in its last
  // binary digits.
  expect(orders[0].vl_total + orders[0].vl_service_fee).toBeCloseTo(99.46, 6);
  // `itens` is a string of JSON within the body, so it is parsed first. Only Paracetamol's box was
  // clicked, so the two products must differ in this flag.
  expect(JSON.parse(orders[0].itens).map((item: { st_personal: number }) => item.st_personal)).toEqual([
    1, 0,
  ]);
  // Limits how often the addresses are fetched during one purchase, so that a screen that loads
  // them again and again is noticed.
  expect(sent.filter(({ path }) => path === '/user/address-v2').length).toBeLessThan(4);
});

test('everything that blocks a purchase is told one at a time, and asked only once', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  // Set before the home opens, so that the application finds this place from its start. The
  // warning about the distance further down depends on it.
  await context.setGeolocation({ latitude: -23.7, longitude: -46.6 });
  await enterHome(page);
  await page.getByRole('button', { name: 'Adicionar Losartana' }).first().click();
  await followLink(page, '/action/op_medicine_section/1050_1');
  await page.getByRole('button', { name: 'Adicionar', exact: true }).first().click();
  await page.getByRole('button', { name: 'Ver carrinho: 2 produtos' }).last().click();
  const goOn = page.getByRole('button', { name: 'Próximo' });

  await goOn.click();
  await expect(page.getByRole('dialog')).toContainText('É preciso confirmar para quem será');
  await page.getByText('Ok', { exact: true }).click();
  await page.getByText('Selecione o destinatário deste produto').click();
  await page.getByRole('radio', { name: 'Bruno Duarte Moreira' }).click();

  await goOn.click();
  // `\s+` accepts line breaks as well as spaces between the names, and the pattern demands both
  // medicines in one message.
  await expect(page.getByRole('alertdialog')).toContainText(/medicamentos:\s+- Losartana.+,\s+- Amoxicilina/);
  await page.getByRole('button', { name: 'OK' }).click();
  const form = page.getByRole('dialog', { name: 'Receitas' });
  await form.getByRole('radio', { name: 'Digital' }).click();
  const chooser = page.waitForEvent('filechooser');
  await form.getByText('Anexar arquivo(s)').click();
  const pdf = await page.request.get('/files/documents/modelo-digital.pdf');
  const file = { name: 'receita.pdf', mimeType: 'application/pdf', buffer: await pdf.body() };
  await (await chooser).setFiles(file);
  await form.getByText('Enviar receita(s)').click();
  await expect(form).toBeHidden();

  await goOn.click();
  await expect(page.getByRole('dialog')).toContainText('sua localização atual está distante');
  await page.getByText('Continuar', { exact: true }).click();

  await page.getByRole('button', { name: 'Escolher forma de pagamento' }).click();
  await page.getByText('Pagar com Pix').filter({ visible: true }).click();
  // With this entry gone, the order has to ask for a phone number, which the next steps fill in.
  await page.evaluate(() => localStorage.removeItem('@Saluvia: user_nt'));
  const order = page.getByRole('button', { name: 'Fazer pedido' });
  await order.click();
  await page.getByPlaceholder('(99) 99999-9999').fill('11987654321');
  await page.getByText('Confirmar', { exact: true }).click();
  await expect(page.getByText('Receita anexada')).toBeVisible();
  await page.getByText('Alterar Pedido').click();
  // The second attempt must come straight to the summary: what was answered before, the phone
  // number included, isn't asked again.
  await order.click();
  await expect(page.getByText('Receita anexada')).toBeVisible();
});
