import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions, getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appTheme } from '../components/theme/appTheme';
import { useAppDispatch } from '../store';
import { Creators as CartActions } from '../store/cart';
import { routesWithoutTabBar } from './OrdersStack';
import { TabIcon } from './TabIcon';

export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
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
      navigation.dispatch({ ...CommonActions.navigate(route), target: state.key });
    }
  };

  return (
    <View style={[styles.bar, { paddingBottom: bottom }]} accessibilityRole="tablist">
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
            <TabIcon tab={route.name} color={color} />
            <Text style={[styles.label, { color }]}>{title}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: appTheme.white, elevation: 8 },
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
