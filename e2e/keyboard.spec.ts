/*
 * Buys one product with key presses alone, and checks where the focus lands and what the live
 * regions announce. Controls are reached by tabbing and confirmed with Enter, so one that Tab
 * can't get to fails the journey. The listener must be installed before the page loads, because it
 * is an init script; the function it returns reads the collected texts afterwards.
 */
import type { Page } from '@playwright/test';
import { enterHome, expect, test } from './harness';

/** Records what a screen reader would say: live regions speak when their content changes, not when they appear. */
async function listen(page: Page) {
  await page.addInitScript(() => {
    const heard: string[] = [];
    Object.assign(window, { heard });
    new MutationObserver(changes => {
      for (const { target } of changes) {
        // A change of characters has a text node as its target, which lacks closest(), so its
        // parent stands in.
        const part = target instanceof Element ? target : target.parentElement;
        // Keeps the text of the changed element, not of the whole region, so a new quantity can be
        // heard as a bare "2".
        if (part?.closest('[aria-live="polite"]')) heard.push(part.textContent);
      }
    }).observe(document, { subtree: true, childList: true, characterData: true });
  });
  return () => page.evaluate(() => (window as unknown as { heard: string[] }).heard);
}

/** Presses Tab until the control has the focus. */
async function reach(page: Page, name: string) {
  // Waits for the button, since Tab would run past its place before it appears.
  await page.getByRole('button', { name }).filter({ visible: true }).first().waitFor();
  // Runs in the browser, where the variables of this function don't exist, so the name is passed
  // as an argument.
  const isThere = (wanted: string) => {
    const { ariaLabel, textContent } = document.activeElement ?? {};
    return (ariaLabel ?? textContent ?? '').startsWith(wanted);
  };
  for (let tabs = 0; tabs < 150; tabs++) {
    await page.keyboard.press('Tab');
    if (await page.evaluate(isThere, name)) return;
  }
  throw new Error(`Tab never reaches "${name}".`);
}

async function press(page: Page, name: string) {
  await reach(page, name);
  await page.keyboard.press('Enter');
}

test('a medicine is bought with the keyboard alone, and each step is heard', async ({ page, services }) => {
  const heard = await listen(page);
  await enterHome(page);
  const focused = page.locator(':focus');

  await press(page, 'Adicionar Paracetamol');
  await expect(page.getByRole('alert')).toHaveText('Adicionado com sucesso!');
  await press(page, 'Ver carrinho: 1 produto');
  await expect(focused).toHaveText('Carrinho');
  await press(page, 'Aumentar a quantidade');
  await expect.poll(heard).toEqual(expect.arrayContaining(['2', 'R$ 37,20']));

  await press(page, 'Próximo');
  await expect(focused).toHaveText('Pagamento');
  const pay = 'Escolher forma de pagamento';
  const payments = page.getByRole('dialog', { name: 'Formas de pagamento' });
  await press(page, pay);
  await expect(payments.locator(focused)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(focused).toHaveAccessibleName(pay);
  // Escape has put the focus back on this button, and reach presses Tab before it looks. One step
  // back lets the next Tab land on it again.
  await page.keyboard.press('Shift+Tab');
  await press(page, pay);
  await expect(payments.locator(focused)).toBeVisible();
  await press(page, 'Pagar com Pix');
  await expect(focused).toHaveAccessibleName('Fazer pedido');

  await page.keyboard.press('Enter');
  await press(page, 'Confirmar');
  await press(page, 'Finalizar compra');
  await press(page, 'Sim');
  await expect
    .poll(async () => (await services.requests()).some(({ path }) => path === '/pedido'))
    .toBe(true);
});
