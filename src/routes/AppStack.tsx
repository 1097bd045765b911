import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { AppHeader } from '../components/headers/AppHeader';
import { Soon } from '../components/pages/Soon';
import { createStackNavigator, type StackOptions } from '../platform/stackNavigator';
import { ScreenBoundary } from './ScreenBoundary';
import { type ScreenName, screenOf } from './screens';
import { stackRouter } from './stackRouter';

/** The routes of a stack in its order, the first one opening first, each with what differs from the others. */
export type RouteTable<Name extends string> = Record<Name, StackOptions>;

/** The stack's own header: back arrow and logo. A screen without a heading states its `title`, which is told unseen. */
export const standard: StackOptions = {};
export const noHeader: StackOptions = { headerShown: false };

export const screenLayout = ({ children }: { children: ReactNode }) => (
  <ScreenBoundary>{children}</ScreenBoundary>
);

/** A screen comes right after its header was painted. One that has its own header sees to that itself. */
const belowHeader = ({ children, options }: { children: ReactNode; options: StackOptions }) =>
  screenLayout({ children: options.headerShown === false ? children : <Soon>{() => children}</Soon> });

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

type Props = {
  routes: RouteTable<string>;
  /** What isn't fetched on its own: the stack's inner navigators, and a first screen. */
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
            // What comes with the application stands there at once: the sign-in takes over what was typed before.
            layout={'load' in component ? belowHeader : undefined}
            component={component}
            initialParams={index === 0 ? firstParams : undefined}
          />
        );
      })}
    </Navigator>
  );
}
