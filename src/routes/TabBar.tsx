/*
 * Draws the bar below the tabs and carries out its presses. `TabBar` turns the navigator's state
 * into one `Tab` per route, and a press goes to `openTab`, which announces it before it navigates.
 * While the open tab shows one of the `routesWithoutTabBar`, there is no bar.
 */
import { CommonActions, getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { memo, type ReactElement } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon } from '../components/Icon';
import { appTheme } from '../components/theme/appTheme';
import type { TabBarProps } from '../platform/tabNavigator';
import { store } from '../store';
import { Creators as CartActions } from '../store/cart';
import { routesWithoutTabBar } from './OrdersStack';

/**
 * The keys must match the route names in `Tabs.tsx`: a tab without an entry here would throw when
 * drawn.
 */
const icons: Record<string, (color: string) => ReactElement> = {
  Main: color => <Icon family="Entypo" name="home" size={25} color={color} />,
  Search: color => <Icon family="FontAwesome" name="search" size={25} color={color} />,
  Orders: color => <Icon family="MaterialIcons" name="shopping-basket" size={25} color={color} />,
  FAQ: color => <Icon family="MaterialIcons" name="help" size={25} color={color} />,
};

type Navigation = TabBarProps['navigation'];

function openTab(name: string, navigation: Navigation) {
  // Pressing the search tab ends the view of a sponsor's products.
  if (name === 'Search' && store.getState().cart.sponsor) store.dispatch(CartActions.setSponsor(null));
  // Read at the time of the press, so that the tabs need no prop that changes with the state.
  const { key, routes, index } = navigation.getState();
  // An unknown name falls back to the open tab, and so leads to no navigation.
  const route = routes.find(each => each.name === name) ?? routes[index];
  const { defaultPrevented } = navigation.emit({
    type: 'tabPress',
    target: route.key,
    canPreventDefault: true,
  });
  // Pressing the open tab sends just the event: with `index` 0 and `Main` pressed, `route` is
  // `routes[0]`. A listener can also keep another tab from opening by preventing the default.
  if (route !== routes[index] && !defaultPrevented) {
    // `target` addresses the tab navigator itself by the key of its state.
    navigation.dispatch({ ...CommonActions.navigate(name, route.params), target: key });
  }
}

/**
 * `memo` compares these one by one, so an inline function or the whole state as a prop would
 * redraw every tab each time.
 */
type TabProps = { name: string; title?: string; isOpen: boolean; navigation: Navigation };

/** Memoized, so that a change of tabs redraws only the two tabs concerned. */
const Tab = memo(({ name, title, isOpen, navigation }: TabProps) => {
  const color = isOpen ? appTheme.blue : appTheme.grayText;
  return (
    // Not TouchableOpacity: with that one here, a long search list scrolls a third slower in Chromium.
    <Pressable
      style={[styles.tab, isOpen && styles.active]}
      accessibilityRole="tab"
      accessibilityLabel={title}
      aria-selected={isOpen}
      onPress={() => openTab(name, navigation)}
    >
      {icons[name](color)}
      {/* Larger labels wouldn't fit side by side. */}
      <Text maxFontSizeMultiplier={1.3} style={[styles.label, { color }]}>
        {title}
      </Text>
    </Pressable>
  );
});
Tab.displayName = 'Tab';

export function TabBar({ state, descriptors, navigation }: TabBarProps) {
  // Undefined as long as the tab's inner stack has no state yet; no listed name matches then, and
  // the bar shows.
  const innerRoute = getFocusedRouteNameFromRoute(state.routes[state.index]);
  if (routesWithoutTabBar.some(name => name === innerRoute)) return null;
  return (
    <View style={styles.bar} accessibilityRole="tablist">
      {state.routes.map(({ key, name }, index) => (
        <Tab
          key={key}
          name={name}
          title={descriptors[key].options.title}
          isOpen={index === state.index}
          navigation={navigation}
        />
      ))}
    </View>
  );
}

/**
 * Every tab has the 2-point top border, transparent unless open, so that icon and label don't move
 * when it gets its colour.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: appTheme.white,
    boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.12)',
  },
  tab: {
    flex: 1,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 2,
    borderTopColor: 'transparent',
  },
  active: { borderTopColor: appTheme.blue },
  label: { fontFamily: appTheme.MontserratMedium, fontSize: appTheme.mediumTiny },
});
