import { Platform, useWindowDimensions } from 'react-native';

/**
 * The least width of a box whose longest word stays whole, however large the reader's letters are. Browsers measure
 * the word itself; phones are told its `width` at the usual size.
 */
export function useWordWidth(width: number) {
  const { fontScale } = useWindowDimensions();
  return Platform.OS === 'web' ? ('min-content' as 'auto') : width * fontScale;
}

/** Of an average letter of the boldest face, as a share of its size. */
const LETTER_WIDTH = 0.66;

/** About the width of a text's longest word, for what depends on texts that others write. */
export function useLongestWord(text: string, size: number) {
  const { fontScale } = useWindowDimensions();
  const letters = Math.max(...text.split(' ').map(({ length }) => length));
  return letters * LETTER_WIDTH * size * fontScale;
}
