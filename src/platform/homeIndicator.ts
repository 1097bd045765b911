import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** An iPhone without a home button keeps a strip free at the bottom edge. */
export const hasHomeIndicator = Platform.OS === 'ios' && (initialWindowMetrics?.insets.bottom ?? 0) > 0;
