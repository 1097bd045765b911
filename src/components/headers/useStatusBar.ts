import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { Platform, StatusBar } from 'react-native';
import { appTheme } from '../theme';
import { HeaderParts } from './headerParts';

/** The status bar follows the header of the focused screen: light on its colour, or dark on white without one. */
export function useStatusBar(color?: string) {
  const { onColor } = useContext(HeaderParts);
  const apply = useCallback(() => {
    const fill = color || appTheme.white;
    StatusBar.setBarStyle(color ? 'light-content' : 'dark-content');
    if (Platform.OS === 'android') {
      StatusBar.setTranslucent(true);
      StatusBar.setBackgroundColor(fill);
    }
    // The root component paints the band behind the iOS status bar.
    if (Platform.OS === 'ios') onColor?.(fill);
  }, [color, onColor]);
  useFocusEffect(apply);
}
