import { type ReactNode, useDeferredValue, useLayoutEffect, useState } from 'react';

/**
 * Draws what a screen need not show in its first frame. A tap is answered by the screen's header, painted at once;
 * this comes right after it. It is a function, so that the modules it uses needn't run before.
 */
export function Soon({ children }: { children: () => ReactNode }) {
  const isDue = useDeferredValue(true, false);
  const [, settle] = useState(false);
  // A change before the next frame makes React run the content's effects before it, too: what they set, such as a
  // loading view, would else flash up a moment later.
  useLayoutEffect(() => settle(isDue), [isDue]);
  return isDue && children();
}
