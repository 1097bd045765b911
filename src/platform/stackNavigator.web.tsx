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
 * The routes of a stack lie over each other, and only the last one is seen. The library's own view does no more
 * in a browser, but the first screen would wait for the toolkit's animations and lists, which it brings along.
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

/** The tab in view, pressed again, leads back to its first screen. */
function useReturnByTab(navigation: NativeStackNavigationProp<ParamListBase>) {
  useEffect(
    () =>
      // @ts-expect-error: only a stack within tabs hears it
      navigation.addListener?.('tabPress', event => {
        const focused = navigation.isFocused();
        // Once everybody has heard it: a screen may keep the press to itself.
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
  /** Above what the screen draws beyond its edge. */
  header: { zIndex: 1 },
});

export const createStackNavigator = createNavigatorFactory(
  StackNavigator,
) as unknown as typeof createNativeStackNavigator;
export type { NativeStackNavigationOptions as StackOptions };
