/** The pictures that are components: they are drawn at whatever size a screen gives them. */
import { appTheme } from '../../src/components/theme/appTheme';
import { bookingIllustrations } from './bookingIllustrations';
import { homeIllustrations } from './homeIllustrations';
import { mark } from './logo';
import * as c from './palette';
import { box, type Drawing, dot, line, oval, path, put, within } from './shapes';
import { text } from './text';
import * as t from './things';

/**
 * Joins all drops into one path, so they share a fill. Each place is the pointed top of a drop;
 * one curve runs down its right side and the other back up its left. A size of 11 gives a drop
 * 30.8 high that bulges 8.25 to either side.
 */
const drops = (places: [number, number][], size: number) =>
  places
    .map(
      ([x, y]) =>
        `M${x} ${y} c${size} ${size * 1.7} ${size} ${size * 2.8} 0 ${size * 2.8} c${-size} 0 ${-size} ${-size * 1.1} 0 ${-size * 2.8} z`,
    )
    .join(' ');

/**
 * A star with four tips at distance r, whose sides are drawn in towards the centre. The factor
 * 0.14 sets how slim it is: for r = 54 the control points lie only 7.56 from the middle along each
 * axis.
 */
const spark = (x: number, y: number, r: number) =>
  `M${x} ${y - r} Q${x + r * 0.14} ${y - r * 0.14} ${x + r} ${y} Q${x + r * 0.14} ${y + r * 0.14} ${x} ${y + r} Q${x - r * 0.14} ${y + r * 0.14} ${x - r} ${y} Q${x - r * 0.14} ${y - r * 0.14} ${x} ${y - r} Z`;

/**
 * The route is painted from the ground up: rims, lighter discs, steps, and then each pin followed
 * by its shade. A pin's tip at 39.5 stands just inside its disc, centred on 39.4.
 */
const mapPins = (): Drawing => {
  // The tip of the pin is at x, y and its head is a circle of radius 7 around y - 14. The hole in
  // it is drawn against the direction of the outline, which is what keeps it empty under the usual
  // fill rule; with the same direction it would be filled.
  const shape = (x: number, y: number) =>
    `M${x} ${y} C${x - 2} ${y - 4.5} ${x - 7} ${y - 8} ${x - 7} ${y - 14} A7 7 0 0 1 ${x + 7} ${y - 14} C${x + 7} ${y - 8} ${x + 2} ${y - 4.5} ${x} ${y} Z M${x} ${y - 16.6} A2.6 2.6 0 1 0 ${x} ${y - 11.4} A2.6 2.6 0 1 0 ${x} ${y - 16.6} Z`;
  // The right half of the same pin. It follows the middle line and passes round the right side of
  // the hole, so it needs the same x and y as the pin and has to be drawn after it.
  const shade = (x: number, y: number) =>
    `M${x} ${y} C${x + 2} ${y - 4.5} ${x + 7} ${y - 8} ${x + 7} ${y - 14} A7 7 0 0 0 ${x} ${y - 21} V${y - 16.6} A2.6 2.6 0 0 1 ${x} ${y - 11.4} Z`;
  // An ellipse made of two half arcs, since a single arc that ends where it starts draws nothing.
  // With equal radii it is a circle, as for the steps.
  const base = (x: number, y: number, rx: number, ry: number) =>
    `M${x - rx} ${y} a${rx} ${ry} 0 1 0 ${rx * 2} 0 a${rx} ${ry} 0 1 0 ${-rx * 2} 0 Z`;
  // Centres of the footsteps, from the first pin's disc to the second's.
  const steps = [
    [18.4, 40.4],
    [22, 40],
    [25.2, 38.4],
    [26, 35.2],
    [23.6, 32.6],
    [21.4, 30],
    [22.4, 26.8],
    [25.6, 25.2],
  ];
  return [
    path(`${base(11, 40, 7, 3.6)} ${base(33.5, 25, 6.6, 3.4)}`, '#FFBB24'),
    path(`${base(11, 39.4, 5.4, 2.4)} ${base(33.5, 24.4, 5, 2.2)}`, '#FFDB56'),
    path(steps.map(([x, y]) => base(x, y, 1.15, 1.15)).join(' '), '#1EA4E9'),
    path(shape(11, 39.5), '#FF4A4A'),
    path(shade(11, 39.5), '#E7343F'),
    path(shape(33.5, 24.5), '#FF4A4A'),
    path(shade(33.5, 24.5), '#E7343F'),
  ];
};

/**
 * The dark strip repeats the receipt's right edge. Its last corner, 378, 432, lies on the slope
 * between 388, 424 and 354, 452, so the strip ends flush with the zigzag. The mouth smiles because
 * its control point is below its ends: 288 at the corners, 303 in the middle. The banknote is
 * drawn level around 0, 0 and turned by -68 degrees afterwards; the coin covers its lower end.
 */
const refund = (): Drawing => {
  const purple = '#5b4b8a';
  return [
    path(
      'M150 60 Q150 36 174 36 H398 Q422 36 422 60 V452 L388 424 L354 452 L320 424 L286 452 L252 424 L218 452 L184 424 L150 452 Z',
      '#c9bdf2',
    ),
    path('M378 36 H398 Q422 36 422 60 V452 L388 424 L378 432 Z', '#b2a3e6'),
    line('M210 98 H362 M210 142 H362 M258 186 H362', c.white, 16),
    dot(262, 262, 11, purple),
    dot(338, 262, 11, purple),
    oval(236, 290, 15, 9, '#f09bb5', { opacity: 0.7 }),
    oval(364, 290, 15, 9, '#f09bb5', { opacity: 0.7 }),
    line('M272 288 Q300 318 328 288', purple, 10),
    put(
      [
        box(-118, -62, 236, 124, 16, '#5fc98d'),
        box(-98, -42, 196, 84, 8, undefined, { stroke: '#c5efd6', width: 7 }),
        dot(0, 0, 27, '#c5efd6'),
        line('M8 -9 C3 -15 -9 -13 -9 -6 C-9 1 9 -1 9 6 C9 13 -4 14 -9 8 M0 -18 V18', '#2f9a61', 5),
      ],
      140,
      236,
      0.86,
      -68,
    ),
    dot(138, 406, 70, c.orange),
    dot(138, 406, 52, '#ffb057'),
    line(
      'M156 388 C146 374 118 378 118 394 C118 412 158 402 158 420 C158 436 128 440 116 424 M138 368 V444',
      c.white,
      11,
    ),
  ];
};

/**
 * Shapes are stacked from back to front: drops, clothes, neck, ears, face, hair, eyes, and the
 * cloud last. The face is symmetric about x = 256, so its ears at 164 and 348 add up to 512. The
 * mouth turns down because its control point is above its ends: it rises from 354 at the corners
 * to 342 in the middle.
 */
const sadChild = (): Drawing => {
  // Shared by the hair, the lids, the brows and the mouth.
  const features = '#4e5660';
  return [
    path(
      drops(
        [
          [84, 204],
          [130, 242],
          [74, 296],
          [118, 334],
          [384, 242],
          [430, 204],
          [394, 334],
          [438, 296],
        ],
        11,
      ),
      '#a2ddfd',
    ),
    path('M92 512 C92 446 138 420 214 404 H298 C374 420 420 446 420 512 Z', '#0b7ba7'),
    path('M186 512 C192 474 320 474 326 512 Z', appTheme.secundary),
    path('M220 356 H292 V408 Q256 446 220 408 Z', '#b7856b'),
    dot(164, 296, 19, '#cb9d82'),
    dot(348, 296, 19, '#cb9d82'),
    path(
      'M168 260 C168 176 344 176 344 260 V300 C344 352 304 386 256 386 C208 386 168 352 168 300 Z',
      '#cb9d82',
    ),
    path(
      'M158 284 C146 160 366 160 354 284 C346 256 336 242 322 236 L296 246 L272 232 L244 248 L216 234 L192 240 C176 244 166 262 158 284 Z',
      features,
    ),
    oval(212, 322, 10, 14, c.white),
    oval(300, 322, 10, 14, c.white),
    line('M192 296 Q212 312 230 298 M282 298 Q300 312 320 296', features, 8),
    line('M190 272 L224 262 M322 272 L288 262 M230 354 Q256 330 282 354', features, 8),
    path(
      'M150 170 A48 48 0 0 1 144 76 A74 74 0 0 1 280 46 A58 58 0 0 1 372 82 A46 46 0 0 1 366 170 Z',
      '#0b7ba7',
    ),
  ];
};

/**
 * The clock stands around 115, 115, the middle of a field of 230. The helpers below return pieces
 * of path data, so several of them can be joined into one shape or filled one by one.
 */
const threeOClock = (): Drawing => {
  // Turns an angle that runs clockwise from twelve into a point written for a path. The 90 is
  // taken off because sine and cosine start at three o'clock: 0 degrees with r = 108 gives 115.0
  // 7.0, and 90 degrees gives 223.0 115.0.
  const at = (degrees: number, r: number) => {
    const angle = ((degrees - 90) * Math.PI) / 180;
    return `${(115 + Math.cos(angle) * r).toFixed(1)} ${(115 + Math.sin(angle) * r).toFixed(1)}`;
  };
  // A piece of ring: clockwise along the outer edge, inwards, and back along the inner one. The
  // flag for large arcs is fixed at 0, so a piece may not span more than 180 degrees. Longer
  // stretches have to be put together from several, as is done with the two colours of the ring.
  const arc = (from: number, to: number, outer: number, inner: number) =>
    `M${at(from, outer)} A${outer} ${outer} 0 0 1 ${at(to, outer)} L${at(to, inner)} A${inner} ${inner} 0 0 0 ${at(from, inner)} Z`;
  // Both halves run from the top to the bottom of the circle. The last flag alone decides whether
  // the curve passes on the right or on the left.
  const half = (r: number, right: boolean) =>
    `M115 ${115 - r} A${r} ${r} 0 0 ${right ? 1 : 0} 115 ${115 + r} Z`;
  // The coloured pieces start at 138 degrees and run over twelve to 64, which leaves the gap at
  // the right. The arrow's base lies at 62 degrees, so it overlaps the end of the ring, and its
  // point at 86 reaches into the gap. The upright hand is the longer one, 48 units against 38, so
  // the clock reads three. The smaller half discs cover the larger ones and leave a rim 14 wide.
  return [
    path(arc(180, 359.9, 108, 92), '#FF9100'),
    path(`${arc(138, 180, 108, 92)} ${arc(0, 64, 108, 92)}`, appTheme.pumpkin),
    path(`M${at(62, 122)} L${at(62, 78)} L${at(86, 100)} Z`, appTheme.pumpkin, {
      stroke: appTheme.pumpkin,
      width: 4,
    }),
    path(half(76, false), '#7ED8F6'),
    path(half(76, true), '#6AA9FF'),
    path(half(62, false), '#F2F6FC'),
    path(half(62, true), '#DCE1EB'),
    path('M110 72 A5 5 0 0 1 120 72 V115 H110 Z', '#575F64'),
    path('M110 110 H148 A5 5 0 0 1 148 120 H115 A5 5 0 0 1 110 115 Z', '#32393F'),
    path('M115 106 A9 9 0 0 1 115 124 A9 9 0 0 1 115 106 Z', '#717171', { opacity: 0.31 }),
  ];
};

/**
 * Colour and outline are separate passes: first all the areas without a contour, then one long
 * black line over everything. The shapes that serve in both passes are kept as strings, so that
 * the contour cannot drift away from its fill.
 */
const twoPeople = (): Drawing => {
  const skin = '#fed1a3';
  const shade = '#ffbc85';
  // Both people have the same body, face and neck, around x; their hair and shirts differ.
  const body = (x: number) =>
    `M${x - 106} 500 C${x - 106} 426 ${x - 70} 408 ${x - 26} 396 H${x + 26} C${x + 70} 408 ${x + 106} 426 ${x + 106} 500 Z`;
  // Reaches 50 to either side of x, with the chin at 366. The final outline draws only the cheeks
  // and chin from y = 296, because hair frames the rest.
  const face = (x: number) =>
    `M${x - 50} 286 C${x - 50} 236 ${x + 50} 236 ${x + 50} 286 V314 C${x + 50} 348 ${x + 24} 366 ${x} 366 C${x - 24} 366 ${x - 50} 348 ${x - 50} 314 Z`;
  // Begins at 352, above the chin, and so has to be drawn before the face, which hides the
  // overlap.
  const neck = (x: number) => `M${x - 26} 352 H${x + 26} V398 Q${x} 428 ${x - 26} 398 Z`;
  // Goes clockwise and includes the tail, whose point is at 112, 182. The darker strip at its
  // right edge repeats the corners at 224 and needs the same change if the bubble grows.
  const leftBubble =
    'M40 24 H204 Q224 24 224 44 V128 Q224 148 204 148 H136 L112 182 L102 148 H40 Q20 148 20 128 V44 Q20 24 40 24 Z';
  const rightBubble =
    'M308 24 H472 Q492 24 492 44 V128 Q492 148 472 148 H410 L400 182 L376 148 H308 Q288 148 288 128 V44 Q288 24 308 24 Z';
  const shortHair =
    'M72 296 C58 204 114 196 138 206 C176 200 190 240 180 296 C176 274 168 264 158 258 C132 266 104 262 92 256 C82 264 76 276 72 296 Z';
  // Lies behind the head, so it is filled before the body and the face. The outline does not reuse
  // it: the last line holds an open copy that stops at 396, since the full shape would draw its
  // lower edge across the shirt.
  const longHair = 'M330 420 C308 372 318 330 320 286 C324 200 448 200 452 286 C454 330 464 372 442 420 Z';
  // The hair over the forehead is separate from the long hair because it goes on top of the face.
  const fringe = 'M334 296 C330 236 438 226 440 296 C430 268 412 254 384 252 C370 264 344 270 334 296 Z';
  // The order matters from here on: bubbles, the hair at the back, shirts with their shaded sides,
  // necks, faces with their highlights, and the hair in front. The black contour follows, and the
  // eyes and mouths come last in a thicker stroke.
  return [
    path(leftBubble, '#fdb440'),
    path(
      'M176 24 H204 Q224 24 224 44 V128 Q224 148 204 148 H176 Q196 148 196 128 V44 Q196 24 176 24 Z',
      '#fe9900',
    ),
    path('M50 58 H166 V70 H50 Z M50 82 H166 V94 H50 Z M50 106 H124 V118 H50 Z', c.white),
    path(rightBubble, '#f8f2f0'),
    path(
      'M444 24 H472 Q492 24 492 44 V128 Q492 148 472 148 H444 Q464 148 464 128 V44 Q464 24 444 24 Z',
      '#eee1dc',
    ),
    path(
      'M322 80 a12 12 0 1 0 24 0 a12 12 0 1 0 -24 0 Z M366 80 a12 12 0 1 0 24 0 a12 12 0 1 0 -24 0 Z M410 80 a12 12 0 1 0 24 0 a12 12 0 1 0 -24 0 Z',
      '#fe9900',
    ),
    path(longHair, '#6d80aa'),
    path('M386 222 C428 222 450 250 452 286 C454 330 464 372 442 420 H386 Z', '#49679b'),
    path(body(126), '#22a6fe'),
    path('M152 396 C196 408 232 426 232 500 H190 C190 440 180 410 152 396 Z', '#0182fc'),
    path(body(386), '#fd4755'),
    path('M412 396 C456 408 492 426 492 500 H450 C450 440 440 410 412 396 Z', '#e41e2b'),
    path(neck(126), shade),
    path(neck(386), shade),
    path(face(126), skin),
    path(face(386), skin),
    path('M92 288 C92 262 112 252 126 252 C100 262 98 330 112 362 C96 354 78 340 76 314 Z', '#ffe5c1'),
    path('M352 288 C352 262 372 252 386 252 C360 262 358 330 372 362 C356 354 338 340 336 314 Z', '#ffe5c1'),
    path(shortHair, '#6d80aa'),
    path(fringe, '#49679b'),
    line(
      `${leftBubble} ${rightBubble} ${shortHair} ${fringe} ${body(126)} ${body(386)} M76 296 V314 C76 348 102 366 126 366 C150 366 176 348 176 314 V296 M336 296 V314 C336 348 362 366 386 366 C410 366 436 348 436 314 V296 M333 396 C310 360 318 326 320 286 C324 200 448 200 452 286 C454 326 462 360 439 396`,
      '#000000',
      8,
    ),
    line(
      'M106 304 V308 M146 304 V308 M108 334 Q126 350 144 334 M366 304 V308 M406 304 V308 M368 334 Q386 350 404 334',
      '#000000',
      10,
    ),
  ];
};

/**
 * Each part carries its own black contour of 10, so whatever is drawn later also covers the
 * contour of what lies beneath.
 */
const cheering = (): Drawing => {
  const skin = '#fcc69d';
  // Arms run from the shoulder up to the hand, the trunk down to the hips.
  const tallBody = 'M96 128 L122 112 L176 214 H252 L306 112 L332 128 L278 262 V392 H150 V262 Z';
  // The arms end at about 264, 254 and 432, 254, where the hands of radius 18 cover them.
  const shortBody = 'M252 262 L276 246 L314 324 H382 L420 246 L444 262 L406 366 V500 H290 V366 Z';
  const tallHead = 'M168 142 a46 48 0 1 0 92 0 a46 48 0 1 0 -92 0 Z';
  const shortHead = 'M308 262 a40 42 0 1 0 80 0 a40 42 0 1 0 -80 0 Z';
  // Two hands of the tall figure, with radius 20, and two of the short one, with radius 18.
  const hands =
    'M84 104 a20 20 0 1 0 40 0 a20 20 0 1 0 -40 0 Z M304 104 a20 20 0 1 0 40 0 a20 20 0 1 0 -40 0 Z M242 240 a18 18 0 1 0 36 0 a18 18 0 1 0 -36 0 Z M418 240 a18 18 0 1 0 36 0 a18 18 0 1 0 -36 0 Z';
  // The short figure stands in front. Its trunk would cover its own hands, which is why they are
  // drawn a second time after it, together with its head; moving them means changing both copies.
  // The trousers begin at 384 and the shirt ends at 392, so no gap shows at the hips. Sparks and
  // hair are a single black fill at the end.
  return [
    path('M150 384 H278 V500 H224 L214 430 L204 500 H150 Z', '#5a54e0', { stroke: '#000000', width: 10 }),
    path(tallBody, '#0b7ba7', { stroke: '#000000', width: 10 }),
    path(`${hands} ${tallHead}`, skin, { stroke: '#000000', width: 10 }),
    path(shortBody, appTheme.secundary, { stroke: '#000000', width: 10 }),
    path(
      `${shortHead} M242 240 a18 18 0 1 0 36 0 a18 18 0 1 0 -36 0 Z M418 240 a18 18 0 1 0 36 0 a18 18 0 1 0 -36 0 Z`,
      skin,
      { stroke: '#000000', width: 10 },
    ),
    line(
      'M198 138 v4 M230 138 v4 M200 160 Q214 174 228 160 M334 258 v4 M362 258 v4 M336 278 Q348 290 360 278',
      '#000000',
      9,
    ),
    path(
      `${spark(420, 92, 54)} ${spark(60, 330, 40)} M170 134 C160 84 268 84 258 134 Q238 112 214 118 Q190 112 170 134 Z M306 278 C292 204 404 204 390 278 C386 258 376 246 360 244 Q336 252 322 244 Q310 256 306 278 Z`,
      '#000000',
    ),
  ];
};

const factory = (): Drawing => [
  line('M70 452 V236 L176 166 V236 L282 166 V236 L388 166 L442 204 V452 Z', '#000000', 34),
  line('M78 222 L90 62 H138 L146 172', '#000000', 34),
  line('M156 320 V382 M256 320 V382 M356 320 V382', '#000000', 40),
];

/**
 * The bonds come before the atoms and end inside them: the point 172, 142 is about 66 from the
 * centre of the large atom, whose radius is 82. The atoms have the colour of the background and
 * hide those ends, so a transparent fill would reveal them.
 */
const molecule = (): Drawing => [
  box(0, 0, 360, 360, 0, '#fafafa'),
  line('M172 142 L250 92 M172 218 L250 268', '#000000', 22),
  dot(118, 180, 82, '#fafafa', { stroke: '#000000', width: 20 }),
  line('M72 168 A48 48 0 0 1 106 134', '#000000', 15),
  dot(284, 74, 46, '#fafafa', { stroke: '#000000', width: 20 }),
  dot(284, 286, 46, '#fafafa', { stroke: '#000000', width: 20 }),
  line('M268 74 H300 M268 286 H300', '#000000', 16),
];

/** The clipboard's clip, around the middle of the board's edge, opening downwards. */
const clip = (): Drawing => [
  box(-15, -14, 30, 22, 9, undefined, { stroke: '#9A9B9F', width: 4 }),
  box(-36, 0, 72, 15, 7.5, '#8D9497'),
  box(-42, 10, 84, 9, 3, '#B9BABC'),
];

/**
 * The clip sits at x = 115, the middle of the board's upper edge. In the upper frame each of the
 * three numbers gives a pair of lines, a short one and a long one 14 below it, so the last pair
 * lies at 168 and 182, inside the frame that ends at 204.
 */
const uprightForm = (): Drawing => {
  const black = '#000000';
  return [
    box(1, 6, 228, 305, 9, '#00619E'),
    box(11, 28, 208, 273, 3, c.white),
    put(clip(), 115, 15),
    text('Receituário', 115, 62, 17, black, { centred: true, face: 'boldItalic' }),
    box(28, 76, 174, 128, 5, undefined, { stroke: black, width: 1.2 }),
    line([96, 132, 168].map(y => `M38 ${y} H92 M38 ${y + 14} H186`).join(' '), black, 1.8),
    box(28, 216, 174, 70, 5, undefined, { stroke: black, width: 1.2 }),
    text('Identificação do comprador', 36, 232, 9, black, { face: 'semibold' }),
  ];
};

/**
 * The same board on its side. Turning the clip by -90 degrees makes it open to the right, at the
 * middle of the left edge, 15, 115.
 */
const wideForm = (): Drawing => {
  const black = '#000000';
  // One style for the four boxes of the form.
  const frame = { stroke: '#565656', width: 1.2 };
  // Writes one horizontal line per height into a single path: x = 40, width 52 and the rows 44 and
  // 56 give `M40 44 h52 M40 56 h52`.
  const ruled = (x: number, width: number, rows: number[]) =>
    line(rows.map(y => `M${x} ${y} h${width}`).join(' '), '#3A3A3A', 1);
  return [
    box(0, 0, 307, 230, 8, '#69450E'),
    box(26, 10, 271, 210, 3, '#ABDCEB'),
    put(clip(), 15, 115, 1, -90),
    text('Receita', 40, 32, 13, black, { face: 'semibold' }),
    ruled(40, 52, [44, 56]),
    box(102, 20, 96, 62, 2, undefined, frame),
    ruled(110, 80, [36, 52, 68]),
    text('Nome:', 40, 104, 11, black, { face: 'semibold' }),
    text('Endereço:', 40, 124, 11, black, { face: 'semibold' }),
    box(40, 138, 158, 72, 2, undefined, frame),
    text('Identificação do comprador', 46, 152, 9.6, black, { face: 'semibold' }),
    box(208, 20, 80, 120, 2, undefined, frame),
    ruled(215, 66, [40, 60, 80, 100, 120]),
    box(208, 150, 80, 60, 2, undefined, frame),
    ruled(215, 66, [172, 192]),
  ];
};

/**
 * The gleam and the knob are placed from the door's edges, so doors of other sizes keep the same
 * margins. For 16, 52, 56, 52 the gleam runs from x = 24 to 58 and the knob sits at 63, 78. A door
 * narrower than 22 would turn the gleam backwards.
 */
const lockerDoor = (x: number, y: number, w: number, h: number): Drawing => [
  box(x, y, w, h, 4, c.blue),
  line(`M${x + 8} ${y + 9} h${w - 22}`, c.sky, 3, { opacity: 0.6 }),
  dot(x + w - 9, y + h / 2, 3.2, c.sun),
];

/**
 * Closed doors stand in two columns, at 16 and 76, with 4 units between them. The dark box from
 * 110 to 214 is the open compartment across both columns. Its door is the slanted shape at the
 * left, seen almost edge-on and reaching to x = 0, the border of the picture.
 */
const openLocker = (): Drawing => [
  oval(74, 290, 68, 7, c.ink, { opacity: 0.14 }),
  box(10, 6, 128, 282, 8, c.ink),
  box(16, 12, 116, 34, 4, c.teal),
  put(mark(c.white, c.teal), 34, 29, 0.24),
  text('saluvia', 50, 34, 16, c.white),
  lockerDoor(16, 52, 56, 52),
  lockerDoor(76, 52, 56, 52),
  box(16, 110, 116, 104, 4, '#02425f'),
  put([t.sheet(58, 78), put(t.cross(13, c.teal), -16, -24), t.writing(-17, -4, 34, 3, 12)], 84, 160, 1, 5),
  path('M16 110 L-0 120 V226 L16 214 Z', c.sky),
  dot(5, 170, 3, c.sun),
  lockerDoor(16, 220, 56, 60),
  lockerDoor(76, 220, 56, 60),
];

/**
 * What is written on the sheet stands in the same put() as the sheet and so tilts with it by -5
 * degrees. Bottle, capsule and badge come later and overlap it.
 */
const prescriptionNeeded = (): Drawing => [
  dot(157, 157, 140, c.ice),
  line('M30 66 v18 M21 75 h18', c.sky, 5),
  dot(290, 86, 6, c.teal),
  dot(276, 262, 8, c.sun),
  put(
    [
      t.sheet(134, 180),
      put(t.cross(30, c.teal), -38, -58),
      line('M-10 -66 H26 M-10 -50 H10', c.pencil, 6),
      t.writing(-50, -22, 98, 4, 20),
      line('M6 70 C16 52 20 76 28 64 S42 68 50 62', c.blue, 4),
    ],
    132,
    150,
    1,
    -5,
  ),
  put(t.medicineBottle(c.orange), 224, 196, 1.15),
  put(t.capsule(c.coral, c.white), 150, 262, 1.2, -16),
  put(t.badge(c.amber, 'alert'), 204, 80, 1.35),
];

/**
 * The badge follows the bag to lie on its lower right corner; the three amber strokes spread out
 * above it.
 */
const allDone = (): Drawing => [
  dot(131, 131, 118, c.mint),
  line('M24 60 v14 M17 67 h14', c.sky, 4),
  dot(240, 70, 5, c.sun),
  dot(28, 206, 6, c.teal),
  put(t.bag(), 124, 136, 1.75),
  put(t.badge(c.green, 'check'), 194, 196, 1.6),
  line('M60 50 L50 34 M124 34 V16 M188 50 L198 34', c.amber, 6),
];

/**
 * One shape for the active and the inactive coupon, which differ in nothing but the three colours
 * given.
 */
const couponTag = (left: string, right: string, edge: string): Drawing => {
  // Used twice, as the fill below the right half and as the contour above it. The right half is a
  // path of its own from x = 300 and repeats the corners at 472, so both have to be changed
  // together. With the contour drawn before it, that half would cover the inner side of the
  // stroke.
  const outline =
    'M196 76 H452 Q472 76 472 96 V416 Q472 436 452 436 H196 Q184 436 176 427 L46 276 Q30 256 46 236 L176 85 Q184 76 196 76 Z';
  return [
    path(outline, left),
    path('M300 76 H452 Q472 76 472 96 V416 Q472 436 452 436 H300 Z', right),
    path(outline, undefined, { stroke: edge, width: 26 }),
    line('M340 178 L208 334', edge, 26),
    dot(204, 200, 28, c.white, { stroke: edge, width: 22 }),
    dot(344, 312, 28, c.white, { stroke: edge, width: 22 }),
  ];
};

/**
 * The notches are half circles of radius 56, from 200 to 312. Their arcs run against the direction
 * of the rounded corners, which makes them cut into the ticket instead of bulging out.
 */
const serviceTicket = (): Drawing => [
  path(
    'M60 112 H452 Q476 112 476 136 V200 A56 56 0 0 0 476 312 V376 Q476 400 452 400 H60 Q36 400 36 376 V312 A56 56 0 0 0 36 200 V136 Q36 112 60 112 Z',
    c.amber,
  ),
  put(t.star(92, c.white), 256, 262),
];

/**
 * In the hand's outline `H236 H318` goes back and forth along one line and encloses nothing. What
 * separates the fingers from the palm is the darker stroke at the end, which follows the same
 * curve and must move with it.
 */
const coinInHand = (): Drawing => [
  dot(243, 150, 118, c.amber),
  dot(243, 150, 92, c.sun),
  line(
    'M276 116 C262 92 210 98 210 126 C210 158 278 142 278 176 C278 204 222 210 206 182 M243 80 V220',
    c.orange,
    15,
  ),
  path('M58 330 H128 V470 H58 Q46 470 46 458 V342 Q46 330 58 330 Z', c.blue),
  path(
    'M128 344 C168 312 212 322 238 346 H302 Q326 348 326 370 Q326 392 302 392 H236 H318 L402 340 Q426 328 440 346 Q450 364 432 380 L346 444 Q328 458 304 458 H128 Z',
    c.skins.light,
  ),
  line('M236 392 H302 Q326 392 326 370', c.skins.tan, 8),
];

/** A phone on which two people talk about health. */
const healthChat = (): Drawing => {
  // The picture is drawn on a field of 64 and enlarged eight times, so this width of 1 becomes 8
  // on the final 512.
  const ink = { stroke: '#1b1b1f', width: 1 };
  const bubble = (data: string, fill: string) => path(data, fill, ink);
  // The phone is painted first, with its two rows of six keys, and the bubbles overlap its edges
  // on both sides. The person is drawn after the second bubble, in which the bust and the head
  // sit.
  return [
    put(
      [
        box(12, 2, 32, 60, 4, '#b4bcc2', ink),
        box(15, 8, 26, 46, 1, '#bfe6fa', ink),
        line('M24 5 H32', '#1b1b1f', 1),
        dot(28, 58, 1.6, '#ffffff', ink),
        ...[46, 50].flatMap(y => [18, 22, 26, 30, 34, 38].map(x => dot(x, y, 0.7, '#1b1b1f'))),
        bubble(
          'M8 12 H30 Q33 12 33 15 V24 Q33 27 30 27 H14 L8 32 V27 Q5 27 5 24 V15 Q5 12 8 12 Z',
          '#ff7a6b',
        ),
        line('M8 20 H13 L15 16 L18 24 L21 17 L23 20 H30', '#1b1b1f', 1.2),
        bubble(
          'M32 26 H56 Q59 26 59 29 V41 Q59 44 56 44 V49 L50 44 H32 Q29 44 29 41 V29 Q29 26 32 26 Z',
          '#eceff1',
        ),
        path('M37 42 Q37 36.5 44 36.5 Q51 36.5 51 42 Z', '#78c4f5', ink),
        dot(44, 32.5, 3.4, '#f4c7a1', ink),
      ],
      0,
      0,
      8,
    ),
  ];
};

/**
 * The size is both the default size of the component and the field on which the drawing was made.
 */
export type Illustration = { width: number; height: number; drawing: Drawing };
const square = (size: number, drawing: Drawing): Illustration => ({ width: size, height: size, drawing });

/**
 * Everything that can be written as a component, by name. A name has to be a valid identifier,
 * because it is put into the source as that of a function. The two spread records come last, so an
 * equal name in them would replace one from above without a warning. In MenuHeaderPicture the box
 * starts at the centre of the circle and limits the second colour to the right half; the smaller
 * white oval then leaves only a rim of both.
 */
export const illustrations: Record<string, Illustration> = {
  MapMarkerIcon: square(45, mapPins()),
  RefundPicture: square(512, refund()),
  PersonIllustration: square(512, sadChild()),
  ClockIllustration: square(230, threeOClock()),
  PeopleIllustration: square(512, twoPeople()),
  WelcomeIllustration: square(512, cheering()),
  MenuHeaderPicture: square(500, [
    oval(242.843, 241.6, 241.6, 241.6, c.sky),
    within(box(242.843, 0, 260, 483.2, 0), oval(242.843, 241.6, 241.6, 241.6, c.teal)),
    oval(242.843, 250.216, 214.286, 220.779, c.white),
  ]),
  ManufacturerIcon: square(512, factory()),
  ActiveIngredientIcon: square(360, molecule()),
  TutorialIntroPicture: square(314, prescriptionNeeded()),
  PrescriptionSheetDrawing: { width: 230, height: 312, drawing: uprightForm() },
  PrescriptionSheetDrawingWide: { width: 307, height: 230, drawing: wideForm() },
  TutorialLockerPicture: { width: 149, height: 299, drawing: openLocker() },
  TutorialDonePicture: square(262, allDone()),
  CouponIcon: square(512, couponTag(c.blue, c.teal, c.ink)),
  InactiveCouponIcon: square(512, couponTag(c.grey, c.paleGrey, c.darkGrey)),
  ServiceCouponIcon: square(512, serviceTicket()),
  CoinHandIllustration: square(487, coinInHand()),
  HealthChatIllustration: square(512, healthChat()),
  ...homeIllustrations,
  ...bookingIllustrations,
};
