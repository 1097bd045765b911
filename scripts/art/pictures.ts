/*
 * Holds the table of the application's still pictures: under each file name, the size at which it
 * is shown, the canvas and the drawing. `scene`, `sign` and `icon` give an entry one of three
 * square canvases: 200 units with a pale disc drawn first, 100 units with the origin moved to the
 * middle, or 24 units with the drawing left as it is. The other entries write out their own. The
 * table is filled while the module loads, so the `const` helpers it calls have to stand above it.
 */
import { appTheme } from '../../src/components/theme/appTheme';
import { lettering, mark } from './logo';
import * as c from './palette';
import { box, type Drawing, dot, line, oval, path, put, within } from './shapes';
import { text } from './text';
import * as t from './things';

/**
 * `size` and `canvas` together set the scale, and widths, radii and text sizes in a drawing count
 * in canvas units. `chemical.png` is shown at 80 from a canvas of 200, a scale of 0.4, so its
 * percent sign of 23 units comes out at about 9; in `ok.png`, 200 from 200, a unit keeps its full
 * size. The two pairs keep the same proportions, give or take rounding: `logao.png` has 240 by 52
 * for a canvas of 280 by 60, where 51.4 would be exact.
 */
export type Picture = {
  /** Size in layout units at which the picture is shown, the largest where there are several. */
  size: [number, number];
  /** The drawing's own units: its canvas starts at 0, 0. */
  canvas: [number, number];
  /**
   * Painted from first to last, so a ground comes first and a badge last. The entries ending in
   * jpg start with a box as large as their canvas, because JPEG has no transparency; a new one
   * needs the same. `app/icon.png` fills its canvas too, with the brand gradient, while
   * `app/adaptive-icon.png` has the mark alone and only names its blue surface in `on`.
   */
  drawing: Drawing;
  /** The colour of the surface it stands on, where that isn't white (for looking at it only). */
  on?: string;
  /** One file of exactly this size, for what the system shows outside the application. */
  single?: true;
};

/** A larger picture on its pale disc, in a canvas of 200 by 200. */
const scene = (size: number, drawing: Drawing, disc = c.ice): Picture => ({
  size: [size, size],
  canvas: [200, 200],
  drawing: [t.backdrop(disc), drawing],
});
/** One thing without a ground, drawn around the middle of a canvas of 100 by 100. */
const sign = (size: number, drawing: Drawing, on?: string): Picture => ({
  size: [size, size],
  canvas: [100, 100],
  drawing: [put(drawing, 50, 50)],
  on,
});
/** A small icon of lines, in a canvas of 24 by 24. */
const icon = (size: number, drawing: Drawing, on?: string): Picture => ({
  size: [size, size],
  canvas: [24, 24],
  drawing,
  on,
});
/**
 * The defaults suit the canvas of 24: shown at 24, the line is 2 layout units wide, and in
 * `trash.png`, shown at 20, about 1.7. The plus and minus are shown at 15 and pass a width of 4,
 * which gives 2.5. To pass a width, the colour has to be passed too. Outlined dots, as in
 * `infoIcon.png`, `locationIcon.png` and the account menu, repeat blue and 2 by hand, so a change
 * of these defaults has to be made there as well.
 */
const lines = (data: string, colour = c.blue, width = 2) => line(data, colour, width);

/**
 * Bars and gaps take turns in a fixed row of widths; the caller sets only the place, height, scale
 * and colour. The widths add up to 24, so the whole is 24 times `unit` wide. With 0.84,
 * `barCode.png` gets 20.16, from 1.5 to 21.66 in its canvas of 24. With 2.4, the bank slip gets
 * 57.6, from -30 to 27.6 on paper that runs from -40 to 40. Work this out again before changing a
 * start or a unit, since nothing here keeps the bars inside their ground.
 */
const bars = (x: number, y: number, height: number, unit: number, colour: string): Drawing => {
  // The left edge of the next bar or gap, in the drawing's units. The callback below changes it,
  // so the result rests on the widths being visited in order, as `flatMap` does. It starts anew
  // with each call.
  let left = x;
  // Even positions are bars and odd ones gaps, so these thirteen widths give seven bars and six
  // gaps, with a bar at both ends. Keep the count odd, or the last width adds nothing but blank
  // space. `flatMap` joins the small lists that the callback returns, so an empty one leaves no
  // trace in the drawing.
  return [3, 1, 2, 1, 1, 3, 1, 2, 3, 1, 1, 2, 3].flatMap((width, i) => {
    // Index 0 has no remainder and is a bar; index 1 has one and gives no shape. On the bank slip
    // the first bar stands at -30 and is 3 * 2.4 = 7.2 wide; after a gap of 2.4 the next one
    // starts at -20.4 and is 4.8 wide.
    const bar = i % 2 ? [] : [box(left, y, width * unit, height, 0, colour)];
    // Runs for gaps as well as bars, since a gap is nothing but this step without a box. It has to
    // come after the box is made: the other way round, each bar would stand its own width too far
    // to the right.
    left += width * unit;
    return bar;
  });
};

/**
 * Handle, basket and rim in one stroke. The wheels are filled, so they can't be part of it:
 * `outline_shopping_cart.png` adds them as two dots at y 19.7, below the basket's floor at 15.5,
 * and they have to be moved by hand if the basket moves. The last step goes back to x 6, while the
 * slanted side passes x 5.7 at that height; the stroke, 2 wide, closes the difference.
 */
const trolleyLines = 'M2 3.500 H5 L7.500 15.500 H18.500 L21 7 H6';
/**
 * The lens is a circle of radius 6.5 around 10.5, 10.5, made of two half arcs, because in SVG a
 * single arc that ends where it starts draws nothing. The handle starts at 15.5, 15.5, about 7.1
 * from the middle and so just outside the circle. Both magnifiers use a stroke of 2.6, which
 * widens the ring to 7.8 and covers the join; keep that in mind when making the stroke thinner.
 */
const glassLines =
  'M10.500 4 A6.500 6.500 0 1 0 10.500 17 A6.500 6.500 0 1 0 10.500 4 M15.500 15.500 L20.500 20.500';
/**
 * Three separate strokes: the closed outline, the stripe at 9.5 and a short line at 15. Each
 * corner is a quadratic curve whose handle is the sharp corner itself, such as 22, 5 at the top
 * right, and it begins 2.5 before that point. The outline runs from 2 to 22, so the usual stroke
 * of 2 ends one unit from the sides of the canvas; one wider than 4 would run over them.
 */
const cardLines =
  'M4.500 5 H19.500 Q22 5 22 7.500 V16.500 Q22 19 19.500 19 H4.500 Q2 19 2 16.500 V7.500 Q2 5 4.500 5 Z M2 9.500 H22 M6 15 H10';

/**
 * She appears in `pessoas.png`, `intro_dependents.png`, `indication.jpg` and `Group.png`, so a
 * change of hair or shirt here alters all four. `mother` in people.ts has the same look, with the
 * tan skin left to the default, and needs the same change to stay alike.
 */
const mother = () => t.person({ skin: c.skins.tan, hair: c.hairs.brown, cut: 'long', shirt: c.teal });
/**
 * Besides the four pictures that he shares with `mother`, he is in `welcome/add-user.png`. His
 * hair colour isn't given, so `person` decides it. In `indication.jpg` he stands at x 228 and she
 * at 72, both 78 from the middle of a canvas 300 wide; move the two together, or the present
 * between them is no longer centred.
 */
const father = () => t.person({ skin: c.skins.dark, cut: 'short', shirt: c.blue });
/**
 * Nothing here makes the figure small: its size comes from the place that uses it. `pessoas.png`
 * has it at 0.9 beside adults at 1.05, `intro_dependents.png` at 1.1 beside adults at 1.45 and
 * 1.65. In both it follows the adults in the list and so stands in front of them; earlier in the
 * list, they would cover it where they overlap. The cut named `child` belongs to the other child
 * in `intro_dependents.png`, not to this one.
 */
const child = () => t.person({ skin: c.skins.tan, cut: 'curly', shirt: c.sun });
/**
 * Only `intro_dependents.png` has him. He stands at x 84 and `mother` at 306, both 111 from the
 * middle of a canvas 390 wide, with the same height and scale. `father` is drawn after these two
 * and so stands in front of them.
 */
const grandfather = () => t.person({ skin: c.skins.light, hair: c.hairs.grey, cut: 'thin', shirt: c.sky });

/**
 * Cuts the parts to a circle of radius 88 around 100, 100, the middle of the canvas of a `scene`,
 * so it suits only that canvas. The parts aren't moved. In `worker.png` the left line ends at 84,
 * 190, but the circle's edge there is at about 186.5, so the end is cut off along the curve. Parts
 * given in one call share the circle and cover each other in their order, like the people in
 * `pessoas.png`. Badges and bubbles are put on outside the call, so this circle doesn't trim them.
 */
const clipped = (...parts: Drawing) => within(dot(100, 100, 88), parts);

/**
 * A key can be any string, so the compiler doesn't notice a misspelt one, and some differ by
 * little: `pix_big.png` is the sign of `pix.png` at 50, but `pix-big.png` is a scene with a phone.
 * Some entries write out the same drawing and have to be changed together, as `logo-c.png` with
 * `app/splash.png` and `logo-h.png` with `logao.png`. A drawing with `brandFill` can't simply be
 * reused in an animation: it is a name, and `colour` in lottie.ts throws on anything but a hex
 * colour.
 */
export const pictures: Record<string, Picture> = {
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

  // Outside marks, as signs of our own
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

  // Dialogs and messages
  'welcome/add-user.png': scene(180, [
    clipped(put(father(), 100, 96, 1.35)),
    put(t.badge(c.teal, 'plus'), 154, 142, 1.15),
  ]),
  'assistance.png': scene(180, [
    clipped(put(t.person({ skin: c.skins.dark, cut: 'bun', shirt: c.teal, headset: true }), 88, 104, 1.35)),
    put(
      t.bubble(c.blue, [dot(-16, -4, 5, c.white), dot(0, -4, 5, c.white), dot(16, -4, 5, c.white)]),
      152,
      52,
      0.85,
    ),
  ]),
  'attention.png': sign(100, [
    path('M0 -36 L42 36 H-42 Z', c.sun, { stroke: c.sun, width: 14 }),
    within(
      box(0, -50, 60, 100, 0),
      path('M0 -36 L42 36 H-42 Z', c.amber, { stroke: c.amber, width: 14, opacity: 0.55 }),
    ),
    line('M0 -14 V12', c.ink, 8),
    dot(0, 27, 5, c.ink),
  ]),
  'warning.png': scene(
    140,
    [
      put(t.medicineBottle(c.coral), 90, 104, 1.15),
      put(
        [
          path('M0 -17 L19 15 H-19 Z', c.white, { stroke: c.white, width: 13 }),
          path('M0 -17 L19 15 H-19 Z', c.sun, { stroke: c.sun, width: 7 }),
          line('M0 -8 V3', c.ink, 4.5),
          dot(0, 11, 2.8, c.ink),
        ],
        140,
        136,
        1.25,
      ),
    ],
    c.rose,
  ),
  'changeEmail.png': scene(130, [
    put(
      [
        box(-38, -60, 76, 70, 6, c.white, { stroke: c.sky, width: 3 }),
        text('1 2 3', 0, -26, 22, c.blue, { centred: true }),
        line('M-24 -16 h48', c.pencil, 4),
      ],
      100,
      92,
    ),
    put(
      [
        path('M-56 -30 L0 12 L56 -30 V34 Q56 42 48 42 H-48 Q-56 42 -56 34 Z', c.blue),
        path('M-54 40 L-8 2 Q0 -4 8 2 L54 40 Q52 42 48 42 H-48 Q-52 42 -54 40 Z', c.sky),
      ],
      100,
      112,
    ),
    put(t.badge(c.teal, 'check'), 152, 150),
  ]),
  'welcome/enterprise.png': scene(180, [
    box(40, 92, 44, 72, 4, c.sky),
    line('M52 108 h20 M52 122 h20 M52 136 h20', c.white, 6),
    box(72, 42, 62, 122, 5, c.blue),
    path('M103 42 H129 Q134 42 134 47 V164 H103 Z', c.ink, { opacity: 0.16 }),
    [0, 1, 2, 3].map(row =>
      [0, 1, 2].map(col => box(82 + col * 16, 56 + row * 20, 10, 11, 2, (row + col) % 3 ? c.white : c.sun)),
    ),
    box(94, 140, 18, 24, 3, c.ink),
    dot(150, 130, 15, c.teal),
    dot(142, 142, 11, c.teal),
    line('M150 130 V164', c.ink, 4),
    line('M28 164 H172', c.ink, 5),
  ]),
  'worker.png': scene(130, [
    clipped(put(t.person({ skin: c.skins.tan, cut: 'helmet', shirt: c.orange }), 100, 102, 1.45)),
    clipped(line('M74 150 L84 190 M126 150 L116 190', c.sun, 9)),
  ]),
  'confused.png': scene(130, [
    clipped(
      put(
        t.person({ skin: c.skins.light, hair: c.hairs.brown, cut: 'short', shirt: c.teal, face: 'puzzled' }),
        96,
        110,
        1.4,
      ),
    ),
    put([text('?', 0, 0, 54, c.blue, { centred: true })], 150, 66, 1, 14),
    put([text('?', 0, 0, 36, c.orange, { centred: true })], 44, 62, 1, -16),
  ]),
  'updateVersion.png': scene(180, [
    put(
      t.mobile([
        box(-40, -70, 80, 140, 0, c.mint),
        put(mark(), 0, -22, 0.38),
        box(-22, 14, 44, 8, 4, c.white),
        box(-22, 14, 30, 8, 4, c.teal),
      ]),
      94,
      100,
    ),
    put(
      [
        dot(0, 0, 27, c.white),
        dot(0, 0, 23, c.blue),
        line('M0 -11 V9 M-8.500 1.500 L0 10 L8.500 1.500', c.white, 5),
      ],
      140,
      136,
    ),
  ]),
  'padlock.png': scene(150, [put(t.padlock(false), 100, 98, 1.15), put(t.badge(c.coral, 'cross'), 148, 152)]),
  'unlocked.png': scene(
    150,
    [put(t.padlock(true), 100, 98, 1.15), put(t.badge(c.green, 'check'), 148, 152)],
    c.mint,
  ),
  'opinion1.png': scene(110, [
    put(
      t.bubble(
        c.white,
        [-22, 0, 22].map((x, i) => put(t.star(8, c.amber), x, i === 1 ? -5 : -3, i === 1 ? 1.15 : 1)),
        c.sky,
      ),
      94,
      82,
      1.55,
    ),
    put([path(t.heartOutline, c.coral)], 146, 146, 0.62),
  ]),
  'phone.png': scene(110, [
    put(
      t.mobile([
        box(-40, -70, 80, 140, 0, c.mint),
        put(t.person({ skin: c.skins.tan, cut: 'bun', shirt: c.teal, headset: true }), 0, -18, 0.62),
        box(-34, 24, 68, 40, 0, c.white),
        dot(-14, 39, 8, c.coral),
        dot(14, 39, 8, c.green),
      ]),
      100,
      100,
    ),
    line(
      'M46 78 Q38 100 46 122 M32 70 Q20 100 32 130 M154 78 Q162 100 154 122 M168 70 Q180 100 168 130',
      c.blue,
      5,
    ),
  ]),
  'clockVitacoop.png': scene(
    140,
    [
      put(t.clock(appTheme.greenVitacoop, [300, 0]), 94, 94, 1.35),
      put(
        [
          dot(0, 0, 24, c.white),
          dot(0, 0, 20, c.ink),
          line('M-10 0 H5 M0 -6 L6.500 0 L0 6 M11 -9 V9', c.white, 3.5),
        ],
        148,
        146,
      ),
    ],
    c.mint,
  ),
  'chemical.png': scene(80, [
    put(t.flask(c.teal), 100, 98, 1.25),
    put(
      [dot(0, 0, 24, c.white), dot(0, 0, 20, c.amber), text('%', 0, 8, 23, c.white, { centred: true })],
      146,
      142,
    ),
  ]),
  'chronometer.png': scene(150, [
    box(90, 22, 20, 16, 3, c.ink),
    line('M84 22 H116', c.ink, 8),
    line('M146 54 L154 46', c.ink, 9),
    put(t.clock(c.blue, [0, 90]), 100, 102, 1.4),
    put([path('M0 0 V-25 A25 25 0 0 1 25 0 Z', c.teal, { opacity: 0.35 })], 100, 102, 1.3),
    put(
      [
        box(-25, -22, 50, 46, 7, c.white),
        put(t.calendar([line('M-20 14 L-6 28 L22 0', c.teal, 11)]), 0, 0, 0.46),
      ],
      150,
      150,
    ),
  ]),
  'schedule_purchase.png': scene(180, [
    put(
      t.calendar([
        [-26, 0, 26].map(x =>
          [0, 20].map(y => box(x - 7, y - 7, 14, 14, 3, x === 0 && y === 0 ? c.teal : c.ice)),
        ),
      ]),
      88,
      92,
      1.12,
    ),
    put(t.bag(), 140, 134, 0.72),
  ]),
  'newMedicine.png': scene(180, [
    put(t.medicineBottle(), 84, 102, 1.2),
    put(t.clock(c.blue), 142, 76, 0.62),
    put(t.capsule(c.coral, c.white), 140, 148, 1.05, -28),
  ]),
  'star-favorite.png': sign(120, [put(t.star(36, c.sun, c.amber), 0, 3)]),
  'star.png': sign(120, [put(t.star(36, c.white, c.amber), 0, 3)]),
  'ok.png': scene(
    200,
    [
      line('M60 42 L52 26 M100 32 V14 M140 42 L148 26', c.amber, 6),
      dot(100, 106, 56, c.teal),
      path('M100 50 A56 56 0 0 1 100 162 Z', c.deepTeal),
      line('M74 108 L93 127 L128 88', c.white, 13),
      put(t.capsule(c.blue, c.sky), 40, 142, 0.7, -35),
      put(t.tablet(c.sun, c.orange), 162, 134, 0.8),
    ],
    c.mint,
  ),
  'online_pharmacy.png': scene(180, [
    put(t.mobile([box(-40, -70, 80, 140, 0, c.ice), box(-24, 30, 48, 12, 6, c.teal)]), 100, 100, 1.08),
    put(t.shop(), 100, 88, 0.88),
    put(t.capsule(c.coral, c.white), 152, 156, 0.9, -30),
  ]),
  'welcomeLocation.png': scene(180, [
    path('M36 96 L78 82 L122 98 L164 82 V146 L122 162 L78 146 L36 160 Z', c.white, {
      stroke: c.sky,
      width: 3,
    }),
    path('M78 82 L122 98 V162 L78 146 Z', c.mint),
    line('M50 134 Q70 112 92 130 T150 114', c.blue, 5, { dash: [1, 11] }),
    put(t.pin(c.coral, c.red), 104, 78, 1.1),
  ]),
  'no_internet.png': scene(180, [
    path('M64 138 A30 30 0 0 1 62 80 A42 42 0 0 1 142 78 A30 30 0 0 1 140 138 Z', c.white, {
      stroke: c.sky,
      width: 4,
    }),
    line('M72 100 Q100 76 128 100 M84 113 Q100 99 116 113', c.blue, 7),
    dot(100, 125, 5.5, c.blue),
    line('M62 146 L142 66', c.coral, 8),
  ]),

  // Family and friends
  'pessoas.png': scene(130, [
    clipped(put(father(), 66, 90, 1.05), put(mother(), 134, 92, 1.05), put(child(), 100, 134, 0.9)),
  ]),
  'intro_dependents.png': {
    size: [390, 240],
    canvas: [390, 240],
    drawing: [
      path('M0 190 Q90 20 200 40 T390 120 V240 H0 Z', c.ice),
      put([path(t.heartOutline, c.coral)], 196, 40, 0.62),
      line('M150 52 Q172 30 178 42 M242 52 Q220 30 214 42', c.sky, 3.5, { dash: [1, 8] }),
      put(t.cross(22, c.teal), 46, 86),
      put(t.cross(16, c.sky), 348, 76),
      dot(322, 44, 5, c.sun),
      dot(80, 50, 5, c.sun),
      put(grandfather(), 84, 142, 1.45),
      put(mother(), 306, 142, 1.45),
      put(father(), 194, 128, 1.65),
      put(child(), 138, 186, 1.1),
      put(t.person({ skin: c.skins.dark, cut: 'child', shirt: c.coral }), 252, 188, 1.1),
    ],
  },
  'indication.jpg': {
    size: [270, 180],
    canvas: [300, 200],
    drawing: [
      box(0, 0, 300, 200, 0, c.white),
      oval(150, 116, 140, 84, c.ice),
      within(box(0, 0, 300, 184, 0), put(mother(), 72, 108, 1.25), put(father(), 228, 108, 1.25)),
      line('M110 60 Q150 20 190 60 M180 58 L191 61 L194 50', c.blue, 5),
      put(
        [
          box(-26, -12, 52, 40, 4, c.sun),
          box(-31, -22, 62, 15, 4, c.amber),
          box(-6, -22, 12, 50, 0, c.coral),
          line('M0 -22 C-26 -50 -28 -18 0 -22 C26 -50 28 -18 0 -22', c.coral, 5.5),
        ],
        150,
        124,
        1.15,
      ),
    ],
  },
  'compounded_medication.jpg': {
    size: [300, 300],
    canvas: [300, 300],
    drawing: [
      box(0, 0, 300, 300, 0, c.ice),
      dot(150, 150, 118, c.white, { opacity: 0.65 }),
      box(0, 226, 300, 74, 0, c.mint),
      line('M0 226 H300', c.teal, 3, { opacity: 0.4 }),
      put(t.sheet(82, 112), 84, 150, 1, -6),
      put([put(t.cross(18, c.teal), -24, -38), t.writing(-28, -14, 54, 4)], 84, 150, 1, -6),
      put(t.medicineBottle(c.orange), 236, 176, 1.05),
      put(t.mortar(), 154, 186, 1.2),
      put(t.capsule(c.coral, c.white), 66, 252, 0.9, -18),
      put(t.capsule(c.blue, c.sky), 232, 258, 0.9, 14),
      put(t.tablet(c.sun, c.orange), 122, 264, 0.85),
    ],
  },
  'rgModel.jpg': {
    size: [300, 150],
    canvas: [300, 150],
    drawing: [
      box(0, 0, 300, 150, 0, c.white),
      [6, 152].map(x => box(x, 8, 142, 134, 6, '#dcead9', { stroke: '#8fb58a', width: 2 })),
      text('REPÚBLICA FEDERATIVA DO BRASIL', 77, 22, 5.6, c.darkGrey, { centred: true }),
      box(47, 32, 60, 72, 3, c.white, { stroke: c.grey, width: 1.5 }),
      within(
        box(48, 33, 58, 70, 2),
        put(t.person({ skin: c.skins.tan, hair: c.hairs.brown, cut: 'long', shirt: c.blue }), 77, 66, 0.78),
      ),
      line('M30 124 C40 112 44 132 54 120 S70 128 80 118 S98 126 120 120', c.ink, 1.8),
      text('CARTEIRA DE IDENTIDADE', 77, 137, 5.6, c.darkGrey, { centred: true }),
      ['REGISTRO GERAL', 'NOME', 'FILIAÇÃO', 'NATURALIDADE', 'CPF'].map((label, i) => [
        text(label, 162, 24 + i * 24, 5.4, c.darkGrey),
        line(`M163 ${32 + i * 24} h${[62, 112, 118, 70, 80][i]}`, c.ink, 4, { opacity: 0.45 }),
      ]),
      line('M149 8 V142', '#8fb58a', 1.5, { dash: [4, 5] }),
    ],
  },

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
  'Group.png': sign(48, [put(father(), -20, -6, 0.66), put(mother(), 20, -2, 0.66)]),
  'pdf-image.png': sign(64, [
    t.sheet(66, 88),
    box(-42, 2, 62, 26, 5, c.red),
    text('PDF', -11, 22, 20, c.white, { centred: true }),
    t.writing(-20, -24, 30, 2),
  ]),
  'shopping_cart.png': sign(48, t.trolley(c.teal)),

  // Small icons of lines
  'bagIcon.png': icon(24, [
    lines(
      'M5 8 H19 L20 19 Q20.200 21 18 21 H6 Q3.800 21 4 19 Z M8.500 8 V6.500 A3.500 3.500 0 0 1 15.500 6.500 V8',
    ),
  ]),
  'infoIcon.png': icon(24, [
    dot(12, 12, 9, undefined, { stroke: c.blue, width: 2 }),
    lines('M12 11.500 V16.500'),
    dot(12, 7.8, 1.3, c.blue),
  ]),
  'locationIcon.png': icon(24, [
    lines('M12 21.500 C10 17.500 5 14.500 5 9.500 A7 7 0 0 1 19 9.500 C19 14.500 14 17.500 12 21.500 Z'),
    dot(12, 9.5, 2.5, undefined, { stroke: c.blue, width: 2 }),
  ]),
  'info.png': icon(24, [
    dot(12, 12, 10, c.blue),
    lines('M12 11.500 V17', c.white, 2.4),
    dot(12, 7.4, 1.5, c.white),
  ]),
  'eye.png': icon(24, [
    lines('M2 12 C7 4.500 17 4.500 22 12 C17 19.500 7 19.500 2 12 Z', c.darkGrey),
    dot(12, 12, 3, c.darkGrey),
  ]),
  'trash.png': icon(20, [
    lines(
      'M4 6.500 H20 M9 6.500 V4.500 Q9 3.500 10 3.500 H14 Q15 3.500 15 4.500 V6.500 M6 6.500 L7 19 Q7.200 20.500 8.500 20.500 H15.500 Q16.800 20.500 17 19 L18 6.500 M10.200 10.500 V16.500 M13.800 10.500 V16.500',
      c.darkGrey,
    ),
  ]),
  'magniferGreen.png': icon(24, [lines(glassLines, c.deepTeal, 2.6)]),
  'magniferWhite.png': icon(24, [lines(glassLines, c.white, 2.6)], c.blue),
  'outline_comment.png': icon(24, [
    lines(
      'M5 4 H19 Q21.500 4 21.500 6.500 V14 Q21.500 16.500 19 16.500 H11 L6.500 20.500 V16.500 H5 Q2.500 16.500 2.500 14 V6.500 Q2.500 4 5 4 Z',
      c.darkGrey,
    ),
  ]),
  'outline_shopping_cart.png': icon(24, [
    lines(trolleyLines, c.darkGrey),
    dot(9, 19.7, 1.7, c.darkGrey),
    dot(17, 19.7, 1.7, c.darkGrey),
  ]),
  'room_black.png': icon(24, [
    path(
      'M12 22 C10 17.500 4.500 14.500 4.500 9.500 A7.500 7.500 0 0 1 19.500 9.500 C19.500 14.500 14 17.500 12 22 Z M12 6.700 A2.800 2.800 0 1 0 12 12.300 A2.800 2.800 0 1 0 12 6.700 Z',
      c.black,
    ),
  ]),
  'barCode.png': icon(35, bars(1.5, 4, 16, 0.84, c.black)),
  'Barras.png': icon(15, [
    box(1, 3, 3, 18, 0, c.black),
    box(6, 3, 1.5, 18, 0, c.black),
    box(9.5, 3, 3, 18, 0, c.black),
    box(14.5, 3, 1.5, 18, 0, c.black),
    box(18, 3, 4.5, 18, 0, c.black),
  ]),
  'icons/ic_minus.png': icon(15, [lines('M4 12 H20', c.coral, 4)]),
  'icons/ic_plus.png': icon(15, [lines('M4 12 H20 M12 4 V20', c.deepTeal, 4)]),

  // The community's reports
  'community/heart.png': sign(24, [path(t.heartOutline, c.coral)]),
  'community/heartNoColor.png': sign(24, [path(t.heartOutline, undefined, { stroke: c.darkGrey, width: 8 })]),
  'community/heartBig.png': sign(64, [path(t.heartOutline, c.coral)]),
  'community/chatBalon.png': sign(24, [
    path(
      'M-32 -34 H32 Q42 -34 42 -24 V10 Q42 20 32 20 H-6 L-22 36 V20 H-32 Q-42 20 -42 10 V-24 Q-42 -34 -32 -34 Z',
      undefined,
      { stroke: c.darkGrey, width: 8 },
    ),
  ]),

  // The account menu
  'icons-user-menus/pedidos.png': icon(24, [
    lines(
      'M4 8 L12 3.500 L20 8 V16.500 L12 21 L4 16.500 Z M4 8 L12 12.500 L20 8 M12 12.500 V21 M8 5.800 L16 10.300',
    ),
  ]),
  'icons-user-menus/card.png': icon(24, [lines(cardLines)]),
  'icons-user-menus/coupon_menu.png': icon(24, [
    lines(
      'M4 5.500 H20 Q21.500 5.500 21.500 7 V9.500 A2.500 2.500 0 0 0 21.500 14.500 V17 Q21.500 18.500 20 18.500 H4 Q2.500 18.500 2.500 17 V14.500 A2.500 2.500 0 0 0 2.500 9.500 V7 Q2.500 5.500 4 5.500 Z M9.500 15 L14.500 9',
    ),
    dot(9.3, 9.3, 1.3, c.blue),
    dot(14.7, 14.7, 1.3, c.blue),
  ]),
  'icons-user-menus/bag.png': icon(24, [
    lines(
      'M12 3 C7.500 3 6 6.500 6 10 C6 14.500 4 15.500 4 17.500 H20 C20 15.500 18 14.500 18 10 C18 6.500 16.500 3 12 3 Z M9.800 20.500 Q12 22.500 14.200 20.500',
    ),
  ]),
  'icons-user-menus/my_benefit.png': icon(24, [
    dot(8.5, 7.5, 3.5, undefined, { stroke: c.blue, width: 2 }),
    dot(17, 9, 2.6, undefined, { stroke: c.blue, width: 2 }),
    lines('M2 20 C2 15.500 5 14 8.500 14 C12 14 15 15.500 15 20 M17 14.500 C20 14.500 22 16 22 19'),
  ]),
  'icons-user-menus/favorites.png': icon(24, [
    path(
      'M12 3 L14.700 8.800 L21 9.500 L16.300 13.800 L17.600 20 L12 16.900 L6.400 20 L7.700 13.800 L3 9.500 L9.300 8.800 Z',
      undefined,
      { stroke: c.blue, width: 2 },
    ),
  ]),
  'icons-user-menus/hearth.png': icon(24, [
    lines(
      'M12 20.500 C8 17.500 2.500 13.800 2.500 8.800 C2.500 3.500 9 2.500 12 7 C15 2.500 21.500 3.500 21.500 8.800 C21.500 13.800 16 17.500 12 20.500 Z M5.500 12 H9 L10.500 9.500 L13 14.500 L14.500 12 H18.500',
      c.blue,
      1.9,
    ),
  ]),
  'icons-user-menus/help.png': icon(24, [
    dot(12, 12, 9.2, undefined, { stroke: c.blue, width: 2 }),
    lines('M9.300 9.500 C9.300 6 14.700 6 14.700 9.500 C14.700 11.500 12 11.600 12 13.800'),
    dot(12, 17, 1.3, c.blue),
  ]),
  'icons-user-menus/ignition.png': icon(24, [
    [0, 45, 90, 135, 180, 225, 270, 315].map(turn =>
      put([lines('M0 -7.500 V-9.500', c.blue, 3.4)], 12, 12, 1, turn),
    ),
    dot(12, 12, 6.8, c.white, { stroke: c.blue, width: 2 }),
    dot(12, 12, 2.4, undefined, { stroke: c.blue, width: 2 }),
  ]),
};
