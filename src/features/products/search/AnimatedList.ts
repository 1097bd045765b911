import { Animated, type FlatList } from 'react-native';

/** A list whose scrolling moves something else. The toolkit types it as if every field could be animated. */
export const AnimatedList = Animated.FlatList as unknown as typeof FlatList;
