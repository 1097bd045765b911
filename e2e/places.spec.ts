/*
 * Chooses a delivery place under three conditions: with a known position, with a refused one, and
 * with one that is allowed but can't be found. Permissions and coordinates are set per group, so
 * the test outside the groups runs without them. The same user signs in each time, and only the
 * position makes the difference.
 */
import { expect, signIn, test } from './harness';

test.describe('where the phone knows its position', () => {
  test.use({ geolocation: { latitude: -23.5535, longitude: -46.6546 }, permissions: ['geolocation'] });

  test('a new address, moved to another city by its postcode, receives the orders and is listed', async ({
    page,
    services,
  }) => {
    await signIn(page, 'empresa@saluvia.test');
    await expect(page.getByText('Na empresa')).toBeVisible();
    await page.getByText('Inserir novo endereço').click();
    await page.getByPlaceholder('Pesquise o endereço...').fill('augusta');
    await page.getByText('Rua Augusta', { exact: true }).click();

    // The response for the first postcode comes after that for the second.
    await services.fail({ service: 'api', path: 'userv2/address-by-postal-code', delayMs: 2000, times: 1 });
    await page.getByText('Utilizar CEP 01305-000').click();
    await page.getByLabel('CEP').fill('22410-000');
    // Waits until the slow first response has come in as well. Checked earlier, the street would
    // be right even if the late answer overwrote it afterwards.
    await services.settled();
    // The street belongs to 22410-000, the postcode typed last, and not to 01305-000, whose answer
    // arrives after it.
    await expect(page.getByLabel('Endereço', { exact: true })).toHaveValue('Rua Visconde de Pirajá');
    await page.getByLabel('Número').fill('550');
    await page.getByRole('button', { name: 'Continuar' }).click();

    await expect(page.getByText('Rua Visconde de Pirajá')).toBeVisible();
    await expect(page.getByText('Rio de Janeiro')).toHaveCount(2);
    await page.getByRole('button', { name: 'Cadastrar endereço' }).click();
    await page.getByPlaceholder('Digitar outro apelido').fill('Casa da praia');
    await page.getByRole('button', { name: 'Salvar' }).click();

    // The home's header shows the delivery place, and opens the list of all places.
    await page.getByText('Rua Visconde de Pirajá').click();
    // The name and the mark must belong to the same button, which shows that the new address is
    // the one in use.
    await expect(page.getByRole('button', { name: /Casa da praia.*Selecionado/ })).toBeVisible();
    await page.getByText('Rua Augusta, 1508').click();
    // Choosing another place closes the list, and the header then shows that place instead.
    await expect(page.getByText('Meus endereços')).toBeHidden();
    await expect(page.getByText('Rua Augusta, 1508')).toBeVisible();
  });
});

test('a user who keeps the position private can still choose a place', async ({ page }) => {
  await signIn(page, 'empresa@saluvia.test');
  const alert = page.getByRole('alertdialog');
  // No permission is granted here, so the application explains why it asks, and "Não" must not
  // block the way to the list.
  await expect(alert).toContainText('precisamos que você permita acesso à sua localização');
  await alert.getByRole('button', { name: 'Não' }).click();
  await page.getByText('Grupo Vale Sereno - Fábrica').click();
  // A closed shop brings a notice but can still be chosen: the home opens once it is dismissed.
  await expect(alert).toContainText('Esta loja está fechada.');
  await alert.getByRole('button').click();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});

test.describe('where the position is allowed but unknown', () => {
  // Grants access without giving coordinates, so the request for a position fails for another
  // reason than a refusal.
  test.use({ permissions: ['geolocation'] });

  test('the pick-up points are still listed', async ({ page }) => {
    await signIn(page, 'empresa@saluvia.test');
    await expect(page.getByText('Grupo Vale Sereno - Fábrica')).toBeVisible();
  });
});
