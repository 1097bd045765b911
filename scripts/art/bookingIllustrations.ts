/** The components that open the bookings of consultations, exams and vaccines. */
import type { Illustration } from './illustrations';
import * as c from './palette';
import { mother } from './people';
import { box, type Drawing, dot, line, path, put } from './shapes';
import * as t from './things';

/** A doctor on the screen of a phone, who answers somebody's question. */
const consultation = (): Drawing => [
  dot(256, 256, 236, c.ice),
  put(t.mobile([put(mother(), 0, 8, 0.9)], c.sky), 256, 256, 3.3),
  put(t.bubble(c.sun, [line('M-24 -12 H22 M-24 4 H6', c.white, 6)]), 404, 134, 1.9),
  put(
    [
      box(-62, -46, 124, 92, 12, c.white, { stroke: c.pencil, width: 4 }),
      put(t.cross(46, c.coral), -26, 0),
      line('M14 -16 H44 M14 4 H44 M14 24 H32', c.pencil, 8),
    ],
    112,
    366,
    1.45,
    -6,
  ),
];

/** A head in profile, and two hands whose fingers and thumbs meet in a heart. */
const headAndHeart = (): Drawing => {
  // The one colour of a picture made of strokes alone, each 26 wide. The hands and wrists mirror
  // each other about x = 414: 408 and 420, 330 and 498, or 358 and 470 each add up to 828. A
  // change on one side needs its counterpart on the other. At the top the two curves end 12 apart,
  // less than the stroke, so they join into a heart; at the foot they end 36 apart and stay open.
  const black = '#000000';
  return [
    line(
      'M64 484 V392 C34 356 20 310 22 250 C26 136 92 52 176 52 C240 52 272 100 272 160 C272 184 276 194 282 208 L294 238 Q299 252 285 256 L274 260 V310 Q274 342 242 342 H212 V484',
      black,
      26,
    ),
    line('M408 282 C390 236 330 248 330 302 C330 344 364 370 396 396', black, 26),
    line('M420 282 C438 236 498 248 498 302 C498 344 464 370 432 396', black, 26),
    line('M358 384 V484 M470 384 V484', black, 26),
  ];
};

/** A test tube and a flask before the sheet with the results. */
const exam = (): Drawing => [
  dot(256, 256, 236, c.mint),
  put(
    [
      t.sheet(150, 196),
      [-52, -14, 24].flatMap(y => [
        put(t.badge(c.teal, 'check'), -46, y, 0.62),
        line(`M-22 ${y - 5} H48 M-22 ${y + 8} H20`, c.pencil, 6),
      ]),
      line('M-54 66 H-34 L-24 46 L-8 82 L4 58 L12 66 H54', c.coral, 5),
    ],
    220,
    236,
    1.85,
    -4,
  ),
  put(t.flask(c.teal), 388, 382, 1.5),
  put(
    [
      path('M-14 -50 H14 V36 A14 14 0 0 1 -14 36 Z', c.white, { stroke: c.ink, width: 6 }),
      path('M-11 -6 H11 V36 A11 11 0 0 1 -11 36 Z', c.coral),
      line('M-20 -52 H20', c.ink, 7),
    ],
    404,
    186,
    1.6,
    16,
  ),
];

/** Somebody who holds out an arm to a syringe. */
const vaccination = (): Drawing => {
  // Worn by the trunk and by the sleeve, which is drawn later. The arm lies between them in the
  // order, so the sleeve covers the blunt end of the arm at x = 214.
  const purple = '#8e7cc3';
  // The liquid in the syringe and the big drop share this colour. The syringe is drawn upright and
  // then tilted by 20 degrees around 410, 250, which brings the needle's end from 0, 120 to about
  // 369, 363, just above the arm.
  const lime = '#b5d94c';
  // Given to the filled shapes, so that their contours match. The strokes without a fill name
  // their colour and width themselves.
  const outline = { stroke: c.black, width: 8 };
  const skin = c.skins.light;
  return [
    path('M40 492 C40 386 72 346 140 326 H212 C262 338 290 366 300 410 V492 Z', purple, outline),
    path('M146 276 H206 V330 Q176 366 146 330 Z', skin, outline),
    path(
      'M112 196 C112 108 240 108 240 196 V226 C240 270 208 296 176 296 C144 296 112 270 112 226 Z',
      skin,
      outline,
    ),
    path('M108 214 C84 92 268 92 244 214 C238 182 222 166 200 160 C168 178 124 172 108 214 Z', c.black),
    line('M156 216 V222 M200 216 V222 M160 254 Q178 270 196 254', c.black, 9),
    path('M214 372 H330 L448 384 A26 26 0 0 1 444 436 H214 Z', skin, outline),
    path('M196 352 H286 Q304 352 304 370 V448 H196 Q166 448 166 400 Q166 352 196 352 Z', purple, outline),
    put(
      [
        line('M0 62 V120', c.black, 8),
        line('M0 -58 V-104 M-24 -106 H24', c.black, 12),
        box(-27, -58, 54, 112, 8, '#dfe3e6', outline),
        box(-23, -6, 46, 56, 4, lime),
        line('M-24 -32 H-8 M-24 -10 H-8 M-24 12 H-8', c.black, 6),
        line('M-40 -58 H40', c.black, 12),
      ],
      410,
      250,
      1,
      20,
    ),
    path('M318 92 C342 126 352 142 352 160 A34 34 0 0 1 284 160 C284 142 294 126 318 92 Z', lime, outline),
    line('M304 162 Q306 172 316 174', c.white, 8),
  ];
};

/**
 * Each key becomes both the name of the component and that of its file, so renaming one renames
 * what screens import. Width and height are also written as the viewBox: the drawings are made on
 * a field of 512, and another number here would crop them or leave a margin instead of scaling
 * them. Only a type is imported from illustrations.ts, which itself imports this record, so the
 * two do not depend on each other in a circle when they run.
 */
export const bookingIllustrations: Record<string, Illustration> = {
  ConsultationIntroIllustration: { width: 512, height: 512, drawing: consultation() },
  HeadHeartIcon: { width: 512, height: 512, drawing: headAndHeart() },
  ExamIntroIllustration: { width: 512, height: 512, drawing: exam() },
  VaccinationIllustration: { width: 512, height: 512, drawing: vaccination() },
};
