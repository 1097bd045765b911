// Measures how fast the application starts, answers and scrolls, against its goals. Chromium's processor is slowed
// four times, like a cheap phone's. Starts are compared with a bare application of the same framework.
//   npm run bench                       everything
//   npm run bench -- taps               a group: start, taps or lists
//   npm run bench -- "Busca" --rounds 9 the lines with this in their name
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { groups } from './bench/lines.mjs';
import { buildWeb, exportBundle } from './build-web.mjs';
import { giveUp, install, root } from './lib/install.mjs';
import { startServices } from './lib/services.mjs';

const { values, positionals } = parseArgs({
  options: { rounds: { type: 'string', default: '5' }, out: { type: 'string' } },
  allowPositionals: true,
});
const isWanted = (group, { name }) =>
  positionals.length === 0 || positionals.some(word => word === group || name.includes(word));
const lines = Object.entries(groups).flatMap(([group, all]) => all.filter(line => isWanted(group, line)));
if (!lines.length) giveUp(`Nothing is called that. There are the groups ${Object.keys(groups).join(', ')}.`);

await install();
const { openBrowser } = await import('./bench/browser.mjs');
const bareBuild = await exportBundle('web', join(root, 'dist', 'bare'), {
  project: join(root, 'scripts', 'bench', 'bare'),
});
if (bareBuild.code !== 0) giveUp(bareBuild.output);
const bare = await startServices(0, 'dist/bare');
const saluvia = await startServices(0, await buildWeb(values).catch(error => giveUp(error.message)));

const browser = await openBrowser();

/** Measures one line on a new phone. A tap may have a second figure, for the screen's content: see lines.mjs. */
async function measure({ prepare, measure }, services) {
  await fetch(`${services.url}/_sandbox/reset`, { method: 'POST' });
  const phone = await browser.openPhone(services.url);
  await prepare?.(phone, services);
  await phone.slowDown();
  const figures = [await measure(phone, services)].flat();
  await phone.close();
  return figures;
}

const bareStart = { measure: (phone, { url }) => phone.open(url, 'Bare') };
const rounds = { bare: [], lines: lines.map(() => []) };
for (let round = 0; round < Number(values.rounds); round++) {
  if (lines.some(({ unit }) => unit === '× bare')) rounds.bare.push(...(await measure(bareStart, bare)));
  for (const [place, line] of lines.entries()) {
    const figures = await measure(line, saluvia).catch(error =>
      console.error(`${line.name}: ${error.message}`),
    );
    if (figures) rounds.lines[place].push(figures);
  }
}
await browser.close();

// Other work of this machine can only slow a round down, so the best round tells most about the application.
const rows = lines.map(({ name, goal, unit }, place) => {
  const isRate = unit === 'frames/s';
  const [best, content] = [0, 1].map(figure =>
    (isRate ? Math.max : Math.min)(...rounds.lines[place].map(figures => figures[figure])),
  );
  const figure = unit === '× bare' ? best / Math.min(...rounds.bare) : best;
  const digits = unit === '× bare' ? 2 : 0;
  const isMissed = !(isRate ? Math.round(figure) >= goal : figure <= goal);
  return [
    name,
    {
      measured: figure.toFixed(digits),
      goal,
      unit,
      '': isMissed ? 'MISSED' : '',
      ...(content && { content: content.toFixed(0) }),
    },
  ];
});
console.table(Object.fromEntries(rows));
process.exit(0);
