import { enterHome, expect, test } from './harness';

test('a person finds the cheapest of a medicine by a part of its name, and comes back to the list', async ({
  page,
}) => {
  await enterHome(page);
  await page.getByRole('tab', { name: 'Busca' }).click();
  await page.getByRole('button', { name: 'Pesquise seu produto' }).last().click();
  await page.getByPlaceholder('Pesquise o produto...').pressSequentially('anlod');
  await page.getByRole('button', { name: 'Besilato de anlodipino', exact: true }).click();
  const sort = page.getByRole('button', { name: 'Ordenar' });
  await sort.click();
  await page.getByRole('radio', { name: 'Menor Preço' }).click();

  const cards = page.getByRole('button', { name: /^Besilato de anlodipino, 5 mg/ });
  await expect(page.getByText('R$ 15,55').first()).toBeVisible();
  await cards.first().click();
  await expect(page.getByRole('heading', { name: 'Besilato de anlodipino' })).toBeVisible();
  await expect(page.getByText('R$ 15,55').last()).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Menor Preço' })).toBeVisible();
  await expect(cards.first()).toBeInViewport();
});

test('the product list shows the latest choice, made in the search or on the home', async ({
  page,
  services,
}) => {
  await enterHome(page);
  await page.getByRole('tab', { name: 'Busca' }).click();
  const bestSellers = page.getByRole('checkbox', { name: 'Mais vendidos' });
  await services.fail({ service: 'salu', path: 'products-search', delayMs: 1500, times: 1 });
  await bestSellers.click();
  await page.getByRole('tab', { name: 'Saúde e bem-estar' }).click();
  await expect(page.getByRole('tab', { name: 'Saúde e bem-estar' })).toHaveAttribute('aria-selected', 'true');
  await expect(bestSellers).not.toBeChecked();

  // Back leads from the aisles to the products.
  const aisles = page.getByRole('button', { name: 'Corredores' });
  await aisles.click();
  await expect(page.getByRole('button', { name: 'Primeiros socorros' })).toBeVisible();
  await page.goBack();

  // The aisles are open in this tab while the user chooses one on the home.
  await aisles.click();
  await expect(page.getByRole('button', { name: 'Primeiros socorros' })).toBeVisible();
  await page.getByRole('tab', { name: 'Início' }).click();
  await page.getByRole('button', { name: 'Coração e pressão' }).click();
  await expect(page.getByRole('button', { name: /^Losartana potássica, 50 mg/ }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Corredores' })).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Limpar', exact: true })).toBeAttached();
});

test('a starred product is listed, opens, and can be deleted from the list', async ({ page }) => {
  await enterHome(page);
  await page.getByRole('tab', { name: 'Busca' }).click();
  const card = page.getByRole('button', { name: /^Paracetamol, 750 mg/ });
  await card.first().click();
  await page.getByRole('checkbox', { name: 'Favorito' }).click();
  await expect(page.getByRole('checkbox', { name: 'Favorito' })).toBeChecked();

  await page.getByRole('tab', { name: 'Início' }).click();
  await page.getByRole('button', { name: 'Favoritos' }).click();
  await page
    .getByRole('button', { name: /Paracetamol.*Laboratório Serrano/ })
    .last()
    .click();
  await expect(page.getByRole('heading', { name: 'Paracetamol' })).toBeVisible();
  await page.getByRole('tab', { name: 'Início' }).click();
  await page.getByRole('button', { name: 'Excluir Paracetamol' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Você ainda não adicionou nenhum favorito')).toBeVisible();

  await page.getByRole('button', { name: 'Voltar' }).last().click();
  await page.getByRole('button', { name: 'Vistos por último' }).click();
  await expect(page.getByRole('heading', { name: 'Minhas pesquisas' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Excluir Paracetamol' })).toBeVisible();
});
