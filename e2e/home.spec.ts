/*
 * Exercises the home as the place to which users return: after choosing another address, closing
 * dialogs, failed requests, a stay in another application, or following a link. Each test enters
 * by `enterHome` with an account whose seeded data suits it. What the home shows is compared with
 * changes made behind its back through `services`, and with the requests it sent.
 */
import { enterHome, expect, followLink, test, whileAway } from './harness';

// The device stands at the very coordinates of the delivery place that `enterHome` saves.
test.use({ geolocation: { latitude: -23.5535, longitude: -46.6546 }, permissions: ['geolocation'] });

test('the home follows the user to another place, and sells there', async ({ page, services }) => {
  await enterHome(page);
  await expect(page.getByText('Peça novamente')).toBeVisible();
  await page.getByText('Receber pedido em').click();
  await page.getByText('Grupo Vale Sereno - Sede').click();
  await expect(page.getByText('Na empresa')).toBeHidden();
  await expect(page.getByText('Grupo Vale Sereno - Sede')).toBeVisible();

  await page.getByRole('button', { name: 'Adicionar Paracetamol' }).first().click();
  await expect(page.getByRole('button', { name: 'Ver carrinho: 1 produto' })).toBeVisible();
  await page.getByRole('button', { name: 'Adicionar Rosuvastatina' }).first().click();
  // This product asks for consent first, and the count below rises to 2 after it is given.
  await page.getByText('Aceito compartilhar meu CPF').click();
  await expect(page.getByRole('button', { name: 'Ver carrinho: 2 produtos' })).toBeVisible();

  const menus = (await services.requests()).filter(({ path }) => path === '/user/main-menu');
  // One menu for each place, in the order of the visits. A further entry would mean that the home
  // loaded a menu more than once.
  expect(menus.map(({ query }) => query.store_id)).toEqual(['501', '601']);
});

test('the home shows its dialogs one by one, in order', async ({ page, services }) => {
  // The slow menu leaves time to change to the search tab before the home has its dialogs ready.
  await services.fail({ service: 'api', path: 'user/main-menu', delayMs: 1500, times: 1 });
  await enterHome(page, 'dependente@saluvia.test');
  // The dialog waits while the user is on another screen.
  await page.getByRole('tab', { name: 'Busca' }).click();
  const underneath = page.getByText('O que você precisa?');
  await expect(underneath).toBeAttached();
  // The keyboard can't reach the home while another tab covers it.
  await expect(underneath).toBeHidden();
  await page.getByRole('tab', { name: 'Início' }).click();
  await page.getByRole('dialog', { name: 'Aviso' }).getByLabel('Fechar').click();

  const rating = page.getByRole('dialog', { name: 'Como foi o seu pedido?' });
  // Sent without a star on purpose: the alert must hold the rating back, which the list of
  // requests confirms below.
  await rating.getByText('Avaliar pedido').click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('selecionando a estrela correspondente');
  await alert.getByRole('button').click();
  await rating.getByLabel('4 estrelas').click();
  await rating.getByText('Avaliar pedido').click();

  await page.getByPlaceholder('Número de telefone').fill('11912345678');
  await page.getByText('Salvar número').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const sent = (await services.requests()).filter(({ path }) => /evaluation|phone/.test(path));
  // The order matters as well as the content: the rating goes out before the phone number. The
  // eleven digits typed above arrive as "(11) 91234-5678".
  expect(sent.map(({ body }) => body)).toEqual([
    { iu: '103', id: 5004, rate: 4, comment: '' },
    { user_id: '103', nu_phone: '(11) 91234-5678' },
  ]);
});

test('the home offers another try, whichever of its requests failed', async ({ page, services }) => {
  // Stopped in the browser, so the request doesn't reach the services at all.
  await page.route(/partner-v2.sections/, route => route.abort());
  await enterHome(page);
  const retry = page.getByText('Tentar de novo');
  await expect(retry).toBeVisible();

  await page.unrouteAll();
  // Now the other request fails, once. The first retry therefore ends in an error again, and the
  // second one succeeds.
  await services.fail({ service: 'api', path: 'user/main-menu', times: 1 });
  const refused = page.waitForResponse(/main-menu/);
  await retry.click();
  // Without this wait the second press could come while the first retry is still under way.
  await refused;
  await retry.click();
  await expect(page.getByText('O que você precisa?')).toBeVisible();
});

test('the home forgets a payment that was made in another application, and gets a cancelled order’s subsidy back', async ({
  page,
  services,
}) => {
  // Set before the home opens, so that its first load already finds the unpaid order.
  await services.changeOrder({ id: 5201, status_id: '13' });
  await enterHome(page, 'carteira@saluvia.test');
  const unpaid = page.getByText('Voce tem um pagamento em aberto');
  await expect(unpaid).toBeVisible();
  // The page isn't reloaded. The home has to ask again by itself when it becomes visible.
  await whileAway(page, () => services.changeOrder({ id: 5201, status_id: '1' }));
  await expect(unpaid).toBeHidden();

  await expect(page.getByText('R$ 512,20')).toBeVisible();
  await page.getByRole('tab', { name: 'Pedidos' }).click();
  await page.getByRole('button', { name: 'Acompanhar' }).click();
  await page.getByRole('button', { name: 'Cancelar pedido' }).click();
  // The sheet's button has the same name as the one that opened it, so the search is confined to
  // the sheet.
  const sheet = page.getByRole('dialog', { name: 'Cancelar pedido' });
  await sheet.getByRole('checkbox').first().click();
  await sheet.getByRole('button', { name: 'Cancelar pedido' }).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await page.getByRole('tab', { name: 'Início' }).click();
  // The cancelled order gives back R$ 25,30: 512,20 + 25,30 = 537,50.
  await expect(page.getByText('R$ 537,50')).toBeVisible();
});

test('a link to a product opens it once', async ({ page }) => {
  await enterHome(page);
  await expect(page.getByText('O que você precisa?')).toBeVisible();
  await followLink(page, '/action/op_medicine_section/1001_1');
  await expect(page.getByRole('tab', { name: 'Busca' })).toHaveAttribute('aria-selected', 'true');
  // A new start at the plain address must not open the product again, so the home has to be the
  // selected tab.
  await page.goto('/');
  await expect(page.getByText('O que você precisa?')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Início' })).toHaveAttribute('aria-selected', 'true');
});
