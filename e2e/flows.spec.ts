/*
 * Puts something in the way of the usual start and checks how the application deals with it: a
 * notice to acknowledge, an alert that shuts users out, an alarm, and a screen whose code doesn't
 * arrive. Failures are staged in two places: `services.fail` changes what the local services
 * answer, while `page.route` stops a request inside the browser.
 */
import { expect, signIn, test } from './harness';

test('an unblocked user acknowledges the notice and goes on', async ({ page, services }) => {
  await signIn(page, 'desbloqueado@saluvia.test');
  await expect(page.getByText('Seu usuário foi desbloqueado!')).toBeVisible();
  // A function, so that the requests are read when it is called, after the second press, and not
  // now.
  const reports = async () =>
    (await services.requests())
      .filter(({ path }) => path === '/users/user-block-message')
      .map(({ body }) => body);

  await services.fail({ service: '/apiv2', path: '/users/user-block-message', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Entendi' }).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  // As long as the report hasn't got through, the notice must stay, or the acknowledgement would
  // be lost.
  await expect(page.getByText('Seu usuário foi desbloqueado!')).toBeVisible();

  await page.getByRole('button', { name: 'Entendi' }).click();
  await expect(page.getByText('Seu usuário foi desbloqueado!')).toBeHidden();
  expect((await reports()).at(-1)).toMatchObject({ st_accept: 1, user_id: expect.any(String) });
  await expect(page.getByText('Receber pedido').first()).toBeVisible();
});

test('an alert of the marketplace keeps users out, a failed request for it does not', async ({
  page,
  services,
}) => {
  const question = { service: '/api', path: '/userv2/modal-alert-info' };
  await services.fail({ ...question, status: 500, times: 1 });
  // The wait is set up before the page opens, and awaited before the check, so that "Entrar" is
  // looked for after the failed reply.
  const asked = page.waitForResponse(response => response.url().includes(question.path));
  await page.goto('/');
  await asked;
  await expect(page.getByText('Entrar', { exact: true })).toBeVisible();

  const body = { show_alert: 1, title: 'Voltamos já', msg: 'Estamos em [b]manutenção[b].' };
  // With status 200 the fault is simply another answer. It serves one request, so the start after
  // "Ok" gets the usual reply and lets the user in.
  await services.fail({ ...question, status: 200, body, times: 1 });
  await page.reload();
  await expect(page.getByText('Voltamos já')).toBeVisible();
  await expect(page.getByText('Entrar', { exact: true })).toBeHidden();
  // This closes the application, which a browser then starts anew.
  await page.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByText('Entrar', { exact: true })).toBeVisible();
});

test('an alarm takes the place of the open flow', async ({ page }) => {
  await signIn(page, 'empresa@saluvia.test');
  await expect(page.getByText('Receber pedido').first()).toBeVisible();
  await page.evaluate(() => window.dispatchEvent(new Event('APP_OPENED_BY_ALARM')));
  // A count of 0 asks for more than being hidden: the flow must be gone from the page, not just
  // covered.
  await expect(page.getByText('Receber pedido')).toHaveCount(0);
});

test('a screen that fails to load says so, and the application keeps working', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Entrar', { exact: true })).toBeVisible();
  // The screen's script is fetched when the screen is first opened, so it can still be blocked
  // after the start page has loaded. The pattern leaves room for the changing part of the file
  // name.
  await page.route(/SelectCompany-.*\.js/, route => route.abort());
  await page.getByText('Continuar com Empresa').click();
  await expect(page.getByText('Não foi possível abrir esta tela')).toBeVisible();
  await page.unroute(/SelectCompany-.*\.js/);
  await page.getByRole('button', { name: 'Tentar novamente' }).click();
  // Trying again leads back to the start page, so the screen has to be opened once more.
  await page.getByText('Continuar com Empresa').click();
  await expect(page.getByText('Orbisant Seguros')).toBeVisible();
});
