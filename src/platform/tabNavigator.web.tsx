import type {
  BottomTabBarProps,
  BottomTabNavigatorProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayer } from './screenLayer';

export type TabBarProps = Omit<BottomTabBarProps, 'insets'>;

/** Draws tabs without headers. The library's own view animates them, which slows down every tap on a tab. */
function TabNavigator({ tabBar, ...props }: BottomTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, props);
  const inView = state.routes[state.index].key;
  return render(
    <View style={styles.fill}>
      <View style={styles.fill}>
        {state.routes.map(({ key }) => (
          <Tab key={key} isInView={key === inView} draw={descriptors[key].render} />
        ))}
      </View>
      {tabBar?.({ state, descriptors, navigation } as unknown as BottomTabBarProps)}
    </View>,
  );
}

type TabProps = { isInView: boolean; draw: () => ReactNode };

/** Mounts a tab when it first comes into view, and keeps it mounted. */
const Tab = memo(({ isInView, draw }: TabProps) => {
  const [wasInView, setWasInView] = useState(isInView);
  if (isInView && !wasInView) setWasInView(true);
  return wasInView && <ScreenLayer isInView={isInView}>{draw()}</ScreenLayer>;
});
Tab.displayName = 'Tab';

const styles = StyleSheet.create({ fill: { flex: 1 } });

export const createTabNavigator = createNavigatorFactory(
  TabNavigator,
) as unknown as typeof createBottomTabNavigator;
