import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AnimationPlayer } from '../platform/animationPlayer';
import type { AnimationData, AnimationProgress, AnimationSource } from '../types/animation';

type Props = {
  /** An animation of the image table, as `images.completed_check`. */
  source: AnimationSource;
  /** The box; the drawing is fitted whole into it, centred. */
  style: StyleProp<ViewStyle>;
  /** Plays again without end (the default), or once, staying on the last frame. */
  loop?: boolean;
  /** Drives the animation from 0 (first frame) to 1 (last frame); it doesn't play by itself then. */
  progress?: AnimationProgress;
};

export function Animation({ source, style, loop = true, progress }: Props) {
  const [data, setData] = useState<AnimationData>();

  useEffect(() => {
    let shown = true;
    source()
      .then(loaded => shown && setData(loaded))
      // An animation only decorates: if its data can't be fetched, its box stays empty.
      .catch(() => {});
    return () => {
      shown = false;
    };
  }, [source]);

  return <View style={style}>{data && <AnimationPlayer data={data} loop={loop} progress={progress} />}</View>;
}
