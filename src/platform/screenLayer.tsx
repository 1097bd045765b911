import { useTheme } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { isInView: boolean; children: ReactNode };

/** One of the screens that lie over each other in a browser. Those out of view stay as they are. */
export function ScreenLayer({ isInView, children }: Props) {
  const { background } = useTheme().colors;
  return (
    <View
      aria-hidden={!isInView}
      style={[StyleSheet.absoluteFill, { backgroundColor: background }, !isInView && styles.behind]}
    >
      {children}
    </View>
  );
}

/**
 * Where neither fingers nor keyboards reach it. Not `display`, which takes the measures of all that it holds, so
 * that much of it is drawn again; nor `visibility`, which each of its thousand elements would inherit.
 */
const hidden = { zIndex: -1, contentVisibility: 'hidden' } as ViewStyle;

// Safari knows it since version 18. Before that, the keyboard's arrows would lead into the fields of hidden screens.
const isKnown = CSS.supports('content-visibility', 'hidden');

const styles = StyleSheet.create({ behind: isKnown ? hidden : { display: 'none' } });
