/** The brand's one logo: a leaf whose tip shows the way, with a health cross, and the name beside it. */
import * as c from './palette';
import { type Drawing, path, put } from './shapes';
import { text } from './text';
import { cross } from './things';

const leafOutline = 'M0 -46 A46 46 0 0 1 46 0 V38 Q46 46 38 46 H0 A46 46 0 0 1 0 -46 Z';

/** The mark, 92 by 92. */
export const mark = (fill = c.brandFill, sign: string = c.white): Drawing => [
  path(leafOutline, fill),
  put(cross(44, sign), 0, 0),
];

/** The mark in white alone, for Android's notices, which take only its shape: the cross is a hole. */
export const silhouette: Drawing = [
  path(`${leafOutline} M-8 -25 V-8 H-25 V8 H-8 V25 H8 V8 H25 V-8 H8 V-25 Z`, c.white),
];

/** Mark and name in a row: 280 by 60, its left end at 0. */
export const lettering = (colours: { mark: string; sign: string; name: string }): Drawing => [
  put(mark(colours.mark, colours.sign), 30, 30, 0.6),
  text('saluvia', 70, 46, 50, colours.name, { spacing: -0.02 }),
];
