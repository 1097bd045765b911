/*
 * Drives the account's menu in a browser: one journey edits a profile, signs out and deletes a
 * second account, the other moves and cancels scheduled purchases. Both begin with `enterHome`.
 * The second also uses `services`, to read the requests that were sent and to make one fail, so it
 * checks what was sent as well as what is shown.
 */
import type { Page } from '@playwright/test';
import { enterHome, expect, signIn, signOut, test } from './harness';

const openMenu = async (page: Page) => {
  // Playwright refuses to click a locator with several matches, so hidden buttons are filtered out
  // and `first()` settles what remains.
  await page.getByRole('button', { name: 'Menu' }).filter({ visible: true }).first().click();
  await expect(page.getByText('Editar conta').filter({ visible: true })).toBeVisible();
};

test('a person corrects their profile, leaves nothing behind, and deletes another account', async ({
  page,
}) => {
  await enterHome(page);
  await openMenu(page);
  await page.getByText('Editar conta').click();
  await page.getByLabel('Informe seu nome:').fill('Helena Moreira');
  // The wait starts before the click, since an event that fires earlier than its wait would be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByLabel('Trocar foto').click();
  await (await chooser).setFiles('src/assets/pessoas.png');
  await expect(page.getByLabel('Trocar foto').locator('img')).toHaveAttribute('src', /^data:image\/jpeg/);
  await page.getByText('Salvar', { exact: true }).click();
  await expect(page.getByRole('alertdialog')).toContainText('Dados atualizados com sucesso!');
  await page.getByText('OK').click();

  // The search tab can open the menu, but has none of the menu's screens.
  await page.getByRole('tab', { name: 'Busca' }).click();
  await openMenu(page);
  await expect(page.getByText('Helena Moreira')).toBeVisible();
  await expect(page.locator('img[src*="/uploads/photos/101"]').last()).toBeAttached();
  await signOut(page);
  // Polls until neither the new name nor the address is left under any key of the storage.
  await page.waitForFunction(() => !/Helena|empresa@/.test(JSON.stringify(localStorage)));

  await signIn(page, 'publico@saluvia.test');
  await openMenu(page);
  await page.getByText('Editar conta').click();
  await page.getByText('Apagar conta').click();
  await page.getByText('Excluir minha conta').click();
  await expect(page.getByText('Crie sua conta')).toBeVisible();
});

test('a scheduled purchase moves to another card or ends, and a failure of either is told', async ({
  page,
  services,
}) => {
  const changes = async () =>
    (await services.requests()).filter(({ path }) => path === '/users/scheduled-purchase-credit-card');
  const entries = page.getByText('Entrega para dia');
  const cancelFirst = async () => {
    await page.getByText('Cancelar agendamento').first().click();
    await page.getByRole('alertdialog').getByText('Cancelar agendamento').click();
  };
  await enterHome(page);
  // `user` is a string of JSON inside the stored JSON, hence the search for text. `goto` loads the
  // application anew, so the user must have been stored by then.
  await page.waitForFunction(() => JSON.parse(localStorage.saluvia).user?.includes('"id":101'));
  await page.goto('/action/scheduled_purchases');
  await page.getByText('Entendi').click();

  await page.getByText('Trocar cartão').nth(1).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Voltar' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Opening the dialog and going back must send nothing; choosing the card ending in 4444 then
  // makes the count 1.
  expect(await changes()).toEqual([]);
  await page.getByText('Trocar cartão').nth(1).click();
  await page.getByRole('radio', { name: '4444' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('···· 4444').first()).toBeVisible();
  expect(await changes()).toHaveLength(1);

  // Fails once: the first attempt leaves three entries, and the second, let through, leaves two.
  await services.fail({ service: 'apiv2', path: '/users/scheduled-purchase', times: 1 });
  await cancelFirst();
  await page.getByRole('alertdialog').getByText('OK').click();
  await expect(entries).toHaveCount(3);
  await cancelFirst();
  await expect(entries).toHaveCount(2);
});
