import { createContext, useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';

/** An iPhone never shows a window that opens while another one goes. */
const GOING_MS = 600;
let freeAt = 0;

/** The windows that are wanted over one screen or window, the shown one first. Each shows itself when called. */
type Queue = (() => void)[];

/** What lies inside a window has a queue of its own: it comes over that window. */
export const WindowQueue = createContext<Queue>([]);

/**
 * Whether a window that is to be shown may be. An iPhone shows one at a time over the same screen and drops any
 * other: there it waits until those before it are gone.
 */
export function useTurn(isWanted: boolean): boolean {
  const queue = useContext(WindowQueue);
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    if (!isWanted || Platform.OS !== 'ios') return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const show = () => {
      timer = setTimeout(() => setDue(true), freeAt - Date.now());
    };
    if (queue.push(show) === 1) show();
    return () => {
      clearTimeout(timer);
      setDue(false);
      const place = queue.indexOf(show);
      queue.splice(place, 1);
      if (place > 0) return;
      freeAt = Date.now() + GOING_MS;
      queue[0]?.();
    };
  }, [isWanted, queue]);
  return isWanted && (isDue || Platform.OS !== 'ios');
}
