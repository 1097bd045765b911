/*
 * Tests the wallet of one account in the browser: a pharmacy purchase paid through a scanned Pix
 * code, and a balance that is read again when the user returns. The first test compares what the
 * screens show with the requests the services have recorded, so that a payment sent twice is
 * noticed even if the page looks right.
 */
import { pixCode } from '../sandbox/refunds';
import { qrCodeVideo } from './barcodeVideo';
import { cameraThatSees, enterHome, expect, test, whileAway } from './harness';

const code = pixCode(62.5, 'FARMACIA CENTRAL', 'CAIXA1');

// Applies to the whole file, so the second test runs with this camera, too, though it scans
// nothing.
test.use(cameraThatSees(qrCodeVideo('pix', code)));

const pdf = { name: 'receita.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4 receita') };

test('a purchase at a pharmacy is requested, paid from the subsidy once though the answer is lost, and invoiced', async ({
  page,
  services,
}) => {
  // Recorded paths start with a slash, while those given to `services.fail` do not.
  const sent = async (path: string) => (await services.requests()).filter(each => each.path === path);
  const press = (name: string) => page.getByRole('button', { name, exact: true }).first().click();
  const attach = async (button: string) => {
    // The wait begins before the press and is awaited after it: a chooser that opened first would
    // be missed.
    const chooser = page.waitForEvent('filechooser');
    await press(button);
    await (await chooser).setFiles(pdf);
  };
  await enterHome(page, 'carteira@saluvia.test');

  await press('Pagar com Pix');
  await press('Continuar');
  await page.getByRole('radio', { name: /olivia/ }).click();
  await press('Anexar Receita');
  await page.getByRole('radio', { name: 'Digital' }).click();
  await attach('Anexar arquivo(s)');
  await expect(page.getByText('receita.pdf')).toBeVisible();
  await press('Enviar');
  await expect(page.getByText('Em até 2 horas úteis')).toBeVisible();
  const [request] = (await sent('/store/refund-request')).map(({ body }) => body);
  expect(request).toMatchObject({ user_id: 112, refund_request_type_id: 2, recipient_employee_id: 7912 });
  expect(JSON.parse(request.prescriptions_urls)).toEqual([{ url: expect.stringMatching(/^http/), type: 1 }]);

  await press('Ler QR Code');
  await expect(page.getByText('FARMACIA CENTRAL')).toBeVisible();
  await expect(page.getByText('12.345.678/0001-90')).toBeVisible();
  // The payment is answered with a 504, yet the purchase must go on to its reduced balance and
  // invoice.
  await services.fail({
    service: 'spq',
    path: 'openfinance/pix-send-payment',
    late: true,
    status: 504,
    times: 1,
  });
  await press('Confirmar Pagamento');
  // The balance of 512,20 less the purchase of 62,50. Waiting for it first matters, since the
  // counts below are taken once and not retried.
  await expect(page.getByText('R$ 449,70').last()).toBeVisible();
  expect(await sent('/openfinance/pix-start-transaction-payment')).toHaveLength(1);
  expect(await sent('/openfinance/pix-send-payment')).toHaveLength(1);

  await press('Enviar Nota Fiscal');
  await attach('PDF');
  await press('Próximo');
  await expect(page.getByText('Em avaliação')).toBeVisible();
  await page.getByRole('button', { name: 'Voltar' }).last().click();
  await expect(page.getByRole('heading', { name: 'Início' })).toBeVisible();
});

test('the home shows the balance of the moment in which the user comes back', async ({ page, services }) => {
  await enterHome(page, 'carteira@saluvia.test');
  await expect(page.getByText('R$ 512,20')).toBeVisible();
  const now = { id: 501, vl_refund_limit: 600, vl_refund_free: 450 };
  // The answer changes only while the page is away, so 450,00 can appear only if the home asks
  // again on return.
  await whileAway(page, () =>
    services.fail({ service: 'api', path: 'partner/store-info', body: { st: 0, dd: [now] } }),
  );
  await expect(page.getByText('R$ 450,00')).toBeVisible();
});
