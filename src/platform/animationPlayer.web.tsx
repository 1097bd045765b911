import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import type { AnimationPlayerProps } from '../types/animation';

/**
 * Plays a Lottie document in the whole of its parent's box. The phones' library can't be driven by a progress
 * value in a browser and needs a WebAssembly file ten times the size of this player.
 */
export function AnimationPlayer({ data, loop, progress }: AnimationPlayerProps) {
  const box = useRef<HTMLDivElement>(null);
  const player = useRef<AnimationItem>(undefined);
  const driven = progress !== undefined;

  useEffect(() => {
    if (!box.current) return;
    const item = lottie.loadAnimation({
      container: box.current,
      renderer: 'svg',
      loop,
      autoplay: !driven,
      // The player writes into the data that it plays, and two players may show the same animation.
      animationData: structuredClone(data),
    });
    player.current = item;
    return () => item.destroy();
  }, [data, loop, driven]);

  useEffect(() => {
    const show = (value: number) => {
      const item = player.current;

      item?.goToAndStop(Math.min(Math.max(value, 0), 1) * (item.totalFrames - 0.01), true);
    };
    if (progress === undefined) return;
    if (typeof progress === 'number') return show(progress);
    show((progress as unknown as { __getValue(): number }).__getValue());
    const listener = progress.addListener(({ value }) => show(value));
    return () => progress.removeListener(listener);
  }, [progress]);

  return <div ref={box} style={{ width: '100%', height: '100%' }} aria-hidden />;
}
