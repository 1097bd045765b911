import { Platform, useWindowDimensions } from 'react-native';

/**
 * The least width of a box that keeps its longest word whole at any font size. Browsers measure the word themselves;
 * for phones, `width` is that word's width at the usual font size.
 */
export function useWordWidth(width: number) {
  const { fontScale } = useWindowDimensions();
  return Platform.OS === 'web' ? ('min-content' as 'auto') : width * fontScale;
}

/** The width of an average letter in the boldest font, as a share of the font size. */
const LETTER_WIDTH = 0.66;

/** The approximate width of the longest word in a text that comes from a service. */
export function useLongestWord(text: string | null | undefined, size: number) {
  const { fontScale } = useWindowDimensions();
  const letters = Math.max(...(text ?? '').split(' ').map(({ length }) => length));
  return letters * LETTER_WIDTH * size * fontScale;
}
