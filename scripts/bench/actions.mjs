// What people do often, and must not wait for. Each action begins on the first screen of a new visitor and is
// timed, with the slowed processor, until it resolves: wait for what the person waits for.
export const actions = {
  'Open again': async page => {
    await page.reload();
    await page.getByText(firstScreen).waitFor();
  },
};

/** A text of the first screen that can be used. */
export const firstScreen = /Entrar/;
