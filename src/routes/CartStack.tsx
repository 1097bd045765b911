import type { CartRoutes, ScreenProps } from '../types/navigation';
import { AppStack, noHeader, type RouteTable } from './AppStack';

const routes: RouteTable<keyof CartRoutes> = { Card: noHeader };

/** The cart screen gets the parameters that the cart was opened with. */
export const CartStack = ({ route }: ScreenProps<'Cart'>) => (
  <AppStack routes={routes} firstParams={route.params} />
);
