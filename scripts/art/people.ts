/*
 * Draws the head and shoulders of a person from a few choices, as a list in which later shapes
 * cover earlier ones. `person` looks up the hair by its cut in two tables, one for what lies
 * behind the head and one for what lies over it, and the mouth by the face, then stacks them with
 * the body between. The named people at the end are fixed looks handed to `person`; what they
 * leave out comes from its defaults.
 */
import * as c from './palette';
import { box, type Drawing, dot, line, oval, path } from './shapes';

/**
 * A new cut needs an entry in both `behind` and `front`, since both are records over this type; an
 * empty list draws nothing at that depth.
 */
type Hair = 'short' | 'long' | 'curly' | 'bun' | 'thin' | 'helmet' | 'child';
type Face = 'happy' | 'puzzled';
type Look = { skin?: string; hair?: string; cut?: Hair; shirt?: string; face?: Face; headset?: boolean };

/** Head and shoulders; the face's middle is the origin, the shoulders end 70 below it. */
export const person = ({
  skin = c.skins.tan,
  hair = c.hairs.black,
  cut = 'short',
  shirt = c.blue,
  face = 'happy',
  headset = false,
}: Look = {}): Drawing => {
  // Long hair reaches down to 38, past the chin at 24, and would hide the neck if it were drawn
  // later.
  const behind: Record<Hair, Drawing> = {
    short: [],
    child: [],
    thin: [],
    helmet: [],
    long: [path('M-25 -4 C-28 -36 28 -36 25 -4 C25 14 30 26 33 38 H-33 C-30 26 -25 14 -25 -4 Z', hair)],
    bun: [dot(0, -31, 11, hair), path('M-24 4 C-28 -34 28 -34 24 4 Z', hair)],
    curly: [
      [-22, 2],
      [-25, -11],
      [-18, -23],
      [-6, -29],
      [8, -29],
      [19, -23],
      [25, -11],
      [22, 2],
    ].map(([x, y]) => dot(x, y, 11, hair)),
  };
  // The helmet has its own colours, so `hair` changes nothing with that cut.
  const front: Record<Hair, Drawing> = {
    short: [
      path(
        'M-22 1 C-26 -20 -20 -31 -4 -31 C4 -35 26 -30 22 1 C20 -5 18 -10 14 -14 C4 -10 -8 -11 -14 -15 C-18 -10 -20 -6 -22 1 Z',
        hair,
      ),
    ],
    child: [
      path(
        'M-22 0 C-25 -34 25 -34 22 0 C20 -8 17 -11 13 -12 L7 -9 L2 -13 L-5 -9 L-11 -13 C-17 -11 -20 -7 -22 0 Z',
        hair,
      ),
    ],
    long: [path('M-22 4 C-26 -30 26 -30 22 4 C19 -10 10 -17 -3 -18 C-8 -13 -19 -10 -22 4 Z', hair)],
    bun: [path('M-22 0 C-24 -30 24 -30 22 0 C16 -14 6 -17 0 -17 C-6 -17 -16 -14 -22 0 Z', hair)],
    curly: [path('M-20 -6 C-18 -28 18 -28 20 -6 C12 -14 -12 -14 -20 -6 Z', hair)],
    thin: [
      path(
        'M-22 2 C-25 -8 -23 -16 -18 -20 C-17 -12 -18 -4 -20 4 Z M22 2 C25 -8 23 -16 18 -20 C17 -12 18 -4 20 4 Z',
        hair,
      ),
    ],
    helmet: [
      path('M-25 -8 C-26 -40 26 -40 25 -8 Z', c.sun),
      path('M-5 -33 H5 V-8 H-5 Z', c.amber),
      line('M-28 -8 H28', c.amber, 6),
    ],
  };
  const glance: Record<Face, Drawing> = {
    happy: [line('M-7 10 Q0 16.500 7 10', c.black, 2.6)],
    puzzled: [line('M-4 13 L6 11', c.black, 2.6), line('M-12 -6 H-5 M5 -9 Q9 -12 13 -8', c.black, 2.2)],
  };
  // The order is the depth: head over neck and ears, front hair over the face, headset over the
  // hair. The ears reach 25.5 to each side and the head 20.5, so 5 units of each ear stay in
  // sight.
  return [
    behind[cut],
    path('M-42 70 C-42 44 -30 36 -10 33 H10 C30 36 42 44 42 70 Z', shirt),
    path('M-9 14 H9 V33 Q0 44 -9 33 Z', skin),
    path('M-9 20 Q0 28 9 20 V26 Q0 33 -9 25 Z', c.black, { opacity: 0.14 }),
    dot(-21, 2, 4.5, skin),
    dot(21, 2, 4.5, skin),
    path(
      'M-20.500 -6 C-20.500 -28 20.500 -28 20.500 -6 V3 C20.500 16 10 24 0 24 C-10 24 -20.500 16 -20.500 3 Z',
      skin,
    ),
    oval(-12.5, 8, 3.6, 2.4, c.coral, { opacity: 0.28 }),
    oval(12.5, 8, 3.6, 2.4, c.coral, { opacity: 0.28 }),
    dot(-8, 1, 2.3, c.black),
    dot(8, 1, 2.3, c.black),
    glance[face],
    front[cut],
    headset
      ? [
          line('M-24 0 C-26 -38 26 -38 24 0', c.ink, 4.5),
          box(-30, -5, 10, 17, 5, c.ink),
          box(20, -5, 10, 17, 5, c.ink),
          line('M-25 11 Q-23 20 -9 19', c.ink, 3),
          dot(-8, 19, 3, c.teal),
        ]
      : [],
  ];
};

/** The people who appear in all drawings. */
export const mother = () => person({ hair: c.hairs.brown, cut: 'long', shirt: c.teal });
export const father = () => person({ skin: c.skins.dark });
export const child = () => person({ cut: 'curly', shirt: c.sun });
export const grandfather = () =>
  person({ skin: c.skins.light, hair: c.hairs.grey, cut: 'thin', shirt: c.sky });
