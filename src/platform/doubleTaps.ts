import type { GestureResponderEvent, ViewProps } from 'react-native';
// biome-ignore lint/suspicious/noReactNativeDeepImports: only the renderer knows what can be pressed, and its test tells when that changes
import { getInternalInstanceHandleFromPublicInstance as recordOf } from 'react-native/react-private-interface';
import { areClose, type Tap } from './tapPair';

/** The renderer's own record of an element. It keeps two, and uses them in turn. */
type Element = {
  type: unknown;
  memoizedProps: { onClick?: unknown } | null;
  return: Element | null;
  alternate: Element | null;
};

/** What can be pressed listens to clicks, too, which screen readers send. A list that takes touches doesn't. */
const isControl = ({ type, memoizedProps }: Element) => typeof type === 'string' && memoizedProps?.onClick;

function controlOf({ target }: GestureResponderEvent): Element | undefined {
  let element = target ? (recordOf(target) as Element | null) : null;
  while (element && !isControl(element)) element = element.return;
  return element ?? undefined;
}

const isSame = (one: Element, other?: Element) => one === other || one === other?.alternate;

/** The phone itself sees to them. */
const isTextField = ({ type }: Element) => /TextInput/.test(String(type));

type Touch = Tap & { control?: Element };

const touchOf = (event: GestureResponderEvent): Touch => {
  const { pageX, pageY, timestamp } = event.nativeEvent;
  return { control: controlOf(event), x: pageX, y: pageY, at: timestamp };
};

let lastTouch: Touch | undefined;
let lastTap: Touch | undefined;

/**
 * For the view around the whole application: a run of fast taps counts only for what the first one hit, for another
 * control has come under the finger meanwhile. It takes such a touch for itself, which keeps a list below from scrolling
 * with it: all others are left alone.
 */
export const doubleTapRule: ViewProps = {
  onStartShouldSetResponderCapture: event => {
    lastTouch = touchOf(event);
    const { control } = lastTouch;
    if (!control || isTextField(control) || !lastTap) return false;
    const isStray = areClose(lastTap, lastTouch) && !isSame(control, lastTap.control);
    if (isStray) lastTouch.control = lastTap.control;
    return isStray;
  },
  onTouchEnd: event => {
    const end = { ...touchOf(event), control: lastTouch?.control };
    // Who scrolls on and on begins each time at the same spot.
    lastTap = lastTouch && areClose(lastTouch, end) ? end : undefined;
  },
};
