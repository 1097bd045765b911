/** Strokes on a 24 by 24 canvas. */
export const strokes: Record<string, string> = {
  pill: 'M10.5 20.5a5 5 0 0 1-7-7l10-10a5 5 0 0 1 7 7zM8.5 8.5l7 7',
  heart: 'M12 20S3 14.5 3 8.6A4.6 4.6 0 0 1 12 7a4.6 4.6 0 0 1 9 1.6C21 14.5 12 20 12 20z',
  drop: 'M12 3s6.5 7 6.5 11.500a6.5 6.5 0 0 1-13 0C5.5 10 12 3 12 3z',
  leaf: 'M5 19C4 9 11 4 20 4c0 9-5 16-13 14M5 20c2-5 5-8 9-10',
  wind: 'M3 9h11a3 3 0 1 0-3-3M3 13h15a3 3 0 1 1-3 3M3 17h7',
  shield: 'M12 3l8 3v6c0 5-3.5 8-8 9-4.5-1-8-4-8-9V6z',
  moon: 'M20 14A8.5 8.5 0 0 1 10 4a8.5 8.5 0 1 0 10 10z',
  person: 'M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM4 21c0-4 3.5-6 8-6s8 2 8 6',
  people:
    'M9 11a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7zM2.5 20c0-4 2.5-6 6.5-6s6.5 2 6.5 6M16 4.500a3.5 3.5 0 0 1 0 6.500M18 14.500c2.2.8 3.5 2.5 3.5 5.5',
  sun: 'M12 16a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM12 2v2.500M12 19.500V22M2 12h2.500M19.5 12H22M5 5l1.7 1.700M17.3 17.300L19 19M5 19l1.7-1.700M17.3 6.700L19 5',
  cross: 'M9 3h6v6h6v6h-6v6H9v-6H3V9h6z',
  cart: 'M2 3h3l2.5 12h11L21 7H6M9 20.500a1 1 0 1 0 0-2 1 1 0 0 0 0 2zM17 20.500a1 1 0 1 0 0-2 1 1 0 0 0 0 2z',
  wallet: 'M3 7h16v13H3zM3 7l12-4v4M15 13h6v-2.500M15 13v3h6v-3',
  card: 'M2.5 5h19v14h-19zM2.5 10h19M6 15h4',
  video: 'M3 6h12v12H3zM15 11l6-4v10l-6-4z',
  flask: 'M9 3h6M10 3v6L4.5 18.500A1.7 1.7 0 0 0 6 21h12a1.7 1.7 0 0 0 1.5-2.500L14 9V3M7 15h10',
  syringe: 'M14 4l6 6M17 7l-9.5 9.5-3-3L14 4M4.5 13.500L3 21l7.5-1.500M10 8l3 3M7.5 10.500l3 3M17 7l3.5-3.5',
  stethoscope: 'M5 3v6a4 4 0 0 0 8 0V3M9 13v3a5 5 0 0 0 10 0v-3M19 13a2 2 0 1 0 0-4 2 2 0 0 0 0 4z',
  gift: 'M3 8h18v4H3zM5 12v9h14v-9M12 8v13M12 8S10 3 7.5 4 8 8 12 8zM12 8s2-5 4.5-4S16 8 12 8z',
  paw: 'M12 12c-3 0-5.5 3-5.5 5.5 0 3 3 2.5 5.5 2.500s5.5.5 5.5-2.500C17.5 15 15 12 12 12zM5 12a1.5 2 0 1 0 0-4 1.5 2 0 0 0 0 4zM19 12a1.5 2 0 1 0 0-4 1.5 2 0 0 0 0 4zM9 8a1.5 2 0 1 0 0-4 1.5 2 0 0 0 0 4zM15 8a1.5 2 0 1 0 0-4 1.5 2 0 0 0 0 4z',
  clock: 'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18zM12 7v5l3.5 2',
  calendar: 'M4 5h16v16H4zM4 10h16M8 3v4M16 3v4',
  star: 'M12 3l2.8 5.8 6.2.9-4.5 4.4 1.1 6.300L12 17.400l-5.6 3 1.1-6.300L3 9.700l6.2-.9z',
  tag: 'M3 3h8l10 10-8 8L3 11zM7.5 8a.5.5 0 1 0 0-1 .5.5 0 0 0 0 1z',
  mortar: 'M3 11h18M5 11c0 5 2.5 7 5 8v2h4v-2c2.5-1 5-3 5-8M13 11l5-8',
  receipt: 'M5 3h14v18l-3.5-2-3.5 2-3.5-2L5 21zM9 8h6M9 12h6',
};

/**
 * The names `findPicture` accepts for icons and badges. They come from the keys of `strokes`, so a
 * new drawing there can be reached by path with no second list to update. `icon` and `badge` don't
 * check their names themselves; `findPicture` does it against this list before calling them.
 */
export const icons = Object.keys(strokes);

/**
 * The `viewBox` keeps the 24 by 24 coordinates while the picture is 96 wide, so strokes come out
 * four times as thick: 1.7 becomes 6.8. The white default can't be seen on a white page, so pass a
 * colour there. A name missing from `strokes` would put the word "undefined" in the path. The
 * 'popups/vacina' picture replaces the exact text `width="96" height="96"` to nest this SVG at 24
 * by 24, so a change to the size or to the order of these attributes must be made there too.
 */
export const icon = (name: string, colour = '#ffffff') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="96" height="96" fill="none" stroke="${colour}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"><path d="${strokes[name]}"/></svg>`;

/** An icon on a coloured square, for cards that have no colour of their own. */
export const badge = (name: string, colour: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" width="192" height="192"><rect width="48" height="48" rx="10" fill="${colour}"/><g transform="translate(12 12)" fill="none" stroke="#fff" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"><path d="${strokes[name]}"/></g></svg>`;
