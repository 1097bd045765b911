/*
 * Turns a picture's path into SVG text. `findPicture` tries its sources in a fixed order: the
 * table of complete paths with the banners spread into it, then QR codes, products, and last the
 * icons and badges by name. The table holds functions, so only the requested picture is drawn. A
 * path that no source knows gives `undefined`.
 */
import { renderSVG } from 'uqr';
import { findProduct } from '../catalogue';
import { banners } from './banners';
import { badge, icon, icons } from './icons';
import { productPicture } from './products';

/**
 * One unit of `content` is one pixel, because the `viewBox` and the size use the same numbers.
 */
const frame = (content: string, width = 300, height = 300) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;

/** Leaves room for wider letters, since another font is used if the first one isn't installed. */
const logo = (name: string, colour: string, mark: string) => () =>
  frame(
    `<rect width="400" height="200" fill="#fff"/><g transform="translate(30 55)" fill="${colour}">${mark}</g>
<text x="140" y="114" fill="${colour}" font-family="Montserrat, Arial, sans-serif" font-weight="700" font-size="${Math.min(40, 380 / name.length)}">${name}</text>`,
    400,
    200,
  );

/**
 * The marks have no colour of their own and take the `fill` of the group around them. They are
 * about 90 wide: `logo` moves them 30 to the right, so they end near 120 and leave a gap before
 * the name at 140.
 */
const hills = '<path d="M0 80L32 26l22 32 14-20 22 42z"/><circle cx="68" cy="18" r="10"/>';
/**
 * The inner circle of radius 25 is a hole in the outer one of radius 45, which leaves a band 20
 * wide.
 */
const ring =
  '<path fill-rule="evenodd" d="M45 0a45 45 0 1 1 0 90 45 45 0 0 1 0-90zm0 20a25 25 0 1 0 0 50 25 25 0 0 0 0-50z"/>';
/**
 * Used both by `logo` and by 'longeva-logo', which is only 100 high, so a taller leaf could be cut
 * off there.
 */
const leaf = '<path d="M5 85C-5 30 35 0 90 2c0 58-36 88-72 74z"/>';

/** Pictures by their path on the image host, without the ending. */
const fixed: Record<string, () => string> = {
  ...banners,
  'logos/vale-sereno': logo('Vale Sereno', '#2f7d5b', hills),
  'logos/orbisant': logo('Orbisant', '#14506e', ring),
  'logos/campo-claro': logo('Campo Claro', '#4a8f2c', leaf),
  'logos/petvira': logo('Petvira', '#b8467f', ring),
  // Has no margins, unlike the other logos: the application shows it 20 high.
  'longeva-logo': () =>
    frame(
      `<g transform="translate(4 6)" fill="#3a4f9a">${leaf}</g>
<text x="104" y="68" fill="#3a4f9a" font-family="Montserrat, Arial, sans-serif" font-weight="700" font-size="52">Longeva</text>`,
      350,
      100,
    ),
  'icons/btn-saluclube': () => badge('paw', '#e0a01b'),
  'icons/manipulado': () => badge('mortar', '#b8467f'),
  'icons/pix': () =>
    frame(`<g transform="rotate(45 150 150)" fill="#32bcad"><rect x="60" y="60" width="84" height="84" rx="14"/><rect x="156" y="60" width="84" height="84" rx="14"/>
<rect x="60" y="156" width="84" height="84" rx="14"/><rect x="156" y="156" width="84" height="84" rx="14"/></g>`),
  'icons/img_sem_foto': () =>
    frame(`<rect width="300" height="300" fill="#f3f3f3"/><g fill="none" stroke="#b4bcc2" stroke-width="10" stroke-linejoin="round">
<path d="M70 105h40l14-24h52l14 24h40v110H70z"/><circle cx="150" cy="158" r="32"/></g>`),
  'icons/profile': () =>
    frame(`<rect width="300" height="300" fill="#dbe9f1"/><circle cx="150" cy="118" r="52" fill="#8fb4c9"/>
<path d="M50 300c0-70 42-110 100-110s100 40 100 110z" fill="#8fb4c9"/>`),
  'icons/pdf-image-digital-prescription': () =>
    frame(`<path d="M70 30h110l50 50v190H70z" fill="#fff" stroke="#b4bcc2" stroke-width="6"/><path d="M180 30v50h50" fill="none" stroke="#b4bcc2" stroke-width="6"/>
<rect x="95" y="120" width="110" height="10" fill="#c5ccd1"/><rect x="95" y="150" width="80" height="10" fill="#c5ccd1"/>
<rect x="95" y="200" width="110" height="44" rx="6" fill="#d23b3b"/><path d="M115 234v-24h10a7 7 0 0 1 0 14h-10M145 210v24h6a12 12 0 0 0 0-24zM175 234v-24h16M175 222h13" fill="none" stroke="#fff" stroke-width="5"/>`),
  'icons/receita-fotografada': () =>
    frame(`<rect width="300" height="300" fill="#8d7f6b"/><g transform="rotate(-4 150 150)"><rect x="60" y="25" width="180" height="250" fill="#fbfaf5"/>
<g fill="none" stroke="#4f5d75" stroke-width="5"><path d="M85 60h90M85 110q12-12 24 0t24 0 24 0 24 0M85 140q10-14 20 0t20 0 20 0M85 170q12-12 24 0t24 0 24 0M130 235q16-30 28-4t40-10"/></g></g>`),
  'popups/vacina': () =>
    frame(
      `<rect width="320" height="465" fill="#148ac3"/><circle cx="160" cy="170" r="95" fill="#fff" opacity=".2"/>
<g transform="translate(82 92) scale(6.5)">${icon('syringe').replace(/width="96" height="96"/, 'width="24" height="24"')}</g>
<g fill="#fff" font-family="Montserrat, Arial, sans-serif" font-weight="700" text-anchor="middle"><text x="160" y="330" font-size="30">Vacina da gripe</text>
<text x="160" y="372" font-size="17">Agende em casa ou na clínica</text></g>`,
      320,
      465,
    ),
};

/** Returns the drawing for a path such as "icons/pill" or "products/1001"; after "qr-codes/" any text can follow. */
export function findPicture(path: string): string | undefined {
  // Complete paths go first: 'icons/pix' is found here, while the name 'pix' alone isn't in
  // `icons` and would give `undefined` below.
  if (fixed[path]) return fixed[path]();
  // A path without a slash, such as 'pill', leaves `name` undefined, which matches no icon.
  const [folder, name] = path.split('/');
  if (folder === 'qr-codes') return renderSVG(name);
  // If no product is found, the path goes on to the icon check rather than failing here.
  const product = folder === 'products' ? findProduct(name) : undefined;
  if (product) return productPicture(product);
  // Without this check, an unknown name would return an SVG with a broken path instead of
  // `undefined`.
  if (!icons.includes(name)) return undefined;
  // Any folder other than 'badges' gives the bare white icon.
  return folder === 'badges' ? badge(name, '#148ac3') : icon(name);
}
