import { useFonts } from 'expo-font';
import { firstFonts } from './fontFiles';

/** Whether texts can be drawn: their fonts are there, or won't come. */
export function useFirstFonts() {
  const [loaded, error] = useFonts(firstFonts);
  return loaded || error !== null;
}
