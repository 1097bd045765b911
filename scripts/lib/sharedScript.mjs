// What the lazily loaded screens have in common, the bundler puts into one file that the page loads before its first
// text, and which grows with each screen. Here it is taken out of the page: it comes at once for who is signed in, and
// for others when the first page is complete. To go once the bundler can do this itself.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Stands for the shared file's address inside the others, whose names must not depend on its content. */
const SHARED = 'shared';

/** Modules end with their number and those of the modules that they use: `},983,[45,183]` or `},2,{"0":3,"paths":{}}`. */
const moduleEnds = /\},(\d+),(\[[\d,]*\]|\{(?:"\d+":\d+,)*"paths":\{[^}]*\}\})/g;

export function fetchSharedScriptLater(folder) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, shared] = /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/.exec(html) ?? [];
  if (!tag) return;

  const scripts = readdirSync(join(folder, dirname(shared)))
    .filter(name => name.endsWith('.js'))
    .map(name => `${dirname(shared)}/${name}`);
  const codeOf = script => readFileSync(join(folder, script), 'utf8');
  const sharedModules = new Set(Array.from(codeOf(shared).matchAll(moduleEnds), ([, id]) => id));
  const sharedIn = uses =>
    (uses.replace(/"\d+":|"paths".*/g, '').match(/\d+/g) ?? []).filter(id => sharedModules.has(id));

  const alone = [];
  for (const script of scripts) {
    let needsShared = script === shared;
    const code = codeOf(script).replace(moduleEnds, (end, _, uses) => {
      const ids = sharedIn(uses);
      if (ids.length) needsShared = true;
      // A module of the shared file has no address yet by which it could be fetched.
      const paths = ids.map(id => `"${id}":"${SHARED}",`).join('');
      return end.replace('"paths":{', `"paths":{${paths}`).replace(',}', '}');
    });
    if (!needsShared) alone.push(script);
    writeFileSync(join(folder, script), code);
  }
  writeFileSync(
    page,
    html.replace(tag, () => loader(shared, alone)),
  );
}

const loader = (shared, alone) => `<script>
  ((shared, alone) => {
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
      Promise.all([alone.includes(address) || fetchOnce(shared), address === '${SHARED}' || fetchOnce(address)]);
    // The bundler's runtime looks for its loader here, and puts one of its own.
    Object.defineProperty(window, '__loadBundleAsync', { get: () => load, set: () => {} });
    const hint = rel => document.head.append(Object.assign(document.createElement('link'), { rel, as: 'script', href: shared }));
    if (localStorage['@Saluvia: access_token']) hint('preload');
    else addEventListener('load', () => hint('prefetch'));
  })('${shared}', ${JSON.stringify(alone)});
</script>`;
