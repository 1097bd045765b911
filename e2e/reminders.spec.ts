/*
 * Follows a treatment of three daily doses on a simulated clock, from its entry in the form to its
 * deletion. Time moves in jumps that each cross a dose, and the test then checks whether the
 * question about it appears. The order matters, since every jump starts where the last one ended:
 * the dose at 16:30 is answered twice, the one at 00:30 falls in a sign-out, and the one at 08:30
 * is asked after the next sign-in.
 */
import { enterHome, expect, signIn, signOut, test } from './harness';

test('a medicine is added, reminds of its doses, and is silent once deleted', async ({ page, services }) => {
  // The clock is installed before the page opens, so that the application's own timers run on it.
  // The time is 16:25 in the zone set for the tests, five minutes before a dose.
  await page.clock.install({ time: new Date('2027-03-01T16:25:00-03:00') });
  const passTime = async (time: string) => {
    // Open requests come first, since the clock would run out their timeouts, too.
    await services.settled();
    await page.clock.fastForward(time);
  };
  await enterHome(page);
  await page.getByRole('button', { name: 'Lembretes de remédio' }).click();
  await page.getByRole('button', { name: 'Adicionar Medicamento' }).click();
  await page.getByRole('button', { name: /^Dipirona monoidratada, 500 mg, 30/ }).click();

  await page.getByRole('radio', { name: 'NÃO' }).first().click();
  await page.getByRole('radio', { name: 'NÃO' }).last().click();
  await page.getByPlaceholder('Dias').fill('3');
  await page.getByRole('button', { name: 'Intervalo de horas' }).click();
  await page.getByText('Tomar de 8 em 8 horas').click();
  // The digits are typed without a colon. Steps of eight hours from 08:30 give 16:30 and then
  // 24:30, which is 00:30, and the list is shown in order of the hour.
  await page.getByPlaceholder('00:00').fill('0830');
  await expect(page.getByText('00:30 - 08:30 - 16:30')).toBeVisible();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await page.getByRole('button', { name: 'Salvar' }).click();
  await page.getByText('Horario: 00:30:00,08:30:00,16:30:00').click();
  await expect(page.getByText('Seu horário para tomar o medicamento')).toBeVisible();
  await expect(page.getByText('00:30 - 08:30 - 16:30').last()).toBeVisible();
  await page.goBack();

  const answers = async () =>
    (await services.requests())
      .filter(({ path }) => path.startsWith('/treatments-control'))
      .map(({ body }) => body.arr_user_medicines_hours[0]);
  const question = page.getByRole('alertdialog', { name: 'Hora de tomar medicamento!' });
  // Five minutes and one second lead from 16:25 to just past 16:30.
  await passTime('05:01');
  await question.getByRole('button', { name: 'Não' }).click();
  // A "Não" brings the question back ten minutes later, still for the same dose: both answers
  // below carry the hour 16:30.
  await passTime('10:01');
  await question.getByRole('button', { name: 'Sim' }).click();
  // The answer is sent after the click, so the record is polled until both are there.
  await expect.poll(async () => (await answers()).map(({ confirmed_use }) => confirmed_use)).toEqual([0, 1]);
  expect((await answers()).map(({ date_use, hour_use }) => `${date_use} ${hour_use}`)).toEqual([
    '2027-3-1 16:30:00',
    '2027-3-1 16:30:00',
  ]);

  // No dose is announced while its user is signed out. The later ones return with the next sign-in.
  await page.goto('/');
  await page.getByRole('button', { name: 'Menu' }).filter({ visible: true }).first().click();
  await signOut(page);
  // Eight hours from about 16:40 cross the dose at 00:30 while nobody is signed in.
  await passTime('08:00:00');
  await signIn(page, 'empresa@saluvia.test');
  await page.getByRole('button', { name: 'Não' }).click();
  await page.getByText('Casa', { exact: true }).click();
  await services.settled();
  await expect(question).toHaveCount(0);
  // The next eight hours cross 08:30, this time with the user signed in.
  await passTime('08:00:00');
  await question.getByRole('button', { name: 'Sim' }).click();

  await page.getByRole('button', { name: 'Lembretes de remédio' }).click();
  await page.getByRole('button', { name: /^Opções de/ }).click();
  // Unlike `fastForward`, `runFor` fires repeating timers at each of their turns within the
  // second.
  await page.clock.runFor(1000);
  await page.getByRole('button', { name: 'Apagar' }).click();
  await expect(page.getByText('Você ainda não adicionou nenhum medicamento')).toBeVisible();
  // A whole day crosses all three dose times, so a reminder left behind by the deletion would show
  // itself.
  await passTime('24:00:00');
  await expect(question).toHaveCount(0);
});
