import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Window sizes, taken once at the start. The shorter side is the width, even when the phone lies on its side. */
export const metrics = {
  basePadding: 20,
  baseMargin: 10,
  baseRadius: 3,
  screenWidth: Math.min(width, height),
  screenHeight: Math.max(width, height),
};
