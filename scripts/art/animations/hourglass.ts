/*
 * Renders the glass, its shadows, caps and sand to PNG pictures, then builds a 215-frame animation
 * that refers to those pictures by index. Most layers follow one unseen layer at the centre, so a
 * single set of turn keys carries the glass with its sand. The sand is a plain rectangle sliding
 * behind bulb-shaped windows, and its visible level comes only from where the rectangle's top edge
 * stands. The timing of turns, streams and levels is written out separately and has to be changed
 * together.
 */
import sharp from 'sharp';
import { type Animation, keys, type Layer, type Moving } from '../lottie';
import * as c from '../palette';
import { box, type Drawing, line, type Point, path, put } from '../shapes';
import { svg } from '../svg';

const bulb = { width: 304, height: 263 };
const sand = { width: 412, height: 259 };

async function picture(width: number, height: number, drawing: Drawing) {
  // The SVG is rasterised at the size passed in. In sharp, setting effort also selects palette
  // output, so the PNG is reduced to a limited set of colours.
  const png = await sharp(Buffer.from(svg(width, height, drawing)))
    .png({ compressionLevel: 9, effort: 10 })
    .toBuffer();
  return { width, height, png };
}

/**
 * Symmetrical about x 152, half of the bulb's width, and narrowing to a neck from x 138 to 166 at
 * y 263. The shadow below repeats this outline's right-hand curve, so a change to one curve is
 * needed in both.
 */
const upright = 'M12 0 H292 C292 118 196 176 166 263 H138 C108 176 12 118 12 0 Z';
const rightSide = 'M240 0 H292 C292 118 196 176 166 263 H152 C176 170 240 110 240 0 Z';
/**
 * Mirrors by scaling y by -1 and then moving down by the bulb's height, so y becomes 263 - y and
 * the neck lands on the top edge.
 */
const overturned = (drawing: Drawing) => [put(drawing, 0, bulb.height, [1, -1])];

/** Makes the sand's surface wavy, in players that know this effect. */
const waves = {
  ty: 5,
  nm: 'Wave Warp',
  mn: 'ADBE Wave Warp',
  np: 6,
  ix: 1,
  en: 1,
  ef: [
    { ty: 7, nm: 'Wave Type', ix: 1, v: { a: 0, k: 1 } },
    { ty: 0, nm: 'Wave Height', ix: 2, v: { a: 0, k: 4 } },
    { ty: 0, nm: 'Wave Width', ix: 3, v: { a: 0, k: 45.7 } },
    { ty: 1, nm: 'Direction', ix: 4, v: { a: 0, k: 90 } },
    { ty: 0, nm: 'Wave Speed', ix: 5, v: { a: 0, k: 1 } },
  ],
};

/**
 * The glass turns over, its sand runs down, it turns over again and the sand runs back. All that turns is placed
 * around the glass's neck; "upper" and "lower" are the bulbs' places before the first turn.
 */
export async function hourglass(): Promise<Animation> {
  // Promise.all keeps this order whichever picture is finished first, and the indices below depend
  // on it.
  const pictures = await Promise.all([
    picture(bulb.width, bulb.height, [path(rightSide, c.ink)]),
    picture(bulb.width, bulb.height, overturned([path(rightSide, c.ink)])),
    picture(bulb.width, bulb.height, [path(upright, c.ice)]),
    picture(bulb.width, bulb.height, overturned([path(upright, c.ice)])),
    picture(sand.width, sand.height, [box(0, 0, sand.width, sand.height, 0, c.sun)]),
    picture(348, 53, [box(0, 0, 348, 53, 16, c.blue), line('M24 15 H250', c.sky, 6)]),
    picture(348, 54, [box(0, 0, 348, 54, 16, c.blue), line('M24 39 H250', c.sky, 6)]),
  ]);
  // Iterating keys() yields 0 to 6, so each name receives its picture's place in the array.
  // Inserting or moving a picture means changing this list in step.
  const [upperShadow, lowerShadow, upperGlass, lowerGlass, sandPicture, upperCap, lowerCap] = pictures.keys();

  // Places a picture by its centre, measured from the neck, since it follows the turning layer.
  const shown = (name: string, number: number, y: number, opacity = 1): Layer => ({
    name,
    picture: number,
    at: [0, y],
    about: [pictures[number].width / 2, pictures[number].height / 2],
    opacity,
    follows: 'turning',
  });
  // With centres at -131.5 and 131.5 the bulbs span -263 to 0 and 0 to 263, so their necks meet at
  // the pivot.
  const half = bulb.height / 2;
  // Anchored at the middle of the top edge, so the y in the keys is the edge itself. With the top
  // at 150 the 259-high rectangle reaches 409, and the lower bulb, ending at 263, shows 113 of
  // sand.
  const grains = (name: string, top: Moving<Point>): Layer => ({
    name,
    picture: sandPicture,
    at: top,
    about: [sand.width / 2, 0],
    follows: 'turning',
    effects: [waves],
  });
  /** The thin stream of sand through the neck, and the window that shows a part of it. */
  const stream = (name: string, from: number, to: number, y: number, place: Partial<Layer>): Layer[] => [
    { name: `${name}'s window`, drawing: [box(-5, y, 10, 225, 5, c.white)], cuts: true, from, to, ...place },
    { ...grains(name, place.at ? [400, 390] : [0, -240]), from, to, ...(place.at && { follows: undefined }) },
  ];

  // Each layer with cuts masks the one listed right after it, so those pairs must stay together.
  // The turning layer's zero opacity is not passed on to its followers. Levels match where one run
  // hands over to the next: the sand running back ends with its top at 150, where the first sand
  // began.
  return {
    size: [800, 800],
    frames: 215,
    pictures,
    layers: [
      {
        name: 'turning',
        at: [400, 400],
        opacity: 0,
        turn: keys([0, 0], [30, 180, 'hold'], [105, 180], [135, 360]),
      },
      shown('upper cap', upperCap, -283),
      shown('lower cap', lowerCap, 283),
      shown('upper sheen', upperGlass, -half, 0.15),
      shown('lower sheen', lowerGlass, half, 0.15),
      shown('upper shadow', upperShadow, -half, 0.25),
      shown('lower shadow', lowerShadow, half, 0.25),
      ...stream('first stream', 31, 103, -225, { follows: 'turning' }),
      ...stream('second stream', 136, 208, 0, { at: [400, 400] }),
      { ...shown('first run', lowerGlass, half), cuts: true },
      grains('sand that runs first', keys<Point>([0, [0, 150]], [30, [0, -74], 'even'], [105, [0, -259]])),
      { ...shown('rest between', upperGlass, -half), cuts: true },
      grains(
        'sand that has run',
        keys<Point>(
          [0, [0, -522], 'hold'],
          [36, [0, -522], 'even'],
          [105, [0, -409]],
          [135, [0, -185], 'even'],
          [210, [0, 0]],
        ),
      ),
      { ...shown('second run', lowerGlass, half), cuts: true },
      grains(
        'sand that has run back',
        keys<Point>([0, [0, 263], 'hold'], [141, [0, 263], 'even'], [210, [0, 150]]),
      ),
      shown('upper glass', upperGlass, -half),
      shown('lower glass', lowerGlass, half),
    ],
  };
}
