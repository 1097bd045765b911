import { useEffect, useLayoutEffect, useRef } from 'react';
import {
  AccessibilityInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
} from 'react-native';

/** When an endless row begins to move by itself, and how long each slide then stands. */
export type Pace = { startMs: number; slideMs: number };

const USUAL_PACE: Pace = { startMs: 0, slideMs: 4000 };
/** A row has stopped when no scroll event comes for this long; two events of one movement are closer together. */
const MS_TO_SETTLE = 150;

/**
 * Makes a row of `count` slides endless. `copies` of them lie at either end: once the row stops at a copy, it jumps
 * to the original slide. The row also moves on by itself, unless the user has just moved it. Without copies it is an
 * ordinary row.
 */
export function useEndlessRow(
  count: number,
  copies: number,
  slideWidth: number,
  onSlide?: (place: number) => void,
  { startMs, slideMs } = USUAL_PACE,
) {
  const ref = useRef<ScrollViewInstance>(null);
  const position = useRef({ x: 0, movedAt: 0 });
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);

  const show = (place: number, animated: boolean) =>
    ref.current?.scrollTo({ x: place * slideWidth, animated });
  const placeInView = () => Math.round(position.current.x / slideWidth);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a row of other slides starts anew
  useLayoutEffect(() => show(copies, false), [count, copies, slideWidth]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: reads the last position only
  useEffect(() => {
    if (!copies) return;
    const moveOn = async () => {
      if (Date.now() - position.current.movedAt < slideMs * 0.75) return;
      if (!(await AccessibilityInfo.isReduceMotionEnabled())) show(placeInView() + 1, true);
    };
    let timer: ReturnType<typeof setInterval>;
    const start = setTimeout(() => {
      timer = setInterval(moveOn, slideMs);
    }, startMs);
    return () => {
      clearTimeout(start);
      clearInterval(timer);
      clearTimeout(settling.current);
    };
  }, [copies, slideWidth, startMs, slideMs]);

  const slideInView = () => (placeInView() - copies + count) % count;
  const leaveCopies = () => {
    const itself = slideInView() + copies;
    if (placeInView() !== itself) show(itself, false);
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    position.current = { x: nativeEvent.contentOffset.x, movedAt: Date.now() };
    onSlide?.(slideInView());
    clearTimeout(settling.current);
    settling.current = setTimeout(leaveCopies, MS_TO_SETTLE);
  };

  return copies
    ? { ref, onScroll, scrollEventThrottle: 16, contentOffset: { x: copies * slideWidth, y: 0 } }
    : { ref };
}
