/*
 * Lets the animation run by itself or, when `progress` is given, shows the frame that this value
 * points to.
 */
import LottieView from 'lottie-react-native';
import { Animated } from 'react-native';
import type { AnimationPlayerProps } from '../types/animation';

/**
 * The animated wrapper can follow an `Animated` value passed as `progress`; the plain view can't.
 */
const AnimatedLottieView = Animated.createAnimatedComponent(LottieView);
const fill = { width: '100%', height: '100%' } as const;

/** Plays a Lottie document in the whole of its parent's box. */
export function AnimationPlayer({ data, loop, progress }: AnimationPlayerProps) {
  if (progress === undefined) return <LottieView source={data} style={fill} autoPlay loop={loop} />;
  return <AnimatedLottieView source={data} style={fill} loop={false} progress={progress} />;
}
