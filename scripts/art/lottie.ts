import svgpath from 'svgpath';
import type { Drawing, Group, Point, Shape } from './shapes';

/**
 * How a value reaches the next key frame. `smooth` starts and ends slowly, `pop` shoots a little beyond the value,
 * `hold` jumps.
 */
export type Ease = 'smooth' | 'even' | 'pop' | 'hold' | 'fall';
type Keys<T> = { keys: [frame: number, value: T, ease?: Ease][] };
export type Moving<T> = T | Keys<T>;

/** A value that changes: each key frame has its frame, its value and the ease towards the next key frame. */
export const keys = <T>(...list: [frame: number, value: T, ease?: Ease][]): Keys<T> => ({ keys: list });

type Place = {
  at?: Moving<Point>;
  /** The drawing's own point that is placed at `at`. The drawing turns and grows around it. */
  about?: Point;
  turn?: Moving<number>;
  size?: Moving<number | Point>;
  /** 0 to 1. */
  opacity?: Moving<number>;
};

export type Layer = Place & {
  name: string;
  drawing?: Drawing;
  /** The share of its lines that is drawn, 0 to 1. */
  drawn?: Moving<number>;
  /** A path in the layer's own units: only what lies inside it is seen. */
  within?: string;
  /** How the drawing moves behind `within`, which stays. */
  slide?: Moving<Point>;
  /** Follows the place of the layer with this name. */
  follows?: string;
  /** One of the animation's pictures, by its number, in place of a drawing. */
  picture?: number;
  /** A matte: isn't seen itself, but cuts the layer below it to its own shape. */
  cuts?: boolean;
  effects?: object[];
  from?: number;
  to?: number;
};

export type Animation = {
  size: Point;
  /** Frames a second. */
  rate?: number;
  frames: number;
  /** Version of the Lottie format. */
  version?: string;
  pictures?: { width: number; height: number; png: Buffer }[];
  /** Front to back. */
  layers: Layer[];
};

const round = (value: number) => Math.round(value * 10) / 10;
const handles: Record<Exclude<Ease, 'hold'>, [Point, Point]> = {
  smooth: [
    [0.4, 0],
    [0.6, 1],
  ],
  even: [
    [0.17, 0.17],
    [0.83, 0.83],
  ],
  pop: [
    [0.3, 0],
    [0.5, 1.3],
  ],
  fall: [
    [0.6, 0],
    [0.9, 0.8],
  ],
};

// An array is never a list of key frames: it is a point, and has a method called `keys`.
const changes = <T>(value: Moving<T>): value is Keys<T> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && 'keys' in value;

/** `write` turns a value into the format's numbers. `plainHandles`: for positions, whose handles aren't lists. */
function moving<T>(value: Moving<T>, write: (value: T) => unknown, plainHandles = false): object {
  if (!changes(value)) return { a: 0, k: write(value) };
  const list = value.keys;
  const point = ([x, y]: Point) => (plainHandles ? { x, y } : { x: [x], y: [y] });
  return {
    a: 1,
    k: list.map(([t, at, ease = 'smooth'], i) => {
      const written = write(at);
      const key = { t, s: Array.isArray(written) ? written : [written] };
      if (i === list.length - 1) return key;
      if (ease === 'hold') return { ...key, h: 1 };
      const [out, into] = handles[ease];
      return { ...key, o: point(out), i: point(into) };
    }),
  };
}

const percent = (size: number | Point) =>
  (typeof size === 'number' ? [size, size] : size).map(part => round(part * 100));
const place = (
  { at = [0, 0], about = [0, 0], turn = 0, size = 1, opacity = 1 }: Place,
  depth: number[] = [],
) => ({
  p: moving<Point>(at, point => [...point.map(round), ...depth], true),
  a: { a: 0, k: [...about, ...depth] },
  s: moving<number | Point>(size, value => [...percent(value), ...depth.map(() => 100)]),
  r: moving(turn, round),
  o: moving(opacity, value => round(value * 100)),
});

/** Converts a path's data to Lottie curves: points (`v`), each with its handles (`i`, `o`) relative to the point. */
export function curves(data: string): object[] {
  type Curve = { c: boolean; v: Point[]; i: Point[]; o: Point[] };
  const found: Curve[] = [];
  const start = (point: Point) => found.push({ c: false, v: [point], i: [[0, 0]], o: [[0, 0]] });
  svgpath(data)
    .abs()
    .unarc()
    .unshort()
    .iterate((segment, _index, x, y) => {
      const [command, ...n] = segment as [string, ...number[]];
      if (command === 'M') return void start([n[0], n[1]]);
      const curve = found[found.length - 1];
      if (command === 'Z') {
        curve.c = true;
        // A curve that ends where it began needs that point only once.
        const last = curve.v.length - 1;
        if (
          last > 0 &&
          Math.hypot(curve.v[last][0] - curve.v[0][0], curve.v[last][1] - curve.v[0][1]) < 0.05
        ) {
          curve.i[0] = curve.i[last];
          for (const list of [curve.v, curve.i, curve.o]) list.pop();
        }
        return;
      }
      const add = (end: Point, out: Point, into: Point) => {
        curve.o[curve.o.length - 1] = [out[0] - x, out[1] - y];
        curve.v.push(end);
        curve.i.push([into[0] - end[0], into[1] - end[1]]);
        curve.o.push([0, 0]);
      };
      if (command === 'C') return add([n[4], n[5]], [n[0], n[1]], [n[2], n[3]]);
      if (command === 'Q') {
        const third = (from: number, handle: number) => from + ((handle - from) * 2) / 3;
        return add([n[2], n[3]], [third(x, n[0]), third(y, n[1])], [third(n[2], n[0]), third(n[3], n[1])]);
      }
      const end: Point = command === 'H' ? [n[0], y] : command === 'V' ? [x, n[0]] : [n[0], n[1]];
      add(end, [x, y], end);
    });
  return found.map(curve => ({
    c: curve.c,
    v: curve.v.map(point => point.map(round)),
    i: curve.i.map(point => point.map(round)),
    o: curve.o.map(point => point.map(round)),
  }));
}

const colour = (value: string) => {
  const hex = value.length === 4 ? value.replace(/\w/g, digit => digit + digit) : value;
  if (!/^#[0-9a-f]{6}$/i.test(hex)) throw new Error(`Animations know no colour ${value}`);
  return [1, 3, 5].map(i => Math.round((Number.parseInt(hex.slice(i, i + 2), 16) / 255) * 1000) / 1000);
};

function shapeItems(shape: Shape, drawn?: Moving<number>): object[] {
  const still = (value: unknown) => ({ a: 0, k: value });
  const items: object[] = [];
  if (shape.path !== undefined)
    items.push(...curves(shape.path).map(curve => ({ ty: 'sh', ks: still(curve) })));
  if (shape.box) {
    const [x, y, w, h, r] = shape.box;
    items.push({
      ty: 'rc',
      p: still([x + w / 2, y + h / 2].map(round)),
      s: still([w, h].map(round)),
      r: still(r),
    });
  }
  if (shape.oval) {
    const [x, y, rx, ry] = shape.oval;
    items.push({ ty: 'el', p: still([x, y].map(round)), s: still([rx * 2, ry * 2].map(round)) });
  }
  if (drawn !== undefined)
    items.push({ ty: 'tm', s: still(0), e: moving(drawn, share => round(share * 100)), o: still(0), m: 1 });
  const o = still(round((shape.opacity ?? 1) * 100));
  if (shape.stroke)
    items.push({ ty: 'st', c: still(colour(shape.stroke)), o, w: still(shape.width ?? 1), lc: 2, lj: 2 });
  if (shape.fill) items.push({ ty: 'fl', c: still(colour(shape.fill)), o, r: 1 });
  return items;
}

const groupOf = (items: object[], where: Place = {}) => ({
  ty: 'gr',
  it: [...items, { ty: 'tr', ...place(where) }],
});

/** Reverses the drawing, since the format lists the front shape first. */
function shapes(drawing: Drawing, drawn?: Moving<number>): object[] {
  const inFront = (item: Shape | Group | Drawing): object[] => {
    if (Array.isArray(item)) return shapes(item, drawn);
    if (!('parts' in item)) return [groupOf(shapeItems(item, drawn))];
    if (item.within) throw new Error('Animations cut a whole layer, not a part of it');
    const { at, turn, size, opacity } = item;
    return [groupOf(shapes(item.parts, drawn), { at, turn, size, opacity })];
  };
  return [...drawing].reverse().flatMap(inFront);
}

export function lottie({ size, rate = 30, frames, version = '5.7.3', pictures = [], layers }: Animation) {
  const numberOf = (name: string) => layers.findIndex(layer => layer.name === name) + 1;
  return {
    v: version,
    fr: rate,
    ip: 0,
    op: frames,
    w: size[0],
    h: size[1],
    ddd: 0,
    assets: pictures.map(({ width, height, png }, i) => ({
      id: `picture${i}`,
      w: width,
      h: height,
      u: '',
      p: `data:image/png;base64,${png.toString('base64')}`,
      e: 1,
    })),
    layers: layers.map((layer, i) => ({
      ddd: 0,
      ind: i + 1,
      ty: layer.picture !== undefined ? 2 : layer.drawing ? 4 : 3,
      nm: layer.name,
      ...(layer.picture !== undefined && { refId: `picture${layer.picture}` }),
      ...(layer.follows && { parent: numberOf(layer.follows) }),
      ...(layer.cuts && { td: 1 }),
      ...(layers[i - 1]?.cuts && { tt: 1 }),
      sr: 1,
      ks: place(layer, [0]),
      ao: 0,
      ...(layer.within && {
        hasMask: true,
        masksProperties: curves(layer.within).map(curve => ({
          inv: false,
          mode: 'a',
          pt: { a: 0, k: curve },
          o: { a: 0, k: 100 },
          x: { a: 0, k: 0 },
        })),
      }),
      ...(layer.effects && { ef: layer.effects }),
      ...(layer.drawing && {
        shapes: layer.slide
          ? [groupOf(shapes(layer.drawing, layer.drawn), { at: layer.slide })]
          : shapes(layer.drawing, layer.drawn),
      }),
      ip: layer.from ?? 0,
      op: layer.to ?? frames,
      st: 0,
      bm: 0,
    })),
  };
}
