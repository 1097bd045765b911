import type { ViewProps } from 'react-native';
import { areClose, type Tap } from './tapPair';

const controls = 'a, button, input, textarea, select, [tabindex]';

let last: Tap | undefined;

/** The second tap of a double one counts only for what the first one hit: another control has come under the finger. */
function dropStrayTap(event: PointerEvent) {
  const { detail, pointerType, clientX, clientY, timeStamp } = event;
  // By a key, or by a script.
  if (!detail) return;
  const target = event.target as Element;
  const tap = { control: target.closest(controls) ?? target, x: clientX, y: clientY, at: timeStamp };
  // Browsers count the clicks of a mouse, but on phones each tap is a first one.
  const isSecond = detail > 1 || (pointerType !== 'mouse' && last && areClose(last, tap));
  if (isSecond && last?.control !== tap.control) {
    event.stopImmediatePropagation();
    event.preventDefault();
  }
  last = tap;
}

window.addEventListener('click', dropStrayTap, true);

export const doubleTapRule: ViewProps = {};
