import { useContext } from 'react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** How far a header at the top reaches under the status bar. Elsewhere than on Android the root keeps clear of it. */
export function useStatusBarHeight() {
  const insets = useContext(SafeAreaInsetsContext);
  return Platform.OS === 'android' ? (insets?.top ?? 0) : 0;
}
