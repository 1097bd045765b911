/*
 * Feeds the browser's camera a video of a bar code and checks what the scanner makes of it. The
 * one test first lets the code open its product, then waits to see that the code isn't looked up
 * again, and at last makes the same code unknown to reach the form that reports it. The recorded
 * requests give both the count and the report.
 */
import { barcodeVideo } from './barcodeVideo';
import { cameraThatSees, enterHome, expect, test } from './harness';

const code = '7890000010016';

// Stands at the top level because the camera is part of how the browser is set up, before a test
// gets its page.
test.use(cameraThatSees(barcodeVideo(code)));

const openScanner = 'Fazer leitura do código de barra de um produto';

test('the bar code of a box opens its product once; an unknown one can be reported', async ({
  page,
  services,
}) => {
  await enterHome(page);
  const lookUps = async () =>
    (await services.requests()).filter(({ path }) =>
      path.endsWith('listarapresentacoesmedicamentoseansaluvia'),
    );
  await page.getByRole('button', { name: openScanner }).click();
  await expect(page.getByRole('heading', { name: 'Paracetamol' })).toBeVisible();

  // The camera still sees the same bar code, which must not be looked up again.
  await page.getByRole('tab', { name: 'Início' }).click();
  await expect(page.getByText('CÓDIGO DE BARRAS')).toBeVisible();
  // A look-up that must not happen gives no event to wait for, so real time has to pass before the
  // count means anything.
  await page.waitForTimeout(4000);
  expect(await lookUps()).toHaveLength(1);

  // The path comes from the look-up already recorded. The answer holds an empty list, which leaves
  // the scanned code without a product.
  await services.fail({ service: 'api', path: (await lookUps())[0].path, body: { st: 0, ms: '', dd: [] } });
  await page.getByRole('button', { name: 'Voltar' }).last().click();
  await page.getByRole('button', { name: openScanner }).click();
  await page.getByPlaceholder('Digite o nome ou a descrição do produto').fill('Chá de boldo');
  await page.getByText('Confirmar', { exact: true }).click();
  await expect(page.getByText('Obrigado por adicionar')).toBeVisible();
  const report = (await services.requests()).find(({ path }) => path === '/users/product-not-found');
  // The scanned code is put before the typed description, so the person doesn't have to enter it.
  expect(report?.body).toEqual({ user_id: '101', ds_product: `${code} - Chá de boldo`, lat: 0, lng: 0 });
});
