/*
 * Walks through one enrolment in the browser, from the home's list of free treatments to the tab
 * that lists the user's enrolments. The form is sent three times: without a state, against a
 * service that fails, and at last with success, so each step relies on the page that the one
 * before it left.
 */
import { enterHome, expect, test } from './harness';

test('a person enrols for a free treatment, and finds the enrolment', async ({ page, services }) => {
  await enterHome(page);
  await page.getByText('Tratamentos Gratuitos').scrollIntoViewIfNeeded();
  await page.getByText('Asma grave').click();
  await page.getByRole('button', { name: 'Ver detalhes' }).click();
  await expect(page.getByText('Estar grávida ou amamentando')).toBeVisible();
  await page.getByRole('button', { name: 'Inscreva-se' }).click();

  const state = page.getByLabel('UF', { exact: true });
  await state.fill('');
  await page.getByRole('button', { name: 'Enviar' }).click();
  await expect(page.getByText('Digite sua UF')).toBeVisible();
  await state.fill('SP');
  const path = 'partner/special-product-subscription';
  // Only the first sending fails. The same press after the dialog is closed must then succeed with
  // the values still in the form.
  await services.fail({ service: 'drugstore', path, method: 'POST', body: { success: false }, times: 1 });
  await page.getByRole('button', { name: 'Enviar' }).click();
  await page.getByRole('alertdialog', { name: 'Erro' }).getByText('OK').click();
  await page.getByRole('button', { name: 'Enviar' }).click();

  await expect(page.getByText('Inscrição realizada com sucesso')).toBeVisible();
  await page.getByText('Entendi').click();
  await expect(page.getByRole('tab', { name: 'Inscrições' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Inscrito', { exact: true })).toHaveCount(1);

  // Leaving the tab and coming back shows that the enrolment stays listed and that the success
  // message does not return.
  await page.getByRole('tab', { name: 'Disponíveis' }).click();
  await page.getByRole('tab', { name: 'Inscrições' }).click();
  await expect(page.getByText('Inscrito', { exact: true })).toBeVisible();
  await expect(page.getByText('Entendi')).toBeHidden();
});
