// Makes the browser's fonts: those of src/components/theme/fontFiles.ts, cut down to the letters of Portuguese and
// its neighbours, a twentieth of the phones' files. Run it after a change there, and commit public/fonts.
//   node scripts/fonts.mjs
import { copyFileSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { install, root } from './lib/install.mjs';

await install();
const { default: subsetFont } = await import('subset-font');

const ranges = [
  [0x20, 0x7e],
  [0xa0, 0xff],
  [0x2010, 0x2044], // dashes, quotes, bullets
  [0x20ac, 0x20ac],
  [0x2122, 0x2122],
  [0x2190, 0x2193],
  [0x2212, 0x2212],
];
const letters = ranges
  .flatMap(([first, last]) => Array.from({ length: last - first + 1 }, (_, place) => first + place))
  .map(code => String.fromCodePoint(code))
  .join('');

const folder = join(root, 'public', 'fonts');
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });

const fonts = readFileSync(join(root, 'src/components/theme/fontFiles.ts'), 'utf8').matchAll(
  /([\w-]+)'?: (Montserrat|Roboto)_(\w+),/g,
);
const page = readFileSync(join(root, 'public/index.html'), 'utf8');
let rules = '';
for (const [, name, family, cut] of fonts) {
  const file = `${family}_${cut}.ttf`;
  const phone = join(root, 'node_modules/@expo-google-fonts', family.toLowerCase(), cut, file);
  const options = { targetFormat: 'woff2', noLayoutClosure: true };
  writeFileSync(join(folder, `${name}.woff2`), await subsetFont(readFileSync(phone), letters, options));
  // public/index.html itself declares the first screen's fonts.
  if (page.includes(`/${name}.woff2`)) continue;
  rules += `@font-face {
  font-family: "${name}";
  src: url("${name}.woff2");
  font-display: swap;
}
`;
}
writeFileSync(join(folder, 'later.css'), rules);
for (const family of ['montserrat', 'roboto']) {
  const license = join(root, 'node_modules/@expo-google-fonts', family, 'LICENSE_FONT');
  copyFileSync(license, join(folder, `LICENSE-${family}.txt`));
}
