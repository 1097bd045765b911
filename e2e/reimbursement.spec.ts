/*
 * Files a reimbursement from the first button to the wallet, with two setbacks on the way: a
 * receipt deleted before the form is complete, and an upload that fails on sending. Small helpers
 * press buttons, attach generated PDFs and read the recorded refund requests. The test calls the
 * last of these after the failure and again after the success, to show that one request was made
 * in all.
 */
import { enterHome, expect, test } from './harness';

/**
 * The name is written into the content as well, so files with different names also differ in their
 * bytes.
 */
const pdf = (name: string) => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.from(`%PDF-1.4 ${name}`),
});

test('a reimbursement keeps its files when an upload fails, is sent once, and appears in the wallet', async ({
  page,
  services,
}) => {
  // Several buttons in the page can share a name, and the last one is pressed.
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const attach = async (button: string, name: string) => {
    // The chooser is awaited only after the press that opens it. The helper returns once the
    // file's name is on the screen, so that the next step doesn't overtake the attachment.
    const chooser = page.waitForEvent('filechooser');
    await press(button);
    await (await chooser).setFiles(pdf(name));
    await expect(page.getByText(name).first()).toBeVisible();
  };
  // Reads the record anew at each call and keeps the POST requests alone, so other calls to the
  // same path don't count.
  const asked = async () =>
    (await services.requests()).filter(
      ({ path, method }) => path === '/store/refund-request' && method === 'POST',
    );
  await enterHome(page, 'carteira@saluvia.test');

  await page
    .getByRole('button', { name: /Pedir\s+Reembolso/ })
    .first()
    .click();
  await page.getByRole('radio', { name: /Miguel/ }).click();
  await press('Anexar Comprovante');
  await attach('PDF', 'nota.pdf');
  await press('Próximo');
  await page.getByRole('radio', { name: 'Digital' }).first().click();
  await page.getByRole('radio', { name: 'Digital' }).last().click();
  await attach('Anexar arquivo(s)', 'identidade.pdf');
  await press('Próximo');
  await expect(page.getByText('Envie a receita do pedido.')).toBeVisible();
  await attach('Anexar arquivo(s)', 'receita.pdf');

  const alert = page.getByRole('alertdialog');
  // Without the receipt the form must refuse to go on. Once it is attached again, two presses lead
  // further, and neither `identidade.pdf` nor `receita.pdf` has to be attached anew.
  await page.getByRole('button', { name: 'Apagar nota.pdf' }).click();
  await alert.getByRole('button', { name: 'Apagar' }).click();
  await press('Próximo');
  await expect(alert).toContainText('Envie a nota fiscal');
  await alert.getByRole('button').click();
  await attach('PDF', 'nota.pdf');
  await press('Próximo');
  await press('Próximo');

  await press(/^Tipo de chave Pix/);
  await page.getByRole('radio', { name: 'CPF' }).click();
  await page.getByLabel('Nome', { exact: true }).fill('Beatriz Amorim Sales');
  await page.getByLabel('Chave Pix', { exact: true }).fill('46728193537');
  await page.getByLabel('Banco', { exact: true }).fill('Banco Azul');
  // One failure is enough: the first press of "Enviar" meets it, and the second one goes through
  // with the files and the Pix data still in the form.
  await services.fail({ service: 'salu', path: 'upload-file', times: 1 });
  await press('Enviar');
  await expect(alert).toContainText('Ocorreu um erro ao enviar seus dados');
  await alert.getByRole('button').click();
  // No refund may be requested while one of its files is missing, or the second attempt would
  // create a duplicate.
  expect(await asked()).toEqual([]);

  await press('Enviar');
  await expect(alert).toContainText('Reembolso solicitado com sucesso');
  await alert.getByRole('button').click();
  await expect(page.getByText('Em avaliação').first()).toBeVisible();
  // A list of one entry also fixes the number of requests at one.
  expect((await asked()).map(({ body }) => body)).toMatchObject([
    { recipient_user_id: 113, pix_key: '46728193537', receipt_type: 1, document_type: 1 },
  ]);
  await press('Voltar');
  await expect(page.getByRole('heading', { name: 'Início' })).toBeVisible();
});
