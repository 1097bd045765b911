import { loadAsync, useFonts } from 'expo-font';
import { firstFonts, laterFonts } from './fontFiles';

/** Whether texts can be drawn: their fonts have loaded or failed. */
export function useFirstFonts() {
  const [loaded, error] = useFonts(firstFonts);
  return loaded || error !== null;
}

/** Call after the first paint. */
export const loadLaterFonts = () => loadAsync(laterFonts);
