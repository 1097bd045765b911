/*
 * The three palettes are given and partly contradict each other. What to take for something new:
 *
 * | for                                 | take                                                         |
 * |-------------------------------------|--------------------------------------------------------------|
 * | text                                | `appTheme.black`, quieter `grey60`, quietest `dimGray`       |
 * | a link in a text                    | `appTheme.electricBlue`                                      |
 * | the main button                     | `appTheme.blue` (`GradientButton`) or `brandGradient`        |
 * | a dialog's button, an icon, a tab   | `appTheme.primary`                                           |
 * | a button that deletes or refuses    | `appTheme.cinnabar`                                          |
 * | a page, a card, a line              | `appTheme.background`, `white`, `gray83`                     |
 * | success, warning, error: never text | `appTheme.third`, `sunglow`, `redOrange`, for icons, borders |
 */
export { appTheme } from './appTheme';
export { baseColors, brandGradient } from './baseColors';
export { baseFonts } from './baseFonts';
export { baseStyles } from './baseStyles';
export { colors } from './colors';
export { customStyles } from './customStyles';
export { elevation } from './elevation';
export { Fonts } from './fonts';
export { metrics } from './metrics';
