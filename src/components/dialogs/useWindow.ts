import { useCallback, useRef, useState } from 'react';

const DOUBLE_TAP_MS = 500;

/**
 * Whether a window is open, and what opens and closes it. After a tap that closes it, the second one of a double
 * tap lands on what lies under the window, often on its opener: it counts for none.
 */
export function useWindow(isOpenFirst = false) {
  const [isOpen, setOpen] = useState(isOpenFirst);
  const closedAt = useRef(0);
  const change = useCallback((next: boolean) => {
    if (next && Date.now() - closedAt.current < DOUBLE_TAP_MS) return;
    if (!next) closedAt.current = Date.now();
    setOpen(next);
  }, []);
  return [isOpen, change] as const;
}
