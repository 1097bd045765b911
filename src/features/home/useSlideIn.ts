import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '../../platform/nativeDriver';

const AWAY = 100;
/**
 * Ends a spring animation as soon as its movement is no longer visible. While it runs, the phone takes the tiles to be where
 * they started, and so ignores a press if the finger moves.
 */
const endingAt = (points: number, pointsPerSecond: number) => ({
  toValue: 0,
  restDisplacementThreshold: points,
  restSpeedThreshold: pointsPerSecond,
  useNativeDriver: nativeDriver,
});

/** Each time the home appears, the small tiles slide in from the side and the medium ones from below. */
export function useSlideIn(isVisible: boolean) {
  const [small] = useState(() => new Animated.Value(AWAY));
  const [medium] = useState(() => new Animated.Value(AWAY));
  useEffect(() => {
    if (!isVisible) return;
    small.setValue(AWAY);
    medium.setValue(AWAY);
    const springs = Animated.parallel([
      Animated.spring(small, { speed: 0.1, bounciness: 15, ...endingAt(5, 50) }),
      Animated.spring(medium, { tension: 10, friction: 20, ...endingAt(0.5, 0.5) }),
    ]);
    springs.start();
    return () => springs.stop();
  }, [isVisible, small, medium]);
  return { offsetSmallMenu: small, offsetMediumMenu: medium };
}
