import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

/** An iPhone never shows a window that opens while another one goes. */
const GOING_MS = 600;
let freeAt = 0;

/** Whether a window that is to be shown may be: on an iPhone it waits until the last one is gone. */
export function useTurn(isWanted: boolean): boolean {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    if (!isWanted || Platform.OS !== 'ios') return;
    const timer = setTimeout(() => setDue(true), freeAt - Date.now());
    return () => {
      clearTimeout(timer);
      setDue(false);
      freeAt = Date.now() + GOING_MS;
    };
  }, [isWanted]);
  return isWanted && (isDue || Platform.OS !== 'ios');
}
