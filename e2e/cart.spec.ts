/*
 * Checks that the cart keeps to the right source when two compete: the user's consent against an
 * older answer of the service, and the home's pharmacy against the one last visited. The name of
 * the cart's button carries the count and the sum, so one locator checks both.
 */
import { enterHome, expect, test } from './harness';

test('a late answer of the service does not undo what the user said about laboratory discounts', async ({
  page,
  services,
}) => {
  const refusals = { success: true, data: { terms: Array(5).fill({ st_accept: 0 }) } };
  // Holds the answer, in which all five terms are refused, for five seconds, so that the user
  // accepts before it arrives.
  await services.fail({ service: 'apiv2', path: 'users', delayMs: 5000, body: refusals });
  await enterHome(page);
  const product = page.getByRole('button', { name: 'Adicionar Rosuvastatina' }).first();
  await product.click();
  await page.getByText('Aceito compartilhar meu CPF').click();
  const cart = page.getByRole('button', { name: 'Ver carrinho: 1 produto, R$ 49,60' });
  await expect(cart).toBeVisible();
  // The first check may pass before the late answer; this wait makes the second one meaningful.
  await services.settled();
  await expect(cart).toBeVisible();
});

test('the home sells from its own pharmacy, whichever was looked at before, and the subsidy pays the delivery', async ({
  page,
}) => {
  await enterHome(page);
  await page.getByText('Saúde e bem-estar').click();
  await expect(page.getByRole('tab', { name: 'Busca' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'Início' }).click();
  await page.getByRole('button', { name: 'Adicionar Paracetamol' }).first().click();
  // The pharmacy of "Saúde e bem-estar" would ask R$ 13,55.
  await page.getByRole('button', { name: 'Ver carrinho: 1 produto, R$ 12,90' }).click();
  await expect(page.getByText('R$ 24,30')).toBeVisible();
  await page.getByRole('switch', { name: 'Usar subsídio?' }).click();
  // The subsidy takes off R$ 9,90: 24,30 − 9,90 = 14,40.
  await expect(page.getByText('R$ 14,40')).toBeVisible();
});
