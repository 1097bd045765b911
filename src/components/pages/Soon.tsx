import { type ReactNode, useDeferredValue, useLayoutEffect, useState } from 'react';

/**
 * Draws `children` right after the first frame of a screen, so that a tap is answered at once by the screen's header.
 * `children` is a function, so that the modules it uses needn't run before.
 */
export function Soon({ children }: { children: () => ReactNode }) {
  const isDue = useDeferredValue(true, false);
  const [, settle] = useState(false);
  // This state change makes React run the content's effects before the next frame, too. Otherwise what they set, such
  // as a loading view, would flash up a moment later.
  useLayoutEffect(() => settle(isDue), [isDue]);
  return isDue && children();
}
