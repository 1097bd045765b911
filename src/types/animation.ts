import type { Animated } from 'react-native';

/** A Lottie document. */
export type AnimationData = {
  v: string;
  /** Frames a second. */
  fr: number;
  /** First frame, and the frame at which the animation ends. */
  ip: number;
  op: number;
  w: number;
  h: number;
  // biome-ignore lint/suspicious/noExplicitAny: the players read the drawing's parts, our code never does
  layers: any[];
  // biome-ignore lint/suspicious/noExplicitAny: as above
  assets: any[];
};

/** An animation of the image table: fetches its data when it is first shown. */
export type AnimationSource = () => Promise<AnimationData>;

/** A value from 0 (first frame) to 1 (last frame). */
export type AnimationProgress = number | Animated.Value | Animated.AnimatedInterpolation<number>;

export type AnimationPlayerProps = { data: AnimationData; loop: boolean; progress?: AnimationProgress };
