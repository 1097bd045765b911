import { enterHome, expect, test } from './harness';

test('a person reads the result of an exam, and cancels the next one', async ({ page }) => {
  const place = 'exam_id=1&lat=-23.5535&lng=-46.6546';
  const offers = await (await page.request.get(`/apiv2/partner/exams-schedule?${place}`)).json();
  const [{ dt_time }] = offers.data.exams[0].data[0].available_times;
  await page.request.post('/apiv2/partner/exam-schedule-appointment', {
    data: { iu: 101, exam_configuration_id: 1, dt_time, payment_hash: 'card-101-1' },
  });

  await enterHome(page);
  await page.getByText('Meus exames', { exact: true }).click();
  await page.getByRole('button', { name: 'Visualizar resultado' }).click();
  await expect(page.getByRole('button', { name: 'Compartilhar' })).toBeVisible();
  await expect(page.getByText('Hemograma completo').last()).toBeVisible();
  await page.goBack();

  await page.getByRole('button', { name: 'Cancelar agendamento' }).click();
  await page.getByPlaceholder('Motivo do cancelamento').fill('Vou viajar');
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByText('Cancelado com sucesso')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Meus exames' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Cancelar agendamento' })).toHaveCount(0);
});
