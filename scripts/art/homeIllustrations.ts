/** The components that the home draws: its notices, the barcode button and the page shown without a connection. */
import type { Illustration } from './illustrations';
import * as c from './palette';
import { box, type Drawing, dot, line, oval, path, put } from './shapes';
import * as t from './things';

/** A blade, a handle and the screw, half of a pair of scissors. */
const blade = (turn: number) =>
  put(
    [line('M0 -120 V30', c.ink, 20), dot(0, 66, 32, undefined, { stroke: c.blue, width: 18 })],
    150,
    350,
    1,
    turn,
  );

/**
 * The notches are half circles of radius 44, from y = 200 to 288. The orange strip repeats the
 * left part of the ticket's outline up to x = 150, so a change to that edge belongs in both paths.
 * Both blades turn about 150, 350, one each way, and the white screw comes last to cover their
 * crossing.
 */
const coupon = (): Drawing => [
  path(
    'M60 112 H452 Q476 112 476 136 V200 A44 44 0 0 0 476 288 V352 Q476 376 452 376 H60 Q36 376 36 352 V288 A44 44 0 0 0 36 200 V136 Q36 112 60 112 Z',
    c.coral,
  ),
  path('M60 112 H150 V376 H60 Q36 376 36 352 V288 A44 44 0 0 0 36 200 V136 Q36 112 60 112 Z', c.orange),
  line('M150 140 V348', c.white, 10, { dash: [2, 26] }),
  put(t.star(92, c.sun), 312, 244),
  line('M346 208 L278 280', c.ink, 18),
  dot(282, 216, 15, undefined, { stroke: c.ink, width: 12 }),
  dot(342, 272, 15, undefined, { stroke: c.ink, width: 12 }),
  blade(26),
  blade(-26),
  dot(150, 350, 9, c.white),
];

/**
 * Drawn around 0, 0, so that put() can tilt the note about its own middle.
 */
const banknote = (fill: string): Drawing => [
  box(-150, -62, 300, 124, 14, fill),
  box(-130, -44, 260, 88, 8, undefined, { stroke: c.mint, width: 8 }),
  dot(0, 0, 30, c.mint),
];

/**
 * Later shapes cover earlier ones: the two notes fan out at the back, the receipt lies over them
 * and the coin over all. The receipt's lower edge zigzags in steps of 32 between y = 106 and 130.
 */
const payment = (): Drawing => [
  dot(256, 256, 240, c.sun),
  put(banknote(c.deepTeal), 262, 336, 1, -12),
  put(banknote(c.teal), 268, 352, 1, 4),
  put(
    [
      path('M-96 -150 H96 V130 L64 106 L32 130 L0 106 L-32 130 L-64 106 L-96 130 Z', c.white, {
        stroke: c.pencil,
        width: 8,
      }),
      line('M-60 -100 H60 M-60 -56 H60 M-60 -12 H10', c.sky, 16),
      line('M-60 48 H-10 M30 48 H60', c.ink, 18),
    ],
    226,
    196,
  ),
  put(t.coin(), 372, 372, 3.4),
];

/**
 * Each pair is the left edge and the width of a bar. The bars reach from 82 to 430 and from y =
 * 108 to 404, so their middle is 256 both ways, where the red line crosses them. That line has to
 * stay last to lie on top.
 */
const barcode = (): Drawing => [
  line(
    'M24 120 V70 Q24 46 48 46 H110 M402 46 H464 Q488 46 488 70 V120 M488 392 V442 Q488 466 464 466 H402 M110 466 H48 Q24 466 24 442 V392',
    c.black,
    24,
  ),
  [
    [82, 30],
    [134, 14],
    [168, 38],
    [228, 16],
    [266, 28],
    [316, 14],
    [350, 42],
    [412, 18],
  ].map(([x, width]) => box(x, 108, width, 296, 3, c.black)),
  line('M40 256 H472', c.coral, 20),
];

/**
 * The calendar's days are squares of 18 around their centres, and the one at 0, 2 is coloured as
 * the chosen day. Calendar and bag are drawn large and shrunk to fit a field of 51, with the bag
 * over the lower right corner.
 */
const scheduled = (): Drawing => [
  put(
    t.calendar([
      [-26, 0, 26].map(x =>
        [2, 26].map(y => box(x - 9, y - 9, 18, 18, 4, x === 0 && y === 2 ? c.teal : c.ice)),
      ),
    ]),
    22,
    24,
    0.42,
  ),
  put(t.bag(), 38, 37, 0.25),
];

/** A cut plug between two clouds. */
const unplugged = (): Drawing => [
  oval(115, 150, 92, 10, c.ink, { opacity: 0.08 }),
  path('M46 128 A28 28 0 0 1 48 73 A42 42 0 0 1 126 58 A34 34 0 0 1 184 76 A27 27 0 0 1 184 128 Z', c.white, {
    stroke: c.sky,
    width: 4,
  }),
  line('M78 86 Q115 58 152 86 M92 100 Q115 83 138 100', c.blue, 8),
  dot(115, 115, 6.5, c.blue),
  put(t.badge(c.coral, 'cross'), 176, 122, 1.15),
  line('M24 40 v12 M18 46 h12', c.sky, 3),
  dot(206, 42, 5, c.sun),
  dot(60, 34, 4, c.teal),
];

/**
 * The drawings are made as soon as this module loads, so a function used here has to be defined
 * further up. The two pictures that are not 512 wide have coordinates made for their own small
 * fields, and their sizes cannot be exchanged for others without redrawing them.
 */
export const homeIllustrations: Record<string, Illustration> = {
  CouponIllustration: { width: 512, height: 512, drawing: coupon() },
  PaymentIllustration: { width: 512, height: 512, drawing: payment() },
  ScheduledPurchasePicture: { width: 51, height: 51, drawing: scheduled() },
  BarcodeIcon: { width: 512, height: 512, drawing: barcode() },
  NoInternetPicture: { width: 230, height: 168, drawing: unplugged() },
};
