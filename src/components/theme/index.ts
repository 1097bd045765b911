export { appTheme } from './appTheme';
export { baseColors, brandGradient } from './baseColors';
export { baseFonts } from './baseFonts';
export { baseStyles } from './baseStyles';
export { colors } from './colors';
export { customStyles } from './customStyles';
export { elevation } from './elevation';
export { Fonts } from './fonts';
export { metrics } from './metrics';
