import { appTheme } from '../../src/components/theme/appTheme';
import { baseColors } from '../../src/components/theme/baseColors';

/** The colours of all drawings: the application's own, under the names that a drawing needs. */
export const ink = appTheme.electricBlue;
export const blue = appTheme.primary;
export const sky = appTheme.lightBlue;
export const ice = appTheme.backgroun_clean_blue;
export const teal = appTheme.secundary;
export const deepTeal = appTheme.third;
export const mint = appTheme.backgroun_clean_green;
export const sun = appTheme.attention;
export const amber = appTheme.quaternary;
export const orange = appTheme.poorOrange;
export const rose = appTheme.backgroun_clean_red;
export const coral = appTheme.text_red;
export const red = appTheme.cinnabar;
export const white = appTheme.white;
export const black = appTheme.black;
export const grey = appTheme.gray;
export const paleGrey = appTheme.semiwhite;
export const darkGrey = appTheme.gray48;
export const green = appTheme.green;
export const pix = appTheme.pix;
export const whatsapp = appTheme.greenWhatsapp;
export const brand = [baseColors.COLOR_START, baseColors.COLOR_CENTER, baseColors.COLOR_END];
/** A fill name that the picture writer turns into the brand gradient, from left to right. */
export const brandFill = 'brand';

/** For lines that stand for text, and for the edge of a white thing on a white page. */
export const pencil = '#b9d9ea';

export const skins = { light: '#f6cba6', tan: '#d69a6c', dark: '#8f5b3c' };
export const hairs = { black: '#35302f', brown: '#6b4430', grey: '#c3c9cf' };
