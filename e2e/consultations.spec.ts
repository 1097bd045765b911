/*
 * Takes a patient from the home through booking and paying for an online consultation, and into
 * the consulting room. Both tests enter by `enterHome` and differ in the tile they press there.
 */
import { cameraThatSees, enterHome, expect, test } from './harness';

// This has to stand at the top level: launch options belong to the worker's browser, and
// Playwright refuses them inside a describe group.
test.use(cameraThatSees());

test('a person books an online consultation once, and comes back to a home that works', async ({
  page,
  services,
}) => {
  await enterHome(page);
  await page.getByText('Consultas', { exact: true }).click();
  await page.getByRole('button', { name: 'Selecione' }).click();
  await page.getByText('Psicologia').click();
  await page.getByRole('button', { name: 'Buscar consultas' }).click();
  await expect(page.getByRole('radio', { name: '18:30' }).first()).toBeVisible();
  // Going back must keep the chosen speciality, which has replaced "Selecione" as the button's
  // name.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Psicologia' })).toBeVisible();
  await page.getByRole('button', { name: 'Buscar consultas' }).click();
  await page.getByRole('radio', { name: '18:30' }).first().click();
  await page.getByRole('button', { name: 'Agendar consulta' }).click();

  await expect(page.getByText('Especialidade: Psicologia')).toBeVisible();
  await page.getByText('Formas de pagamento').click();
  await page.getByText('1111').click();
  // The second click of the pair must not book again. The requests are read after the success
  // message and once all are answered, so a second booking would be counted below.
  await page.getByRole('button', { name: 'Confirmar agendamento' }).dblclick();
  await expect(page.getByText('Compra realizada com sucesso!')).toBeVisible();
  await expect(page.getByText('Notificações por E-mail')).toBeVisible();
  const sent = (await services.requests()).filter(({ path }) => path.endsWith('/schedule-appointment'));
  expect(sent).toHaveLength(1);

  await page.goBack();
  await page.getByText('Consultas', { exact: true }).click();
  // The finished booking must leave nothing behind: the speciality is open to choice again.
  await expect(page.getByRole('button', { name: 'Selecione' })).toBeVisible();
});

test('the consulting room opens for its patient, who is seen and heard there', async ({ page }) => {
  await enterHome(page);
  await page.getByText('Telemedicina', { exact: true }).click();
  // The room is a document of its own inside an iframe, which locators of the page don't search.
  const room = page.frameLocator('iframe');
  await expect(room.getByText('Olá, Helena!')).toBeVisible();
  await room.getByText('Ligar câmera e microfone').click();
  await expect(room.getByText('Câmera e microfone ligados.')).toBeVisible();
});
