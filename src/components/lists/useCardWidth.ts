import { useWindowDimensions } from 'react-native';

/** The width of a carousel's card. It grows with the phone's font size, so that words stay whole. */
export const useCardWidth = () => 140 * Math.min(Math.max(useWindowDimensions().fontScale, 1), 1.6);
