import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Platform, StatusBar } from 'react-native';
import { useAppDispatch } from '../store';
import { Creators as AppActions } from '../store/app';
import { appTheme } from './theme';

/** The status bar follows the header of the focused screen: light on its colour, or dark on white without one. */
export function useStatusBar(color?: string) {
  const dispatch = useAppDispatch();
  const apply = useCallback(() => {
    const fill = color || appTheme.white;
    StatusBar.setBarStyle(color ? 'light-content' : 'dark-content');
    if (Platform.OS === 'android') {
      StatusBar.setTranslucent(true);
      StatusBar.setBackgroundColor(fill);
    }
    // The root component paints the band behind the iOS status bar.
    if (Platform.OS === 'ios') dispatch(AppActions.setStatusBarColor(fill));
  }, [color, dispatch]);
  useFocusEffect(apply);
}
