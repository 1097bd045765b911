import type { ViewProps } from 'react-native';
import { areClose, type Tap } from './tapPair';

const controls = 'a, button, input, textarea, select, [tabindex]';

let last: Tap | undefined;

/** In a run of fast taps, ignores those on a control that has only just come under the finger. */
function dropStrayTap(event: PointerEvent) {
  const { detail, pointerType, clientX, clientY, timeStamp } = event;
  // `detail` is 0 for clicks made by a key or a script.
  if (!detail) return;
  const target = event.target as Element;
  const tap: Tap = { control: target.closest(controls) ?? target, x: clientX, y: clientY, at: timeStamp };
  // `detail` counts a mouse's clicks at the speed that its user has set, but a finger's taps only up to three.
  const isSecond = pointerType === 'mouse' ? detail > 1 : last && areClose(last, tap);
  if (isSecond && last?.control !== tap.control) {
    event.stopImmediatePropagation();
    event.preventDefault();
    tap.control = last?.control;
  }
  last = tap;
}

window.addEventListener('click', dropStrayTap, true);

export const doubleTapRule: ViewProps = {};
