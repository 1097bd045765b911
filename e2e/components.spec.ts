/*
 * Builds the application in development mode, serves it from a sandbox of its own and drives that
 * build in a browser. Most of the work goes to the component page, which is checked for accessible
 * names, for surfaces that a neighbour covers, for presses just beside a control and for pulling a
 * sheet away; the last test opens the start page instead. The build and the server come from
 * `beforeAll` and are shared by the tests here. Pages are therefore opened by `server.url` in
 * full, since a bare path would lead to the harness's release build.
 */
import { execFileSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { AxeBuilder } from '@axe-core/playwright';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { expect, test } from './harness';

const root = join(__dirname, '..');
const build = join(root, 'dist', 'development');
/**
 * A file name doubles as the exact label of the group's button and heading, so a new group in that
 * directory is tested without a change here.
 */
const groups = readdirSync(join(root, 'src/componentPage/groups')).map(file => file.replace('.tsx', ''));

/** Serves a development build: the other journeys' release build has no component page. */
let server: Sandbox;

test.beforeAll(async () => {
  // The limit must cover the whole build as well as the server's start. `execFileSync` throws if
  // the script fails, so the tests don't go on with an earlier build.
  test.setTimeout(300_000);
  execFileSync(process.execPath, ['scripts/build-web.mjs', '--dev', '--out', build], { cwd: root });
  server = await startSandbox({ dist: build });
});

test.afterAll(() => server.close());

/** Returns the controls near whose edge a tap would press another control. Runs in the page. */
function withForeignEdges() {
  // The browser gets this function as source text, so it can't use anything declared outside its
  // own body.
  const controls = 'button, a, input, textarea, [tabindex="0"]';
  return [...document.querySelectorAll(controls)]
    .filter(control => {
      // `elementFromPoint` finds nothing outside the viewport, so the control is scrolled into
      // view before it is measured.
      control.scrollIntoView({ block: 'center' });
      const { left, right, top, bottom } = control.getBoundingClientRect();
      const [x, y] = [(left + right) / 2, (top + bottom) / 2];
      const isOwn = (at: [number, number]) => {
        const hit = document.elementFromPoint(...at)?.closest(controls);
        // A point that hits no control at all counts as own, as does one that hits a control
        // nested inside this one or around it.
        return !hit || control.contains(hit) || hit.contains(control);
      };
      // The probes lie 2 pixels inside the middle of each edge: a control from x 100 to 140 and y
      // 20 to 60 is probed at (102, 40), (138, 40), (120, 22) and (120, 58).
      const edges: [number, number][] = [
        [left + 2, y],
        [right - 2, y],
        [x, top + 2],
        [x, bottom - 2],
      ];
      // A control whose very centre belongs to another one is passed over: something lies on top
      // of it as a whole, which is no dispute about edges.
      return isOwn([x, y]) && !edges.every(isOwn);
    })
    .map(({ outerHTML }) => outerHTML);
}

test('every control of the component page has a name, a role and all of its own surface', async ({
  page,
}) => {
  test.setTimeout(180_000);
  await page.goto(`${server.url}/components`);
  for (const group of groups) {
    await page.getByRole('button', { name: group, exact: true }).click();
    await expect(page.getByRole('heading', { name: group, exact: true })).toBeVisible();
    await expect(page.getByText('…', { exact: true })).toBeHidden();
    const { violations } = await new AxeBuilder({ page })
      .withTags(['cat.name-role-value', 'cat.aria', 'cat.forms', 'cat.text-alternatives'])
      .analyze();
    const faults = violations.flatMap(({ id, nodes }) => nodes.map(node => `${id}: ${node.html}`));
    // Soft expectations let the loop go on, so one run reports the faults of all groups.
    expect.soft(faults, group).toEqual([]);
    // A control that pops up is too large for a moment.
    await expect
      .configure({ soft: true })
      .poll(() => page.evaluate(withForeignEdges), { message: group, timeout: 5000 })
      .toEqual([]);
    await page.getByRole('button', { name: 'Voltar' }).filter({ visible: true }).first().click();
  }
});

test('a small control also takes a press that lands just beside it', async ({ page }) => {
  await page.goto(`${server.url}/components/inputs`);
  // The locator is evaluated anew at each use. Once the press has checked this box, it finds the
  // other, unchecked one, whose different x proves that the press counted.
  const control = page.getByRole('checkbox', { name: 'Selecionar', checked: false });
  await control.scrollIntoViewIfNeeded();
  const box = await control.boundingBox();
  if (!box) throw new Error('The checkbox is out of view');
  await page.mouse.click(box.x + box.width / 2, box.y - 6);
  // There are two, of which one is checked at a time.
  await expect.poll(async () => (await control.boundingBox())?.x).not.toBe(box.x);
});

test('a quick mouse pulls a sheet away by its grip', async ({ page }) => {
  await page.goto(`${server.url}/components/sheets`);
  await page.getByText('QuestionSheet', { exact: true }).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Fechar' }).hover();
  await page.mouse.down();
  // Two steps send just two move events between press and release, as a fast hand would.
  await page.mouse.move(195, 500, { steps: 2 });
  await page.mouse.up();
  await expect(sheet).toBeHidden();
});

test('a development build keeps lazily loaded libraries of the same name apart', async ({ page }) => {
  await page.goto(server.url);
  await page.getByText('Continuar com Empresa').click();
  await page.getByText('Orbisant Seguros').click();
  // Not awaited yet: the wait has to begin before the press that opens the window, or the event
  // could be missed.
  const provider = page.waitForEvent('popup');
  await page.getByText('Próximo').click();
  await expect((await provider).getByText('Continuar')).toBeVisible();
});
