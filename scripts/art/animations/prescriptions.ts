/*
 * Builds the animations that go with a prescription: writing it, waiting for an answer, grinding,
 * an opened capsule and the check of a sheet. Each function returns a whole animation whose layers
 * run from front to back. Movements that belong together, such as a pen and the line it leaves,
 * are separate layers tied only by equal frames and places, so a change to one has to be made in
 * the other. Three of them use square(), while the capsule and the check set their own size and
 * rate.
 */
import { type Animation, keys, type Layer, type Moving } from '../lottie';
import * as c from '../palette';
import { person } from '../people';
import { box, type Drawing, dot, line, type Point, path, put } from '../shapes';
import * as t from '../things';
import { ground, square, still } from './parts';

/** Three dots that light up in turn. */
const waiting = (x: number, y: number, frames: number, fill: string): Layer[] =>
  [0, 1, 2].map(i => {
    // The dots start at frames 6, 16 and 26 and need 18 frames each, so the next one leaves just
    // after the one before has reached its top. The last lands at frame 44, which is the least
    // that frames can be for the keys to stay in order.
    const begin = 6 + i * 10;
    return {
      name: `dot ${i + 1}`,
      drawing: [dot(0, 0, 8, fill)],
      at: keys(
        [0, [x + i * 22, y], 'hold'],
        [begin, [x + i * 22, y]],
        [begin + 9, [x + i * 22, y - 9]],
        [begin + 18, [x + i * 22, y], 'hold'],
        [frames, [x + i * 22, y]],
      ),
    };
  });

/**
 * The pen's tip lies at the origin of its drawing, so its keys are the places where it writes. It
 * follows the lines: they grow during frames 0 to 22, 30 to 52 and 60 to 78, and the gaps are the
 * pen's way back. The third line is shorter, ending at x = 144 instead of 156, and so takes 18
 * frames instead of 22. The lines fade between 96 and 108 while the pen returns to its start. The
 * doctor is cut off by a circle of radius 92 around 100, 100, the same as the ground.
 */
export const doctor = (): Animation => {
  const frames = 110;
  return square(frames, [
    {
      name: 'pen',
      drawing: [put([box(-4, -44, 8, 36, 3, c.coral), path('M-4 -9 H4 L0 1 Z', c.ink)], 0, 0, 1, 32)],
      at: keys<Point>(
        [0, [120, 116]],
        [22, [156, 116]],
        [30, [120, 130]],
        [52, [156, 130]],
        [60, [120, 144]],
        [78, [144, 144]],
        [92, [144, 144]],
        [110, [120, 116]],
      ),
    },
    ...[116, 130, 144].map(
      (y, i): Layer => ({
        name: `line ${i + 1}`,
        drawing: [line(`M120 ${y} H${i === 2 ? 144 : 156}`, c.blue, 5)],
        drawn: keys([0, 0, 'hold'], [i * 30, 0], [i * 30 + (i === 2 ? 18 : 22), 1]),
        opacity: keys([0, 1, 'hold'], [96, 1], [108, 0]),
      }),
    ),
    still('sheet', [t.sheet(62, 84), put(t.cross(15, c.teal), -16, -26)], 138, 120),
    {
      name: 'doctor',
      within: 'M8 100 A92 92 0 1 0 192 100 A92 92 0 1 0 8 100 Z',
      drawing: [
        put(
          [
            person({ skin: c.skins.tan, hair: c.hairs.black, cut: 'bun', shirt: c.white }),
            path('M-9 33 L0 48 L9 33 L18 35 L6 70 H-6 L-18 35 Z', c.teal),
            line('M-16 36 C-20 52 -16 58 -14 60', c.ink, 3),
            dot(-14, 62, 4, c.ink),
          ],
          78,
          102,
          1.25,
        ),
      ],
    },
    ground(),
  ]);
};

/**
 * With a step of 22 the dots stand at x = 78, 100 and 122, centred on the sheet, and lie over it
 * because they are listed first. They rest from frame 44 to 66, a pause before the next round.
 */
export const awaitingAnswer = (): Animation => {
  const frames = 66;
  return square(frames, [
    ...waiting(78, 136, frames, c.teal),
    still(
      'sheet',
      [
        t.sheet(104, 132),
        put(t.cross(22, c.coral), -30, -42),
        line('M-8 -46 H18', c.blue, 7),
        t.writing(-36, -16, 72, 2, 15),
      ],
      100,
      100,
    ),
    ground(),
  ]);
};

/**
 * The pestle runs round a flat oval in four steps of 15 frames and leans furthest, 34 degrees, at
 * frame 30 when it is at the right. The bowl is listed before it and hides its lower end. Each
 * grain flies for 22 frames from its start, so the last one, starting at 36, is gone at 58, within
 * the 60 frames.
 */
export const grinding = (): Animation => {
  const frames = 60;
  return square(frames, [
    {
      name: 'bowl',
      at: [100, 116],
      size: 1.3,
      drawing: t.bowl(),
    },
    {
      name: 'pestle',
      drawing: [box(-10, -88, 20, 100, 10, c.sky), line('M-4 -78 V-20', c.white, 4, { opacity: 0.6 })],
      at: keys([0, [84, 106]], [15, [100, 112]], [30, [118, 106]], [45, [100, 100]], [60, [84, 106]]),
      turn: keys([0, 12], [30, 34], [60, 12]),
    },
    ...[
      [70, 66, 0],
      [56, 78, 20],
      [82, 52, 36],
    ].map(
      ([x, y, begin], i): Layer => ({
        name: `grain ${i + 1}`,
        drawing: [dot(0, 0, 5, [c.coral, c.amber, c.teal][i])],
        at: keys<Point>([0, [x + 16, 96], 'hold'], [begin, [x + 16, 96]], [begin + 22, [x, y]]),
        opacity: keys([0, 0, 'hold'], [begin, 0], [begin + 8, 1], [begin + 22, 0]),
      }),
    ),
    ground(),
  ]);
};

/** Writes out a short cycle until frame `end`, since not every player can repeat a cycle by itself. */
const cycled = <T>(length: number, end: number, cycle: [number, T][]): Moving<T> =>
  keys(
    ...Array.from({ length: Math.ceil(end / length) }, (_, turn) =>
      cycle.map(([frame, value], i): [number, T, 'hold' | 'even'] => [
        turn * length + frame,
        value,
        i === cycle.length - 1 ? 'hold' : 'even',
      ]),
    ).flat(),
  );

/**
 * The capsule opens once, in the first 12 frames, and stays open while the grains go on rising in
 * cycles of 44 frames. Each grain's cycle has to end before the next begins: the latest starts at
 * 28 and ends at 43. It is invisible at both ends, so its jump back down is not seen.
 */
export const openCapsule = (): Animation => {
  // One half with its flat opening at y = 0 and its round end below. The dark half is the same
  // drawing turned upside down by the scale of -1.
  const shell = (fill: string, shine: string): Drawing => [
    path('M-16 0 H16 V18 A16 16 0 0 1 -16 18 Z', fill),
    line('M-8 6 V18', shine, 4, { opacity: 0.7 }),
  ];
  // The two whole capsules in the foreground keep one place and one angle throughout.
  const pill = (x: number, y: number, turn: number, left: string, right: string): Layer => ({
    name: 'pill',
    drawing: [put(t.capsule(left, right), 0, 0, 0.95)],
    at: [x, y],
    turn,
  });
  // At a rate of 25 the 750 frames last 30 seconds. The same 750 is given to cycled() as the end
  // of the grains' keys, so both must change together. The dark half turns about the right corner
  // of its opening: 44 + 16 = 60, so at first it sits exactly on the light half.
  return {
    size: [120, 160],
    rate: 25,
    frames: 750,
    version: '5.5.8',
    layers: [
      {
        name: 'dark half',
        drawing: [put(shell('#105dad', '#5b98f1'), 0, 0, [1, -1])],
        at: keys<Point>([0, [60, 62]], [12, [72, 54]]),
        about: [16, 0],
        turn: keys([0, 0], [12, 58]),
      },
      { name: 'light half', drawing: shell('#add3ea', '#ffffff'), at: [44, 62] },
      ...[
        [40, 0, '#5b98f1'],
        [48, 10, '#e4e7ee'],
        [36, 20, '#2c71da'],
        [52, 28, '#5e85e9'],
      ].map(
        ([x, begin, fill], i): Layer => ({
          name: `grain ${i + 1}`,
          drawing: [dot(0, 0, 3.5, fill as string)],
          at: cycled<Point>(44, 750, [
            [begin as number, [44, 60]],
            [(begin as number) + 15, [x as number, 18]],
          ]),
          opacity: cycled(44, 750, [
            [begin as number, 0],
            [(begin as number) + 7, 1],
            [(begin as number) + 15, 0],
          ]),
        }),
      ),
      pill(42, 116, -14, '#2c71da', '#e4e7ee'),
      pill(78, 140, 12, '#5e85e9', '#add3ea'),
    ],
  };
};

/** A prescription that is being checked. Its layers last longer than the animation. */
export const prescriptionAnalysis = (): Animation => {
  // Names and colours are matched by position alone, so a colour put in the middle shifts the ones
  // after it.
  const [sheetBlue, bright, strong, pen, written, light, mid] = [
    '#1069e5',
    '#239af5',
    '#0581f5',
    '#0d4a86',
    '#9dd5ed',
    '#e5e9f0',
    '#cacfd7',
  ];
  // The pen's keys below repeat these three heights.
  const rows = [112, 132, 152];
  // Shared by the cross and its badge, which therefore rise and sink as one. Two rounds of 7 units
  // end at frame 91, the last of the animation.
  const bobbing = keys<Point>([0, [62, 62]], [23, [62, 55]], [46, [62, 62]], [69, [62, 55]], [91, [62, 62]]);
  // The bar slides in from the left behind a fixed opening. It is 64 wide and starts at -68, so at
  // first it ends at -4, outside the opening that begins at 0. Row i is uncovered from frame i *
  // 29 during 25 frames, thus 0 to 25, 29 to 54 and 58 to 83, just while the pen crosses that row.
  const row = (y: number, i: number): Layer => ({
    name: `line ${i + 1}`,
    drawing: [box(0, -3.5, 64, 7, 3.5, written)],
    at: [76, y],
    within: 'M0 -5 H66 V5 H0 Z',
    slide: keys<Point>([0, [-68, 0], 'hold'], [i * 29, [-68, 0]], [i * 29 + 25, [0, 0]]),
  });
  // The order decides what covers what: the cross lies on its badge, the pen on the rows, the
  // glass on the square and the square on the window, with the sheet at the very back. The square
  // is 34 high and slides down by 36, so it leaves its opening completely before it comes back.
  const layers: Layer[] = [
    { name: 'cross', drawing: t.cross(26, strong), at: bobbing },
    { name: 'badge', drawing: [dot(0, 0, 25, mid), dot(0, 0, 21, light)], at: bobbing },
    {
      name: 'pen',
      drawing: [
        put(
          [box(-5, -62, 10, 50, 3, pen), box(-5, -54, 10, 6, 0, bright), path('M-5 -12 H5 L0 0 Z', light)],
          0,
          0,
          1,
          34,
        ),
      ],
      at: keys<Point>(
        [0, [78, 112]],
        [25, [142, 112]],
        [29, [78, 132]],
        [54, [142, 132]],
        [58, [78, 152]],
        [83, [142, 152]],
        [91, [78, 112]],
      ),
    },
    ...rows.map(row),
    {
      name: 'magnifying glass',
      drawing: [dot(-2, -2, 7, undefined, { stroke: c.white, width: 3.5 }), line('M4 4 L10 10', c.white, 4)],
      at: [32, 128],
      turn: keys([0, 0], [12, -12], [24, 0, 'hold'], [46, 0], [58, -12], [70, 0]),
    },
    {
      name: 'square',
      drawing: [box(-17, -17, 34, 34, 5, bright)],
      at: [32, 128],
      within: 'M-17 -17 H17 V17 H-17 Z',
      slide: keys<Point>(
        [0, [0, 0]],
        [14, [0, 36]],
        [32, [0, 0], 'hold'],
        [46, [0, 0]],
        [60, [0, 36]],
        [78, [0, 0]],
      ),
    },
    {
      name: 'window',
      drawing: [box(-21, -21, 42, 42, 8, strong, { stroke: light, width: 3 })],
      at: [32, 128],
    },
    { name: 'capsule', drawing: [put(t.capsule(bright, light), 0, 0, 0.8)], at: [146, 196], turn: -24 },
    { name: 'second capsule', drawing: [put(t.capsule(light, pen), 0, 0, 0.8)], at: [164, 172], turn: 38 },
    { name: 'third capsule', drawing: [put(t.capsule(bright, light), 0, 0, 0.8)], at: [146, 290] },
    {
      name: 'sheet',
      drawing: [box(-54, -76, 108, 152, 10, sheetBlue), line('M-8 -44 H34', bright, 7)],
      at: [108, 124],
    },
  ];
  // Here `to` follows the spread, so it would replace one that a layer had set itself. The keys
  // close at frame 91, where the repeat starts.
  return {
    size: [200, 250],
    rate: 25,
    frames: 91,
    version: '5.5.8',
    layers: layers.map(layer => ({ ...layer, to: 750 })),
  };
};
