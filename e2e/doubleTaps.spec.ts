/*
 * Checks that the second tap of a quick pair doesn't press whatever the first one has brought
 * under the finger. `doubleTap` sends raw touch events to a point, without looking for an element
 * there, which locators would do. The first test aims at fixed coordinates, so these depend on the
 * layout and the size of the screen; the second measures its buttons through `tapTwice`. Counts in
 * the cart then show whether a stray tap got through.
 */
import type { Page } from '@playwright/test';
import { enterHome, expect, test } from './harness';

/**
 * Taps at the pace of a finger: the first tap has changed the screen before the second. The events carry this pace as
 * their time, since a busy machine delays them.
 */
async function doubleTap(page: Page, x: number, y: number, taps = 2) {
  // Touches with a time of their own need the DevTools protocol, which ties these tests to
  // Chromium.
  const browser = await page.context().newCDPSession(page);
  const start = Date.now();
  for (let tap = 0; tap < taps; tap++) {
    if (tap > 0) await page.waitForTimeout(150);
    // The protocol takes seconds, while `Date.now` gives milliseconds. The second tap is stamped
    // 0.15 s after the first, however long the wait really took.
    const timestamp = (start + tap * 150) / 1000;
    // Later taps land slightly off the first, as a finger does: after (240, 445) comes (243, 447).
    const touchPoints = [tap === 0 ? { x, y } : { x: x + 3, y: y + 2 }];
    await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp });
    // The list names the fingers still on the screen, so it is empty when the finger lifts.
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  }
  await browser.detach();
}

test('a double tap that opens a list or a page adds no product that appears under the finger', async ({
  page,
}) => {
  await enterHome(page);
  await page.getByRole('tab', { name: 'Busca' }).click();
  await page.getByRole('button', { name: 'Pesquise seu produto' }).last().click();
  await page.getByPlaceholder('Pesquise o produto...').pressSequentially('a');
  await expect(page.getByRole('button', { name: 'Amoxicilina com clavulanato de potássio' })).toBeVisible();
  // The button "Adicionar" will appear here: that of the list's first or second card, or of a product's page.
  await doubleTap(page, 240, 445);
  const card = page.getByRole('button', { name: /^Amoxicilina com clavulanato/ }).first();
  await expect(card).toBeVisible();

  await page.getByRole('button', { name: 'Ordenar' }).click();
  // The whole option must be in view, since the taps go to where it lies once the sheet has come
  // to rest.
  await expect(page.getByRole('radio', { name: 'Maior Preço' })).toBeInViewport({ ratio: 1 });
  await page.waitForTimeout(500);
  await doubleTap(page, 195, 650);
  await expect(page.getByRole('button', { name: 'Maior Preço' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('R$ 79,69')).toBeVisible();
  // The first tap opens the product's page; the second must not press anything on it.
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
  // This is the first product added on purpose. Had an earlier tap added a different one, the
  // button would speak of 2 products.
  await expect(page.getByRole('button', { name: /^Ver carrinho: 1 produto,/ })).toBeVisible();
});

test('in the cart a double tap goes one step on or back, steps a quantity by two, and deletes one line', async ({
  page,
}) => {
  await enterHome(page);
  await page.getByRole('button', { name: 'Adicionar Dipirona' }).first().click();
  await page.getByRole('button', { name: 'Adicionar Paracetamol' }).first().click();
  await page.getByRole('button', { name: 'Ver carrinho: 2 produtos' }).click();
  // Measures the button once and sends all taps to that point, whatever has moved there in the
  // meantime.
  const tapTwice = async (name: string, taps = 2) => {
    const button = page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();
    await expect(button).toBeInViewport({ ratio: 1 });
    const box = await button.boundingBox();
    if (box) await doubleTap(page, box.x + box.width / 2, box.y + box.height / 2, taps);
  };
  // Once the first line is deleted, the next line takes its place under the finger.
  await tapTwice('Excluir', 4);
  await expect(page.getByRole('button', { name: 'Excluir' })).toHaveCount(1);
  await tapTwice('Próximo');
  await expect(page.getByRole('button', { name: 'Escolher forma de pagamento' })).toBeVisible();
  // Two steps back would leave the cart, and the next line would not find its button.
  await tapTwice('Voltar');
  // Here both taps must count: the quantity goes from 1 to 3, and below from 3 back to 1.
  await tapTwice('Aumentar a quantidade');
  await expect(page.getByLabel('Quantidade: 3')).toBeVisible();
  await tapTwice('Diminuir a quantidade');
  await expect(page.getByLabel('Quantidade: 1')).toBeVisible();
  // At quantity 1, the button "Excluir" takes the place of the minus.
  await page.getByRole('button', { name: 'Aumentar a quantidade' }).click();
  // From 2, the first tap leads to 1. The other three fall on "Excluir" and must not delete the
  // line.
  await tapTwice('Diminuir a quantidade', 4);
  await expect(page.getByLabel('Quantidade: 1')).toBeVisible();
  await tapTwice('Próximo');
  await expect(page.getByRole('button', { name: 'Escolher forma de pagamento' })).toBeVisible();
});
