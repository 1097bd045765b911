import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '../../platform/nativeDriver';

const AWAY = 100;

/** The small tiles come in from the side and the others from below, each time the home appears. */
export function useSlideIn(isVisible: boolean) {
  const [small] = useState(() => new Animated.Value(AWAY));
  const [medium] = useState(() => new Animated.Value(AWAY));
  useEffect(() => {
    if (!isVisible) return;
    small.setValue(AWAY);
    medium.setValue(AWAY);
    const springs = Animated.parallel([
      Animated.spring(small, { toValue: 0, speed: 0.1, bounciness: 15, useNativeDriver: nativeDriver }),
      Animated.spring(medium, { toValue: 0, tension: 10, friction: 20, useNativeDriver: nativeDriver }),
    ]);
    springs.start();
    return () => springs.stop();
  }, [isVisible, small, medium]);
  return { offsetSmallMenu: small, offsetMediumMenu: medium };
}
