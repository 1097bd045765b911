import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { Platform, StatusBar } from 'react-native';
import type { StackOptions } from '../../platform/stackNavigator';
import { appTheme } from '../theme';
import { HeaderParts } from './headerParts';

/** What the headers in view ask for. The last one lies on top: that of a window goes before the one below. */
const inView: (() => void)[] = [];

/** The status bar follows the header of the focused screen: light on its colour, or dark on white without one. */
export function useStatusBar(color?: string) {
  const { onColor } = useContext(HeaderParts);
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const apply = useCallback(() => {
    const show = () => {
      StatusBar.setBarStyle(color ? 'light-content' : 'dark-content');
      if (Platform.OS !== 'ios') return;
      // The root component paints the band behind the bar; on Android the header reaches under it.
      onColor?.(color || appTheme.white);
      // An iPhone asks its screens for the style. The outermost one answers for all that it holds.
      const options: StackOptions = { statusBarStyle: color ? 'light' : 'dark' };
      outermost(navigation).setOptions(options);
    };
    inView.push(show);
    show();
    return () => {
      const wasOnTop = inView.at(-1) === show;
      inView.splice(inView.indexOf(show), 1);
      if (wasOnTop) inView.at(-1)?.();
    };
  }, [color, onColor, navigation]);
  useFocusEffect(apply);
}

function outermost(navigation: NavigationProp<ParamListBase>): NavigationProp<ParamListBase> {
  const parent = navigation.getParent();
  return parent ? outermost(parent) : navigation;
}
