import { Platform, type ViewStyle } from 'react-native';

/** A shadow of the given depth. Only Android draws `elevation` by itself; elsewhere a box shadow stands in. */
export const elevation = (depth: number): ViewStyle =>
  Platform.OS === 'android' || depth <= 0
    ? { elevation: depth }
    : { elevation: depth, boxShadow: `0px ${Math.ceil(depth / 2)}px ${depth + 1}px rgba(0, 0, 0, 0.2)` };
