/*
 * Turns a table of route names and header options into a navigator component. The table decides
 * the routes, their order and their headers; the components come from screenOf, and
 * returnToOpenRoute takes part in how the stack handles its actions. Every stack made here shares
 * the same header and the same loading fallback.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactNode, Suspense } from 'react';
import { AppHeader } from '../components/AppHeader';
import { LoadingScreen } from '../components/LoadingScreen';
import type { RouteName } from '../types/navigation';
import { returnToOpenRoute } from './returnToOpenRoute';
import { screenOf } from './screens';

/** Header choices of a route table: the stack's own (back arrow and logo), or none. */
export const standard: NativeStackNavigationOptions = {};
/**
 * Hides the header that createStack sets for the whole stack, since a screen's own options win
 * over screenOptions.
 */
export const noHeader: NativeStackNavigationOptions = { headerShown: false };

/**
 * Wraps each screen separately, so one that suspends shows the fallback in its own place and
 * leaves the other screens of the stack as they are.
 */
export const screenLayout = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<LoadingScreen />}>{children}</Suspense>
);

/**
 * ParamListBase accepts any string as a route name, so the check of the names rests on the `Name`
 * type of createStack.
 */
const { Navigator, Screen } = createNativeStackNavigator<ParamListBase>();

/** A stack of the routes in `table`, in its order: the first one opens first. */
export function createStack<Name extends RouteName>(table: Record<Name, NativeStackNavigationOptions>) {
  // Object.entries keeps the order in which string keys such as these were written, which makes
  // the first row the initial route. It types the keys as plain strings, hence the cast back to
  // Name.
  const routes = Object.entries<NativeStackNavigationOptions>(table) as [Name, NativeStackNavigationOptions][];
  // Each call of createStack returns a new component type, so call it once at module level: called
  // during a render, it would make React remount the whole stack. `firstParams` reach the first
  // route only.
  return function Stack({ firstParams }: { firstParams?: object }) {
    return (
      <Navigator
        screenOptions={{ header: () => <AppHeader back /> }}
        screenLayout={screenLayout}
        UNSTABLE_router={returnToOpenRoute}
      >
        {routes.map(([name, options], index) => (
          <Screen
            key={name}
            name={name}
            options={options}
            component={screenOf(name)}
            initialParams={index === 0 ? firstParams : undefined}
          />
        ))}
      </Navigator>
    );
  };
}
