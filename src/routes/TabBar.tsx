import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions, getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon } from '../components/Icon';
import { appTheme } from '../components/theme/appTheme';
import { useAppDispatch } from '../store';
import { Creators as CartActions } from '../store/cart';
import { routesWithoutTabBar } from './OrdersStack';

const icons: Record<string, (color: string) => ReactElement> = {
  Main: color => <Icon family="Entypo" name="home" size={25} color={color} />,
  Search: color => <Icon family="FontAwesome" name="search" size={25} color={color} />,
  Orders: color => <Icon family="MaterialIcons" name="shopping-basket" size={25} color={color} />,
  FAQ: color => <Icon family="MaterialIcons" name="help" size={25} color={color} />,
};

export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const dispatch = useAppDispatch();
  const innerRoute = getFocusedRouteNameFromRoute(state.routes[state.index]);
  if (routesWithoutTabBar.some(name => name === innerRoute)) return null;

  const open = (route: (typeof state.routes)[number], focused: boolean) => {
    // A sponsor's shelf ends when the user turns to the search again.
    if (route.name === 'Search') dispatch(CartActions.setSponsor(null));
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    });
    if (!focused && !defaultPrevented) {
      navigation.dispatch({ ...CommonActions.navigate(route.name, route.params), target: state.key });
    }
  };

  return (
    <View style={styles.bar} accessibilityRole="tablist">
      {state.routes.map((route, index) => {
        const focused = index === state.index;
        const color = focused ? appTheme.blue : appTheme.grayText;
        const title = descriptors[route.key].options.title;
        return (
          <Pressable
            key={route.key}
            style={[styles.tab, focused && styles.active]}
            accessibilityRole="tab"
            accessibilityLabel={title}
            aria-selected={focused}
            onPress={() => open(route, focused)}
          >
            {icons[route.name](color)}
            <Text style={[styles.label, { color }]}>{title}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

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
