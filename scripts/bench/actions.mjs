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
};
