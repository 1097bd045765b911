import { useCallback, useRef, useState } from 'react';

/**
 * Ignores further calls of `run` while its work is running. Only for work that may be repeated later; what must happen only
 * once goes through `makeChange`.
 */
export function useOneAtATime() {
  const [isRunning, setRunning] = useState(false);
  /** Needed beside `isRunning`, which is still false at the second press of a double tap. */
  const isBusy = useRef(false);
  const run = useCallback(async (work: () => unknown) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(true);
    try {
      await work();
    } finally {
      isBusy.current = false;
      setRunning(false);
    }
  }, []);
  /** Allows the next `run` although the current work will never end. */
  const giveUp = useCallback(() => {
    isBusy.current = false;
    setRunning(false);
  }, []);
  return [isRunning, run, giveUp] as const;
}
