/*
 * Leads new users to an account in three ways: as a partner company's employee, by moving an
 * existing account to a new e-mail, and by completing an account that a provider's sign-in began.
 * The first two share `fillForm` and go their own ways from the CPF they pass in. Besides the
 * screens, they check the recorded requests, to see what was sent and what was held back.
 */
import type { Page } from '@playwright/test';
import { emailChangeCode } from '../sandbox/accounts';
import { expect, test } from './harness';

/**
 * Goes from the start page to a form filled up to the password. Ticking the consents and
 * submitting are left to the caller. Typing key by key, unlike `fill`, puts the fields through the
 * same steps as a user's keyboard.
 */
async function fillForm(page: Page, cpf: string) {
  await page.goto('/');
  await page.getByText('Crie sua conta').click();
  await page.getByText('Grupo Vale Sereno').click();
  await page.getByText('Próximo').click();
  await page.getByPlaceholder('Nome', { exact: true }).fill('Lia Prado');
  await page.getByPlaceholder('E-mail').fill('lia@exemplo.com');
  await page.getByPlaceholder('CPF').pressSequentially(cpf);
  await page.getByPlaceholder('Matrícula').fill('1234');
  await page.getByPlaceholder('Celular').pressSequentially('11987654321');
  await page.getByPlaceholder('DD/MM/AAAA').pressSequentially('12041990');
  await page.getByPlaceholder('Senha').fill('segredo1');
}

test('an employee signs up, having mistyped the CPF, with a code that couldn’t be checked at first', async ({
  page,
  services,
}) => {
  const alert = page.getByRole('alertdialog');
  const create = page.getByRole('button', { name: 'Criar conta' });
  // Just the last check digit is wrong. For 574839126 and a first check digit of 0, the weights 11
  // down to 2 add up to 331, which leaves 1 when divided by 11, and so the second digit is 0 as
  // well, not 1.
  await fillForm(page, '57483912601');
  await create.click();
  await expect(alert).toContainText('O cpf está inválido');
  await alert.getByText('OK').click();
  // The form must refuse the number by itself, before it asks the services about the user.
  expect((await services.requests()).filter(({ path }) => /valid-user|user-company/.test(path))).toEqual([]);

  await page.getByPlaceholder('CPF').fill('574.839.126-00');
  // The fault is used up by the first check of the code, so the later submission finds the service
  // working.
  await services.fail({ service: 'apiv2', path: 'coupons/recommendation-info', status: 500, times: 1 });
  await page.getByPlaceholder('Código de ativação').focus();
  // Inserts the text at once and without key presses, as pasting does. The spaces and small
  // letters matter: the request below must carry "HELENA".
  await page.keyboard.insertText(' helena ');
  await expect(alert).toContainText('Erro de conexão');
  await alert.getByText('OK').click();
  await page.getByRole('checkbox', { name: /termos de uso/ }).click();
  await page.getByRole('checkbox', { name: /política de tratamento/ }).click();
  await create.click();
  await expect(page.getByText('Receber pedido')).toBeVisible();
  expect((await services.requests()).find(({ path }) => path === '/usuario/inserir')?.body).toMatchObject({
    code_user: 'HELENA',
  });
});

test('a person whose CPF is active with an old e-mail moves that account to the new e-mail', async ({
  page,
  services,
}) => {
  const alert = page.getByRole('alertdialog');
  await fillForm(page, '21738495655');
  await page.getByText('Alterar CPF para esse e-mail').click();
  // A wrong code comes first, to show that the user can correct it on the same screen.
  await page.getByRole('textbox', { name: 'Código', exact: true }).fill('000000');
  await page.getByText('Confirmar código').click();
  await expect(alert).toContainText('O código informado não é válido.');
  await alert.getByText('OK').click();

  await page.getByRole('textbox', { name: 'Código', exact: true }).fill(emailChangeCode);
  await page.getByText('Confirmar código').click();
  await alert.getByText('Ok').click();
  await expect(page.getByText('Receber pedido')).toBeVisible();
  // The last sign-in is the one that counts: it must use the new e-mail.
  expect((await services.requests()).findLast(({ path }) => path === '/login')?.body).toMatchObject({
    username: 'lia@exemplo.com',
  });
});

test("a user completes an account made by a provider's sign-in, without taking over their older account", async ({
  page,
}) => {
  await page.goto('/');
  const popup = page.waitForEvent('popup');
  await page.getByText('Continuar com Google').click();
  await (await popup).getByText('Continuar').click();
  await expect(page.getByPlaceholder('Pesquise sua empresa')).toBeVisible();
  // The account exists by now but is incomplete. A fresh start must offer to go on with it.
  await page.reload();
  await page.getByText('Continuar', { exact: true }).click();
  await page.getByText('Não tenho empresa parceira').click();
  await page.getByText('Próximo').click();
  const cpf = page.getByPlaceholder('CPF');
  await cpf.pressSequentially('21738495655');
  await page.getByText('Ignorar').click();
  await expect(page.getByText('Atenção!')).toBeHidden();
  // The same number again, after the user has declined to move the older account: the question
  // must not come back.
  await cpf.pressSequentially('21738495655');
  await page.getByPlaceholder('Nome').fill('Marcos Lira');
  await page.getByPlaceholder('Celular').pressSequentially('11987654321');
  await page.getByPlaceholder('DD/MM/AAAA').pressSequentially('12041990');
  // The company's own documents take the place of the usual ones as soon as the company is known.
  await page.getByRole('checkbox', { name: /política de tratamento/ }).click();
  await page.getByRole('checkbox', { name: /termos de uso/ }).click();
  await page.getByText('Criar conta').click();
  // Waiting for the next screen first gives the check below its worth, since `toBeHidden` passes
  // at once while a dialog has yet to appear.
  await expect(page.getByText('Sua empresa/plano é nossa parceira?')).toBeVisible();
  await expect(page.getByText('Atenção!')).toBeHidden();
});
