/*
 * Builds the looping animations of waiting for a payment, a failed one, a closing lock, a talk and
 * a clock, each as a list of layers handed to square(). The list runs from front to back: clock
 * hands come before their face, and ground() comes last where it is used. Each moving value ends
 * where it began, or a whole number of turns further on, so that a repeat shows no jump.
 */
import { type Animation, keys, type Layer, type Moving } from '../lottie';
import * as c from '../palette';
import { box, type Drawing, dot, line, type Point, put } from '../shapes';
import * as t from '../things';
import { ground, pops, square, still } from './parts';

/**
 * Half of the frames go up and half come down again: with 120 frames and a height of 7, y runs 88,
 * 81 at frame 60, and 88.
 */
const bob = (x: number, y: number, frames: number, height: number): Moving<Point> =>
  keys([0, [x, y]], [frames / 2, [x, y - height]], [frames, [x, y]]);

/**
 * The minute hand makes two whole turns while the hour hand makes one, from 60 to 420 degrees, so
 * both stand in their first position at the end. Whole turns must stay whole if the speed changes.
 */
const clockHands = (frames: number, x: number, y: number, size: number): Layer[] => [
  still('pivot', [dot(0, 0, 4.5, c.coral)], x, y, size),
  {
    name: 'minutes',
    drawing: [t.minuteHand],
    at: [x, y],
    size,
    turn: keys([0, 0, 'even'], [frames, 720]),
  },
  {
    name: 'hours',
    drawing: [t.hourHand],
    at: [x, y],
    size,
    turn: keys([0, 60, 'even'], [frames, 420]),
  },
];
const payCard = (): Drawing => [
  box(-58, -38, 116, 76, 10, c.blue),
  box(-58, -22, 116, 15, 0, c.ink),
  box(-46, 12, 32, 12, 4, c.sun),
  line('M10 18 H44', c.sky, 6),
];

/**
 * The hands and the face are separate layers, so the place 140, 136 and the size 0.74 have to
 * change in both calls together.
 */
export const awaitingPayment = (): Animation => {
  const frames = 120;
  return square(frames, [
    ...clockHands(frames, 140, 136, 0.74),
    still('clock', [dot(0, 0, 52, c.white), t.clockFace(c.blue)], 140, 136, 0.74),
    { name: 'card', drawing: payCard(), at: bob(88, 88, frames, 7), turn: -8 },
    ground(),
  ]);
};

/**
 * The card swings by 10, 10, 6 and 3 units around x = 94 and rests from frame 31. The cross starts
 * to grow at 26, before the shaking ends. Its last keys, 82 and 90, are written out and have to
 * move along if the number of frames changes.
 */
export const paymentFailed = (): Animation => {
  const frames = 90;
  return square(frames, [
    {
      name: 'cross',
      drawing: t.badge(c.coral, 'cross'),
      at: [142, 134],
      size: keys([0, 0, 'hold'], [26, 0, 'pop'], [38, 1.6, 'hold'], [82, 1.6], [90, 0]),
    },
    {
      name: 'card',
      drawing: payCard(),
      at: keys(
        [0, [94, 94], 'hold'],
        [8, [94, 94], 'even'],
        [12, [84, 94], 'even'],
        [17, [104, 94], 'even'],
        [22, [88, 94], 'even'],
        [27, [97, 94], 'even'],
        [31, [94, 94]],
      ),
    },
    ground(c.rose),
  ]);
};

/**
 * The shackle drops 20 units and lands at frame 22; the body shakes only from 24 to 42, as if
 * struck. The body is listed first and so covers the feet of the shackle.
 */
export const lock = (): Animation => {
  const frames = 80;
  return square(frames, [
    {
      name: 'body',
      drawing: t.padlockBody(c.blue),
      at: [100, 92],
      size: 1.3,
      turn: keys(
        [0, 0, 'hold'],
        [24, 0, 'even'],
        [28, -5, 'even'],
        [33, 4, 'even'],
        [38, -2, 'even'],
        [42, 0],
      ),
    },
    {
      name: 'shackle',
      drawing: [line('M-22 6 V-24 A22 22 0 0 1 22 -24 V-2', c.ink, 11)],
      size: 1.3,
      at: keys(
        [0, [100, 72]],
        [10, [100, 72], 'fall'],
        [22, [100, 92], 'hold'],
        [68, [100, 92]],
        [frames, [100, 72]],
      ),
    },
    ground(),
  ]);
};

/**
 * The offer swells and is back at 1.3 by frame 20, before the answer pops up at 24. The answer's
 * bubble is mirrored by the -1, but its tick stands outside that put() and keeps its direction.
 */
export const talk = (): Animation => {
  const frames = 100;
  return square(frames, [
    {
      name: 'offer',
      drawing: t.bubble(c.teal, [put(t.coin(), 0, -4, 0.85)]),
      at: [54, 102],
      about: [-20, 34],
      size: keys<number>([0, 1.3], [10, 1.38], [20, 1.3]),
    },
    {
      name: 'answer',
      drawing: [put(t.bubble(c.blue, []), 0, 0, [-1, 1]), line('M-13 -4 L-3 6 L15 -12', c.white, 7)],
      at: [148, 180],
      about: [20, 34],
      size: pops(24, frames, 1.3),
    },
    ground(),
  ]);
};

export const clockAnimation = (): Animation => {
  const frames = 120;
  return square(frames, [
    ...clockHands(frames, 100, 100, 1.6),
    still('face', t.clockFace(c.blue), 100, 100, 1.6),
  ]);
};
