import * as c from '../palette';
import { type Drawing, put } from '../shapes';
import * as t from '../things';

export type Picture = {
  /** Size in layout units at which the picture is shown, the largest where there are several. */
  size: [number, number];
  /** The drawing's own units: its canvas starts at 0, 0. */
  canvas: [number, number];
  drawing: Drawing;
  /** The colour behind the picture on its screen, where that isn't white. Only for previews. */
  on?: string;
  /** One file of exactly this size, for what the system shows outside the application. */
  single?: true;
};

/** A larger picture on its pale disc, in a canvas of 200 by 200. */
export const scene = (size: number, drawing: Drawing, disc = c.ice): Picture => ({
  size: [size, size],
  canvas: [200, 200],
  drawing: [t.backdrop(disc), drawing],
});
/** One thing without a ground, drawn around the middle of a canvas of 100 by 100. */
export const sign = (size: number, drawing: Drawing, on?: string): Picture => ({
  size: [size, size],
  canvas: [100, 100],
  drawing: [put(drawing, 50, 50)],
  on,
});
/** A small icon of lines, in a canvas of 24 by 24. */
export const icon = (size: number, drawing: Drawing, on?: string): Picture => ({
  size: [size, size],
  canvas: [24, 24],
  drawing,
  on,
});
