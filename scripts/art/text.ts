import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { parse } from 'opentype.js';
import { path, type Shape } from './shapes';

const faces = {
  medium: '500Medium',
  semibold: '600SemiBold',
  bold: '700Bold',
  mediumItalic: '500Medium_Italic',
  boldItalic: '700Bold_Italic',
};

const load = (face: keyof typeof faces) => {
  const name = faces[face];
  const file = `../../node_modules/@expo-google-fonts/montserrat/${name}/Montserrat_${name}.ttf`;
  const data = readFileSync(fileURLToPath(new URL(file, import.meta.url)));
  return parse(data.buffer.slice(data.byteOffset, data.byteOffset + data.length) as ArrayBuffer);
};

/** Words as outlines, so that a drawing looks the same where the font is missing. `x` is the left end, or with `centred` the middle. */
export function text(
  words: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  { face = 'bold' as keyof typeof faces, centred = false, spacing = 0 } = {},
): Shape {
  const font = load(face);
  const options = { letterSpacing: spacing };
  const left = centred ? x - font.getAdvanceWidth(words, size, options) / 2 : x;
  return path(font.getPath(words, left, y, size, options).toPathData(1), fill);
}
