import { type Animation, keys, type Layer } from '../lottie';
import * as c from '../palette';
import { line } from '../shapes';
import { square } from './parts';

export const arrowUp = (): Animation =>
  square(45, [
    {
      name: 'arrow',
      drawing: [line('M0 44 V-40 M-34 -8 L0 -42 L34 -8', c.blue, 16)],
      at: keys([0, [100, 124]], [30, [100, 84], 'hold'], [45, [100, 84]]),
      opacity: keys([0, 0], [10, 1, 'hold'], [30, 1], [45, 0]),
    },
  ]);

/** Driven by progress: the upright bar lies down at 0.39 and has risen again at the end (or the reverse). */
export const plusAndMinus = (first: 'plus' | 'minus'): Animation => {
  const bar = () => [line('M-52 0 H52', c.blue, 20)];
  const [up, down] = first === 'plus' ? [90, 0] : [0, 90];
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
export const chevron = (): Animation => {
  const arm = (name: string, side: 1 | -1): Layer => ({
    name,
    drawing: [line(`M0 0 H${side * 74}`, c.darkGrey, 22)],
    at: keys([0, [100, 128]], [50, [100, 100]]),
    turn: keys([0, side * -38], [50, 0]),
  });
  return square(100, [arm('left arm', -1), arm('right arm', 1)]);
};
