/*
 * Tests the ways into an account: password, partner company, Google and a link that carries a
 * digest. Each journey goes through the visible screens, while prepared failures and delays create
 * the awkward moments, such as a closed provider page or a slow answer. The screen that appears
 * tells where an account has arrived, and the recorded requests tell whose account it was. Tests
 * that sign in repeatedly in one page have to clear or replace the stored session in between.
 */
import type { Page } from '@playwright/test';
import { digest, signToken } from '../sandbox/credentials';
import { seedPassword } from '../sandbox/data/accounts';
import { enterHome, expect, followLink, signIn, test } from './harness';

test('a person who forgot the password asks for help, and gets in with the right one', async ({ page }) => {
  const alert = page.getByRole('alertdialog');
  // The locator is looked up at each call, so one function dismisses whichever alert is open.
  const dismiss = () => alert.getByRole('button', { name: 'OK' }).click();

  await page.goto('/');
  await page.getByText('Entrar', { exact: true }).click();
  await page.getByPlaceholder('E-mail').fill('bloqueado@saluvia.test');
  await page.getByPlaceholder('Senha').fill('esquecida');
  await page.getByPlaceholder('Senha').press('Enter');
  // With a wrong password the message is the general one. That this account is blocked is told
  // only at the end, once the password is right.
  await expect(alert).toContainText('E-mail ou senha inválidos.');
  await dismiss();

  await page.getByText('Recupere sua senha.').click();
  const address = page.getByLabel('Seu endereço de e-mail');
  await address.fill('ninguem+1@saluvia.test');
  await page.getByRole('button', { name: 'Enviar' }).click();
  await expect(alert).toContainText('Não encontramos uma conta com este e-mail.');
  await dismiss();
  await address.fill('bloqueado@saluvia.test');
  await page.getByRole('button', { name: 'Enviar' }).click();
  await expect(alert).toContainText('Enviamos as instruções');
  await dismiss();

  // Only the password is filled in again. The e-mail typed before the recovery must still be in
  // the form.
  await page.getByPlaceholder('Senha').fill(seedPassword);
  await page.getByPlaceholder('Senha').press('Enter');
  await expect(page.getByText('Seu usuário foi bloqueado!')).toBeVisible();
});

/** Presses the button that opens the provider's page, and returns this page. */
async function openProvider(page: Page, button: string) {
  // The wait has to start before the click, or a page that opens at once would be missed. The
  // caller receives the new page itself, not a promise inside it.
  const provider = page.waitForEvent('popup');
  await page.getByText(button).click();
  return provider;
}

test("an employee signs in at the partner company's own page, after turning back once", async ({
  page,
  services,
}) => {
  await page.goto('/');
  await page.getByText('Continuar com Empresa').click();
  await page.getByText('Orbisant Seguros').click();

  // Closing the provider's page without signing in must lead to an explanation, from which the
  // same button can be tried again.
  await (await openProvider(page, 'Próximo')).close();
  await expect(page.getByText('Infelizmente, encontramos um problema')).toBeVisible();
  await page.getByText('Ok, entendi').click();

  await (await openProvider(page, 'Próximo')).getByText('Continuar').click();
  await expect(page.getByText('Escolha a sua empresa')).toBeHidden();
  // The sign-in request may come after the screen has changed, so the record is polled. `findLast`
  // takes the newest request, and the optional access yields `undefined` while there is none.
  await expect
    .poll(async () => (await services.requests()).findLast(({ path }) => path === '/login')?.body)
    .toMatchObject({ user_id: 'marcos.lira@orbisant.test', federated_issuer: 'orbisant' });
  await expect(page.getByText('Precisamos completar seu cadastro!')).toBeVisible();
});

test("an employee with an incomplete account is led to the company's form, and so is another after them", async ({
  page,
  services,
}) => {
  const cpf = page.getByPlaceholder('CPF');
  // Runs from the company's own screen to the form for the missing data. Here the provider's page
  // opens from "Ok, entendi", one step later than in the test above.
  const signInAtCompany = async () => {
    await page.getByText('Próximo').click();
    await (await openProvider(page, 'Ok, entendi')).getByText('Continuar').click();
    await expect(cpf).toBeVisible();
  };
  await page.goto('/');
  await (await openProvider(page, 'Continuar com Google')).getByText('Continuar').click();
  await page.getByText('Orbisant Seguros').click();
  await signInAtCompany();

  // After a reload the unfinished account is offered again through "Continuar", and the way
  // through the company must lead to the same form.
  await page.reload();
  await page.getByText('Continuar', { exact: true }).click();
  await page.getByText('Orbisant Seguros').click();
  await signInAtCompany();

  await page.goBack();
  // The provider's answer is replaced by a token for another employee, so the same clicks now sign
  // in a second person.
  const token = signToken({ name: 'Rita Lins', email: 'rita@orbisant.test' });
  await services.fail({ service: 'openid', path: 'token', body: { access_token: token, id_token: token } });
  await signInAtCompany();
  await page.reload();
  await expect(page.getByText('Precisamos completar seu cadastro!')).toBeVisible();
  const users = (await services.requests()).filter(({ path }) => path === '/usuario/getuser');
  // The set counts accounts, not requests: an account fetched three times still adds one. Two
  // means that the second employee wasn't given the first one's account.
  expect(new Set(users.map(({ query }) => query.id)).size).toBe(2);
});

test('a slow sign-in keeps no button busy once the user has started another sign-in', async ({
  page,
  services,
}) => {
  await page.goto('/');
  await services.settled();
  // The first sign-in hangs for 60 seconds, far longer than the 15 that an expectation waits.
  // `times: 1` leaves the second sign-in at full speed, and its own failure comes from the user's
  // record on the next line.
  await services.fail({ service: 'api', path: 'login', delayMs: 60_000, times: 1 });
  await services.fail({ service: 'api', path: 'usuario/getuser', times: 1 });
  await (await openProvider(page, 'Continuar com Google')).getByText('Continuar').click();
  await expect(page.getByText('Crie sua conta')).toBeHidden();
  await page.getByText('Entrar', { exact: true }).click();
  await page.getByPlaceholder('E-mail').fill('publico@saluvia.test');
  await page.getByPlaceholder('Senha').fill(seedPassword);
  await page.getByPlaceholder('Senha').press('Enter');
  await page.getByRole('alertdialog').getByText('OK').click();
  await page.getByRole('button', { name: 'Voltar' }).click();
  // The button is back although the first sign-in is still unanswered: its busy state ended when
  // the second one began.
  await expect(page.getByText('Crie sua conta')).toBeVisible();
});

test('the first page shows that a link is signing in another account', async ({ page, services }) => {
  await enterHome(page);
  await services.settled();
  await followLink(page, `/action/login/publico@saluvia.test/${digest(seedPassword)}`);
  const agree = page.getByRole('alertdialog').getByText('Entrar', { exact: true });
  await expect(agree).toBeVisible();
  // Requests still under way could use up the single delay meant for the sign-in, so they finish
  // first.
  await services.settled();
  await services.fail({ service: 'api', path: 'usuario/getuser', delayMs: 3000, times: 1 });
  await agree.click();
  // For the three seconds of the delay, the first page is shown with the button for a new account
  // hidden. Only then does the other account's own screen appear.
  await expect(page.getByText('Continuar com Google')).toBeVisible();
  await expect(page.getByText('Crie sua conta')).toBeHidden();
  await expect(page.getByText('Não encontramos o seu cadastro')).toBeVisible();
});

test('each account starts at the screen that its record asks for', async ({ page }) => {
  for (const [account, arrival] of [
    ['empresa', 'Receber pedido'],
    ['publico', 'Não encontramos o seu cadastro'],
    ['convite', 'Você pode ter acesso completo à Saluvia!'],
    ['desbloqueado', 'Seu usuário foi desbloqueado!'],
  ]) {
    await signIn(page, `${account}@saluvia.test`);
    await expect(page.getByText(arrival).first()).toBeVisible();
    // Clears the stored session, so that the next round signs in as somebody new.
    await page.evaluate(() => localStorage.clear());
  }
});

test('a link that signs in leaves no password in the address, even on screens that follow no links', async ({
  page,
}) => {
  const link = `/action/login/empresa@saluvia.test/${digest(seedPassword)}`;
  const onboarding = page.getByText('Não encontramos o seu cadastro');
  // This account stops at a screen that doesn't follow links. Opening one there must leave the
  // user where they are and still remove it from the address.
  await signIn(page, 'publico@saluvia.test');
  await expect(onboarding).toBeVisible();
  await page.goto(link);
  await expect(onboarding).toBeVisible();
  // The address is read once, without retries, so the screen has to be awaited first.
  expect(new URL(page.url()).pathname).toBe('/');

  // With no stored session the same link does sign in, and the address must end up just as bare.
  await page.evaluate(() => localStorage.clear());
  await page.goto(link);
  await expect(page.getByText('Receber pedido')).toBeVisible();
  expect(new URL(page.url()).pathname).toBe('/');
});
