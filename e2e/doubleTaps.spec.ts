import type { Page } from '@playwright/test';
import { enterHome, expect, test } from './harness';

/** As a finger does it: by the second tap the first one has changed the screen. */
async function doubleTap(page: Page, x: number, y: number, taps = 2) {
  await page.touchscreen.tap(x, y);
  for (let tap = 1; tap < taps; tap++) {
    await page.waitForTimeout(150);
    await page.touchscreen.tap(x + 3, y + 2);
  }
}

test('a double tap on a name, a way to sort, a card or an aisle puts nothing into the cart that comes under it', async ({
  page,
}) => {
  await enterHome(page);
  await page.getByRole('tab', { name: 'Busca' }).click();
  await page.getByRole('button', { name: 'Pesquise seu produto' }).last().click();
  await page.getByPlaceholder('Pesquise o produto...').pressSequentially('a');
  await expect(page.getByRole('button', { name: 'Amoxicilina com clavulanato de potássio' })).toBeVisible();
  // Where the button "Adicionar" of the list's first or second card will be, or that of a product's page.
  await doubleTap(page, 240, 445);
  const card = page.getByRole('button', { name: /^Amoxicilina com clavulanato/ }).first();
  await expect(card).toBeVisible();

  await page.getByRole('button', { name: 'Ordenar' }).click();
  await expect(page.getByRole('radio', { name: 'Maior Preço' })).toBeInViewport({ ratio: 1 });
  await page.waitForTimeout(500);
  await doubleTap(page, 195, 650);
  await expect(page.getByRole('button', { name: 'Maior Preço' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('R$ 79,69')).toBeVisible();
  await doubleTap(page, 300, 522);
  await expect(page.getByText('Informações da farmácia')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Corredores' }).click();
  await expect(page.getByRole('button', { name: 'Antibióticos' })).toBeVisible();
  await doubleTap(page, 240, 445);
  await expect(page.getByRole('button', { name: 'Antibióticos' })).toBeVisible();

  await page
    .getByRole('button', { name: /^Adicionar Amoxicilina/ })
    .first()
    .click();
  await expect(page.getByRole('button', { name: /^Ver carrinho: 1 produto,/ })).toBeVisible();
});

test('in the cart a double tap goes one step on or back, steps a quantity by two, and deletes one line', async ({
  page,
}) => {
  await enterHome(page);
  await page.getByRole('button', { name: 'Adicionar Dipirona' }).first().click();
  await page.getByRole('button', { name: 'Adicionar Paracetamol' }).first().click();
  await page.getByRole('button', { name: 'Ver carrinho: 2 produtos' }).click();
  const tapTwice = async (name: string, taps = 2) => {
    const button = page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();
    await expect(button).toBeInViewport({ ratio: 1 });
    const box = await button.boundingBox();
    if (box) await doubleTap(page, box.x + box.width / 2, box.y + box.height / 2, taps);
  };
  // The next line takes the place of the first one.
  await tapTwice('Excluir', 4);
  await expect(page.getByRole('button', { name: 'Excluir' })).toHaveCount(1);
  await tapTwice('Próximo');
  await expect(page.getByRole('button', { name: 'Escolher forma de pagamento' })).toBeVisible();
  await tapTwice('Voltar');
  await tapTwice('Aumentar a quantidade');
  await expect(page.getByLabel('Quantidade: 3')).toBeVisible();
  await tapTwice('Diminuir a quantidade');
  await expect(page.getByLabel('Quantidade: 1')).toBeVisible();
  // At 1 the minus has given way to the trash.
  await page.getByRole('button', { name: 'Aumentar a quantidade' }).click();
  await tapTwice('Diminuir a quantidade', 4);
  await expect(page.getByLabel('Quantidade: 1')).toBeVisible();
  await tapTwice('Próximo');
  await expect(page.getByRole('button', { name: 'Escolher forma de pagamento' })).toBeVisible();
});
