import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { Platform, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { appTheme } from '../theme';

export type TabRoute = {
  /** Unique within one bar. */
  key: string;
  title: string;
  Page: ComponentType;
  /** Mounts the page only when its tab is first opened. */
  lazy?: boolean;
};

type Props = {
  routes: TabRoute[];
  activeColor?: string;
  inactiveColor?: string;
  backgroundColor?: string;
};

/** Leaves sideways swipes to the pages: otherwise a browser would take them for its own Back. */
const page = [{ flex: 1 }, Platform.OS === 'web' && ({ touchAction: 'pan-y' } as ViewStyle)];

const Tab = createMaterialTopTabNavigator();

/** The title of a tab. It grows less with the phone's font size than other texts, so that long words stay whole. */
const Label = ({ color, children }: { color: string; children: string }) => (
  <Text maxFontSizeMultiplier={1.3} style={[styles.label, { color }]}>
    {children}
  </Text>
);

/** Tabs over pages that a sideways swipe turns. */
export function SaluviaTabs({
  routes,
  activeColor = appTheme.black,
  inactiveColor = appTheme.grayText,
  backgroundColor = appTheme.white,
}: Props) {
  const { width } = useWindowDimensions();
  return (
    <View style={page}>
      <Tab.Navigator
        // Otherwise the titles are squeezed until the bar has been measured.
        initialLayout={{ width }}
        screenOptions={{
          swipeEnabled: true,
          tabBarActiveTintColor: activeColor,
          tabBarInactiveTintColor: inactiveColor,
          tabBarStyle: { backgroundColor },
          tabBarIndicatorStyle: { backgroundColor: activeColor },
          tabBarLabel: Label,
        }}
      >
        {routes.map(({ key, title, Page, lazy }) => (
          <Tab.Screen
            key={key}
            name={key}
            component={Page}
            options={{ title, lazy, tabBarAccessibilityLabel: title }}
          />
        ))}
      </Tab.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    margin: 4,
    fontFamily: appTheme.MontserratExtraBold,
    fontSize: appTheme.medium,
    textAlign: 'center',
  },
});
