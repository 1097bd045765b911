import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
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

export const Tabs = () => (
  <Navigator
    tabBar={props => <TabBar {...props} />}
    screenOptions={{ headerShown: false }}
    screenLayout={screenLayout}
    UNSTABLE_router={tabRouter}
  >
    <Screen name="Main" component={HomeStack} options={{ title: 'Início' }} />
    <Screen name="Search" component={ProductsStack} options={{ title: 'Busca' }} />
    <Screen name="Orders" component={OrdersStack} options={{ title: 'Pedidos' }} />
    <Screen name="FAQ" component={screenOf('FAQ')} options={{ title: 'Ajuda' }} />
  </Navigator>
);
