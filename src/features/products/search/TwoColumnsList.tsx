/*
 * Lays out items with a name and a picture in one or two columns. The caller supplies the items,
 * the header, the view for an empty list and the scroll handler, and may hold a ref to the list in
 * order to scroll it.
 */
import type { ReactElement, Ref } from 'react';
import { type FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { useWordWidth } from '../../../components/texts/useWordWidth';
import { appTheme } from '../../../components/theme';
import { Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { Numeric } from '../../../types/values';
import { AnimatedList } from './AnimatedList';

/**
 * The least an item must have. The id becomes the list key through `String`, so ids must still
 * differ as text: 7 and "7" would clash.
 */
export type Tile = { id: Numeric; name?: string; image?: string };

/**
 * Generic, so that `onPressItem` gets back the caller's whole item with its own type and not just
 * the fields of a `Tile`.
 */
type Props<Item extends Tile> = {
  items: Item[];
  onPressItem?: (item: Item) => void;
  onScroll?: FlatListProps<Item>['onScroll'];
  listRef?: Ref<FlatList<Item>>;
  ListHeaderComponent?: ReactElement;
  ListEmptyComponent?: ReactElement;
  oneColumn?: boolean;
};

/** A scrolling grid of named pictures. */
export function TwoColumnsList<Item extends Tile>({ onPressItem, oneColumn = false, ...props }: Props<Item>) {
  // If the texts are large, the picture moves below the name.
  const minWidth = useWordWidth(90);
  // A `FlatList` can't change `numColumns` once it is mounted. The different key makes React build
  // a new list when `oneColumn` changes, which also loses the scroll position.
  return (
    <AnimatedList
      key={oneColumn ? 'one' : 'two'}
      ref={props.listRef}
      data={props.items}
      numColumns={oneColumn ? 1 : 2}
      keyExtractor={({ id }) => String(id)}
      bounces={false}
      showsVerticalScrollIndicator={false}
      onScroll={props.onScroll}
      scrollEventThrottle={16}
      ListHeaderComponent={props.ListHeaderComponent}
      ListEmptyComponent={props.ListEmptyComponent}
      contentContainerStyle={styles.list}
      renderItem={({ item }: { item: Item }) => (
        <View style={{ width: oneColumn ? '100%' : '50%', padding: 5 }}>
          <TouchableOpacity
            row
            accessibilityLabel={item.name}
            onPress={() => onPressItem?.(item)}
            style={styles.tile}
          >
            <Text bold size={13} center={!oneColumn} style={[styles.name, { minWidth }]}>
              {item.name}
            </Text>
            <Image source={{ uri: item.image }} resizeMode="contain" style={styles.picture} />
          </TouchableOpacity>
        </View>
      )}
    />
  );
}

/**
 * The picture needs at least 30 points beside the name. With 150 points inside the tile, a 70%
 * name takes 105 and leaves 45, so both fit; if `minWidth` raises the name to 130, only 20 are
 * left and the picture wraps below it.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 5, paddingBottom: 20 },
  tile: {
    minHeight: 120,
    paddingVertical: 10,
    paddingHorizontal: 6,
    borderRadius: 10,
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.2)',
  },
  name: { width: '70%' },
  picture: { flex: 1, minWidth: 30, height: 70 },
});
