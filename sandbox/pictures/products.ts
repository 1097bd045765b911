/*
 * Draws a product as a plain package on a white square of 300 by 300. The product's `picture`
 * picks the drawing and its `aisle` picks the accent colour, and `productPicture` joins the two.
 * The drawings place `label` and `capsule` at coordinates of their own. SVG paints in the order
 * written, so the order of the shapes decides what covers what.
 */
import type { PictureKind, Product } from '../data/products';

/** One colour per aisle, so that a page of products looks like a pharmacy's shelf. */
const colours = [
  '#1681bb',
  '#c8402f',
  '#2f9e5b',
  '#7a5bb5',
  '#12a5a0',
  '#d1662a',
  '#3a4f9a',
  '#b8467f',
  '#e0a01b',
  '#d23b3b',
  '#4a90c2',
];

/**
 * Three bars that stand for printed text. `width` is the space available, not the length of a bar:
 * 120 gives bars of 96, 60 and 74.4. The block is 35 high.
 */
const label = (x: number, y: number, width: number, colour: string) => `
  <rect x="${x}" y="${y}" width="${width * 0.8}" height="9" rx="4" fill="${colour}"/>
  <rect x="${x}" y="${y + 17}" width="${width * 0.5}" height="6" rx="3" fill="#9aa5ad"/>
  <rect x="${x}" y="${y + 29}" width="${width * 0.62}" height="6" rx="3" fill="#c5ccd1"/>`;

/**
 * `x` and `y` are the centre, and also the point it turns around. The coloured half is 19 straight
 * plus a curve of 13, which must add up to half of the 64 width.
 */
const capsule = (x: number, y: number, colour: string) => `
  <g transform="rotate(-35 ${x} ${y})">
    <rect x="${x - 32}" y="${y - 13}" width="64" height="26" rx="13" fill="#fff" stroke="${colour}" stroke-width="4"/>
    <path d="M${x} ${y - 13}h19a13 13 0 0 1 0 26H${x}z" fill="${colour}"/>
  </g>`;

/**
 * The `Record` type makes the compiler ask for a drawing for every `PictureKind`, so
 * `productPicture` needs no fallback.
 */
const drawings: Record<PictureKind, (colour: string) => string> = {
  // The top and side share the front's edges at 92 high and 250 across, so they must move
  // together. The dashes of 44 and 13 just exceed the small ring's circumference of about 56.5,
  // which leaves it a single gap.
  box: colour => `
    <path d="M40 92l18-22h206l-14 22z" fill="#e3e8eb"/><path d="M250 92l14-22v126l-14 24z" fill="#cfd6da"/>
    <rect x="40" y="92" width="210" height="128" fill="#fff" stroke="#dde3e6" stroke-width="2"/>
    <rect x="40" y="92" width="14" height="128" fill="${colour}"/>
    ${label(70, 112, 120, colour)}${capsule(212, 142, colour)}
    <rect x="54" y="186" width="196" height="34" fill="#ffd21f"/>
    <circle cx="75" cy="203" r="9" fill="none" stroke="#1d3c8f" stroke-width="5" stroke-dasharray="44 13"/>
    <rect x="95" y="199" width="90" height="8" rx="4" fill="#1d3c8f"/>`,
  // The paper label is 96 wide, from 102 to 198, exactly the width of the body.
  bottle: colour => `
    <rect x="118" y="36" width="64" height="38" rx="6" fill="#fff" stroke="#d3dade" stroke-width="3"/>
    <path d="M128 74h44v14c0 10 26 14 26 36v122a16 16 0 0 1-16 16h-64a16 16 0 0 1-16-16V124c0-22 26-26 26-36z" fill="#8a5a2b"/>
    <rect x="102" y="136" width="96" height="92" fill="#fff"/><rect x="102" y="136" width="96" height="16" fill="${colour}"/>
    ${label(112, 166, 84, colour)}`,
  // The coloured band follows the slanting sides: at 100 high the left side is near 96.8, so the
  // band starts at 97.
  tube: colour => `
    <path d="M92 40h116l-14 176h-88z" fill="#fff" stroke="#d3dade" stroke-width="3"/>
    <rect x="90" y="34" width="120" height="12" fill="#d3dade"/>
    <path d="M97 100h106l-5 62h-96z" fill="${colour}"/>
    <rect x="116" y="118" width="60" height="9" rx="4" fill="#fff"/><rect x="116" y="135" width="42" height="6" rx="3" fill="#fff"/>
    <rect x="112" y="218" width="76" height="42" rx="6" fill="${colour}"/>`,
  spray: colour => `
    <path d="M112 58h52v66h-52z" fill="#cfd6da"/><rect x="124" y="34" width="28" height="26" rx="4" fill="#9aa5ad"/>
    <path d="M100 112h76v92h48v48H116a16 16 0 0 1-16-16z" fill="${colour}"/>
    <rect x="112" y="136" width="52" height="46" rx="4" fill="#fff"/>
    <rect x="120" y="146" width="34" height="7" rx="3" fill="${colour}"/><rect x="120" y="160" width="24" height="5" rx="2" fill="#9aa5ad"/>`,
  // Laid out flat along the line at 150 and then turned as a whole, so new parts should be centred
  // on that line.
  pen: colour => `
    <g transform="rotate(-38 150 150)">
      <rect x="22" y="147" width="26" height="6" fill="#9aa5ad"/><path d="M46 138h22v24H46z" fill="#cfd6da"/>
      <rect x="66" y="128" width="150" height="44" rx="8" fill="#fff" stroke="#d3dade" stroke-width="3"/>
      <rect x="92" y="138" width="60" height="24" rx="4" fill="#dff1fb"/><rect x="164" y="128" width="20" height="44" fill="${colour}"/>
      <rect x="216" y="134" width="44" height="32" rx="6" fill="${colour}"/>
    </g>`,
  // The tint is one unit narrower than the body on each side, so the outline stays visible.
  pot: colour => `
    <rect x="88" y="44" width="124" height="44" rx="8" fill="${colour}"/>
    <path d="M96 88h108c14 8 18 18 18 32v118a18 18 0 0 1-18 18H96a18 18 0 0 1-18-18V120c0-14 4-24 18-32z" fill="#fff" stroke="#d3dade" stroke-width="3"/>
    <rect x="79" y="130" width="142" height="90" fill="${colour}" opacity=".14"/>${label(96, 148, 120, colour)}`,
  device: colour => `
    <rect x="70" y="48" width="160" height="204" rx="26" fill="#fff" stroke="#d3dade" stroke-width="4"/>
    <rect x="92" y="74" width="116" height="82" rx="8" fill="#d9ebe0"/>
    <path d="M104 118h22l10-22 16 40 12-18h34" fill="none" stroke="#32624a" stroke-width="6" stroke-linejoin="round"/>
    <circle cx="150" cy="204" r="22" fill="${colour}"/><circle cx="102" cy="204" r="9" fill="#cfd6da"/><circle cx="198" cy="204" r="9" fill="#cfd6da"/>`,
  // The seal along the top is black at 12 percent, which darkens any aisle's colour without a
  // second shade.
  pack: colour => `
    <path d="M62 70q88-18 176 0v168q-88 16-176 0z" fill="${colour}"/>
    <path d="M62 70q88-18 176 0v20q-88-16-176 0z" fill="#000" opacity=".12"/>
    <rect x="86" y="116" width="128" height="88" rx="12" fill="#fff"/>
    <path d="M112 150h16v-16h16v16h16v16h-16v16h-16v-16h-16z" fill="${colour}"/>
    <rect x="170" y="146" width="32" height="8" rx="4" fill="#9aa5ad"/><rect x="170" y="162" width="24" height="6" rx="3" fill="#c5ccd1"/>`,
};

/**
 * Aisles count from 1 and the array from 0: aisle 1 gets '#1681bb' and aisle 11 the last colour. A
 * twelfth aisle needs a new colour, or the drawing would have none.
 */
export const productPicture = ({ picture, aisle }: Product) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 300" width="300" height="300"><rect width="300" height="300" fill="#fff"/>${drawings[picture](colours[aisle - 1])}</svg>`;
