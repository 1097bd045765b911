import { Platform, useWindowDimensions } from 'react-native';

/**
 * The least width of a box whose longest word stays whole, however large the reader's letters are. Browsers measure
 * the word itself; phones are told its `width` at the usual size.
 */
export function useWordWidth(width: number) {
  const { fontScale } = useWindowDimensions();
  return Platform.OS === 'web' ? ('min-content' as 'auto') : width * fontScale;
}
