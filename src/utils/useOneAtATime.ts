import { useCallback, useRef, useState } from 'react';

/**
 * For what may be repeated without harm, but not at the same time: while it runs another press does nothing. What must
 * happen only once goes through `makeChange`.
 */
export function useOneAtATime() {
  const [isRunning, setRunning] = useState(false);
  /** The second press of a double tap comes before the first one is drawn. */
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
  /** For work that will never end. */
  const giveUp = useCallback(() => {
    isBusy.current = false;
    setRunning(false);
  }, []);
  return [isRunning, run, giveUp] as const;
}
