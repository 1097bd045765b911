/*
 * Turns a fixed row of widths into a barcode, taking bars and gaps in turn from left to right.
 */
import { box, type Drawing } from './shapes';

/** A barcode, 24 units wide. */
export const bars = (x: number, y: number, height: number, unit: number, colour: string): Drawing => {
  let left = x;
  return [3, 1, 2, 1, 1, 3, 1, 2, 3, 1, 1, 2, 3].flatMap((width, i) => {
    // Odd places are gaps: they draw nothing, yet their width still moves `left` on.
    const bar = i % 2 ? [] : [box(left, y, width * unit, height, 0, colour)];
    left += width * unit;
    return bar;
  });
};
