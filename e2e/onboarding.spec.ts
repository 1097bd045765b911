/*
 * Covers two users whose sign-in leads to a question about their company instead of straight to
 * the home. The e-mail decides which one appears: an offer to accept, or a search that ends in a
 * form for naming the company.
 */
import { expect, signIn, test } from './harness';

test("a user accepts a company's offer, once they have accepted its terms", async ({ page }) => {
  const alert = page.getByRole('alertdialog');
  await signIn(page, 'convite@saluvia.test');
  await page.getByText('Quero ativar agora').click();
  // The first attempt is refused and leaves the page as it was, so the same button works once the
  // box is ticked.
  await expect(alert).toContainText('Você precisa aceitar os termos de uso.');
  await alert.getByText('OK').click();
  await page.getByRole('checkbox', { name: /termos de uso/ }).click();
  await page.getByText('Quero ativar agora').click();
  await expect(page.getByText('Receber pedido')).toBeVisible();
});

test("a user whose company isn't found looks for it, and then names it", async ({ page }) => {
  const alert = page.getByRole('alertdialog');
  await signIn(page, 'publico@saluvia.test');
  await page.getByText('Sim! Já é parceira Saluvia').click();
  // Exact, because a loose match would also take longer texts that contain these words.
  await page.getByText('Nome da empresa', { exact: true }).click();
  await page.getByPlaceholder('Pesquise sua empresa').fill('Padaria');
  // The search has to come up empty here, as the journey goes on from there to the form.
  await expect(page.getByText('Empresa não encontrada')).toBeVisible();
  await page.getByText('Não encontrou sua empresa? Clique aqui').click();

  await page.getByPlaceholder('Nome da empresa').fill('Padaria Sol');
  await page.getByPlaceholder('Nome completo').fill('Ana Maria Souza');
  await page.getByPlaceholder('Cargo').fill('RH');
  await page.getByPlaceholder('E-mail').fill('ana@sol.com.br');
  await page.getByText('Estado da empresa').click();
  await page.getByRole('radio', { name: 'BA' }).click();
  await page.getByText('N˚ de funcionários').click();
  await page.getByRole('radio', { name: '5-25' }).click();
  await page.getByText('Quero Saluvia na minha vida!').click();
  await expect(alert).toContainText('Parabéns!');
  await alert.getByText('Confirmar!').click();
  await expect(page.getByText('Sua empresa/plano é nossa parceira?')).toBeVisible();
});
