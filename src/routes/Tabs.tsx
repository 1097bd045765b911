/*
 * Joins the four tabs to the application's own bar and router. Three of them hold a stack each,
 * while `FAQ` is a single screen. `TabBar` finds its icons by the names given here and shows the
 * titles as labels.
 */
import { createTabNavigator } from '../platform/tabNavigator';
import type { TabRoutes } from '../types/navigation';
import { screenLayout } from './AppStack';
import { HomeStack } from './HomeStack';
import { OrdersStack } from './OrdersStack';
import { ProductsStack } from './ProductsStack';
import { screenOf } from './screens';
import { TabBar } from './TabBar';
import { tabRouter } from './tabRouter';

const { Navigator, Screen } = createTabNavigator<TabRoutes>();

/**
 * The stacks and screens inside bring their own headers; one from the tabs would come on top.
 */
const options = { headerShown: false };

export const Tabs = () => (
  <Navigator
    tabBar={props => <TabBar {...props} />}
    screenOptions={options}
    screenLayout={screenLayout}
    UNSTABLE_router={tabRouter}
  >
    <Screen name="Main" component={HomeStack} options={{ title: 'Início' }} />
    <Screen name="Search" component={ProductsStack} options={{ title: 'Busca' }} />
    <Screen name="Orders" component={OrdersStack} options={{ title: 'Pedidos' }} />
    <Screen name="FAQ" component={screenOf('FAQ')} options={{ title: 'Ajuda' }} />
  </Navigator>
);
