/*
 * Builds the banner pictures as SVG text, keyed by their path. Each entry in `bannerTable` gives
 * the words, icon and colours, and `banner` lays them out. The export wraps each entry in a
 * function, so a banner is drawn only when it is asked for.
 */
import { strokes } from './icons';

/**
 * Each item of `title` is one line of text, 58 apart and centred around 179: two lines sit at 150
 * and 208, three at 121, 179 and 237. The `icon` must be a key of `strokes`; the type is a plain
 * string, so the compiler won't catch a wrong one.
 */
type Banner = { title: string[]; icon: string; from: string; to: string };

const bannerTable: Record<string, Banner> = {
  'banners/exames': { title: ['Exames', 'sem sair de casa'], icon: 'flask', from: '#2695e2', to: '#18ccb6' },
  'banners/cupons': {
    title: ['Você tem cupons', 'para usar hoje'],
    icon: 'tag',
    from: '#d1662a',
    to: '#febe00',
  },
  'banners/indique': {
    title: ['Indique amigos', 'e ganhe', 'descontos'],
    icon: 'gift',
    from: '#002984',
    to: '#148ac3',
  },
  // The application writes the partner's name over the foot of this banner.
  'banners/petvira': { title: [], icon: 'paw', from: '#b8467f', to: '#e0a01b' },
  // The application writes the smallest purchase under this title.
  'bnr/entrega-gratis-dinamica-2': {
    title: ['Entrega grátis'],
    icon: 'cart',
    from: '#02a08a',
    to: '#18ccb6',
  },
};

/** Drawn at 744 by 364: the application shows banners 186 wide to 91 high. */
const banner = ({ title, icon, from, to }: Banner) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 744 364" width="744" height="364">
<defs><linearGradient id="g"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
<rect width="744" height="364" fill="url(#g)"/><circle cx="140" cy="182" r="104" fill="#fff" opacity=".18"/>
<g transform="translate(68 110) scale(6)" fill="none" stroke="#fff" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><path d="${strokes[icon]}"/></g>
${title.map((line, index) => `<text x="282" y="${208 - title.length * 29 + index * 58}" fill="#fff" font-family="Montserrat, Arial, sans-serif" font-weight="700" font-size="46">${line}</text>`).join('')}
</svg>`;

export const banners = Object.fromEntries(
  Object.entries(bannerTable).map(([path, content]) => [path, () => banner(content)]),
);
