import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/** Makes `navigate` return to a route that its stack already has open, where the library would push a second one. */
export const stackRouter = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ),
  // A stack's routes never change. A state with other names was left by the flow shown before.
  getStateForRouteNamesChange: (_, options) => router.getInitialState(options),
});
