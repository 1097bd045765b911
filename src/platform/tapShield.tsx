import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_TAP_MS = 300;
/** How far apart the two taps of a double tap fall. */
const DOUBLE_TAP_REACH = 30;

const lastTap = { x: 0, y: 0 };
const followTaps = ({ clientX, clientY }: PointerEvent) => Object.assign(lastTap, { x: clientX, y: clientY });
if (typeof window !== 'undefined') window.addEventListener('pointerdown', followTaps, true);

/**
 * Takes the taps on the same spot right after a change of screens, as phones do while one slides in: the second tap
 * of a double tap was meant for the former screen. Whoever is quick may tap anywhere else.
 */
export function TapShield({ screen }: { screen: string }) {
  const [settled, setSettled] = useState(screen);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(screen), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [screen]);
  const spot = { left: lastTap.x - DOUBLE_TAP_REACH, top: lastTap.y - DOUBLE_TAP_REACH };
  return settled !== screen && <View style={[styles.shield, spot]} />;
}

const styles = StyleSheet.create({
  shield: {
    position: 'fixed' as 'absolute',
    width: 2 * DOUBLE_TAP_REACH,
    height: 2 * DOUBLE_TAP_REACH,
    zIndex: 2,
  },
});
