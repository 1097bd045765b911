import type { AnimationItem } from 'lottie-web';
import { type Ref, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import type { AnimationPlayerProps } from '../types/animation';

type Props = Omit<AnimationPlayerProps, 'progress'> & { progress?: number; ref?: Ref<HTMLDivElement> };

/**
 * Plays a Lottie document in the whole of its parent's box. In a browser the phones' library can't be driven by a
 * progress value and needs a WebAssembly file ten times the size of this player, which is fetched on first use.
 */
function Player({ data, loop, progress, ref }: Props) {
  const box = useRef<HTMLDivElement>(null);
  const [player, setPlayer] = useState<AnimationItem>();
  const driven = progress !== undefined;

  useEffect(() => {
    let shown = true;
    let item: AnimationItem | undefined;
    import('lottie-web/build/player/lottie_light')
      .then(({ default: lottie }) => {
        if (!shown || !box.current) return;
        item = lottie.loadAnimation({
          container: box.current,
          renderer: 'svg',
          loop,
          autoplay: !driven,
          // The player writes into the data that it plays, and two players may show the same animation.
          animationData: structuredClone(data),
        });
        setPlayer(item);
      })
      // An animation only decorates: if its player can't be fetched, its box stays empty.
      .catch(() => {});
    return () => {
      shown = false;
      item?.destroy();
      setPlayer(undefined);
    };
  }, [data, loop, driven]);

  useEffect(() => {
    if (!player || progress === undefined) return;
    // At frame `totalFrames` itself the player draws nothing.
    const last = player.totalFrames - 0.01;
    player.goToAndStop(Math.min(Math.max(progress, 0) * player.totalFrames, last), true);
  }, [player, progress]);

  return (
    <div ref={ref} style={{ width: '100%', height: '100%' }} aria-hidden>
      <div ref={box} style={{ width: '100%', height: '100%' }} />
    </div>
  );
}

/** Redraws whenever an animated `progress` value changes. */
export const AnimationPlayer = Animated.createAnimatedComponent(Player);
