import type {
  AppNavigation,
  HomeRoutes,
  OrdersRoutes,
  ProductsRoutes,
  RouteParams,
} from '../types/navigation';

type StackOf = { Main: HomeRoutes; Search: ProductsRoutes; Orders: OrdersRoutes };
type Arguments<Name extends keyof RouteParams> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/**
 * Opens a screen of another tab above that tab's first screen, so that going back leads there. `navigate` with only the
 * screen's name fails if the tab hasn't been opened yet.
 */
export function openInTab<Tab extends keyof StackOf, Name extends keyof StackOf[Tab] & keyof RouteParams>(
  navigation: Pick<AppNavigation, 'navigate'>,
  tab: Tab,
  screen: Name,
  ...[params]: Arguments<Name>
) {
  navigation.navigate(tab as string, { screen, params, initial: false });
}
