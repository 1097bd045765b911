// How fast the application starts and acts, as a ratio to a bare application made with the same framework, so
// that the figures of different machines compare. Chromium's processor is slowed four times.
//   npm run bench [-- --rounds 7]
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { actions, firstScreen } from './bench/actions.mjs';
import { buildWeb, exportBundle } from './build-web.mjs';
import { giveUp, install, root } from './lib/install.mjs';
import { startServices } from './lib/services.mjs';

const { values } = parseArgs({ options: { rounds: { type: 'string', default: '7' } } });

install();
const { chromium } = await import('@playwright/test');
const { chromiumPath } = await import('./lib/chromium.mjs');

const bareFolder = join(root, 'dist', 'bare');
const bareBuild = await exportBundle('web', bareFolder, { project: join(root, 'scripts', 'bench', 'bare') });
if (bareBuild.code !== 0) giveUp(bareBuild.output);
const bare = await startServices(0, bareFolder);
const saluvia = await startServices(0, await buildWeb().catch(error => giveUp(error.message)));

const browser = await chromium.launch({ executablePath: await chromiumPath(), args: ['--no-sandbox'] });

/** Runs in the page, from before its first script: notes when the text is there, and the script loaded by then. */
function watchFor(pattern) {
  const text = new RegExp(pattern);
  const look = () => {
    if (!text.test(document.getElementById('root')?.textContent ?? '')) return requestAnimationFrame(look);
    const scripts = performance.getEntriesByType('resource').filter(entry => entry.name.endsWith('.js'));
    window.firstScreen = {
      'Time to the first usable screen, ms': performance.now(),
      'Script until then, KB': scripts.reduce((sum, entry) => sum + entry.decodedBodySize, 0) / 1000,
    };
  };
  look();
}

async function visit(url, text, todo = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'pt-BR',
    // Without a position the choice of a delivery place begins with a question.
    permissions: ['geolocation'],
    geolocation: { latitude: -23.5535, longitude: -46.6546 },
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addInitScript(watchFor, text.source);
  await page.goto(url);
  const measured = await (await page.waitForFunction(() => window.firstScreen)).jsonValue();

  await devtools.send('HeapProfiler.collectGarbage');
  await devtools.send('Performance.enable');
  const { metrics } = await devtools.send('Performance.getMetrics');
  measured['Memory of the page, MB'] = metrics.find(({ name }) => name === 'JSHeapUsedSize').value / 1e6;

  for (const [name, { prepare, act }] of Object.entries(todo)) {
    await page.goto(url);
    await prepare(page);
    const start = performance.now();
    await act(page);
    measured[`${name}, ms`] = performance.now() - start;
  }
  await context.close();
  return measured;
}

const median = numbers => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)];
const medians = visits =>
  Object.fromEntries(Object.keys(visits[0]).map(name => [name, median(visits.map(visit => visit[name]))]));

const visits = { bare: [], saluvia: [] };
// The first round warms both up and doesn't count.
for (let round = 0; round <= Number(values.rounds); round++) {
  const measured = {
    bare: await visit(bare.url, /Bare/),
    saluvia: await visit(saluvia.url, firstScreen, actions),
  };
  if (round > 0) for (const name of ['bare', 'saluvia']) visits[name].push(measured[name]);
}
await browser.close();

const bareMedians = medians(visits.bare);
const table = Object.entries(medians(visits.saluvia)).map(([measure, value]) => {
  // An action has no twin in the bare application: its start is the yardstick.
  const yardstick = bareMedians[measure] ?? bareMedians['Time to the first usable screen, ms'];
  return {
    measure,
    bare: Math.round(yardstick),
    saluvia: Math.round(value),
    ratio: (value / yardstick).toFixed(2),
  };
});
console.table(table);
process.exit(0);
