/*
 * Loops the opacity of its children between 1 and 0.4 while mounted, and presents them to screen
 * readers as a single progress indicator.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { nativeDriver } from '../../platform/nativeDriver';

/** Makes grey shapes pulse in the place of content that is still loading. */
export function Pulse({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // Only builds the animation; the loop below starts it. Two fades of 500 ms make a pulse of one
    // second.
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 500, useNativeDriver: nativeDriver });
    const pulse = Animated.loop(Animated.sequence([fade(0.4), fade(1)]));
    pulse.start();
    // Without this the loop would go on after the shapes are gone.
    return () => pulse.stop();
  }, [opacity]);
  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Carregando"
      style={[style, { opacity }]}
    >
      {children}
    </Animated.View>
  );
}
