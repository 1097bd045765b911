import type { TextStyle } from 'react-native';

const WEIGHTS: Record<string, number> = {
  Thin: 100,
  ExtraLight: 200,
  Light: 300,
  Regular: 400,
  Medium: 500,
  SemiBold: 600,
  Bold: 700,
  ExtraBold: 800,
  Black: 900,
};
const NAMED: Record<string, number> = { normal: 400, bold: 700 };

/**
 * Each weight of Montserrat is a file of its own, so a `fontWeight` on top of a bold file would have the
 * letters thickened a second time. This takes the file of the wanted weight in its place.
 */
export function withFontFace(style: TextStyle): TextStyle {
  const { fontWeight, ...rest } = style;
  const family = /^Montserrat-(\w+?)(Italic)?$/.exec(rest.fontFamily ?? '');
  if (fontWeight === undefined || !family) return style;
  const own = WEIGHTS[family[1]] ?? WEIGHTS.Regular;
  const wanted = NAMED[fontWeight] ?? Number(fontWeight);
  const heavier = Object.keys(WEIGHTS).find(name => WEIGHTS[name] === wanted);
  if (!heavier || wanted <= own) return rest;
  return { ...rest, fontFamily: `Montserrat-${heavier}${family[2] ?? ''}` };
}
