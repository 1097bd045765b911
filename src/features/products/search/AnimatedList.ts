import { Animated, type FlatList } from 'react-native';

/** A list whose scroll position can drive animations. The cast is needed because the toolkit types all props as animated. */
export const AnimatedList = Animated.FlatList as unknown as typeof FlatList;
