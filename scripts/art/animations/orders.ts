/*
 * Builds the order-related animations as lists of layers with timed keys, where earlier layers lie
 * in front of later ones. Small local helpers produce repeated layers that differ only in place or
 * starting frame. Several animations return to their opening picture at the last frame so that
 * they can repeat without a jump, while the two verdicts end on a finished sign. Key times in one
 * layer often answer those in another, so they need to be moved together.
 */
import { type Animation, keys, type Layer } from '../lottie';
import * as c from '../palette';
import { box, type Drawing, dot, line, type Point, path, put } from '../shapes';
import * as t from '../things';
import { ground, square, still } from './parts';

/**
 * Eight rays 45 degrees apart, with the half step of 22.5 keeping them off the vertical and
 * horizontal. Each starts at the radius and extends outwards by the length.
 */
const rays = (radius: number, length: number): Drawing =>
  Array.from({ length: 8 }, (_, i) =>
    put([line(`M0 ${-radius} V${-radius - length}`, c.amber, 6)], 0, 0, 1, i * 45 + 22.5),
  );

export const trolleyAnimation = (): Animation => {
  const frames = 90;
  // Drops from y 18 to 80 in 18 frames and is gone 4 frames after landing. Beginning at 8, it is
  // fully visible at 13, lands at 26 and has vanished by 30. For the key times to keep rising,
  // begin must be above 0 and begin + 18 below frames.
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
  // The trolley stands first, so things drop behind its front. Its dips start at 26 and 50,
  // exactly when the items begun at 8 and 32 land; moving either start means moving the matching
  // dip.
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

export const sheetWithCheck = (): Animation => {
  const frames = 100;
  // Heights shared by the ticks and the pencil lines, which line up because both layers are
  // centred at 98, 98. The ticks are drawn at frames 10 to 20, 23 to 33 and 36 to 46, before the
  // seal pops at 52. A fourth row would run from 49 to 59 and overlap it.
  const rows = [-22, 4, 30];
  // From 92 to 100 the seal shrinks and the ticks fade, leaving the bare sheet that the first
  // frame shows.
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

/**
 * The strokes are drawn at frames 14 to 28 and 24 to 38, so the second sets off before the first
 * is complete.
 */
export const cancelled = () => verdict(c.coral, c.red, ['M-18 -18 L18 18', 'M18 -18 L-18 18']);

/**
 * The rays are passed as an extra layer, which places them behind the disc. At scale 0.7 their
 * outer ends are at 58.8, inside the disc's radius of 62; by frame 30 they span 74 to 84 and have
 * come out past its edge.
 */
export const completed = () =>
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
  );

export const lorryOnTheRoad = (): Animation => {
  const frames = 60;
  // Two whole turns at an even speed, so the last frame matches the first. A total that is not a
  // multiple of 360 would make the wheels jump on repeating.
  const spin = keys<number>([0, 0, 'even'], [frames, 720]);
  // Moves left by the distance at constant speed. For a repeating pattern the distance must be a
  // multiple of its spacing: the road's dashes are 40 apart and move 80, so the third ends at x
  // 10, where the first began.
  const passes = (name: string, drawing: Drawing, from: Point, distance: number): Layer => ({
    name,
    drawing,
    at: keys<Point>([0, from, 'even'], [frames, [from[0] - distance, from[1]]]),
  });
  // The wheels stay at a fixed height in front of the lorry, whose body alone rises and sinks by
  // 2.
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

export const parcel = (): Animation => {
  const frames = 80;
  // The steps depend on each other: the bottle sinks behind the box by 14 and fades by 16, the
  // flaps close by 24, and the tape is drawn from 26. After 70 the tape fades and the flaps reopen
  // to their starting angle. The flaps hinge at the box's scaled top corners: 112 - 30 × 1.3 gives
  // 73, and 100 - 46 × 1.3 gives about 40. Changing the box's size or place means recalculating
  // both hinges.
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
