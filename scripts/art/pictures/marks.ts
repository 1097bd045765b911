import { appTheme } from '../../../src/components/theme/appTheme';
import { lettering, mark, silhouette } from '../logo';
import * as c from '../palette';
import { box, dot, path, put } from '../shapes';
import { text } from '../text';
import * as t from '../things';
import { type Picture, scene, sign } from './picture';

/** The brand's marks, and those of other companies in our own drawing. */
export const marks: Record<string, Picture> = {
  // The brand's marks
  'saluvia.png': { size: [38, 38], canvas: [96, 96], drawing: [put(mark(), 48, 48)] },
  'saluviaWhite.png': {
    size: [38, 38],
    canvas: [96, 96],
    drawing: [put(mark(c.white, c.blue), 48, 48)],
    on: c.blue,
  },
  'logo-h.png': {
    size: [140, 30],
    canvas: [280, 60],
    drawing: lettering({ mark: c.brandFill, sign: c.white, name: c.ink }),
  },
  'logo-horizontal.png': {
    size: [140, 30],
    canvas: [280, 60],
    drawing: lettering({ mark: c.white, sign: c.blue, name: c.white }),
    on: c.blue,
  },
  'saluviaWhiteHorizontal.png': {
    size: [140, 30],
    canvas: [280, 60],
    drawing: lettering({ mark: c.white, sign: c.deepTeal, name: c.white }),
    on: c.deepTeal,
  },
  'logo-c.png': {
    size: [120, 120],
    canvas: [200, 200],
    drawing: [
      put(mark(), 100, 74, 1.25),
      text('saluvia', 100, 180, 44, c.ink, { centred: true, spacing: -0.02 }),
    ],
  },
  'logao.png': {
    size: [240, 52],
    canvas: [280, 60],
    drawing: lettering({ mark: c.brandFill, sign: c.white, name: c.ink }),
  },

  'app/icon.png': {
    size: [1024, 1024],
    canvas: [100, 100],
    drawing: [box(0, 0, 100, 100, 0, c.brandFill), put(mark(c.white, c.blue), 50, 50, 0.66)],
    single: true,
  },
  'app/adaptive-icon.png': {
    size: [1024, 1024],
    canvas: [100, 100],
    drawing: [put(mark(c.white, c.blue), 50, 50, 0.46)],
    on: c.blue,
    single: true,
  },
  'app/notice.png': {
    size: [96, 96],
    canvas: [96, 96],
    drawing: [put(silhouette, 48, 48)],
    on: c.blue,
    single: true,
  },
  'app/splash.png': {
    size: [600, 600],
    canvas: [200, 200],
    drawing: [
      put(mark(), 100, 74, 1.25),
      text('saluvia', 100, 180, 44, c.ink, { centred: true, spacing: -0.02 }),
    ],
    single: true,
  },
  'app/favicon.png': { size: [96, 96], canvas: [96, 96], drawing: [put(mark(), 48, 48)], single: true },

  // Other companies' marks, in our own drawing
  'cards/mastercard.png': {
    size: [36, 24],
    canvas: [72, 48],
    drawing: [
      box(1, 1, 70, 46, 7, c.white, { stroke: c.paleGrey, width: 2 }),
      dot(28, 24, 14, c.red),
      dot(44, 24, 14, c.amber),
      path('M36 12.500 A14 14 0 0 1 36 35.500 A14 14 0 0 1 36 12.500 Z', c.orange),
    ],
  },
  'cards/visa.png': {
    size: [36, 24],
    canvas: [72, 48],
    drawing: [
      box(1, 1, 70, 46, 7, c.white, { stroke: c.paleGrey, width: 2 }),
      text('VISA', 35, 32, 22, appTheme.purple, { centred: true, face: 'boldItalic' }),
    ],
  },
  'whatsapp.png': sign(100, [
    path('M0 -44 A44 44 0 1 1 -21 38.500 L-42 44 L-36 24 A44 44 0 0 1 0 -44 Z', c.whatsapp),
    path(
      'M-19 -22 C-15 -27 -10 -27 -8 -22 L-5 -14 C-4 -11 -9 -8 -9 -6 C-6 1 0 7 7 10 C9 10 12 4 15 5 L23 9 C27 11 26 16 22 20 C12 29 -8 18 -17 6 C-25 -5 -26 -14 -19 -22 Z',
      c.white,
    ),
  ]),
  'pix.png': sign(24, t.pixSign(c.pix, c.white)),
  'pix_big.png': sign(50, t.pixSign(c.pix, c.white)),
  'pix-big.png': scene(
    160,
    [
      put(
        t.mobile([
          dot(0, -12, 60, c.mint),
          put(t.pixSign(c.pix, c.mint), 0, -14, 0.55),
          box(-22, 30, 44, 12, 6, c.pix),
        ]),
        100,
        100,
      ),
      put(t.badge(c.green, 'check'), 140, 148),
    ],
    c.mint,
  ),
  'powered_by_google.png': {
    size: [100, 25],
    canvas: [200, 50],
    drawing: [
      text('powered by', 4, 32, 17, c.darkGrey, { face: 'medium' }),
      text('G', 107, 34, 26, '#4285f4', { face: 'semibold' }),
      text('o', 126, 34, 26, c.red, { face: 'semibold' }),
      text('o', 142, 34, 26, c.amber, { face: 'semibold' }),
      text('g', 158, 34, 26, '#4285f4', { face: 'semibold' }),
      text('l', 175, 34, 26, c.green, { face: 'semibold' }),
      text('e', 181, 34, 26, c.red, { face: 'semibold' }),
    ],
  },
};
