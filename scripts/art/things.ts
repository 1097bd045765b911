/** The things that the drawings are put together from, each drawn around its own origin, some 100 units across. */
import * as c from './palette';
import { box, type Drawing, dot, line, path, put, within } from './shapes';

/** The pale disc that the larger pictures stand on, with a few specks around it. */
export const backdrop = (fill = c.ice, speck = c.sky): Drawing => [
  dot(100, 100, 88, fill),
  line('M18 40 v12 M12 46 h12', speck, 3),
  dot(184, 54, 4, speck),
  dot(42, 180, 5.5, c.sun),
  dot(24, 150, 3.5, c.teal),
];

/**
 * Two crossed bars, each a third as wide as it is long: size 30 gives bars 10 wide with corners of
 * 2.5, reaching from -15 to 15. They overlap in the middle, so a half-transparent colour would
 * look denser there.
 */
export const cross = (size: number, fill: string): Drawing => {
  const arm = size / 3;
  return [
    box(-arm / 2, -size / 2, arm, size, arm / 4, fill),
    box(-size / 2, -arm / 2, size, arm, arm / 4, fill),
  ];
};

/** `edge` outlines the right half: a white one needs it on a white page. */
export const capsule = (left: string, right: string, edge?: string): Drawing => [
  path('M0.5 -13 H-19 A13 13 0 0 0 -19 13 H0.5 Z', left),
  path('M0 -13 H19 A13 13 0 0 1 19 13 H0 Z', right, edge ? { stroke: edge, width: 2.5 } : undefined),
  line('M-18 -6 H-8', c.white, 3.5, { opacity: 0.6 }),
];

/**
 * The groove across the middle reaches 8.5 to each side with its round ends, well inside the
 * radius of 14.
 */
export const tablet = (fill: string, mark: string): Drawing => [
  dot(0, 0, 14, fill),
  line('M-7 0 H7', mark, 3),
];

/** Written lines from `top` down, the last one shorter. */
export const writing = (
  x: number,
  top: number,
  width: number,
  lines: number,
  gap = 12,
  stroke = c.pencil,
): Drawing =>
  Array.from({ length: lines }, (_, i) =>
    line(`M${x} ${top + i * gap} h${i === lines - 1 && lines > 1 ? width * 0.6 : width}`, stroke, 5),
  );

/** A sheet of paper with a folded corner. */
export const sheet = (w: number, h: number, edge = c.pencil): Drawing => {
  // Left, top, right and bottom around the origin: a sheet of 82 by 112 gives -41, -56, 41 and 56.
  const [l, t, r, b] = [-w / 2, -h / 2, w / 2, h / 2];
  // The outline rounds three corners by 6 and cuts the top right one by 18, and the second path
  // lays the fold into that cut. Width and height must each be at least 24, or the outline would
  // run back over itself.
  return [
    path(
      `M${l + 6} ${t} H${r - 18} L${r} ${t + 18} V${b - 6} Q${r} ${b} ${r - 6} ${b} H${l + 6} Q${l} ${b} ${l} ${b - 6} V${t + 6} Q${l} ${t} ${l + 6} ${t} Z`,
      c.white,
      { stroke: edge, width: 3 },
    ),
    path(`M${r - 18} ${t} V${t + 13} Q${r - 18} ${t + 18} ${r - 13} ${t + 18} H${r} Z`, edge, {
      stroke: edge,
      width: 3,
    }),
  ];
};

/**
 * The tip is at 0, 48 and the head is a half circle of radius 30 around 0, -10. To point at a
 * place, put the pin 48 times its size above it: at 50, 45 with size 1 the tip lands on 50, 93.
 */
const pinOutline = 'M0 48 C-8 30 -30 14 -30 -10 A30 30 0 0 1 30 -10 C30 14 8 30 0 48 Z';
/**
 * The shade repeats the right half of the outline, so the two must change together. `hole` is
 * painted last, in the pin's own units, and has to be centred on 0, -10 to sit in the middle of
 * the head.
 */
export const pin = (fill: string, shade: string, hole: Drawing = [dot(0, -10, 12, c.white)]): Drawing => [
  path(pinOutline, fill),
  path('M0 48 C8 30 30 14 30 -10 A30 30 0 0 0 0 -40 Z', shade),
  hole,
];

/** A mobile phone, 76 by 136, with what its screen shows. */
export const mobile = (screen: Drawing, glass = c.white): Drawing => [
  box(-38, -68, 76, 136, 13, c.ink),
  box(-32, -58, 64, 112, 6, glass),
  within(box(-32, -58, 64, 112, 6), screen),
  line('M-7 -63 h14', c.sky, 2.5),
  line('M-8 61 h16', c.sky, 3),
];

/**
 * The white disc leaves a ring 4 wide that sets the badge off from whatever it lies on. `alert`
 * stands apart because it needs a dot besides its line; the other marks are one path each, looked
 * up by name, so a new mark needs an entry in both the type and the table.
 */
export const badge = (fill: string, mark: 'check' | 'plus' | 'cross' | 'alert'): Drawing => [
  dot(0, 0, 22, c.white),
  dot(0, 0, 18, fill),
  mark === 'alert'
    ? [line('M0 -8 V1', c.white, 4.5), dot(0, 8.5, 2.6, c.white)]
    : line(
        {
          check: 'M-8 0.500 L-2 6.500 L8.500 -5.500',
          plus: 'M0 -8 V8 M-8 0 H8',
          cross: 'M-6 -6 L6 6 M6 -6 L-6 6',
        }[mark],
        c.white,
        4.5,
      ),
];

/**
 * The right half is darkened by a thin layer of ink and not by a second colour, so any `fill` gets
 * a matching shade. The body spans -8 to 54 from top to bottom.
 */
export const padlockBody = (fill: string): Drawing => [
  box(-38, -8, 76, 62, 12, fill),
  path('M0 -8 H26 Q38 -8 38 4 V42 Q38 54 26 54 H0 Z', c.ink, { opacity: 0.14 }),
  dot(0, 18, 8, c.white),
  line('M0 20 V33', c.white, 6),
];

/**
 * The shackle comes first so that the body, whose top is at -8, hides its ends. Closed, both legs
 * run down to 0; open, the left leg still ends behind the body at -6 while the right end hangs
 * free at 20, -38.
 */
export const padlock = (open: boolean): Drawing => [
  line(open ? 'M-22 -6 V-30 A22 22 0 0 1 20 -38' : 'M-22 0 V-24 A22 22 0 0 1 22 -24 V0', c.ink, 11),
  padlockBody(open ? c.teal : c.blue),
];

/**
 * The curve and the upright stroke are two pieces of a single path, so they share colour and
 * width. The smaller disc leaves a rim 5 wide.
 */
export const coin = (): Drawing => [
  dot(0, 0, 22, c.amber),
  dot(0, 0, 17, c.sun),
  line('M6 -6 C2 -11 -7 -9 -7 -4.500 C-7 1 7 -1 7 5 C7 10 -3 11 -7 6.500 M0 -12 V12', c.orange, 3.2),
];

/**
 * A rim 10 wide around a white face, with marks at the four quarters. The hands are left out, so
 * they can be laid over it separately.
 */
export const clockFace = (rim: string): Drawing => [
  dot(0, 0, 46, rim),
  dot(0, 0, 36, c.white),
  line('M0 -29 v4 M0 29 v-4 M-29 0 h4 M29 0 h-4', c.pencil, 4),
];
/**
 * Both hands start at the origin and point to twelve, so a group's turn swings them about the
 * clock's centre. An hour is 30 degrees and a minute 6, so 300 and 60 show ten past ten. These are
 * shared values, not functions, so changing one in place would change every clock.
 */
export const hourHand = line('M0 0 V-15', c.ink, 5.5);
export const minuteHand = line('M0 0 V-23', c.ink, 4.5);

/** `hands`: the hour's and the minute's, in degrees from twelve. */
export const clock = (rim: string, hands: [number, number] = [300, 60]): Drawing => [
  clockFace(rim),
  put([hourHand], 0, 0, 1, hands[0]),
  put([minuteHand], 0, 0, 1, hands[1]),
  dot(0, 0, 4.5, c.coral),
];

/**
 * The handle is painted first and its ends at -18 disappear behind the bag, whose top is at -24.
 * The shade repeats the right edge of the body, so a change to one outline must be made in the
 * other.
 */
export const bag = (fill = c.teal, shade = c.deepTeal): Drawing => [
  line('M-17 -18 V-28 A17 17 0 0 1 17 -28 V-18', c.ink, 6),
  path('M-34 -24 H34 L41 42 Q42 50 34 50 H-34 Q-42 50 -41 42 Z', fill),
  path('M20 -24 H34 L41 42 Q42 50 34 50 H20 Z', shade),
  put(cross(30, c.white), 0, 14),
];

/**
 * The basket covers part of the frame, so the frame has to come first. Each wheel is a disc in the
 * frame's colour with a white hub on the same centre; move both together.
 */
export const trolley = (basket: string, frame = c.ink): Drawing => [
  line('M-50 -36 H-38 L-22 20 H32', frame, 6),
  path('M-35 -25 H44 L33 8 Q32 11 28 11 H-25 Z', basket),
  line('M-14 -24 L-9 9 M8 -24 V9 M29 -24 L22 9', c.white, 3, { opacity: 0.6 }),
  dot(-14, 35, 8, frame),
  dot(25, 35, 8, frame),
  dot(-14, 35, 3, c.white),
  dot(25, 35, 3, c.white),
];

/**
 * The cap ends at -32, just where the body begins. The label is as wide as the body and lies
 * between -8 and 34, where the sides are straight (-14 to 42), so it doesn't stick out at the
 * rounded shoulders or base. The cross at 13 is the label's middle.
 */
export const medicineBottle = (fill = c.orange, label: string = c.white): Drawing => [
  box(-24, -52, 48, 20, 5, c.ink),
  line('M-14 -47 v10 M-5 -47 v10 M4 -47 v10 M13 -47 v10', c.sky, 2.5, { opacity: 0.7 }),
  path('M-22 -32 H22 Q32 -26 32 -14 V42 Q32 52 22 52 H-22 Q-32 52 -32 42 V-14 Q-32 -26 -22 -32 Z', fill),
  box(-32, -8, 64, 42, 0, label),
  put(cross(24, c.blue), 0, 13),
];

/** A shop front, 120 wide, with its awning and a cross. */
export const shop = (): Drawing => [
  box(-50, -20, 100, 72, 5, c.white, { stroke: c.sky, width: 3 }),
  box(-40, 6, 40, 28, 3, c.ice, { stroke: c.sky, width: 3 }),
  box(12, 4, 26, 48, 3, c.blue),
  dot(32, 30, 2.5, c.white),
  [0, 1, 2, 3, 4].map(i => {
    // Five scallops of 24 start at -60, -36, -12, 12 and 36, and the last ends at 60, the full
    // width of the awning.
    const x = -60 + i * 24;
    // The odd scallops are white and span -36 to -12 and 12 to 36, the same places where the white
    // stripes of the roof above end. A change to the width or number of scallops must be carried
    // over to those stripes.
    return path(`M${x} -18 V-14 A12 12 0 0 0 ${x + 24} -14 V-18 Z`, i % 2 ? c.white : c.teal, {
      stroke: c.teal,
      width: 2,
    });
  }),
  path('M-50 -44 H50 L60 -18 H-60 Z', c.teal),
  path('M-30 -44 H-10 L-12 -18 H-36 Z M10 -44 H30 L36 -18 H12 Z', c.white),
  dot(0, -50, 17, c.white),
  dot(0, -50, 15, c.coral),
  put(cross(17, c.white), 0, -50),
];

/**
 * The content is painted last, in the calendar's own units, and isn't cut to the page. The free
 * space under the blue header runs from -18 to 50, so its middle is at 16 and not at 0.
 */
export const calendar = (content: Drawing): Drawing => [
  box(-48, -42, 96, 92, 10, c.white, { stroke: c.sky, width: 3 }),
  path('M-48 -18 V-32 Q-48 -42 -38 -42 H38 Q48 -42 48 -32 V-18 Z', c.blue),
  line('M-24 -50 V-34 M24 -50 V-34', c.ink, 6),
  content,
];

/**
 * Ten corners, 36 degrees apart from the top, lie in turn at the full radius and at 0.47 of it.
 * For a radius of 36 the path begins `M0.0 -36.0 L9.9 -13.7`.
 */
const starOutline = (r: number) =>
  `M${Array.from({ length: 10 }, (_, i) => {
    const reach = i % 2 ? r * 0.47 : r;
    const angle = (i * Math.PI) / 5 - Math.PI / 2;
    return `${(Math.cos(angle) * reach).toFixed(1)} ${(Math.sin(angle) * reach).toFixed(1)}`;
  }).join(' L')} Z`;
/**
 * The stroke grows with the star and rounds its points, adding a tenth of `r` all round: 36
 * reaches 39.6. Without an `edge` it takes the fill's colour; with an undefined fill and an `edge`
 * the star is hollow, and with neither nothing shows.
 */
export const star = (r: number, fill: string | undefined, edge = fill): Drawing => [
  path(starOutline(r), fill, { stroke: edge, width: r / 5 }),
];

/**
 * Path data alone, so the caller gives the paint by passing it to `path`. It spans 72 across, with
 * the notch at 0, -18 and the tip at 0, 34.
 */
export const heartOutline =
  'M0 34 C-14 22 -36 8 -36 -12 C-36 -34 -10 -38 0 -18 C10 -38 36 -34 36 -12 C36 8 14 22 0 34 Z';

/**
 * The tail hangs below the body, which spans -28 to 20, so content looks centred around y = -4 and
 * not 0. Content isn't cut to the bubble. Without `edge` there is no outline.
 */
export const bubble = (fill: string, content: Drawing, edge?: string): Drawing => [
  path(
    'M-32 -28 H32 Q42 -28 42 -18 V10 Q42 20 32 20 H-6 L-20 34 V20 H-32 Q-42 20 -42 10 V-18 Q-42 -28 -32 -28 Z',
    fill,
    {
      stroke: edge,
      width: 3,
    },
  ),
  content,
];

/** The Pix sign in our own hand: four quarters that meet in a lozenge. */
export const pixSign = (fill: string, gap: string): Drawing => [
  put([box(-33, -33, 66, 66, 14, fill)], 0, 0, 1, 45),
  line('M-34 -15 H-26 Q-18 -15 -12 -9 L-6 -3 Q0 3 6 -3 L12 -9 Q18 -15 26 -15 H34', gap, 6.5),
  line('M-34 15 H-26 Q-18 15 -12 9 L-6 3 Q0 -3 6 3 L12 9 Q18 15 26 15 H34', gap, 6.5),
];

/**
 * The shade is painted over the lower right part of the bolt. Each piece is stroked in its own
 * fill colour, which makes it 3 larger all round and rounds the corners.
 */
export const bolt = (fill: string, shade: string): Drawing => [
  path('M8 -46 L-28 6 H-4 L-8 46 L28 -10 H4 Z', fill, { stroke: fill, width: 6 }),
  path('M28 -10 H4 L-4 6 L-8 46 Z', shade, { stroke: shade, width: 6 }),
];

/**
 * The glass with its outline comes first and the liquid is laid inside it: at the surface, y = 14,
 * the wall is 26 from the middle and the liquid stops at 22. Widening the outline would let the
 * liquid cover it.
 */
export const flask = (liquid: string): Drawing => [
  path('M-12 -44 V-14 L-36 34 Q-42 48 -28 48 H28 Q42 48 36 34 L12 -14 V-44 Z', c.white, {
    stroke: c.ink,
    width: 6,
  }),
  path('M-22 14 Q-10 6 0 14 Q10 22 22 14 L32 35 Q36 44 27 44 H-27 Q-36 44 -32 35 Z', liquid),
  line('M-18 -46 H18', c.ink, 7),
  dot(-9, 28, 4.5, c.white, { opacity: 0.8 }),
  dot(10, 34, 3.5, c.white, { opacity: 0.8 }),
];

/**
 * The rim and foot come after the body to hide its straight top edge at -8 and its lower edge at
 * 42.
 */
export const bowl = (): Drawing => [
  path('M-46 -8 H46 C46 22 32 38 18 42 H-18 C-32 38 -46 22 -46 -8 Z', c.blue),
  path('M10 -8 H46 C46 22 32 38 18 42 H10 Z', c.ink, { opacity: 0.25 }),
  box(-54, -16, 108, 14, 7, c.ink),
  box(-24, 40, 48, 11, 5, c.ink),
  put(cross(24, c.white), 0, 18),
];

/**
 * The pestle comes before the bowl so that its lower end is hidden. Turned by 32 degrees and
 * moved, its foot at 0, 22 lands near 10, -3, behind the rim and body, while its top leans out to
 * the right.
 */
export const mortar = (): Drawing => [
  put([box(-8, -52, 16, 74, 8, c.sky), box(-8, -52, 8, 74, 8, c.white, { opacity: 0.35 })], 22, -22, 1, 32),
  bowl(),
];

/**
 * The wheels aren't part of this drawing and have to be added from `wheel`. The dark bar along the
 * bottom spans -60 to 60 and overlaps the cargo box and the cab, joining the two across the gap of
 * 4 between them.
 */
export const lorry = (): Drawing => [
  box(-58, -34, 72, 56, 6, c.teal),
  path('M18 -18 H38 Q42 -18 45 -14 L58 3 V22 H18 Z', c.blue),
  path('M26 -10 H37 L47 3 H26 Z', c.ice),
  box(-60, 18, 120, 8, 4, c.ink),
  put(cross(26, c.white), -22, -7),
];
/**
 * Centred on its hub, so a group's turn spins it in place. The short white stroke on the dark ring
 * is what makes a turn visible, since the two discs look the same at every angle.
 */
export const wheel = (): Drawing => [
  dot(0, 0, 12, c.ink),
  dot(0, 0, 5, c.white),
  line('M0 -8.500 v2', c.white, 2),
];
