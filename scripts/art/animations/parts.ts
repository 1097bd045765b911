import { type Animation, keys, type Layer, type Moving } from '../lottie';
import * as c from '../palette';
import { type Drawing, dot } from '../shapes';

/** Most animations stand in a square of 200 and last two or three seconds. */
export const square = (frames: number, layers: Layer[]): Animation => ({ size: [200, 200], frames, layers });

export const still = (name: string, drawing: Drawing, x = 100, y = 100, size = 1): Layer => ({
  name,
  drawing,
  at: [x, y],
  size,
});
export const ground = (fill = c.ice): Layer => still('ground', [dot(0, 0, 92, fill)]);

/** Appears with a small jump at a frame, and leaves shortly before the end so that a repeat begins clean. */
export const pops = (frame: number, end: number, size: number): Moving<number> =>
  keys([0, 0, 'hold'], [frame, 0, 'pop'], [frame + 12, size, 'hold'], [end - 8, size], [end, 0]);
