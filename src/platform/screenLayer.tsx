import { useTheme } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { isInView: boolean; children: ReactNode };

/** One of the screens that lie over each other in a browser. Those out of view stay mounted. */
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
 * Keeps a screen out of reach of touches and keyboard. With `display: none` all its elements would lose their sizes,
 * so that many would be drawn again; `visibility` would be inherited by each of its thousand elements.
 */
const hidden = { zIndex: -1, contentVisibility: 'hidden' } as ViewStyle;

// Safari supports `content-visibility` since version 18. In older ones only `display: none` keeps the keyboard's
// arrows out of the fields of hidden screens.
const isKnown = CSS.supports('content-visibility', 'hidden');

const styles = StyleSheet.create({ behind: isKnown ? hidden : { display: 'none' } });
