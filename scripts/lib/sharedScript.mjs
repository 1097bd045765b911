// What the lazily loaded screens have in common, the bundler puts into one file that the page loads before its first
// text, and which grows with each screen. Here it is taken out of the page and cut in two: what the home needs of it
// comes at once for who is signed in, the rest once the home is there (src/platform/nextScreens.web.ts). For others both
// come when the first page is complete. To go once the bundler can do this itself.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Stands for the shared files' addresses inside the others, whose names must not depend on their content. */
const SHARED = 'shared';

/** Modules end with their number and those of the modules that they use: `},983,[45,183]` or `},2,{"0":3,"paths":{}}`. */
const moduleEnds = /\},(\d+),(\[[\d,]*\]|\{(?:"\d+":\d+,)*"paths":\{[^}]*\}\})/g;

/** The modules that one uses, without those that have a file of their own. */
function idsIn(uses) {
  const { paths = {}, ...ids } = JSON.parse(uses);
  return Object.values(ids).filter(id => !(id in paths));
}

/** All that some modules use, directly or through others. */
function usedBy(modules, usesOf) {
  const found = new Set(modules);
  // Grows while it is walked through.
  for (const id of found) for (const used of usesOf.get(id) ?? []) found.add(used);
  return found;
}

export function fetchSharedScriptLater(folder) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, shared] = /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/.exec(html) ?? [];
  if (!tag) return;

  const scripts = readdirSync(join(folder, dirname(shared)))
    .filter(name => name.endsWith('.js'))
    .map(name => `${dirname(shared)}/${name}`);
  const codeOf = script => readFileSync(join(folder, script), 'utf8');
  const modulesOf = code =>
    Array.from(code.matchAll(moduleEnds), ([, id, uses]) => [Number(id), idsIn(uses)]);
  const usesOf = new Map(scripts.flatMap(script => modulesOf(codeOf(script))));
  const sharedModules = new Set(modulesOf(codeOf(shared)).map(([id]) => id));
  const home = modulesOf(codeOf(scripts.find(script => script.includes('/SignedInStack-'))));
  const homeModules = usedBy(
    home.map(([id]) => id),
    usesOf,
  );

  /** How many of the two files each script needs. */
  const needs = {};
  for (const script of scripts) {
    needs[script] = 0;
    const code = codeOf(script).replace(moduleEnds, (end, _, uses) => {
      const ids = idsIn(uses).filter(id => sharedModules.has(id));
      for (const id of ids) needs[script] = Math.max(needs[script], homeModules.has(id) ? 1 : 2);
      // A module of the shared files has no address yet by which it could be fetched.
      const paths = ids.map(id => `"${id}":"${SHARED}",`).join('');
      return end.replace('"paths":{', `"paths":{${paths}`).replace(',}', '}');
    });
    writeFileSync(join(folder, script), code);
  }

  const parts = [[], []];
  for (const module of codeOf(shared).split(/\n(?=__d\()/)) {
    const [id] = modulesOf(module).at(-1) ?? [];
    parts[homeModules.has(id) ? 0 : 1].push(module);
  }
  rmSync(join(folder, shared));
  const files = parts.map(part => {
    const code = part.join('\n');
    const name = `${dirname(shared)}/__common-${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(join(folder, name), code);
    return name;
  });
  const fewer = Object.fromEntries(Object.entries(needs).filter(([, count]) => count < 2));
  writeFileSync(
    page,
    html.replace(tag, () => loader(files, fewer)),
  );
}

const loader = (shared, needs) => `<script>
  ((shared, needs) => {
    const fetched = {};
    const fetchOnce = address =>
      (fetched[address] ??= new Promise((done, fail) => {
        const script = Object.assign(document.createElement('script'), { src: address, onload: () => done() });
        script.onerror = () => {
          delete fetched[address];
          fail(new Error(address + ' could not be loaded'));
        };
        document.head.append(script);
      }));
    const load = address =>
      Promise.all([...shared.slice(0, needs[address]), ...(address === '${SHARED}' ? [] : [address])].map(fetchOnce));
    // The bundler's runtime looks for its loader here, and puts one of its own.
    Object.defineProperty(window, '__loadBundleAsync', { get: () => load, set: () => {} });
    const hint = (rel, href) => document.head.append(Object.assign(document.createElement('link'), { rel, as: 'script', href }));
    let isSignedIn = false;
    try {
      isSignedIn = Boolean(localStorage['@Saluvia: access_token']);
    } catch {}
    if (isSignedIn) hint('preload', shared[0]);
    else addEventListener('load', () => shared.forEach(file => hint('prefetch', file)));
  })(${JSON.stringify(shared)}, ${JSON.stringify(needs)});
</script>`;
