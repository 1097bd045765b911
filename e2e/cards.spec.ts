/*
 * Follows the stored cards through their life: one is refused, one is added, a replacement fails,
 * and one is erased. The numbers come from the sandbox's `cardNumbers`, each chosen for the answer
 * it provokes. Between the parts, `goto` loads the application anew, so what a later part finds
 * must have been saved.
 */
import { cardNumbers } from '../sandbox/payments';
import { enterHome, expect, test } from './harness';

test('a person adds, replaces and erases cards; a refused one costs nothing', async ({ page, services }) => {
  await enterHome(page);
  // Without a stored user the next start would begin at the sign-in, which has no cards.
  await page.waitForFunction(() => JSON.parse(localStorage.saluvia).user?.includes('"id":101'));
  await page.goto('/action/payments');
  await page.getByText('Adicionar novo cartão de crédito').click();

  const number = page.getByLabel('Número do cartão');
  await number.fill(cardNumbers.unproven);
  await page.getByLabel('Validade').fill('0831');
  await page.getByLabel('Código de segurança').fill('937');
  await page.getByLabel('Nome e sobrenome').fill('Helena Moreira');
  await page.getByText('Adicionar cartão').click();
  await expect(page.getByRole('dialog')).toContainText('Desculpe, Helena.');
  await page.getByText('Entendi').click();
  // A refusal must keep the form filled in; the next attempt therefore types only another number.
  await expect(page.getByLabel('Código de segurança')).toHaveValue('937');

  await number.fill(cardNumbers.good);
  await page.getByText('Adicionar cartão').click();
  await expect(page.getByText('Cartão selecionado')).toBeVisible();
  await expect(page.getByText('O que você precisa?')).toBeVisible();
  // The new card must be in the storage before `goto` discards the page's memory.
  await page.waitForFunction(() => localStorage.saluvia.includes('4448'));

  await page.goto('/action/payments/again');
  await expect(page.getByRole('radio', { name: '4448' })).toBeChecked();
  await expect(page.getByRole('radio', { name: '1120' })).toHaveCount(0);

  // A card that is replaced stays until the new card is saved.
  await page.getByLabel(/Alterar .* 4444/).click();
  await expect(page.getByLabel('Nome e sobrenome')).toHaveValue('HELENA D MOREIRA');
  await number.fill(cardNumbers.invalid);
  await page.getByLabel('Código de segurança').fill('123');
  await page.getByText('Alterar cartão').click();
  await page.getByText('Entendi').click();
  const sent = await services.requests();
  // Erasing the old card before the new one is accepted would leave the user with neither, so a
  // failed replacement must send no DELETE.
  expect(sent.filter(({ method }) => method === 'DELETE')).toEqual([]);

  await page.goto('/action/payments/later');
  await page.getByLabel(/Apagar .* 4448/).click();
  // Names match by substring unless `exact` is set, so "Apagar" could also find the labels like
  // "Apagar … 4448".
  await page.getByRole('button', { name: 'Apagar', exact: true }).click();
  await expect(page.getByRole('radio', { name: '1111' })).toBeVisible();
  await expect(page.getByRole('radio', { name: '4448' })).toHaveCount(0);
});
