import { useWindowDimensions } from 'react-native';

/** A carousel's card grows with the texts of a phone set to large ones, so that words stay whole. */
export const useCardWidth = () => 140 * Math.min(Math.max(useWindowDimensions().fontScale, 1), 1.6);
