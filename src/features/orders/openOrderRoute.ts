import type { AppNavigation, OrdersRoutes } from '../../types/navigation';
import { openInTab } from '../../utils/openInTab';

/** Whether the current screen is in the home's stack, which has only some of the routes about orders. */
export const isInHome = (navigation: AppNavigation) =>
  !navigation.getState().routeNames.includes('UserMyPurchases');

/** Opens a screen about an order. From the home's stack, it opens in the orders' tab. */
export function openOrderRoute<Name extends keyof OrdersRoutes>(
  navigation: AppNavigation,
  name: Name,
  params?: OrdersRoutes[Name],
) {
  if (isInHome(navigation)) openInTab(navigation, 'Orders', name, params as never);
  else navigation.navigate<string>(name, params as object);
}
