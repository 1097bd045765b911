import {
  createNavigatorFactory,
  NavigationProvider,
  type ParamListBase,
  StackActions,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackHeaderProps,
  NativeStackNavigationOptions,
  NativeStackNavigationProp,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { memo, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayer } from './screenLayer';

type Descriptor = {
  options: NativeStackNavigationOptions;
  route: NativeStackHeaderProps['route'];
  navigation: NativeStackNavigationProp<ParamListBase>;
  render: () => ReactNode;
};

/**
 * Draws the routes of a stack over each other; only the last one is visible. The library's own view does no more in a
 * browser, but would delay the first screen by loading the toolkit's animations and lists.
 */
function StackNavigator(props: NativeStackNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(StackRouter, props);
  useReturnByTab(navigation as unknown as NativeStackNavigationProp<ParamListBase>);
  const inView = state.routes[state.index].key;
  return render(
    <View style={styles.fill}>
      {state.routes.map(({ key }) => (
        <Scene key={key} isInView={key === inView} {...(descriptors[key] as unknown as Descriptor)} />
      ))}
    </View>,
  );
}

type SceneProps = Descriptor & { isInView: boolean };

const Scene = memo(({ isInView, options, route, navigation, render }: SceneProps) => (
  <ScreenLayer isInView={isInView}>
    {options.headerShown !== false && (
      <NavigationProvider route={route} navigation={navigation}>
        <View style={styles.header}>{options.header?.({ options, route, navigation })}</View>
      </NavigationProvider>
    )}
    <View style={styles.fill}>{render()}</View>
  </ScreenLayer>
));
Scene.displayName = 'Scene';

/** Pressing the tab in view returns to its first screen. */
function useReturnByTab(navigation: NativeStackNavigationProp<ParamListBase>) {
  useEffect(
    () =>
      // @ts-expect-error: only a stack within tabs gets this event
      navigation.addListener?.('tabPress', event => {
        const focused = navigation.isFocused();
        // Waits for all other listeners: a screen may cancel the press with `preventDefault`.
        requestAnimationFrame(() => {
          const { index, key } = navigation.getState();
          const kept = (event as { defaultPrevented?: boolean }).defaultPrevented;
          if (focused && index > 0 && !kept) navigation.dispatch({ ...StackActions.popToTop(), target: key });
        });
      }),
    [navigation],
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** Keeps the header above anything that the screen draws beyond its own edge. */
  header: { zIndex: 1 },
});

export const createStackNavigator = createNavigatorFactory(
  StackNavigator,
) as unknown as typeof createNativeStackNavigator;
export type { NativeStackNavigationOptions as StackOptions };
