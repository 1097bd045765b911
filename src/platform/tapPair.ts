export type Tap = {
  /** Whatever identifies the control that was hit. */
  control: unknown;
  x: number;
  y: number;
  /** In milliseconds, as the phone noted it: a busy application hears of a tap too late to measure by itself. */
  at: number;
};

const DOUBLE_TAP_MS = 400;
/** How far apart the two taps of a double tap fall. */
const DOUBLE_TAP_REACH = 30;

/** In time and place. */
export const areClose = (first: Tap, second: Tap) =>
  second.at - first.at < DOUBLE_TAP_MS &&
  Math.hypot(second.x - first.x, second.y - first.y) < DOUBLE_TAP_REACH;
