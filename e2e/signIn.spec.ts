import { digest } from '../sandbox/credentials';
import { seedPassword } from '../sandbox/data/accounts';
import { expect, signIn, test } from './harness';

test('a person who forgot the password asks for help, and gets in with the right one', async ({ page }) => {
  const alert = page.getByRole('alertdialog');
  const dismiss = () => alert.getByRole('button', { name: 'OK' }).click();

  await page.goto('/');
  await page.getByText('Entrar', { exact: true }).click();
  await page.getByPlaceholder('E-mail').fill('bloqueado@saluvia.test');
  await page.getByPlaceholder('Senha').fill('esquecida');
  await page.getByPlaceholder('Senha').press('Enter');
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

  await page.getByPlaceholder('Senha').fill(seedPassword);
  await page.getByPlaceholder('Senha').press('Enter');
  await expect(page.getByText('Seu usuário foi bloqueado!')).toBeVisible();
});

test("an employee signs in at the partner company's own page, after turning back once", async ({
  page,
  services,
}) => {
  const goOn = async () => {
    const provider = page.waitForEvent('popup');
    await page.getByText('Próximo').click();
    return provider;
  };
  await page.goto('/');
  await page.getByText('Continuar com Empresa').click();
  await page.getByText('Orbisant Seguros').click();

  await (await goOn()).close();
  await expect(page.getByText('Infelizmente, encontramos um problema')).toBeVisible();
  await page.getByText('Ok, entendi').click();

  await (await goOn()).getByText('Continuar').click();
  await expect(page.getByText('Escolha a sua empresa')).toBeHidden();
  await expect
    .poll(async () => (await services.requests()).findLast(({ path }) => path === '/login')?.body)
    .toMatchObject({ user_id: 'marcos.lira@orbisant.test', federated_issuer: 'orbisant' });
  await expect(page.getByText('Precisamos completar seu cadastro!')).toBeVisible();
});

test('everybody arrives where their record says', async ({ page }) => {
  for (const [account, arrival] of [
    ['empresa', 'Receber pedido'],
    ['publico', 'Não encontramos o seu cadastro'],
    ['convite', 'Você pode ter acesso completo à Saluvia!'],
    ['desbloqueado', 'Seu usuário foi desbloqueado!'],
  ]) {
    await signIn(page, `${account}@saluvia.test`);
    await expect(page.getByText(arrival).first()).toBeVisible();
    await page.evaluate(() => localStorage.clear());
  }
});

test('a link that signs in leaves no password in the address, even where nobody follows links', async ({
  page,
}) => {
  const link = `/action/login/empresa@saluvia.test/${digest(seedPassword)}`;
  const onboarding = page.getByText('Não encontramos o seu cadastro');
  await signIn(page, 'publico@saluvia.test');
  await expect(onboarding).toBeVisible();
  await page.goto(link);
  await expect(onboarding).toBeVisible();
  expect(new URL(page.url()).pathname).toBe('/');

  await page.evaluate(() => localStorage.clear());
  await page.goto(link);
  await expect(page.getByText('Receber pedido')).toBeVisible();
  expect(new URL(page.url()).pathname).toBe('/');
});
