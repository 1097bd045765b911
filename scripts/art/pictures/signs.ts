import { appTheme } from '../../../src/components/theme/appTheme';
import { bars } from '../bars';
import * as c from '../palette';
import * as people from '../people';
import { box, dot, line, oval, path, put } from '../shapes';
import { text } from '../text';
import * as t from '../things';
import { type Picture, sign } from './picture';

/** Things that stand on a map, in a page's header, in a list or on a button. */
export const signs: Record<string, Picture> = {
  // Maps
  'marker.png': {
    size: [48, 48],
    canvas: [100, 100],
    drawing: [
      oval(50, 95, 14, 4, c.ink, { opacity: 0.25 }),
      put(t.pin(c.blue, c.ink, [dot(0, -10, 14, c.white), put(t.cross(18, c.teal), 0, -10)]), 50, 45),
    ],
  },
  'locationPin.png': {
    size: [70, 70],
    canvas: [100, 100],
    drawing: [
      oval(50, 92, 24, 6, c.sky, { opacity: 0.6 }),
      put(
        t.pin(c.coral, c.red, [dot(0, -10, 18, c.white), put([path(t.heartOutline, c.coral)], 0, -8, 0.3)]),
        50,
        44,
      ),
    ],
    on: appTheme.longevaColor,
  },

  // Headers of pages, 32 by 32
  'pharmacy.png': sign(32, [put(t.shop(), 0, 8, 0.8)]),
  'placas.png': sign(32, [
    line('M0 -40 V46', c.ink, 7),
    path('M-30 -36 H26 L40 -23 L26 -10 H-30 Q-34 -10 -34 -14 V-32 Q-34 -36 -30 -36 Z', c.teal),
    path('M30 -2 H-26 L-40 11 L-26 24 H30 Q34 24 34 20 V2 Q34 -2 30 -2 Z', c.blue),
    line('M-20 -23 H16 M20 11 H-16', c.white, 5),
  ]),
  'gift.png': sign(32, [
    line('M0 -20 C-30 -52 -40 -18 0 -20 C40 -18 30 -52 0 -20', c.coral, 7),
    box(-36, -4, 72, 48, 5, c.teal),
    box(-42, -20, 84, 20, 5, c.deepTeal),
    box(-8, -20, 16, 64, 0, c.coral),
  ]),
  'genericos.png': sign(30, [
    box(-40, -34, 80, 68, 8, c.white, { stroke: c.blue, width: 6 }),
    box(-40, -14, 80, 38, 0, c.amber),
    text('G', 0, 17, 35, c.blue, { centred: true }),
  ]),
  'industry.png': sign(30, [
    box(-36, -42, 14, 50, 2, c.ink),
    path('M-44 40 V0 L-18 -16 V0 L8 -16 V0 L34 -16 H40 Q44 -16 44 -12 V40 Z', c.blue),
    [-30, -6, 18].map(x => box(x, 12, 14, 16, 2, c.white)),
  ]),
  'bank_slip.png': sign(70, [
    path('M-40 -36 H40 V40 L30 33 L20 40 L10 33 L0 40 L-10 33 L-20 40 L-30 33 L-40 40 Z', c.white, {
      stroke: c.sky,
      width: 4,
    }),
    box(-40, -36, 80, 16, 0, c.blue),
    bars(-30, -10, 30, 2.4, c.ink),
  ]),
  'bolt.png': sign(25, t.bolt(c.amber, c.orange)),

  // Things that may stand in a list or on a button
  'card.png': sign(48, [
    box(-44, -30, 88, 60, 8, c.blue),
    box(-44, -16, 88, 12, 0, c.ink),
    box(-34, 8, 24, 9, 3, c.sun),
  ]),
  'creditCard.png': sign(48, [
    put([box(-42, -28, 84, 56, 8, c.teal)], 4, -8, 0.92, -10),
    box(-44, -22, 84, 56, 8, c.blue),
    box(-44, -8, 84, 11, 0, c.ink),
    box(-34, 14, 24, 9, 3, c.sun),
  ]),
  'newCard.png': sign(48, [
    box(-46, -34, 84, 58, 8, c.blue),
    box(-46, -20, 84, 12, 0, c.ink),
    put(t.badge(c.teal, 'plus'), 28, 24),
  ]),
  'cesta.png': sign(48, [
    line('M-20 -10 L-8 -38 M20 -10 L8 -38', c.ink, 6),
    path('M-38 -4 H38 L30 36 Q29 40 25 40 H-25 Q-29 40 -30 36 Z', c.teal),
    box(-46, -14, 92, 13, 6, c.deepTeal),
    line('M-16 9 V29 M0 9 V29 M16 9 V29', c.white, 5),
  ]),
  'clock.png': sign(48, t.clock(c.blue)),
  'coins.png': sign(48, [put(t.coin(), -16, 14, 1.15), put(t.coin(), 18, -12, 1.15)]),
  'price.png': sign(48, [
    put(
      [
        path('M-40 -22 H16 L42 0 L16 22 H-40 Q-46 22 -46 16 V-16 Q-46 -22 -40 -22 Z', c.teal),
        dot(20, 0, 6, c.white),
        text('R$', -17, 9, 24, c.white, { centred: true }),
      ],
      0,
      0,
      1,
      -30,
    ),
  ]),
  'bikeDelivery.png': sign(64, [
    line('M-26 28 L-10 0 H16 L2 28 Z M-26 28 H2 M26 28 L13 -20 H22 M2 28 L-14 -8 M-12 -4 H-42', c.ink, 5.5),
    line('M-18 -10 H-6', c.ink, 8),
    box(-48, -40, 30, 30, 5, c.teal),
    put(t.cross(16, c.white), -33, -25),
    [-26, 26].map(x => [dot(x, 28, 14, c.white, { stroke: c.blue, width: 6 }), dot(x, 28, 3, c.ink)]),
  ]),
  'Group.png': sign(48, [put(people.father(), -20, -6, 0.66), put(people.mother(), 20, -2, 0.66)]),
  'pdf-image.png': sign(64, [
    t.sheet(66, 88),
    box(-42, 2, 62, 26, 5, c.red),
    text('PDF', -11, 22, 20, c.white, { centred: true }),
    t.writing(-20, -24, 30, 2),
  ]),
  'shopping_cart.png': sign(48, t.trolley(c.teal)),
};
