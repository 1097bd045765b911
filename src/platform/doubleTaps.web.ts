import type { ViewProps } from 'react-native';
import { areClose, type Tap } from './tapPair';

const controls = 'a, button, input, textarea, select, [tabindex]';

let last: Tap | undefined;

/** A run of fast taps counts only for what the first one hit: another control has come under the finger. */
function dropStrayTap(event: PointerEvent) {
  const { detail, pointerType, clientX, clientY, timeStamp } = event;
  // By a key, or by a script.
  if (!detail) return;
  const target = event.target as Element;
  const tap: Tap = { control: target.closest(controls) ?? target, x: clientX, y: clientY, at: timeStamp };
  // Browsers count the clicks of a mouse in the time that its user has set, but taps of a finger up to three only.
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
