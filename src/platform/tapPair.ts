export type Tap = {
  /** Whatever identifies the control that was hit. */
  control: unknown;
  x: number;
  y: number;
  /** In milliseconds, from the system's event: a busy application receives taps too late to measure the time itself. */
  at: number;
};

const DOUBLE_TAP_MS = 400;
/** The largest distance between the two taps of a double tap. */
const DOUBLE_TAP_REACH = 30;

/** Whether two taps are close in time and place. */
export const areClose = (first: Tap, second: Tap) =>
  second.at - first.at < DOUBLE_TAP_MS &&
  Math.hypot(second.x - first.x, second.y - first.y) < DOUBLE_TAP_REACH;
