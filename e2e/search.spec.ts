/*
 * Covers the ways to a product: typing a part of its name, choosing filters and aisles, and
 * returning through the favourites or the products seen last. The tests move between tabs whose
 * screens stay open, and check that a choice made in one place shows in another. They also go back
 * and delete entries, to see which state survives and which is dropped.
 */
import { enterHome, expect, test } from './harness';

test('a person finds the cheapest of a medicine by a part of its name, and comes back to the list', async ({
  page,
}) => {
  await enterHome(page);
  await page.getByRole('tab', { name: 'Busca' }).click();
  await page.getByRole('button', { name: 'Pesquise seu produto' }).last().click();
  // Sends the keys one by one, as a person would, where `fill` would set the whole text at once.
  // The letters come from the middle of the product's name.
  await page.getByPlaceholder('Pesquise o produto...').pressSequentially('anlod');
  await page.getByRole('button', { name: 'Besilato de anlodipino', exact: true }).click();
  const sort = page.getByRole('button', { name: 'Ordenar' });
  await sort.click();
  await page.getByRole('radio', { name: 'Menor Preço' }).click();

  const cards = page.getByRole('button', { name: /^Besilato de anlodipino, 5 mg/ });
  // The same price is looked for in the list and then on the product's page, which ties the opened
  // product to the cheapest offer.
  await expect(page.getByText('R$ 15,55').first()).toBeVisible();
  await cards.first().click();
  await expect(page.getByRole('heading', { name: 'Besilato de anlodipino' })).toBeVisible();
  await expect(page.getByText('R$ 15,55').last()).toBeVisible();
  await page.goBack();
  // The sort button now bears the name of the chosen order, and the first card is in view: going
  // back has kept both the order and the place in the list.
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
  // The first search is held for 1.5 seconds, so that its answer can arrive after the user has
  // moved on to another category. A late answer must not bring the old choice back.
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
  // Seeing an aisle first makes sure that the list of aisles really is open when the user leaves
  // the tab.
  await expect(page.getByRole('button', { name: 'Primeiros socorros' })).toBeVisible();
  await page.getByRole('tab', { name: 'Início' }).click();
  await page.getByRole('button', { name: 'Coração e pressão' }).click();
  await expect(page.getByRole('button', { name: /^Losartana potássica, 50 mg/ }).first()).toBeVisible();
  // The choice on the home must close the aisles that were open in the search tab and show
  // products there.
  await expect(page.getByRole('button', { name: 'Corredores' })).toHaveCount(0);
  // Asks only that the button exists in the page, even if it is out of sight.
  await expect(page.getByRole('button', { name: 'Limpar', exact: true })).toBeAttached();
});

test('a starred product is listed, opens for another delivery place, and can be deleted from the list', async ({
  page,
}) => {
  const work = { address_id: 3003, address: 'Avenida Faria Lima, 3477', lat: -23.5868, lng: -46.6823 };
  // `undefined` counts as leaving out the account, as the other calls do, so that the delivery
  // place can be given as the third argument.
  await enterHome(page, undefined, { delivery: { ...work, uf: 'SP', pid: 1 } });
  await page.getByRole('tab', { name: 'Busca' }).click();
  const card = page.getByRole('button', { name: /^Paracetamol, 750 mg/ });
  await card.first().click();
  await page.getByRole('checkbox', { name: 'Favorito' }).click();
  // Waits for the star to be set before the page is left, since the list of favourites depends on
  // it.
  await expect(page.getByRole('checkbox', { name: 'Favorito' })).toBeChecked();

  // The product's page stays open in its tab.
  await page.getByRole('tab', { name: 'Início' }).click();
  // The delivery place changes from the preset avenue to "Casa" while the product's page is still
  // open for the old one. The favourite must open all the same.
  await page.getByRole('button', { name: /^Receber pedido em Avenida/ }).click();
  await page.getByRole('alertdialog').getByText('Não').click();
  await page.getByText('Casa', { exact: true }).click();
  await page.getByRole('button', { name: 'Favoritos' }).click();
  // The name includes the laboratory, and the last match is taken because earlier screens may hold
  // a card of the same product.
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
  // Deleting the favourite doesn't touch the products seen last: the same product still has its
  // own delete button there.
  await expect(page.getByRole('button', { name: 'Excluir Paracetamol' })).toBeVisible();
});
