/** A text of the first screen that can be used. */
export const firstScreen = /Entrar/;

const waitForHome = page => page.getByText('O que você precisa?').waitFor();

async function signIn(page) {
  await page.getByText('Entrar', { exact: true }).click();
  await page.getByPlaceholder('E-mail').fill('empresa@saluvia.test');
  await page.getByPlaceholder('Senha').fill('saluvia123');
  await page.getByPlaceholder('Senha').press('Enter');
  await page.getByText('Casa', { exact: true }).click();
  await waitForHome(page);
}

async function openSearch(page, term = '') {
  await page.getByRole('tab', { name: 'Busca' }).click();
  await page.getByText('Informe Aqui').waitFor();
  await page.getByRole('button', { name: 'Pesquise seu produto' }).last().click();
  await page.getByPlaceholder('Pesquise o produto...').fill(term);
}

async function openList(page, term) {
  await openSearch(page, term);
  await page.getByText(`Pesquisar por "${term}"`).click();
  await page.getByText('Informe Aqui').hover();
}

/** Moves the list as a finger does, as fast as it can be drawn. */
async function scroll(page) {
  for (let turn = 0; turn < 40; turn++) {
    await page.mouse.wheel(0, 100);
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
}

/**
 * What people do often, and must not wait for: one visitor does all of it in turn. `prepare` begins on the first
 * page. `act` is timed, with the slowed processor, until it resolves: wait for what the person waits for.
 */
export const actions = {
  'Open again': {
    prepare: page => page.getByText(firstScreen).first().waitFor(),
    act: async page => {
      await page.reload();
      await page.getByText(firstScreen).first().waitFor();
    },
  },
  'Open the home, signed in': {
    prepare: signIn,
    act: async page => {
      await page.reload();
      await waitForHome(page);
    },
  },
  'Put a product into the cart': {
    prepare: async page => {
      await waitForHome(page);
      // In view and at rest, as for a person's finger.
      await page.getByRole('button', { name: 'Adicionar Paracetamol' }).first().hover();
    },
    act: async page => {
      await page.getByRole('button', { name: 'Adicionar Paracetamol' }).first().click();
      await page.getByRole('button', { name: 'Ver carrinho: 1 produto, R$ 12,90' }).waitFor();
    },
  },
  'Type a letter into the search': {
    prepare: page => openSearch(page, 'dipiron'),
    act: async page => {
      await page.keyboard.press('a');
      await page.getByText('Pesquisar por "dipirona"').waitFor();
    },
  },
  // These two should take the same time.
  'Scroll a short list of products': { prepare: page => openList(page, 'sinvastatina'), act: scroll },
  'Scroll a full list of products': { prepare: page => openList(page, 'o'), act: scroll },
};
