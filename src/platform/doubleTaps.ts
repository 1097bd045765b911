import type { GestureResponderEvent, ViewProps } from 'react-native';
// biome-ignore lint/suspicious/noReactNativeDeepImports: only the renderer knows what can be pressed, and its test tells when that changes
import { getInternalInstanceHandleFromPublicInstance as recordOf } from 'react-native/react-private-interface';
import { areClose, type Tap } from './tapPair';

/** The renderer's own record of an element. There are two for each (`alternate`), used in turn. */
type Element = {
  type: unknown;
  memoizedProps: { onClick?: unknown } | null;
  return: Element | null;
  alternate: Element | null;
};

/** Controls also listen to clicks, which screen readers send. A list that takes touches doesn't. */
const isControl = ({ type, memoizedProps }: Element) => typeof type === 'string' && memoizedProps?.onClick;

function controlOf({ target }: GestureResponderEvent): Element | undefined {
  let element = target ? (recordOf(target) as Element | null) : null;
  while (element && !isControl(element)) element = element.return;
  return element ?? undefined;
}

const isSame = (one: Element, other?: Element) => one === other || one === other?.alternate;

/** Text fields get all their taps: the phone itself handles those. */
const isTextField = ({ type }: Element) => /TextInput/.test(String(type));

type Touch = Tap & { control?: Element };

const touchOf = (event: GestureResponderEvent): Touch => {
  const { pageX, pageY, timestamp } = event.nativeEvent;
  return { control: controlOf(event), x: pageX, y: pageY, at: timestamp };
};

let lastTouch: Touch | undefined;
let lastTap: Touch | undefined;

/**
 * Props for the view around the whole application. In a run of fast taps, the view captures, and so ignores, every tap
 * on another control than the first one: that control has only just come under the finger. The view captures no other
 * touches, because a captured touch can't scroll a list.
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
    // A scroll isn't a tap: repeated scrolls start at the same spot, too.
    lastTap = lastTouch && areClose(lastTouch, end) ? end : undefined;
  },
};
