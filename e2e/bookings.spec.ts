/*
 * Books an exam and a vaccine as a user would, from the home to the list of bookings, and checks
 * that impatience or a lost response doesn't book twice. Double clicks and responses replaced by a
 * 504 provoke the repeats. The proof is in three places: the list on the screen, the notices in
 * the browser's storage, and the requests that `services` recorded.
 */
import { enterHome, expect, test } from './harness';

test('a person books an exam once, reads the result of another one, and cancels', async ({
  page,
  services,
}) => {
  const press = (name: string) => page.getByRole('button', { name }).click();
  // Counts the notices in the browser's storage; a missing entry counts as 0, so the function also
  // works before anything is booked.
  const notices = () => page.evaluate(() => JSON.parse(localStorage['saluvia.notices'] ?? '[]').length);
  await enterHome(page);
  await page.getByText('Exames', { exact: true }).click();
  await press('Selecione');
  await page.getByText('Hemograma completo').click();
  await press('Buscar Exames');
  // Chooses by label and keyboard, as with a screen reader: each day of each laboratory has its own hours.
  const day = page.getByRole('radiogroup', { name: /, Laboratório Serra Clara$/ }).first();
  const hour = day.getByRole('radio', { name: '07:30' });
  await hour.press('Space');
  await expect(hour).toBeChecked();
  await press('Agendar exame');
  await expect(page.getByText('R$ 88,00')).toBeVisible();
  await page.getByText('Formas de pagamento').click();
  await page.getByText('1111').click();
  // The second click of the pair must not book again; below, exactly one button to cancel proves
  // it.
  await page.getByRole('button', { name: 'Confirmar agendamento' }).dblclick();
  await expect(page.getByText('Compra realizada com sucesso!')).toBeVisible();

  await expect(page.getByRole('heading', { name: 'Meus exames' })).toBeVisible();
  const cancel = page.getByRole('button', { name: 'Cancelar agendamento' });
  await expect(cancel).toHaveCount(1);
  // Polled, because the notices may be stored later than the list appears.
  await expect.poll(notices).toBeGreaterThan(0);
  await press('Visualizar resultado');
  await expect(page.getByRole('button', { name: 'Compartilhar' })).toBeVisible();
  await page.goBack();

  // The response to the cancellation is lost, but the list shows that it was done.
  const path = 'partner/exam-schedule-appointment';
  await services.fail({ service: 'apiv2', path, method: 'DELETE', late: true, status: 504, times: 1 });
  await cancel.click();
  await page.getByPlaceholder('Motivo do cancelamento').fill('Vou viajar');
  await press('Confirmar');
  await expect(page.getByText('Cancelado com sucesso')).toBeVisible();
  await expect(cancel).toHaveCount(0);
  // Cancelling must also remove the notices of the booking, or the user would be reminded of an
  // exam that no longer takes place.
  expect(await notices()).toBe(0);
  // Waits until the message has gone.
  await expect(page.getByText('Cancelado com sucesso')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByText('Exames', { exact: true })).toBeVisible();
});

test('a person books a vaccine in instalments, once, though the answer to it is lost', async ({
  page,
  services,
}) => {
  const press = (name: string) => page.getByRole('button', { name }).click();
  await enterHome(page);
  await page.getByText('Vacinas', { exact: true }).click();
  await press('Selecione');
  await page.getByText('Gripe (tetravalente)').click();
  await press('Buscar Vacinas');
  await page.getByText('08:00').first().click();
  await press('Agendar vacina');

  await page.getByLabel('Médico que costuma realizar consultas:').fill('Rosa Lima');
  await page.getByLabel('Nome da Mãe:').fill('Maria Duarte');
  await press('Salvar informações');

  await press('Trocar cupom');
  await page.getByText('Não quero usar agora').click();
  // The price without a coupon. Three instalments raise it by 2 %: 115,00 × 1.02 = 117,30, which
  // is 3 × 39,10.
  await expect(page.getByText('R$ 115,00')).toBeVisible();
  await page.getByText('Pagamento à vista').click();
  await page.getByText('3x ').click();
  await expect(page.getByText('R$ 117,30')).toBeVisible();
  await expect(page.getByText('3x R$ 39,10')).toBeVisible();
  await page.getByText('Formas de pagamento').click();
  await page.getByText('1111').click();

  // `fail` takes the path without a leading slash, while recorded requests have one, so the filter
  // below adds it.
  const path = 'partner-v2/vaccine-schedule-appointment';
  await services.fail({ service: 'apiv2', path, method: 'POST', late: true, status: 504, times: 1 });
  await page.getByRole('button', { name: 'Confirmar agendamento' }).dblclick();
  await expect(page.getByText('Compra realizada com sucesso!')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Minhas vacinas' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Cancelar agendamento' })).toHaveCount(1);
  const sent = (await services.requests()).filter(each => each.method === 'POST' && each.path === `/${path}`);
  // An array of one element rules out a second booking by the double click or by a retry after the
  // 504. `coupon_id` is 0 because the coupon was declined, and `nm_father` is empty because that
  // field was left blank.
  expect(sent.map(({ body }) => body)).toEqual([
    expect.objectContaining({ total_installment: 3, coupon_id: 0, nm_mother: 'Maria Duarte', nm_father: '' }),
  ]);
});
