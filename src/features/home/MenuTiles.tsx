/*
 * Draws the two kinds of menu tiles on the home, each from one section of the menu. The rules
 * module picks the tiles of a section and groups them; the components here lay out the groups, and
 * a press goes back to the parent with the tile itself. The parent also owns the animated offset,
 * which moves small tiles sideways and medium tiles vertically while titles and divider stay in
 * place.
 */
import { memo } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import { appTheme } from '../../components/theme';
import { Text, View } from '../../components/uiKit';
import { useAppSelector } from '../../store';
import type { MenuSection, MenuTile } from '../../types/home';
import { inPairs, mediumTiles, smallTiles } from './menuRules';
import { MediumItem } from './tiles/MediumItem';
import { SmallItem } from './tiles/SmallItem';

type Props = {
  section?: MenuSection;
  onPress: (tile: MenuTile) => void;
  /** Distance of the tiles from their place while they slide in. */
  offset: Animated.Value;
};

/**
 * A section without a title, or no section at all, leaves no empty header for screen readers.
 */
const SectionTitle = ({ section }: { section?: MenuSection }) =>
  section?.title ? (
    <Text
      accessibilityRole="header"
      size={section.label_size}
      color={section.label_color}
      style={styles.title}
    >
      {section.title}
    </Text>
  ) : null;

/** The square tiles, in two rows that scroll sideways. */
export const SmallTiles = memo(function SmallTiles({ section, onPress, offset }: Props) {
  // These hooks stand before the early return because React needs the same hooks in the same order
  // on each render. `memo` compares just the props; a change in these parts of the store still
  // renders the tiles again.
  const user = useAppSelector(state => state.user);
  const categories = useAppSelector(state => state.promotionsSearch.categories);
  const sections = useAppSelector(state => state.cart.sections);
  // Each group becomes one column, keyed by the id of its first tile, so a group can't be empty
  // and ids must differ within a section.
  const columns = inPairs(smallTiles(section, { user, categories, sections }));
  if (columns.length === 0) return null;
  return (
    <>
      <SectionTitle section={section} />
      <Animated.View style={{ transform: [{ translateX: offset }] }}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {columns.map(column => (
            <View key={column[0].id}>
              {column.map(tile => (
                <SmallItem key={tile.id} item={tile} onPress={() => onPress(tile)} />
              ))}
            </View>
          ))}
        </ScrollView>
      </Animated.View>
    </>
  );
});

/** The wide tiles, two in a row. */
export const MediumTiles = memo(function MediumTiles({
  section,
  onPress,
  offset,
  titleFirst,
}: Props & { titleFirst?: boolean }) {
  const tiles = mediumTiles(section);
  // Leaving here also drops the title and the divider, which would otherwise stand above nothing.
  if (tiles.length === 0) return null;
  return (
    <>
      {titleFirst && <SectionTitle section={section} />}
      <View style={styles.divider} />
      {!titleFirst && <SectionTitle section={section} />}
      <Animated.View style={[styles.grid, { transform: [{ translateY: offset }] }]}>
        {inPairs(tiles).map(pair => (
          <View key={pair[0].id} row>
            {pair.map(tile => (
              <MediumItem key={tile.id} item={tile} onPress={() => onPress(tile)} />
            ))}
          </View>
        ))}
      </Animated.View>
    </>
  );
});

const styles = StyleSheet.create({
  title: { fontFamily: appTheme.MontserratExtraBold, marginTop: 22, marginHorizontal: 10 },
  row: { marginTop: 25, paddingHorizontal: 10 },
  divider: { height: 1, marginHorizontal: 20, marginVertical: 5, backgroundColor: appTheme.nobel },
  grid: { paddingTop: 18 },
});
