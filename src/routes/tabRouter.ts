import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import { homeRoutes } from './HomeStack';
import { ordersRoutes } from './OrdersStack';
import { productsRoutes } from './ProductsStack';

const stacks: { [tab: string]: object } = { Main: homeRoutes, Search: productsRoutes, Orders: ordersRoutes };

/**
 * A screen that covers the tabs may navigate to a route that several tabs have. This opens the route in the tab in
 * view below that screen; the library would take the tab that was mounted last.
 */
export const tabRouter = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action | CommonActions.Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    const tab = state.routes[state.index].name;
    const { name, params } = (action.payload ?? {}) as { name?: string; params?: object };
    const inTab =
      action.type === 'NAVIGATE' &&
      name !== undefined &&
      name in (stacks[tab] ?? {}) &&
      CommonActions.navigate(tab, { screen: name, params, initial: false });
    return router.getStateForAction(state, inTab || action, options);
  },
});
