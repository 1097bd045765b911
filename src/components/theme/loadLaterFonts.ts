import { loadAsync } from 'expo-font';
import { laterFonts } from './fontFiles';

/** Call after the first paint. */
export const loadLaterFonts = () => loadAsync(laterFonts);
