/*
 * Drives the cart's prescription dialog through one journey: a PDF is refused, a second PDF and a
 * photo are accepted, and both are found again after a reload. A helper downloads each file from
 * the address given to it and hands it to the page's file chooser, while the test sends the form
 * and reads the outcome on the screen. At the end the test compares the uploads that the services
 * recorded, in their order.
 */
import type { Page } from '@playwright/test';
import { enterHome, expect, followLink, test } from './harness';

/**
 * Both PDFs carry the same bytes under different names, so the content doesn't tell the refused
 * one from the accepted one.
 */
const attach = async (page: Page, kind: string, name: string, mimeType: string, address: string) => {
  const file = { name, mimeType, buffer: await (await page.request.get(address)).body() };
  const form = page.getByRole('dialog', { name: 'Receitas' });
  await form.getByRole('radio', { name: kind }).click();
  // The wait starts before the click, or the event could pass unseen. Awaiting it on this line
  // would block, since the click comes after it.
  const chooser = page.waitForEvent('filechooser');
  await form.getByText(/Anexar (mais )?arquivo/).click();
  await (await chooser).setFiles(file);
};

test('a medicine that needs a prescription gets it, as a PDF and as a photo, and keeps it after a reload', async ({
  page,
  services,
}) => {
  await enterHome(page);
  await followLink(page, '/action/op_medicine/1052');
  await page.getByRole('button', { name: 'Adicionar', exact: true }).first().click();
  const openCart = page.getByRole('button', { name: /^Ver carrinho/ });
  await openCart.click();
  await page.getByRole('button', { name: 'Anexar receitas' }).click();
  const form = page.getByRole('dialog', { name: 'Receitas' });

  await attach(
    page,
    'Digital',
    'sem-assinatura.pdf',
    'application/pdf',
    '/files/documents/modelo-digital.pdf',
  );
  await form.getByText('Enviar receita(s)').click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('não possui uma assinatura digital válida');
  await alert.getByRole('button').click();
  await expect(form.getByText('Assinatura digital inválida.')).toBeVisible();

  await attach(page, 'Digital', 'receita.pdf', 'application/pdf', '/files/documents/modelo-digital.pdf');
  await expect(form.getByText('Assinatura digital inválida.')).toBeHidden();
  await attach(page, 'Fisica', 'foto.png', 'image/png', '/files/icons/receita-fotografada.png');
  await expect(form.getByRole('button', { name: 'Ver foto' })).toBeVisible();
  await form.getByText('Enviar receita(s)').click();
  await expect(form).toBeHidden();

  const attached = page.getByRole('button', { name: 'Receitas: 2 arquivos' });
  await expect(attached).toBeVisible();
  await page.reload();
  await openCart.click();
  await attached.click();
  await form.getByText('Enviar receita(s)').click();
  await expect(form).toBeHidden();
  // The refused PDF was uploaded too, which makes three requests for two kept files. The PNG
  // arrives as a JPEG, and sending the form again after the reload uploads nothing.
  const uploads = (await services.requests()).filter(({ path }) => path === '/upload-file');
  expect(uploads.map(({ body }) => body.contentType)).toEqual([
    'application/pdf',
    'application/pdf',
    'image/jpeg',
  ]);
});
