import { useContext } from 'react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** How far a header reaches under the status bar: on Android only, since elsewhere the root keeps clear of the bar. */
export function useStatusBarHeight() {
  const insets = useContext(SafeAreaInsetsContext);
  return Platform.OS === 'android' ? (insets?.top ?? 0) : 0;
}
