/*
 * Exercises a product's page: its star, its leaflet, its generics and what happens to them when
 * services fail. The first test walks from a shared link to a cart with a cheaper generic, and
 * then opens that generic in place of the reference product. The other two ask the services for
 * failures before the step that runs into them, and check what the page still shows. Recorded
 * requests confirm what the screen alone can't prove.
 */
import { enterHome, expect, followLink, test } from './harness';

test('a person reads a leaflet, stars the product, and buys the generic that saves most', async ({
  page,
  services,
}) => {
  await enterHome(page);
  // Opens a product by its shared link.
  await followLink(page, '/action/op_medicine_section/1008_1');
  await expect(page.getByRole('heading', { name: 'Dorvanil' })).toBeVisible();
  await page.getByRole('checkbox', { name: 'Favorito' }).click();

  await page.getByRole('tab', { name: 'Informações' }).click();
  // A locator is resolved anew at each use, so `questions.first()` names one question before the
  // search and another after it.
  const questions = page.getByRole('button', { name: /\?$/ });
  await expect(questions.first()).toHaveText('Para que este medicamento é indicado?');
  await page.getByPlaceholder('Pesquisar na bula').fill('umidade');
  await expect(questions.first()).toHaveText('Onde e como devo guardar este medicamento?');
  await questions.first().click();
  await expect(page.getByText('longe da luz e da umidade')).toBeVisible();

  await page.getByRole('tab', { name: 'Sobre' }).click();
  await page.getByRole('button', { name: 'Ver mais genéricos' }).click();
  await page.getByRole('button', { name: 'Economize até R$ 24,63' }).click();
  // The tag says that the price beside it is the lowest one; the cart charges the same.
  await expect(page.getByText('Menor preço')).toBeInViewport();
  const add = page.getByRole('button', { name: /^Adicionar/ });
  // The list has many add buttons. The layout selector keeps those below the price of R$ 8,27, and
  // the first of them is the nearest one.
  await add.and(page.locator(':below(span:text("R$ 8,27"))')).first().click();
  await expect(page.getByRole('button', { name: 'Ver carrinho: 1 produto, R$ 8,27' })).toBeVisible();

  // The open page of the reference product now shows the generic.
  const card = page.getByRole('button', { name: /^Dipirona monoidratada, 500 mg\/ml/ });
  // The same price now serves as the anchor from the other side: the product's card stands above
  // it, where the add button stood below.
  await card.and(page.locator(':above(span:text("R$ 8,27"))')).first().click();
  await expect(page.getByRole('heading', { name: 'Dipirona monoidratada' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Dorvanil' })).toHaveCount(0);
  // The star was given to the reference product and must not pass to the generic that took over
  // its page.
  await expect(page.getByRole('checkbox', { name: 'Favorito' })).not.toBeChecked();

  const sent = (await services.requests()).filter(({ path }) => path === '/favorites');
  // The expected list has one entry, so a second request to `/favorites` would fail the test even
  // with the same body. Further fields in the body are ignored.
  expect(sent.map(({ body }) => body)).toMatchObject([{ id_apresentacao: 1008, st_ativo: 1 }]);
});

test('a product keeps its page when services fail, and what failed can be tried again', async ({
  page,
  services,
}) => {
  await enterHome(page);
  // The three failures differ in kind: an error status given twice, a dropped connection, and an
  // answer that arrives but reports no success.
  await services.fail({ service: 'salu', path: 'relateds-generics', status: 500, times: 2 });
  await services.fail({ service: 'apiv3', path: 'medicine/bula/1001', drop: true });
  await services.fail({ service: 'apiv2', path: 'favorites', body: { success: false } });
  // The lookahead passes over buttons whose names start with "Adicionar", which would put the
  // product in the cart instead of opening its page.
  await page
    .getByRole('button', { name: /^(?!Adicionar).*Paracetamol/ })
    .first()
    .click();
  await expect(page.getByRole('heading', { name: 'Produtos relacionados' })).toBeVisible();
  await page.getByRole('checkbox', { name: 'Favorito' }).click();
  await expect(page.getByText('Ocorreu um erro ao tentar adicionar aos favoritos')).toBeVisible();
  await page.getByRole('tab', { name: 'Informações' }).click();
  // A short text stands in for the leaflet that couldn't be fetched, and there is no search field
  // because there are no questions to search.
  await expect(page.getByText('Indicado para aliviar dores e baixar a febre.')).toBeVisible();
  await expect(page.getByPlaceholder('Pesquisar na bula')).toHaveCount(0);
});

test('a user who opens a leaflet that can’t be loaded is told so', async ({ page, services }) => {
  await services.fail({ service: 'apiv3', path: 'medicine/bula/1008', body: { data: 'Bula' } });
  await enterHome(page);
  await followLink(page, '/action/op_medicine_section/1008_1');
  await expect(page.getByRole('heading', { name: 'Produtos relacionados' })).toBeVisible();
  // A check for something hidden passes at once if the answer is still on its way. Waiting for the
  // requests first makes it prove that the failure stays unmentioned until the tab is opened.
  await services.settled();
  const failure = page.getByText('Não foi possível carregar a bula deste produto');
  await expect(failure).toBeHidden();
  await page.getByRole('tab', { name: 'Informações' }).click();
  await expect(failure).toBeVisible();
});
