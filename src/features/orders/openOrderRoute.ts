import type { AppNavigation, OrdersRoutes } from '../../types/navigation';
import { openInTab } from '../../utils/openInTab';

/** Whether a screen stands in the home's stack, which knows only some of the routes about orders. */
export const isInHome = (navigation: AppNavigation) =>
  !navigation.getState().routeNames.includes('UserMyPurchases');

/** Opens a screen about an order, from the home's stack in the tab of the orders. */
export function openOrderRoute<Name extends keyof OrdersRoutes>(
  navigation: AppNavigation,
  name: Name,
  params?: OrdersRoutes[Name],
) {
  if (isInHome(navigation)) openInTab(navigation, 'Orders', name, params as never);
  else navigation.navigate<string>(name, params as object);
}
