/**
 * The few kinds of shape that every picture, illustration and animation is made of. They are plain data, so that
 * the same drawing of a lorry serves a picture file (svg.ts), a component (component.ts) and an animation (lottie.ts).
 */
export type Paint = {
  fill?: string;
  stroke?: string;
  /** Line width; ends and corners are always round. */
  width?: number;
  dash?: [number, number];
  opacity?: number;
};

export type Point = [x: number, y: number];

export type Shape = Paint & {
  /** A path's data: only the commands M, L, H, V, C, S, Q, A and Z and their small forms. */
  path?: string;
  /** x, y, width, height and corner radius. */
  box?: [number, number, number, number, number];
  /** Centre and radii. */
  oval?: [number, number, number, number];
};

export type Group = {
  parts: Drawing;
  at?: Point;
  /** Degrees, clockwise, about the group's own origin. */
  turn?: number;
  size?: number | Point;
  opacity?: number;
  /** Only what lies inside this shape shows (pictures only, not animations). */
  within?: Shape;
};

export type Drawing = (Shape | Group | Drawing)[];

export const path = (data: string, fill?: string, more?: Paint): Shape => ({ path: data, fill, ...more });
export const line = (data: string, stroke: string, width: number, more?: Paint): Shape => ({
  path: data,
  stroke,
  width,
  ...more,
});
export const box = (
  x: number,
  y: number,
  w: number,
  h: number,
  r: number,
  fill?: string,
  more?: Paint,
): Shape => ({
  box: [x, y, w, h, r],
  fill,
  ...more,
});
export const dot = (x: number, y: number, r: number, fill?: string, more?: Paint): Shape => ({
  oval: [x, y, r, r],
  fill,
  ...more,
});
export const oval = (x: number, y: number, rx: number, ry: number, fill?: string, more?: Paint): Shape => ({
  oval: [x, y, rx, ry],
  fill,
  ...more,
});
/** Places a drawing, made around its own origin, into another drawing. */
export const put = (parts: Drawing, x: number, y: number, size: number | Point = 1, turn = 0): Group => ({
  parts,
  at: [x, y],
  size,
  turn,
});
export const within = (shape: Shape, ...parts: Drawing): Group => ({ parts, within: shape });
