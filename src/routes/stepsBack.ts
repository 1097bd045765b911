import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState> | undefined;

/** How many times the user can go back before the application would be left. */
export function stepsBack(state: State): number {
  if (!state) return 0;
  const index = state.index ?? state.routes.length - 1;
  // From any other tab, back leads to the first tab.
  const open =
    state.type === 'tab'
      ? state.routes.filter((_, place) => place === 0 || place === index)
      : state.routes.slice(0, index + 1);
  return open.reduce((steps, route) => steps + stepsBack(route.state as State), open.length - 1);
}
