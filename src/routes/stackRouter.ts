import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * Makes `navigate` return to a route that its stack already has open, where the library would push a second
 * one. Asked for without parameters, the route keeps those it has.
 */
export const stackRouter = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    if (action.type !== 'NAVIGATE') return router.getStateForAction(state, action, options);
    const keepsParams = !(action.payload && 'params' in action.payload && action.payload.params);
    const payload = { ...action.payload, pop: true, ...(keepsParams && { merge: true }) };
    return router.getStateForAction(state, { ...action, payload }, options);
  },
  // A stack's routes never change: a state with other route names is left from the flow shown before.
  getStateForRouteNamesChange: (_, options) => router.getInitialState(options),
});
