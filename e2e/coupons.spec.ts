/*
 * Follows a coupon from the home's notice through the lists of active and inactive ones to its
 * use, which ends on the search tab with the coupon saved in the cart.
 */
import { enterHome, expect, savedCoupon, test } from './harness';

test('a person finds their coupons from the home, and uses one', async ({ page }) => {
  await enterHome(page);
  await page.getByText(/Você tem \d+ cupons disponíveis!/).click();
  await expect(page.getByText('Cupom de R$ 15,00')).toBeVisible();
  await expect(page.getByText('Cupom de 12,5% de desconto para vacinas')).toBeVisible();

  await page.getByRole('tab', { name: 'Inativos' }).click();
  await expect(page.getByText('Utilizado em 03/02/2026')).toBeVisible();
  // Without `exact`, "Ativos" would also match "Inativos", since names are compared by substring
  // and without regard to case.
  await page.getByRole('tab', { name: 'Ativos', exact: true }).click();

  await page.getByText('Cupom de 10% de desconto', { exact: true }).click();
  await page.getByText('VER PROMOÇÕES').click();
  await expect(page.getByRole('tab', { name: 'Busca' })).toHaveAttribute('aria-selected', 'true');
  // Polled, as storage may be written a moment after the tab changes.
  await expect.poll(() => savedCoupon(page)).toMatchObject({ id: 802 });
});
