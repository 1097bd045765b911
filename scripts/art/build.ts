/**
 * Draws every picture, illustration and animation of the application anew: `npm run art`, or `npm run art WORD` for
 * the ones whose name holds the word. All it writes is kept in the repository, so that a build needs none of this.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { animations } from './animations';
import { component } from './component';
import { illustrations } from './illustrations';
import { lottie } from './lottie';
import { pictures } from './pictures';
import { svg } from './svg';

/**
 * Two levels above this script. Files are saved relative to it, so the directory from which the
 * script is started does not matter.
 */
const root = fileURLToPath(new URL('../..', import.meta.url));
const word = process.argv[2] ?? '';

function save(file: string, data: string | Buffer) {
  const path = join(root, file);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, data);
}

async function drawPictures() {
  for (const [file, { size, canvas, drawing, single }] of Object.entries(pictures)) {
    // The key includes the ending, so a word like `jpg` picks the pictures of that kind.
    if (!file.includes(word)) continue;
    // A key needs exactly one dot: with a second one, the ending would be taken from the middle of
    // the name.
    const [name, kind] = file.split('.');
    const source = svg(...canvas, drawing);
    save(`scripts/art/svg/${name}.svg`, source);
    for (const density of single ? [1] : [1, 2, 3]) {
      const [width, height] = size.map(length => Math.round(length * density));
      // At 72 an SVG is rendered with one pixel per unit. This renders at twice the wanted width
      // and lets resize() shrink it for smoother edges: a canvas of 100 and a width of 300 give
      // 432, thus 600 pixels. The limit of 2400 keeps small canvases from becoming huge.
      const picture = sharp(Buffer.from(source), {
        density: Math.min((72 * width * 2) / canvas[0], 2400),
      }).resize(width, height);
      // A JPEG has no transparency, so empty parts are laid on white first. Any other ending is
      // written as a PNG.
      const data =
        kind === 'jpg'
          ? await picture.flatten({ background: '#fff' }).jpeg({ quality: 82, mozjpeg: true }).toBuffer()
          : await picture.png({ palette: true, quality: 90, effort: 10 }).toBuffer();
      save(`src/assets/${name}${density > 1 ? `@${density}x` : ''}.${kind}`, data);
    }
  }
}

function drawIllustrations() {
  const files = Object.entries(illustrations)
    .filter(([name]) => name.includes(word))
    .map(([name, { width, height, drawing }]) => {
      const file = `src/components/illustrations/${name}.tsx`;
      save(file, component(name, width, height, drawing));
      return file;
    });
  // The formatter throws when it fails, which also stops the script before any picture is drawn.
  if (files.length)
    execFileSync('npx', ['biome', 'check', '--write', ...files], { cwd: root, stdio: 'inherit' });
}

async function drawAnimations() {
  // Waiting for the result lets an animation be made by a plain or an asynchronous function.
  for (const [name, make] of Object.entries(animations))
    if (name.includes(word)) save(`src/assets/animations/${name}.json`, JSON.stringify(lottie(await make())));
}

drawIllustrations();
// Animations follow only when all pictures have succeeded.
void drawPictures().then(drawAnimations);
