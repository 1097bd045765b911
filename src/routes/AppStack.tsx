import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { AppHeader } from '../components/headers/AppHeader';
import { Soon } from '../components/pages/Soon';
import { createStackNavigator, type StackOptions } from '../platform/stackNavigator';
import { ScreenBoundary } from './ScreenBoundary';
import { type ScreenName, screenOf } from './screens';
import { stackRouter } from './stackRouter';

/** The options of each route of a stack, in the stack's order: the first route opens first. */
export type RouteTable<Name extends string> = Record<Name, StackOptions>;

/** The stack's own header, with back arrow and logo. A screen without a heading needs a `title` for screen readers. */
export const standard: StackOptions = {};
export const noHeader: StackOptions = { headerShown: false };

export const screenLayout = ({ children }: { children: ReactNode }) => (
  <ScreenBoundary>{children}</ScreenBoundary>
);

/** Draws a screen right after its header has been painted. A screen with a header of its own does that itself. */
const belowHeader = ({ children, options }: { children: ReactNode; options: StackOptions }) =>
  screenLayout({ children: options.headerShown === false ? children : <Soon>{() => children}</Soon> });

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

type Props = {
  routes: RouteTable<string>;
  /** The components that `screens.ts` doesn't hold: the stack's inner navigators, and a first screen. */
  // biome-ignore lint/suspicious/noExplicitAny: each states its own props
  screens?: { [name: string]: ComponentType<any> };
  /** Parameters of the first route. */
  firstParams?: object;
};

export function AppStack({ routes, screens = {}, firstParams }: Props) {
  return (
    <Navigator
      screenOptions={{ header: ({ options }) => <AppHeader back unseenTitle={options.title} /> }}
      screenLayout={screenLayout}
      UNSTABLE_router={stackRouter}
    >
      {Object.entries(routes).map(([name, options], index) => {
        const component = screens[name] ?? screenOf(name as ScreenName);
        return (
          <Screen
            key={name}
            name={name}
            options={options}
            // Drawn at once if its code is there: the sign-in has to fill in a stored e-mail before the user types.
            layout={'load' in component ? belowHeader : undefined}
            component={component}
            initialParams={index === 0 ? firstParams : undefined}
          />
        );
      })}
    </Navigator>
  );
}
