import type { GestureResponderEvent, ViewProps } from 'react-native';
import { areClose, type Tap } from './tapPair';

/** The renderer's own record of an element. It keeps two, and uses them in turn. */
type Element = {
  type: unknown;
  memoizedProps: { onClick?: unknown } | null;
  return: Element | null;
  alternate: Element | null;
};

/** What can be pressed listens to clicks, too, which screen readers send. A list that takes touches doesn't. */
function controlOf(event: GestureResponderEvent) {
  let element = (event as unknown as { _targetInst?: Element | null })._targetInst;
  while (element && !(typeof element.type === 'string' && element.memoizedProps?.onClick))
    element = element.return;
  return element ?? undefined;
}

const isSame = (one?: Element, other?: Element) => one === other || (one && one === other?.alternate);

type Touch = Tap & { control?: Element };

const touchOf = (event: GestureResponderEvent): Touch => {
  const { pageX, pageY, timestamp } = event.nativeEvent;
  return { control: controlOf(event), x: pageX, y: pageY, at: timestamp };
};

let lastTouch: Touch | undefined;
let lastTap: Touch | undefined;

/**
 * For the view around the whole application: the second tap of a double one counts only for what the first one hit, for
 * another control has come under the finger meanwhile.
 */
export const doubleTapRule: ViewProps = {
  onStartShouldSetResponderCapture: event => {
    lastTouch = touchOf(event);
    // Nobody is asked any more whether it takes the touch. Taking it here would keep the lists below from scrolling.
    if (lastTap && areClose(lastTap, lastTouch) && !isSame(lastTap.control, lastTouch.control))
      event.stopPropagation();
    return false;
  },
  onTouchEnd: event => {
    const end = { ...touchOf(event), control: lastTouch?.control };
    // Who scrolls on and on begins each time at the same spot.
    lastTap = lastTouch && areClose(lastTouch, end) ? end : undefined;
  },
};
