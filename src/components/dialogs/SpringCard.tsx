import { memo, type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { nativeDriver } from '../../platform/nativeDriver';
import { appTheme } from '../theme';

type Props = { open: boolean; style?: StyleProp<ViewStyle>; children?: ReactNode };

const OUTSIDE = 500;

/** The white card of the dialogs; it springs in from the right at every opening. */
export const SpringCard = memo(function SpringCard({ open, style, children }: Props) {
  const [across] = useState(() => new Animated.Value(OUTSIDE));
  useEffect(() => {
    if (!open) return;
    across.setValue(OUTSIDE);
    const spring = Animated.spring(across, {
      toValue: 0,
      speed: 1,
      bounciness: 4,
      // Ends the movement early: until it ends, a phone looks for the card's buttons where they began, and drops a
      // press if the finger moves.
      restDisplacementThreshold: 2,
      restSpeedThreshold: 20,
      useNativeDriver: nativeDriver,
    });
    spring.start();
    return () => spring.stop();
  }, [open, across]);
  return (
    <Animated.View style={[styles.card, style, { transform: [{ translateX: across }] }]}>
      {children}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  card: {
    flex: 1,
    margin: 20,
    padding: 20,
    borderRadius: 10,
    justifyContent: 'space-evenly',
    backgroundColor: appTheme.white,
  },
});
