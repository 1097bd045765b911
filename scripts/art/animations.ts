/*
 * Describes the application's animations as data: each function returns a picture size, a number
 * of frames and a list of layers, and the table at the end gives each function its name. Layers
 * run from front to back, so the ground comes last, while within one drawing later shapes cover
 * earlier ones. `keys` takes frames with their values, and a key's third item says how the value
 * moves on to the next key. Many layers are timed against each other by plain frame numbers, so a
 * change to one often needs the same change in another.
 */
import { hourglass } from './hourglass';
import { type Animation, keys, type Layer, type Moving } from './lottie';
import * as c from './palette';
import { box, type Drawing, dot, line, type Point, path, put } from './shapes';
import * as t from './things';

/** Most animations stand in a square of 200 and last two or three seconds. */
const square = (frames: number, layers: Layer[]): Animation => ({ size: [200, 200], frames, layers });

/**
 * Without a position the drawing stands in the middle of the square of 200, as drawings have their
 * origin at their centre.
 */
const still = (name: string, drawing: Drawing, x = 100, y = 100, size = 1): Layer => ({
  name,
  drawing,
  at: [x, y],
  size,
});
const ground = (fill = c.ice): Layer => still('ground', [dot(0, 0, 92, fill)]);

/** Appears with a small jump at a frame, and leaves shortly before the end so that a repeat begins clean. */
const pops = (frame: number, end: number, size: number): Moving<number> =>
  keys([0, 0, 'hold'], [frame, 0, 'pop'], [frame + 12, size, 'hold'], [end - 8, size], [end, 0]);

/**
 * Goes up by `height` in the first half and back in the second; y grows downwards, so up is a
 * subtraction. First and last values are equal, which lets the repeat join without a jump.
 */
const bob = (x: number, y: number, frames: number, height: number): Moving<Point> =>
  keys([0, [x, y]], [frames / 2, [x, y - height]], [frames, [x, y]]);

/**
 * Eight rays, 45 degrees apart. The extra 22.5 keeps them off the vertical and the horizontal.
 * With a radius of 74 and a length of 10, each reaches from 74 to 84.
 */
const rays = (radius: number, length: number): Drawing =>
  Array.from({ length: 8 }, (_, i) =>
    put([line(`M0 ${-radius} V${-radius - length}`, c.amber, 6)], 0, 0, 1, i * 45 + 22.5),
  );

/**
 * The minute hand makes two rounds while the hour hand makes one, from 60 to 420 degrees. Whole
 * rounds bring both back to two o'clock, where the repeat begins. The pivot comes first to cover
 * the ends of the hands.
 */
const clockHands = (frames: number, x: number, y: number, size: number): Layer[] => [
  still('pivot', [dot(0, 0, 4.5, c.coral)], x, y, size),
  {
    name: 'minutes',
    drawing: [line('M0 0 V-23', c.ink, 4.5)],
    at: [x, y],
    size,
    turn: keys([0, 0, 'even'], [frames, 720]),
  },
  {
    name: 'hours',
    drawing: [line('M0 0 V-15', c.ink, 5.5)],
    at: [x, y],
    size,
    turn: keys([0, 60, 'even'], [frames, 420]),
  },
];
/**
 * Drawn around its own centre, so it must get the same position and size as the hands. The marks
 * end 25 from the centre, just beyond the minute hand's 23.
 */
const clockFace = (): Drawing => [
  dot(0, 0, 46, c.blue),
  dot(0, 0, 36, c.white),
  line('M0 -29 v4 M0 29 v-4 M-29 0 h4 M29 0 h-4', c.pencil, 4),
];

/** Three dots that light up in turn. */
const waiting = (x: number, y: number, frames: number, fill: string): Layer[] =>
  [0, 1, 2].map(i => {
    // The dots start at frames 6, 16 and 26, and each takes 18 frames to hop up and land. The last
    // lands at 44, so `frames` must be larger than that.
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

const trolleyAnimation = (): Animation => {
  const frames = 90;
  // Something that drops from y 18 to 80 in 18 frames. It appears during the first five and fades
  // in the four after landing, when the trolley in front already hides part of it.
  const falls = (name: string, drawing: Drawing, x: number, begin: number): Layer => ({
    name,
    drawing,
    at: keys(
      [0, [x, 18], 'hold'],
      [begin, [x, 18], 'fall'],
      [begin + 18, [x, 80], 'hold'],
      [frames, [x, 80]],
    ),
    opacity: keys(
      [0, 0, 'hold'],
      [begin, 0, 'even'],
      [begin + 5, 1, 'hold'],
      [begin + 18, 1, 'even'],
      [begin + 22, 0],
    ),
  });
  // The trolley dips by 4 when something lands. The capsule starts at 8 and the box at 32, so with
  // a fall of 18 frames they land at 26 and 50, which are the frames where the dips begin.
  return square(frames, [
    {
      name: 'trolley',
      drawing: t.trolley(c.teal),
      size: 1.35,
      at: keys(
        [0, [100, 112]],
        [26, [100, 112], 'even'],
        [29, [100, 116]],
        [36, [100, 112], 'hold'],
        [50, [100, 112], 'even'],
        [53, [100, 116]],
        [60, [100, 112]],
      ),
    },
    falls('capsule', [put(t.capsule(c.coral, c.sun), 0, 0, 0.9, -24)], 92, 8),
    falls('box', [box(-14, -12, 28, 24, 4, c.blue), put(t.cross(15, c.white), 0, 0)], 116, 32),
    ground(),
  ]);
};

const sheetWithCheck = (): Animation => {
  const frames = 100;
  // Heights shared by the ticks and the sheet's lines. Both layers stand at 98, 98, so equal
  // heights put each tick beside its line.
  const rows = [-22, 4, 30];
  // The ticks are drawn from frames 10, 23 and 36, for ten frames each. The last is done at 46,
  // and the seal pops up at 52. Ticks and seal are gone by frame 100, so the repeat begins with
  // the bare sheet.
  return square(frames, [
    {
      name: 'seal',
      drawing: t.badge(c.green, 'check'),
      at: [142, 146],
      size: keys([0, 0, 'hold'], [52, 0, 'pop'], [64, 1.4, 'hold'], [92, 1.4], [100, 0]),
    },
    ...rows.map(
      (y, i): Layer => ({
        name: `tick ${i + 1}`,
        drawing: [line(`M-36 ${y} l6 6 l10 -12`, c.teal, 6)],
        at: [98, 98],
        drawn: keys([0, 0, 'hold'], [10 + i * 13, 0], [20 + i * 13, 1]),
        opacity: keys([0, 1, 'hold'], [92, 1], [100, 0]),
      }),
    ),
    still(
      'sheet',
      [t.sheet(98, 128), line('M-34 -46 H6', c.blue, 7), rows.map(y => line(`M-8 ${y} H34`, c.pencil, 6))],
      98,
      98,
    ),
    ground(),
  ]);
};

/** A disc that pops up and has its sign drawn on it, stroke by stroke. */
const verdict = (fill: string, shade: string, strokes: string[], more: Layer[] = []): Animation =>
  square(60, [
    ...strokes.map(
      (stroke, i): Layer => ({
        name: `stroke ${i + 1}`,
        drawing: [line(stroke, c.white, 12)],
        at: [100, 100],
        size: 1.35,
        drawn: keys([0, 0, 'hold'], [14 + i * 10, 0], [28 + i * 10, 1]),
      }),
    ),
    {
      name: 'disc',
      drawing: [dot(0, 0, 62, fill), path('M0 -62 A62 62 0 0 1 0 62 Z', shade)],
      at: [100, 100],
      size: keys([0, 0.2, 'pop'], [16, 1]),
    },
    ...more,
    {
      name: 'halo',
      drawing: [dot(0, 0, 62, fill)],
      at: [100, 100],
      size: keys([0, 0.2], [26, 1.4]),
      opacity: keys([0, 0.35], [36, 0]),
    },
  ]);

const lock = (): Animation => {
  const frames = 80;
  // The shackle drops by 20 between frames 10 and 22, then the body shakes from 24 to 42 as if
  // struck. The shackle's right leg ends at 72 - 2.6 = 69.4 while open, above the body's top at 92
  // - 10.4 = 81.6. Closed, it ends at 89.4, behind the body. From frame 68 it rises again, so that
  // the repeat starts open.
  return square(frames, [
    {
      name: 'body',
      drawing: [
        box(-38, -8, 76, 62, 12, c.blue),
        path('M0 -8 H26 Q38 -8 38 4 V42 Q38 54 26 54 H0 Z', c.ink, { opacity: 0.14 }),
        dot(0, 18, 8, c.white),
        line('M0 20 V33', c.white, 6),
      ],
      at: [100, 92],
      size: 1.3,
      turn: keys(
        [0, 0, 'hold'],
        [24, 0, 'even'],
        [28, -5, 'even'],
        [33, 4, 'even'],
        [38, -2, 'even'],
        [42, 0],
      ),
    },
    {
      name: 'shackle',
      drawing: [line('M-22 6 V-24 A22 22 0 0 1 22 -24 V-2', c.ink, 11)],
      size: 1.3,
      at: keys(
        [0, [100, 72]],
        [10, [100, 72], 'fall'],
        [22, [100, 92], 'hold'],
        [68, [100, 92]],
        [frames, [100, 72]],
      ),
    },
    ground(),
  ]);
};

const talk = (): Animation => {
  const frames = 100;
  // `about` is the point of the drawing that lies at `at` and stays put while the size changes, so
  // each bubble grows out of its lower corner. The answer's bubble is mirrored, hence 20 in place
  // of -20; its tick is drawn outside the mirrored part and keeps its direction. The bubbles
  // appear at frames 4 and 38 but leave together.
  return square(frames, [
    {
      name: 'offer',
      drawing: t.bubble(c.teal, [put(t.coin(), 0, -4, 0.85)]),
      at: [54, 102],
      about: [-20, 34],
      size: pops(4, frames, 1.3),
    },
    {
      name: 'answer',
      drawing: [put(t.bubble(c.blue, []), 0, 0, [-1, 1]), line('M-13 -4 L-3 6 L15 -12', c.white, 7)],
      at: [148, 180],
      about: [20, 34],
      size: pops(38, frames, 1.3),
    },
    ground(),
  ]);
};

/**
 * Centred on its origin: 116 wide from -58 and 76 high from -38. The waiting and the failed
 * payment both use it, so a change shows in both.
 */
const payCard = (): Drawing => [
  box(-58, -38, 116, 76, 10, c.blue),
  box(-58, -22, 116, 15, 0, c.ink),
  box(-46, 12, 32, 12, 4, c.sun),
  line('M10 18 H44', c.sky, 6),
];

const awaitingPayment = (): Animation => {
  const frames = 120;
  // Hands and face share one position and size, or the hands would turn off centre. The white disc
  // of 52 behind the face of 46 leaves a rim that sets the clock off from the card.
  return square(frames, [
    ...clockHands(frames, 140, 136, 0.74),
    still('clock', [dot(0, 0, 52, c.white), clockFace()], 140, 136, 0.74),
    { name: 'card', drawing: payCard(), at: bob(88, 88, frames, 7), turn: -8 },
    ground(),
  ]);
};

const paymentFailed = (): Animation => {
  const frames = 90;
  // The card shakes with shrinking swings around x 94: 84, 104, 88, 97 and back at frame 31. The
  // cross pops up at 26, while the last swing dies away, and is gone by frame 90.
  return square(frames, [
    {
      name: 'cross',
      drawing: t.badge(c.coral, 'cross'),
      at: [142, 134],
      size: keys([0, 0, 'hold'], [26, 0, 'pop'], [38, 1.6, 'hold'], [82, 1.6], [90, 0]),
    },
    {
      name: 'card',
      drawing: payCard(),
      at: keys(
        [0, [94, 94], 'hold'],
        [8, [94, 94], 'even'],
        [12, [84, 94], 'even'],
        [17, [104, 94], 'even'],
        [22, [88, 94], 'even'],
        [27, [97, 94], 'even'],
        [31, [94, 94]],
      ),
    },
    ground(c.rose),
  ]);
};

const lorryOnTheRoad = (): Animation => {
  const frames = 60;
  // Two whole turns, at an even speed, so the wheels end as they began.
  const spin = keys<number>([0, 0, 'even'], [frames, 720]);
  // Moves a layer to the left at an even speed. For a repeat without a jump, `distance` must be a
  // multiple of the drawing's own period.
  const passes = (name: string, drawing: Drawing, from: Point, distance: number): Layer => ({
    name,
    drawing,
    at: keys<Point>([0, from, 'even'], [frames, [from[0] - distance, from[1]]]),
  });
  // The road's dashes are 40 apart and move by 80, exactly two of them, so the last frame looks
  // like the first. Nine dashes reach from 10 to 348, and after the move still to 268, past the
  // right edge at 200. Only the lorry's body bounces, by 2; the wheels are layers of their own and
  // stay on the road.
  return square(frames, [
    { name: 'back wheel', drawing: t.wheel(), at: [66, 140], turn: spin, size: 1.25 },
    { name: 'front wheel', drawing: t.wheel(), at: [138, 140], turn: spin, size: 1.25 },
    {
      name: 'lorry',
      drawing: t.lorry(),
      size: 1.25,
      at: keys(
        [0, [100, 108], 'smooth'],
        [15, [100, 106], 'smooth'],
        [30, [100, 108], 'smooth'],
        [45, [100, 106], 'smooth'],
        [60, [100, 108]],
      ),
    },
    passes(
      'road',
      [line(Array.from({ length: 9 }, (_, i) => `M${i * 40} 0 h18`).join(' '), c.sky, 5)],
      [10, 166],
      80,
    ),
    {
      name: 'wind',
      drawing: [line('M0 0 H22 M-8 14 H10', c.blue, 4.5)],
      at: keys([0, [30, 50], 'even'], [60, [4, 50]]),
      opacity: keys([0, 0], [20, 0.8], [60, 0]),
    },
  ]);
};

const doctor = (): Animation => {
  const frames = 110;
  // The pen and the three lines keep the same times. Line by line the pen starts at frames 0, 30
  // and 60 and needs 22, 22 and 18 frames, the last line being shorter; the 8 frames between them
  // take it back to the left. The lines fade out by 108, before the pen is back at its start. The
  // doctor is cut off by a circle of radius 92, the same as the ground, so the shoulders do not
  // stick out.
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
            t.person({ skin: c.skins.tan, hair: c.hairs.black, cut: 'bun', shirt: c.white }),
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

const awaitingAnswer = (): Animation => {
  // The last dot lands at frame 44, which leaves a pause of 22 frames before the next round.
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

const grinding = (): Animation => {
  const frames = 60;
  // The pestle is behind the bowl, so its lower end seems to be inside. Its four positions form a
  // small loop, and the fifth equals the first. The grains rise from behind the rim, drifting 16
  // to the left, and vanish after 22 frames: the last starts at 36 and is gone at 58, just within
  // the 60. Each grain takes its colour by its position in the list, so a fourth would need a
  // fourth colour.
  return square(frames, [
    {
      name: 'bowl',
      at: [100, 116],
      size: 1.3,
      drawing: [
        path('M-46 -8 H46 C46 22 32 38 18 42 H-18 C-32 38 -46 22 -46 -8 Z', c.blue),
        path('M10 -8 H46 C46 22 32 38 18 42 H10 Z', c.ink, { opacity: 0.25 }),
        box(-54, -16, 108, 14, 7, c.ink),
        box(-24, 40, 48, 11, 5, c.ink),
        put(t.cross(24, c.white), 0, 18),
      ],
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

const parcel = (): Animation => {
  const frames = 80;
  // The medicine falls behind the box by frame 14 and is hidden at 16. The flaps close until 24,
  // the tape is drawn from 26 to 38, and from 70 on all of it is undone for the repeat. The flaps
  // hang on the box's upper corners: its top is at 112 - 30 * 1.3 = 73, its left side at about 100
  // - 46 * 1.3 = 40. Each flap is 46 wide, half the box, so the two meet in the middle.
  return square(frames, [
    {
      name: 'tape',
      drawing: [line('M0 -30 V-4', c.teal, 15)],
      at: [100, 112],
      size: 1.3,
      drawn: keys([0, 0, 'hold'], [26, 0], [38, 1]),
      opacity: keys([0, 1, 'hold'], [70, 1], [78, 0]),
    },
    {
      name: 'left flap',
      drawing: [path('M0 0 H46 V8 H0 Z', '#b9824f')],
      at: [40, 73],
      size: 1.3,
      turn: keys([0, -118], [8, -118], [24, 0, 'hold'], [70, 0], [80, -118]),
    },
    {
      name: 'right flap',
      drawing: [path('M0 0 H-46 V8 H0 Z', '#b9824f')],
      at: [160, 73],
      size: 1.3,
      turn: keys([0, 118], [8, 118], [24, 0, 'hold'], [70, 0], [80, 118]),
    },
    {
      name: 'box',
      drawing: [
        box(-46, -30, 92, 70, 5, '#dba36d'),
        path('M20 -30 H41 Q46 -30 46 -25 V35 Q46 40 41 40 H20 Z', '#b9824f', { opacity: 0.45 }),
        put(t.cross(24, c.white), -20, 16),
      ],
      at: [100, 112],
      size: 1.3,
    },
    {
      name: 'medicine',
      drawing: [put(t.medicineBottle(c.orange), 0, 0, 0.62)],
      at: keys([0, [100, 42]], [14, [100, 100], 'hold'], [frames, [100, 100]]),
      opacity: keys([0, 0, 'even'], [4, 1, 'hold'], [16, 0]),
    },
    ground(),
  ]);
};

const clockAnimation = (): Animation => {
  const frames = 120;
  return square(frames, [...clockHands(frames, 100, 100, 1.6), still('face', clockFace(), 100, 100, 1.6)]);
};

/**
 * Rises by 40 in 30 frames and fades out where it stops. It is invisible in the first and the last
 * frame, which hides the jump back down.
 */
const arrowUp = (): Animation =>
  square(45, [
    {
      name: 'arrow',
      drawing: [line('M0 44 V-40 M-34 -8 L0 -42 L34 -8', c.blue, 16)],
      at: keys([0, [100, 124]], [30, [100, 84], 'hold'], [45, [100, 84]]),
      opacity: keys([0, 0], [10, 1, 'hold'], [30, 1], [45, 0]),
    },
  ]);

/** Driven by progress: the upright bar lies down at 0.39 and has risen again at the end (or the reverse). */
const plusAndMinus = (first: 'plus' | 'minus'): Animation => {
  const bar = () => [line('M-52 0 H52', c.blue, 20)];
  // The names fit the plus, whose turning bar starts upright at 90 degrees. For the minus the
  // values are swapped: the bar starts flat and stands upright in the middle.
  const [up, down] = first === 'plus' ? [90, 0] : [0, 90];
  // With 100 frames, a frame's number is the progress in percent. The second bar makes half a turn
  // in each phase, and a bar looks the same after 180 degrees, so both bars are seen to turn
  // although this one ends flat each time.
  return square(100, [
    {
      name: 'turning bar',
      drawing: bar(),
      at: [100, 100],
      turn: keys([0, up], [39, down, 'hold'], [61, down], [100, up]),
    },
    {
      name: 'lying bar',
      drawing: bar(),
      at: [100, 100],
      turn: keys([0, 0], [39, 180, 'hold'], [61, 180], [100, 360]),
    },
  ]);
};

/** Driven by progress: a V whose arms lie flat at 0.5 and stay so. */
const chevron = (): Animation => {
  // One arm from the corner outwards. A negative turn lifts the right end, a positive one the
  // left, so `side` mirrors both the line and the angle. The corner rises from 128 to 100
  // meanwhile: the arms' ends start near 128 - 74 * sin 38° = 82, so the flat line lies between
  // the V's top and bottom.
  const arm = (name: string, side: 1 | -1): Layer => ({
    name,
    drawing: [line(`M0 0 H${side * 74}`, c.darkGrey, 22)],
    at: keys([0, [100, 128]], [50, [100, 100]]),
    turn: keys([0, side * -38], [50, 0]),
  });
  return square(100, [arm('left arm', -1), arm('right arm', 1)]);
};

/** 30 seconds of one short cycle, written out: not every player works out an endless repeat by itself. */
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

const openCapsule = (): Animation => {
  // Half a capsule with its flat, open edge at y 0 and the round end below. The upper half is the
  // same shape turned upside down by the scale [1, -1].
  const shell = (fill: string, shine: string): Drawing => [
    path('M-16 0 H16 V18 A16 16 0 0 1 -16 18 Z', fill),
    line('M-8 6 V18', shine, 4, { opacity: 0.7 }),
  ];
  const pill = (x: number, y: number, turn: number, left: string, right: string): Layer => ({
    name: 'pill',
    drawing: [put(t.capsule(left, right), 0, 0, 0.95)],
    at: [x, y],
    turn,
  });
  // At 25 frames a second, 750 frames are the 30 seconds. The dark half turns about its right
  // edge: point 16, 0 of the drawing lies at 60, 62, which puts its centre at 44, 62, right above
  // the light half. It opens by frame 12 and stays open. The grains repeat every 44 frames. A
  // grain's last key must come before the next round: the latest starts at 28 and ends at 43.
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

/** The prescription that is looked at; its layers last longer than what is shown of them. */
const prescriptionAnalysis = (): Animation => {
  const [sheetBlue, bright, strong, pen, written, light, mid] = [
    '#1069e5',
    '#239af5',
    '#0581f5',
    '#0d4a86',
    '#9dd5ed',
    '#e5e9f0',
    '#cacfd7',
  ];
  const rows = [112, 132, 152];
  // Shared by the cross and its badge, which are separate layers and must move as one.
  const bobbing = keys<Point>([0, [62, 62]], [23, [62, 55]], [46, [62, 62]], [69, [62, 55]], [91, [62, 62]]);
  // `within` is a fixed window and `slide` moves the bar behind it. The bar is 64 wide and starts
  // at -68, wholly outside, so it seems to be written from left to right. Each row starts 29
  // frames after the one before and takes 25, the times at which the pen crosses the same row.
  const row = (y: number, i: number): Layer => ({
    name: `line ${i + 1}`,
    drawing: [box(0, -3.5, 64, 7, 3.5, written)],
    at: [76, y],
    within: 'M0 -5 H66 V5 H0 Z',
    slide: keys<Point>([0, [-68, 0], 'hold'], [i * 29, [-68, 0]], [i * 29 + 25, [0, 0]]),
  });
  // The blue square slides down by 36 inside a window 34 high, so at frames 14 and 60 it has left
  // it completely and only the frame behind shows. The magnifying glass tilts at nearly the same
  // moments.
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
  // Plays 91 frames, about 3.6 seconds. The pen and the badge are back at their first positions at
  // frame 91, so a change of length must move their last keys too.
  return {
    size: [200, 250],
    rate: 25,
    frames: 91,
    version: '5.5.8',
    layers: layers.map(layer => ({ ...layer, to: 750 })),
  };
};

/**
 * Holds functions, so an animation is built only when its entry is called. An entry may return a
 * promise, so callers have to await the result.
 */
export const animations: Record<string, () => Animation | Promise<Animation>> = {
  arrow_up: arrowUp,
  awaiting_confirmation: awaitingAnswer,
  awaiting_payment: awaitingPayment,
  // The second stroke starts at frame 24, four frames before the first is finished.
  cancelled: () => verdict(c.coral, c.red, ['M-18 -18 L18 18', 'M18 -18 L-18 18']),
  cart_animation: trolleyAnimation,
  // The rays start when the tick does, at frame 14. At size 0.7 they reach 84 * 0.7 = 58.8, still
  // hidden behind the disc of 62, and then grow out from under it.
  completed_check: () =>
    verdict(
      c.teal,
      c.deepTeal,
      ['M-22 2 L-6 18 L24 -16'],
      [
        {
          name: 'rays',
          drawing: rays(74, 10),
          at: [100, 100],
          size: keys([0, 0.5, 'hold'], [14, 0.7], [30, 1]),
          opacity: keys([0, 0, 'hold'], [14, 0], [20, 1, 'hold'], [34, 1], [48, 0]),
        },
      ],
    ),
  compounded_in_progress: openCapsule,
  compounded_prescription_analysis: prescriptionAnalysis,
  confirm_order: sheetWithCheck,
  doctor_prescription: doctor,
  lock_blue: lock,
  minus_to_plus: () => plusAndMinus('minus'),
  mortar_pestle: grinding,
  moving_truck: lorryOnTheRoad,
  negotiate: talk,
  payment_failed: paymentFailed,
  plus_to_minus: () => plusAndMinus('plus'),
  sand_timer: hourglass,
  shipment: parcel,
  time: clockAnimation,
  v_to_line: chevron,
};
