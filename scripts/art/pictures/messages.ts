/*
 * Builds a table from file name to picture: the size to show it at, the canvas its coordinates
 * belong to and the shapes to paint. Most entries go through `scene`, which lays a disc under
 * shapes placed on a 200 by 200 canvas, or `sign`, which moves shapes drawn around 0, 0 to the
 * middle of a 100 by 100 one; the last four fill in the fields themselves. Order within an entry
 * is painting order, so a later shape covers an earlier one. Everything is worked out when the
 * module loads, including the outlines that `text` takes from a font on disk, so a font file that
 * can't be read makes the import fail.
 */
import { appTheme } from '../../../src/components/theme/appTheme';
import { mark } from '../logo';
import * as c from '../palette';
import * as people from '../people';
import { box, type Drawing, dot, line, oval, path, put, within } from '../shapes';
import { text } from '../text';
import * as t from '../things';
import { type Picture, scene, sign } from './picture';

/**
 * Cuts the parts off at a circle with the same centre and radius as the disc that `scene` paints,
 * so that enlarged figures end at its edge; if the disc in `backdrop` changes, this circle must
 * follow. The worker's straps run to 84, 190, which is about 91.4 from the centre, so their ends
 * are cut at 88. The circle is in canvas units: call this directly in a scene's drawing, because
 * inside a `put` the circle would be moved and scaled too. The parts arrive as one nested array,
 * which `elements` flattens later.
 */
const clipped = (...parts: Drawing) => within(dot(100, 100, 88), parts);

/** The larger pictures of dialogs, empty lists and introductions. */
export const messages: Record<string, Picture> = {
  // Dialogs and messages
  'welcome/add-user.png': scene(180, [
    clipped(put(people.father(), 100, 96, 1.35)),
    put(t.badge(c.teal, 'plus'), 154, 142, 1.15),
  ]),
  'assistance.png': scene(180, [
    clipped(
      put(people.person({ skin: c.skins.dark, cut: 'bun', shirt: c.teal, headset: true }), 88, 104, 1.35),
    ),
    put(
      t.bubble(c.blue, [dot(-16, -4, 5, c.white), dot(0, -4, 5, c.white), dot(16, -4, 5, c.white)]),
      152,
      52,
      0.85,
    ),
  ]),
  'attention.png': sign(100, [
    path('M0 -36 L42 36 H-42 Z', c.sun, { stroke: c.sun, width: 14 }),
    within(
      box(0, -50, 60, 100, 0),
      path('M0 -36 L42 36 H-42 Z', c.amber, { stroke: c.amber, width: 14, opacity: 0.55 }),
    ),
    line('M0 -14 V12', c.ink, 8),
    dot(0, 27, 5, c.ink),
  ]),
  'warning.png': scene(
    140,
    [
      put(t.medicineBottle(c.coral), 90, 104, 1.15),
      put(
        [
          path('M0 -17 L19 15 H-19 Z', c.white, { stroke: c.white, width: 13 }),
          path('M0 -17 L19 15 H-19 Z', c.sun, { stroke: c.sun, width: 7 }),
          line('M0 -8 V3', c.ink, 4.5),
          dot(0, 11, 2.8, c.ink),
        ],
        140,
        136,
        1.25,
      ),
    ],
    c.rose,
  ),
  'changeEmail.png': scene(130, [
    put(
      [
        box(-38, -60, 76, 70, 6, c.white, { stroke: c.sky, width: 3 }),
        text('1 2 3', 0, -26, 22, c.blue, { centred: true }),
        line('M-24 -16 h48', c.pencil, 4),
      ],
      100,
      92,
    ),
    put(
      [
        path('M-56 -30 L0 12 L56 -30 V34 Q56 42 48 42 H-48 Q-56 42 -56 34 Z', c.blue),
        path('M-54 40 L-8 2 Q0 -4 8 2 L54 40 Q52 42 48 42 H-48 Q-52 42 -54 40 Z', c.sky),
      ],
      100,
      112,
    ),
    put(t.badge(c.teal, 'check'), 152, 150),
  ]),
  'welcome/enterprise.png': scene(180, [
    box(40, 92, 44, 72, 4, c.sky),
    line('M52 108 h20 M52 122 h20 M52 136 h20', c.white, 6),
    box(72, 42, 62, 122, 5, c.blue),
    path('M103 42 H129 Q134 42 134 47 V164 H103 Z', c.ink, { opacity: 0.16 }),
    [0, 1, 2, 3].map(row =>
      [0, 1, 2].map(col => box(82 + col * 16, 56 + row * 20, 10, 11, 2, (row + col) % 3 ? c.white : c.sun)),
    ),
    box(94, 140, 18, 24, 3, c.ink),
    dot(150, 130, 15, c.teal),
    dot(142, 142, 11, c.teal),
    line('M150 130 V164', c.ink, 4),
    line('M28 164 H172', c.ink, 5),
  ]),
  'worker.png': scene(130, [
    clipped(put(people.person({ skin: c.skins.tan, cut: 'helmet', shirt: c.orange }), 100, 102, 1.45)),
    clipped(line('M74 150 L84 190 M126 150 L116 190', c.sun, 9)),
  ]),
  'confused.png': scene(130, [
    clipped(
      put(
        people.person({
          skin: c.skins.light,
          hair: c.hairs.brown,
          cut: 'short',
          shirt: c.teal,
          face: 'puzzled',
        }),
        96,
        110,
        1.4,
      ),
    ),
    put([text('?', 0, 0, 54, c.blue, { centred: true })], 150, 66, 1, 14),
    put([text('?', 0, 0, 36, c.orange, { centred: true })], 44, 62, 1, -16),
  ]),
  'updateVersion.png': scene(180, [
    put(
      t.mobile([
        box(-40, -70, 80, 140, 0, c.mint),
        put(mark(), 0, -22, 0.38),
        box(-22, 14, 44, 8, 4, c.white),
        box(-22, 14, 30, 8, 4, c.teal),
      ]),
      94,
      100,
    ),
    put(
      [
        dot(0, 0, 27, c.white),
        dot(0, 0, 23, c.blue),
        line('M0 -11 V9 M-8.500 1.500 L0 10 L8.500 1.500', c.white, 5),
      ],
      140,
      136,
    ),
  ]),
  'padlock.png': scene(150, [put(t.padlock(false), 100, 98, 1.15), put(t.badge(c.coral, 'cross'), 148, 152)]),
  'unlocked.png': scene(
    150,
    [put(t.padlock(true), 100, 98, 1.15), put(t.badge(c.green, 'check'), 148, 152)],
    c.mint,
  ),
  'opinion1.png': scene(110, [
    put(
      t.bubble(
        c.white,
        [-22, 0, 22].map((x, i) => put(t.star(8, c.amber), x, i === 1 ? -5 : -3, i === 1 ? 1.15 : 1)),
        c.sky,
      ),
      94,
      82,
      1.55,
    ),
    put([path(t.heartOutline, c.coral)], 146, 146, 0.62),
  ]),
  'phone.png': scene(110, [
    put(
      t.mobile([
        box(-40, -70, 80, 140, 0, c.mint),
        put(people.person({ skin: c.skins.tan, cut: 'bun', shirt: c.teal, headset: true }), 0, -18, 0.62),
        box(-34, 24, 68, 40, 0, c.white),
        dot(-14, 39, 8, c.coral),
        dot(14, 39, 8, c.green),
      ]),
      100,
      100,
    ),
    line(
      'M46 78 Q38 100 46 122 M32 70 Q20 100 32 130 M154 78 Q162 100 154 122 M168 70 Q180 100 168 130',
      c.blue,
      5,
    ),
  ]),
  'clockVitacoop.png': scene(
    140,
    [
      put(t.clock(appTheme.greenVitacoop, [300, 0]), 94, 94, 1.35),
      put(
        [
          dot(0, 0, 24, c.white),
          dot(0, 0, 20, c.ink),
          line('M-10 0 H5 M0 -6 L6.500 0 L0 6 M11 -9 V9', c.white, 3.5),
        ],
        148,
        146,
      ),
    ],
    c.mint,
  ),
  'chemical.png': scene(80, [
    put(t.flask(c.teal), 100, 98, 1.25),
    put(
      [dot(0, 0, 24, c.white), dot(0, 0, 20, c.amber), text('%', 0, 8, 23, c.white, { centred: true })],
      146,
      142,
    ),
  ]),
  'chronometer.png': scene(150, [
    box(90, 22, 20, 16, 3, c.ink),
    line('M84 22 H116', c.ink, 8),
    line('M146 54 L154 46', c.ink, 9),
    put(t.clock(c.blue, [0, 90]), 100, 102, 1.4),
    put([path('M0 0 V-25 A25 25 0 0 1 25 0 Z', c.teal, { opacity: 0.35 })], 100, 102, 1.3),
    put(
      [
        box(-25, -22, 50, 46, 7, c.white),
        put(t.calendar([line('M-20 14 L-6 28 L22 0', c.teal, 11)]), 0, 0, 0.46),
      ],
      150,
      150,
    ),
  ]),
  'schedule_purchase.png': scene(180, [
    put(
      t.calendar([
        [-26, 0, 26].map(x =>
          [0, 20].map(y => box(x - 7, y - 7, 14, 14, 3, x === 0 && y === 0 ? c.teal : c.ice)),
        ),
      ]),
      88,
      92,
      1.12,
    ),
    put(t.bag(), 140, 134, 0.72),
  ]),
  'newMedicine.png': scene(180, [
    put(t.medicineBottle(), 84, 102, 1.2),
    put(t.clock(c.blue), 142, 76, 0.62),
    put(t.capsule(c.coral, c.white), 140, 148, 1.05, -28),
  ]),
  'star-favorite.png': sign(120, [put(t.star(36, c.sun, c.amber), 0, 3)]),
  'star.png': sign(120, [put(t.star(36, c.white, c.amber), 0, 3)]),
  'ok.png': scene(
    200,
    [
      line('M60 42 L52 26 M100 32 V14 M140 42 L148 26', c.amber, 6),
      dot(100, 106, 56, c.teal),
      path('M100 50 A56 56 0 0 1 100 162 Z', c.deepTeal),
      line('M74 108 L93 127 L128 88', c.white, 13),
      put(t.capsule(c.blue, c.sky), 40, 142, 0.7, -35),
      put(t.tablet(c.sun, c.orange), 162, 134, 0.8),
    ],
    c.mint,
  ),
  'online_pharmacy.png': scene(180, [
    put(t.mobile([box(-40, -70, 80, 140, 0, c.ice), box(-24, 30, 48, 12, 6, c.teal)]), 100, 100, 1.08),
    put(t.shop(), 100, 88, 0.88),
    put(t.capsule(c.coral, c.white, c.pencil), 152, 156, 0.9, -30),
  ]),
  'welcomeLocation.png': scene(180, [
    path('M36 96 L78 82 L122 98 L164 82 V146 L122 162 L78 146 L36 160 Z', c.white, {
      stroke: c.sky,
      width: 3,
    }),
    path('M78 82 L122 98 V162 L78 146 Z', c.mint),
    line('M50 134 Q70 112 92 130 T150 114', c.blue, 5, { dash: [1, 11] }),
    put(t.pin(c.coral, c.red), 104, 78, 1.1),
  ]),
  'no_internet.png': scene(180, [
    path('M64 138 A30 30 0 0 1 62 80 A42 42 0 0 1 142 78 A30 30 0 0 1 140 138 Z', c.white, {
      stroke: c.sky,
      width: 4,
    }),
    line('M72 100 Q100 76 128 100 M84 113 Q100 99 116 113', c.blue, 7),
    dot(100, 125, 5.5, c.blue),
    line('M62 146 L142 66', c.coral, 8),
  ]),

  // Family and friends
  'pessoas.png': scene(130, [
    clipped(
      put(people.father(), 66, 90, 1.05),
      put(people.mother(), 134, 92, 1.05),
      put(people.child(), 100, 134, 0.9),
    ),
  ]),
  'intro_dependents.png': {
    size: [390, 240],
    canvas: [390, 240],
    drawing: [
      path('M0 190 Q90 20 200 40 T390 120 V240 H0 Z', c.ice),
      put([path(t.heartOutline, c.coral)], 196, 40, 0.62),
      line('M150 52 Q172 30 178 42 M242 52 Q220 30 214 42', c.sky, 3.5, { dash: [1, 8] }),
      put(t.cross(22, c.teal), 46, 86),
      put(t.cross(16, c.sky), 348, 76),
      dot(322, 44, 5, c.sun),
      dot(80, 50, 5, c.sun),
      put(people.grandfather(), 84, 142, 1.45),
      put(people.mother(), 306, 142, 1.45),
      put(people.father(), 194, 128, 1.65),
      put(people.child(), 138, 186, 1.1),
      put(people.person({ skin: c.skins.dark, cut: 'child', shirt: c.coral }), 252, 188, 1.1),
    ],
  },
  'indication.jpg': {
    size: [270, 180],
    canvas: [300, 200],
    drawing: [
      box(0, 0, 300, 200, 0, c.white),
      oval(150, 116, 140, 84, c.ice),
      within(
        box(0, 0, 300, 184, 0),
        put(people.mother(), 72, 108, 1.25),
        put(people.father(), 228, 108, 1.25),
      ),
      line('M110 60 Q150 20 190 60 M180 58 L191 61 L194 50', c.blue, 5),
      put(
        [
          box(-26, -12, 52, 40, 4, c.sun),
          box(-31, -22, 62, 15, 4, c.amber),
          box(-6, -22, 12, 50, 0, c.coral),
          line('M0 -22 C-26 -50 -28 -18 0 -22 C26 -50 28 -18 0 -22', c.coral, 5.5),
        ],
        150,
        124,
        1.15,
      ),
    ],
  },
  'compounded_medication.jpg': {
    size: [300, 300],
    canvas: [300, 300],
    drawing: [
      box(0, 0, 300, 300, 0, c.ice),
      dot(150, 150, 118, c.white, { opacity: 0.65 }),
      box(0, 226, 300, 74, 0, c.mint),
      line('M0 226 H300', c.teal, 3, { opacity: 0.4 }),
      put(t.sheet(82, 112), 84, 150, 1, -6),
      put([put(t.cross(18, c.teal), -24, -38), t.writing(-28, -14, 54, 4)], 84, 150, 1, -6),
      put(t.medicineBottle(c.orange), 236, 176, 1.05),
      put(t.mortar(), 154, 186, 1.2),
      put(t.capsule(c.coral, c.white), 66, 252, 0.9, -18),
      put(t.capsule(c.blue, c.sky), 232, 258, 0.9, 14),
      put(t.tablet(c.sun, c.orange), 122, 264, 0.85),
    ],
  },
  'rgModel.jpg': {
    size: [300, 150],
    canvas: [300, 150],
    drawing: [
      box(0, 0, 300, 150, 0, c.white),
      [6, 152].map(x => box(x, 8, 142, 134, 6, '#dcead9', { stroke: '#8fb58a', width: 2 })),
      text('REPÚBLICA FEDERATIVA DO BRASIL', 77, 22, 5.6, c.darkGrey, { centred: true }),
      box(47, 32, 60, 72, 3, c.white, { stroke: c.grey, width: 1.5 }),
      within(
        box(48, 33, 58, 70, 2),
        put(
          people.person({ skin: c.skins.tan, hair: c.hairs.brown, cut: 'long', shirt: c.blue }),
          77,
          66,
          0.78,
        ),
      ),
      line('M30 124 C40 112 44 132 54 120 S70 128 80 118 S98 126 120 120', c.ink, 1.8),
      text('CARTEIRA DE IDENTIDADE', 77, 137, 5.6, c.darkGrey, { centred: true }),
      ['REGISTRO GERAL', 'NOME', 'FILIAÇÃO', 'NATURALIDADE', 'CPF'].map((label, i) => [
        text(label, 162, 24 + i * 24, 5.4, c.darkGrey),
        line(`M163 ${32 + i * 24} h${[62, 112, 118, 70, 80][i]}`, c.ink, 4, { opacity: 0.45 }),
      ]),
      line('M149 8 V142', '#8fb58a', 1.5, { dash: [4, 5] }),
    ],
  },
};
