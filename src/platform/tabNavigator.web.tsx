import type {
  BottomTabBarProps,
  BottomTabNavigatorProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { createNavigatorFactory, TabRouter, useNavigationBuilder, useTheme } from '@react-navigation/native';
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { TapShield } from './tapShield';

export type TabBarProps = Omit<BottomTabBarProps, 'insets'>;

/** Draws tabs without headers. The library's own view animates them, which costs each tap on one of them dear. */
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
      <TapShield screen={inView} />
    </View>,
  );
}

/** Is drawn when it first comes into view, and stays. */
const Tab = memo(({ isInView, draw }: { isInView: boolean; draw: () => ReactNode }) => {
  const { background } = useTheme().colors;
  const [wasInView, setWasInView] = useState(isInView);
  if (isInView && !wasInView) setWasInView(true);
  return (
    wasInView && (
      <View
        aria-hidden={!isInView}
        style={[StyleSheet.absoluteFill, { backgroundColor: background }, !isInView && styles.behind]}
      >
        {draw()}
      </View>
    )
  );
});
Tab.displayName = 'Tab';

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /**
   * Where keyboards don't reach it. Not `display`, for it keeps its measures; nor `visibility`, which each of its
   * thousand elements would inherit.
   */
  behind: { zIndex: -1, contentVisibility: 'hidden' } as ViewStyle,
});

export const createTabNavigator = createNavigatorFactory(
  TabNavigator,
) as unknown as typeof createBottomTabNavigator;
