/*
 * Text styles that pair a medium or bold Montserrat family with a size. The number in a name is
 * the size, and the family alone carries the weight.
 */
import { Fonts } from './fonts';

const medium = (fontSize: number) => ({ fontFamily: Fonts.MontserratMedium, fontSize });
const bold = (fontSize: number) => ({ fontFamily: Fonts.MontserratBold, fontSize });

export const baseFonts = {
  FONT_08_MEDIUM: medium(8),
  FONT_10_MEDIUM: medium(10),
  FONT_13_MEDIUM: medium(13),
  FONT_15_MEDIUM: medium(15),
  FONT_18_MEDIUM: medium(18),
  FONT_23_MEDIUM: medium(23),
  FONT_08_BOLD: bold(8),
  FONT_10_BOLD: bold(10),
  FONT_13_BOLD: bold(13),
  FONT_15_BOLD: bold(15),
  FONT_18_BOLD: bold(18),
  FONT_23_BOLD: bold(23),
};
