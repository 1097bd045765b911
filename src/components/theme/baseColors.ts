/** The second palette. The brand gradient runs COLOR_START, COLOR_CENTER, COLOR_END from left to right. */
export const baseColors = {
  WHITE: '#ffffff',
  BLACK: '#343434',
  RED: '#ff0080',
  GREY: '#bdbfc1',
  DANGER: '#ff0080',
  SUCCESS: '#18ccb6',
  INFO: '#2695e2',
  COLOR_START: '#2695e2',
  COLOR_CENTER: '#18ccb6',
  COLOR_END: '#02c0a6',
  BACKGROUND_DEFAULT: '#eff1f9',
  BACKGROUND_CLEAN_RED: '#fce4ea',
  BACKGROUND_CLEAN_BLUE: '#e3f2fd',
  BACKGROUND_CLEAN_GREEN: '#d6f4ed',
  GREY_LIGHTEN_1: '#fafafa',
  GREY_LIGHTEN_2: '#f5f5f5',
  GREY_LIGHTEN_3: '#eeeeee',
  GREY_LIGHTEN_4: '#e0e0e0',
  GREY_LIGHTEN_5: '#bdbdbd',
  GREY_LIGHTEN_6: '#9e9e9e',
  BLUE_6: '#3949ab',
  ELETRIC_BLUE: '#035a82',
  DISABLED: '#bdbfc1',
};

/**
 * Keep the entries in this order, since a gradient takes its colours by position. `as const` fixes
 * the type as a read-only tuple of three, so the type checker knows the length and refuses changes
 * to the list.
 */
export const brandGradient = [baseColors.COLOR_START, baseColors.COLOR_CENTER, baseColors.COLOR_END] as const;
