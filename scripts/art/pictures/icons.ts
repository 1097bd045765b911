/*
 * Builds a table of small drawings keyed by picture file name, which index.ts spreads last into
 * the full set, so a key repeated here replaces one from marks, messages or signs. Entries made
 * with icon are laid out on a grid of about 24 units whatever their first argument: the trash path
 * reaches 20.500 with 20 given, and the last bar of 'Barras.png' ends at 22.5 with 15 given. The
 * chat balloon, made with sign, is instead drawn around 0,0, from -42 to 42. Shapes in a list are
 * layered in order, so a disc must come before the white marks on it.
 */
import { bars } from '../bars';
import * as c from '../palette';
import { box, dot, line, path, put } from '../shapes';
import * as t from '../things';
import { icon, type Picture, sign } from './picture';

/**
 * Supplies the usual blue and a width of 2, so an entry names only what differs. The arguments are
 * positional, so a changed width needs the colour written out too, even when it stays blue. One
 * string may hold several strokes: in 'M4 12 H20 M12 4 V20' the second M lifts the pen, giving a
 * plus instead of a joined line.
 */
const lines = (data: string, colour = c.blue, width = 2) => line(data, colour, width);

/**
 * Left open on purpose of shape: a closing Z would add a line from the rim's end at 6,7 back to
 * the handle at 2,3.500. The rim stops just inside the slanted side, which is at about x 5.7
 * there, and the stroke's width covers the gap. The wheels are separate dots whose tops, at 19.7 -
 * 1.7 = 18, clear the basket's lower edge at 16.5.
 */
const trolleyLines = 'M2 3.500 H5 L7.500 15.500 H18.500 L21 7 H6';
/**
 * The ring is two half circles of radius 6.500 around 10.500,10.500, because an SVG arc that ends
 * where it starts draws nothing. The handle starts about 7.1 from that centre, within the ring's
 * outer edge of 7.8 at width 2.6, so the two touch; a much thinner stroke would part them.
 */
const glassLines =
  'M10.500 4 A6.500 6.500 0 1 0 10.500 17 A6.500 6.500 0 1 0 10.500 4 M15.500 15.500 L20.500 20.500';
/**
 * Each corner is a curve whose control point is the square corner itself, cutting 2.500 off both
 * sides. Z closes the outline before the stripe and the short line begin as strokes of their own.
 * At width 2 the outline covers 1 to 23 across, leaving one unit free on either side of the grid.
 */
const cardLines =
  'M4.500 5 H19.500 Q22 5 22 7.500 V16.500 Q22 19 19.500 19 H4.500 Q2 19 2 16.500 V7.500 Q2 5 4.500 5 Z M2 9.500 H22 M6 15 H10';

/** Small icons, most of them of lines. */
export const icons: Record<string, Picture> = {
  // Small icons of lines
  'bagIcon.png': icon(24, [
    lines(
      'M5 8 H19 L20 19 Q20.200 21 18 21 H6 Q3.800 21 4 19 Z M8.500 8 V6.500 A3.500 3.500 0 0 1 15.500 6.500 V8',
    ),
  ]),
  'infoIcon.png': icon(24, [
    dot(12, 12, 9, undefined, { stroke: c.blue, width: 2 }),
    lines('M12 11.500 V16.500'),
    dot(12, 7.8, 1.3, c.blue),
  ]),
  'locationIcon.png': icon(24, [
    lines('M12 21.500 C10 17.500 5 14.500 5 9.500 A7 7 0 0 1 19 9.500 C19 14.500 14 17.500 12 21.500 Z'),
    dot(12, 9.5, 2.5, undefined, { stroke: c.blue, width: 2 }),
  ]),
  'info.png': icon(24, [
    dot(12, 12, 10, c.blue),
    lines('M12 11.500 V17', c.white, 2.4),
    dot(12, 7.4, 1.5, c.white),
  ]),
  'eye.png': icon(24, [
    lines('M2 12 C7 4.500 17 4.500 22 12 C17 19.500 7 19.500 2 12 Z', c.darkGrey),
    dot(12, 12, 3, c.darkGrey),
  ]),
  'trash.png': icon(20, [
    lines(
      'M4 6.500 H20 M9 6.500 V4.500 Q9 3.500 10 3.500 H14 Q15 3.500 15 4.500 V6.500 M6 6.500 L7 19 Q7.200 20.500 8.500 20.500 H15.500 Q16.800 20.500 17 19 L18 6.500 M10.200 10.500 V16.500 M13.800 10.500 V16.500',
      c.darkGrey,
    ),
  ]),
  'magniferGreen.png': icon(24, [lines(glassLines, c.deepTeal, 2.6)]),
  'magniferWhite.png': icon(24, [lines(glassLines, c.white, 2.6)], c.blue),
  'outline_comment.png': icon(24, [
    lines(
      'M5 4 H19 Q21.500 4 21.500 6.500 V14 Q21.500 16.500 19 16.500 H11 L6.500 20.500 V16.500 H5 Q2.500 16.500 2.500 14 V6.500 Q2.500 4 5 4 Z',
      c.darkGrey,
    ),
  ]),
  'outline_shopping_cart.png': icon(24, [
    lines(trolleyLines, c.darkGrey),
    dot(9, 19.7, 1.7, c.darkGrey),
    dot(17, 19.7, 1.7, c.darkGrey),
  ]),
  'room_black.png': icon(24, [
    path(
      'M12 22 C10 17.500 4.500 14.500 4.500 9.500 A7.500 7.500 0 0 1 19.500 9.500 C19.500 14.500 14 17.500 12 22 Z M12 6.700 A2.800 2.800 0 1 0 12 12.300 A2.800 2.800 0 1 0 12 6.700 Z',
      c.black,
    ),
  ]),
  'barCode.png': icon(35, bars(1.5, 4, 16, 0.84, c.black)),
  'Barras.png': icon(15, [
    box(1, 3, 3, 18, 0, c.black),
    box(6, 3, 1.5, 18, 0, c.black),
    box(9.5, 3, 3, 18, 0, c.black),
    box(14.5, 3, 1.5, 18, 0, c.black),
    box(18, 3, 4.5, 18, 0, c.black),
  ]),
  'icons/ic_minus.png': icon(15, [lines('M4 12 H20', c.coral, 4)]),
  'icons/ic_plus.png': icon(15, [lines('M4 12 H20 M12 4 V20', c.deepTeal, 4)]),

  // The community's reports
  'community/heart.png': sign(24, [path(t.heartOutline, c.coral)]),
  'community/heartNoColor.png': sign(24, [path(t.heartOutline, undefined, { stroke: c.darkGrey, width: 8 })]),
  'community/heartBig.png': sign(64, [path(t.heartOutline, c.coral)]),
  'community/chatBalon.png': sign(24, [
    path(
      'M-32 -34 H32 Q42 -34 42 -24 V10 Q42 20 32 20 H-6 L-22 36 V20 H-32 Q-42 20 -42 10 V-24 Q-42 -34 -32 -34 Z',
      undefined,
      { stroke: c.darkGrey, width: 8 },
    ),
  ]),

  // The account menu
  'icons-user-menus/pedidos.png': icon(24, [
    lines(
      'M4 8 L12 3.500 L20 8 V16.500 L12 21 L4 16.500 Z M4 8 L12 12.500 L20 8 M12 12.500 V21 M8 5.800 L16 10.300',
    ),
  ]),
  'icons-user-menus/card.png': icon(24, [lines(cardLines)]),
  'icons-user-menus/coupon_menu.png': icon(24, [
    lines(
      'M4 5.500 H20 Q21.500 5.500 21.500 7 V9.500 A2.500 2.500 0 0 0 21.500 14.500 V17 Q21.500 18.500 20 18.500 H4 Q2.500 18.500 2.500 17 V14.500 A2.500 2.500 0 0 0 2.500 9.500 V7 Q2.500 5.500 4 5.500 Z M9.500 15 L14.500 9',
    ),
    dot(9.3, 9.3, 1.3, c.blue),
    dot(14.7, 14.7, 1.3, c.blue),
  ]),
  'icons-user-menus/bag.png': icon(24, [
    lines(
      'M12 3 C7.500 3 6 6.500 6 10 C6 14.500 4 15.500 4 17.500 H20 C20 15.500 18 14.500 18 10 C18 6.500 16.500 3 12 3 Z M9.800 20.500 Q12 22.500 14.200 20.500',
    ),
  ]),
  'icons-user-menus/my_benefit.png': icon(24, [
    dot(8.5, 7.5, 3.5, undefined, { stroke: c.blue, width: 2 }),
    dot(17, 9, 2.6, undefined, { stroke: c.blue, width: 2 }),
    lines('M2 20 C2 15.500 5 14 8.500 14 C12 14 15 15.500 15 20 M17 14.500 C20 14.500 22 16 22 19'),
  ]),
  'icons-user-menus/favorites.png': icon(24, [
    path(
      'M12 3 L14.700 8.800 L21 9.500 L16.300 13.800 L17.600 20 L12 16.900 L6.400 20 L7.700 13.800 L3 9.500 L9.300 8.800 Z',
      undefined,
      { stroke: c.blue, width: 2 },
    ),
  ]),
  'icons-user-menus/hearth.png': icon(24, [
    lines(
      'M12 20.500 C8 17.500 2.500 13.800 2.500 8.800 C2.500 3.500 9 2.500 12 7 C15 2.500 21.500 3.500 21.500 8.800 C21.500 13.800 16 17.500 12 20.500 Z M5.500 12 H9 L10.500 9.500 L13 14.500 L14.500 12 H18.500',
      c.blue,
      1.9,
    ),
  ]),
  'icons-user-menus/help.png': icon(24, [
    dot(12, 12, 9.2, undefined, { stroke: c.blue, width: 2 }),
    lines('M9.300 9.500 C9.300 6 14.700 6 14.700 9.500 C14.700 11.500 12 11.600 12 13.800'),
    dot(12, 17, 1.3, c.blue),
  ]),
  'icons-user-menus/ignition.png': icon(24, [
    [0, 45, 90, 135, 180, 225, 270, 315].map(turn =>
      put([lines('M0 -7.500 V-9.500', c.blue, 3.4)], 12, 12, 1, turn),
    ),
    dot(12, 12, 6.8, c.white, { stroke: c.blue, width: 2 }),
    dot(12, 12, 2.4, undefined, { stroke: c.blue, width: 2 }),
  ]),
};
