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

/** Set the status bar for each header in view. The last one counts, such as a window's over a screen's. */
const inView: (() => void)[] = [];

/** Sets the status bar for the header of the focused screen: light text on its colour, or dark text on white. */
export function useStatusBar(color?: string) {
  const { onColor } = useContext(HeaderParts);
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const apply = useCallback(() => {
    const show = () => {
      StatusBar.setBarStyle(color ? 'light-content' : 'dark-content');
      if (Platform.OS !== 'ios') return;
      // The root component paints the band behind the bar; on Android the header reaches under it.
      onColor?.(color || appTheme.white);
      // An iPhone takes the style from the outermost of the nested screens.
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
