import { type BottomTabNavigationProp, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Platform, type ViewStyle } from 'react-native';
import { TapShield } from '../platform/tapShield';
import type { TabRoutes } from '../types/navigation';
import { screenLayout } from './AppStack';
import { HomeStack } from './HomeStack';
import { OrdersStack } from './OrdersStack';
import { ProductsStack } from './ProductsStack';
import { screenOf } from './screens';
import { TabBar } from './TabBar';
import { tabRouter } from './tabRouter';

// Not the top-tabs navigator moved to the bottom: in a browser that one drops a tab's whole stack
// while a modal screen covers it.
const { Navigator, Screen } = createBottomTabNavigator<TabRoutes>();

/**
 * In a browser the library only puts the other tabs behind the open one, where keyboards still reach them. Not
 * `display`, for they keep their measures; nor `visibility`, which each of their thousand elements would inherit.
 */
const behind = Platform.select({ web: { contentVisibility: 'hidden' } as ViewStyle });

type Tab = { navigation: BottomTabNavigationProp<TabRoutes>; route: { key: string } };

const optionsOf = ({ navigation, route }: Tab) => {
  const { routes, index } = navigation.getState();
  return { headerShown: false, sceneStyle: routes[index].key === route.key ? undefined : behind };
};

export const Tabs = () => (
  <Navigator
    tabBar={props => (
      <>
        <TabBar {...props} />
        <TapShield screen={props.state.routes[props.state.index].key} />
      </>
    )}
    screenOptions={optionsOf}
    screenLayout={screenLayout}
    UNSTABLE_router={tabRouter}
  >
    <Screen name="Main" component={HomeStack} options={{ title: 'Início' }} />
    <Screen name="Search" component={ProductsStack} options={{ title: 'Busca' }} />
    <Screen name="Orders" component={OrdersStack} options={{ title: 'Pedidos' }} />
    <Screen name="FAQ" component={screenOf('FAQ')} options={{ title: 'Ajuda' }} />
  </Navigator>
);
