/*
 * Draws the cart's sections as tabs and dispatches the position of the pressed one. Nothing is
 * remembered here: the marked tab follows `sectionIndex` in the store.
 */
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, TouchableOpacity } from '../../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';

/** A tab for each pharmacy section of the delivery place, if there are several. */
export function SectionList() {
  const dispatch = useAppDispatch();
  const sections = useAppSelector(state => state.cart.sections);
  const current = useAppSelector(state => state.cart.sectionIndex);
  // With fewer than two sections there is nothing to choose. Hooks have to stay above this return,
  // as the number of sections can change between renders.
  if (sections.length < 2) return null;
  // A tab is known by its place, not by its id. Two sections with id 3 at places 0 and 2 get the
  // keys "3+0" and "3+2", and only the one at the current place is marked.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.row}
      contentContainerStyle={styles.tabs}
    >
      {sections.map(({ id, nm_section }, place) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: two partners may number their sections alike
          key={`${id}+${place}`}
          accessibilityRole="tab"
          aria-selected={place === current}
          onPress={() => dispatch(CartActions.setSection(place))}
          style={[styles.tab, place === current && styles.current]}
        >
          <Text center color={appTheme.white}>
            {nm_section}
          </Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

/**
 * Each tab has a 4-point bottom border that is transparent until selected, so its height stays the
 * same when the line turns white.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, backgroundColor: appTheme.blue },
  tabs: { flexGrow: 1, justifyContent: 'space-around' },
  tab: {
    flexGrow: 1,
    minHeight: 40,
    paddingHorizontal: 15,
    justifyContent: 'center',
    borderBottomWidth: 4,
    borderColor: 'transparent',
  },
  current: { borderColor: appTheme.white },
});
