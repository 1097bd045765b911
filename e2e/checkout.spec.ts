import { enterHome, expect, test } from './harness';

test('two products, paid by card in three and repeated every month, become one order', async ({
  page,
  services,
}) => {
  await enterHome(page);
  await page.getByRole('button', { name: 'Adicionar Paracetamol' }).first().click();
  // The cart opens from a product page as well as from the home.
  await page.getByText('Tiras para teste de glicemia').first().click();
  await page.getByText('Adicionar', { exact: true }).click();
  await page.getByRole('button', { name: 'Ver carrinho: 2 produtos, R$ 102,80' }).last().click();
  await page.getByRole('button', { name: 'Próximo' }).click();

  await page.getByRole('button', { name: 'Escolher forma de pagamento' }).click();
  await page.getByRole('radio', { name: '1111' }).click();
  await page.getByText('Entendi').click();
  await page.getByText('3x ').click();
  await page.getByText('Você gostaria de repetir essa compra?').click();
  await page.getByText('Selecione um período').click();
  await page.getByRole('radio', { name: '3 meses', exact: true }).click();
  await page.getByText(/^Dia \d+$/).click();
  await page.getByRole('radio', { name: '12', exact: true }).click();
  await expect(page.getByText(/^Próxima compra: 12\//)).toBeVisible();

  await page.getByRole('button', { name: 'Fazer pedido' }).click();
  await expect(page.getByText('Valor Total')).toBeVisible();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await page.getByRole('checkbox', { name: 'Paracetamol' }).click();
  await page.getByRole('button', { name: 'Finalizar compra' }).dblclick();
  await expect(page.getByText('Compra realizada com sucesso!')).toBeVisible();
  await expect(page.getByRole('button', { name: /Ver carrinho/ })).toHaveCount(0);

  const sent = await services.requests();
  const orders = sent.filter(({ path }) => path === '/pedido').map(({ body }) => body);
  expect(orders).toEqual([expect.objectContaining({ parc: 3, nu_months_sc: 3, nu_day_sc: 12 })]);
  expect(orders[0].vl_total + orders[0].vl_service_fee).toBeCloseTo(99.46, 6);
  expect(JSON.parse(orders[0].itens).map((item: { st_personal: number }) => item.st_personal)).toEqual([
    1, 0,
  ]);
  expect(sent.filter(({ path }) => path === '/user/address-v2').length).toBeLessThan(4);
});
