import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '../../platform/nativeDriver';

const AWAY = 100;
/** Nobody sees the last half unit; without a limit the springs would keep the phone busy for seconds more. */
const atRest = { restDisplacementThreshold: 0.5, restSpeedThreshold: 0.5, useNativeDriver: nativeDriver };

/** The small tiles come in from the side and the others from below, each time the home appears. */
export function useSlideIn(isVisible: boolean) {
  const [small] = useState(() => new Animated.Value(AWAY));
  const [medium] = useState(() => new Animated.Value(AWAY));
  useEffect(() => {
    if (!isVisible) return;
    small.setValue(AWAY);
    medium.setValue(AWAY);
    const springs = Animated.parallel([
      Animated.spring(small, { toValue: 0, speed: 0.1, bounciness: 15, ...atRest }),
      Animated.spring(medium, { toValue: 0, tension: 10, friction: 20, ...atRest }),
    ]);
    springs.start();
    return () => springs.stop();
  }, [isVisible, small, medium]);
  return { offsetSmallMenu: small, offsetMediumMenu: medium };
}
