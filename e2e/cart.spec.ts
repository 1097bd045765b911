import { enterHome, expect, test } from './harness';

test('a late answer of the service does not undo what the user said about laboratory discounts', async ({
  page,
  services,
}) => {
  const refusals = { success: true, data: { terms: Array(5).fill({ st_accept: 0 }) } };
  await services.fail({ service: 'apiv2', path: 'users', delayMs: 5000, body: refusals });
  const late = page.waitForResponse(/apiv2\/users\/\?/);
  await enterHome(page);
  const product = page.getByRole('button', { name: 'Adicionar Rosuvastatina' }).first();
  await product.click();
  await page.getByText('Aceito compartilhar meu CPF').click();
  const cart = page.getByRole('button', { name: 'Ver carrinho: 1 produto, R$ 49,60' });
  await expect(cart).toBeVisible();
  await late;
  await page.waitForTimeout(300);
  await expect(cart).toBeVisible();
});
