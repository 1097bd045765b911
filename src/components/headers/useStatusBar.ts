import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { Platform, StatusBar } from 'react-native';
import { appTheme } from '../theme';
import { HeaderParts } from './headerParts';

/** The status bar follows the header of the focused screen: light on its colour, or dark on white without one. */
export function useStatusBar(color?: string) {
  const { onColor } = useContext(HeaderParts);
  const apply = useCallback(() => {
    StatusBar.setBarStyle(color ? 'light-content' : 'dark-content');
    // The root component paints the band behind the iOS status bar; on Android the header reaches under it.
    if (Platform.OS === 'ios') onColor?.(color || appTheme.white);
  }, [color, onColor]);
  useFocusEffect(apply);
}
