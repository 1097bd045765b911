import { CommonActions, useRoute } from '@react-navigation/native';
import { useNavigation } from './useNavigation';

/**
 * Ends a flow on the given pages above the first one of its stack. Who is in another tab meanwhile stays there, and
 * finds those pages in place of a form that could be sent again. Pages that lie over the form stay, and who has left it
 * stays where they are.
 */
export function useEndFlow(...pages: string[]) {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const state = navigation.getState();
    const place = state.routes.findIndex(route => route.key === key);
    if (place < 0) return;
    const over = state.routes.slice(place + 1);
    const routes = [state.routes[0], ...(over.length ? over : pages.map(name => ({ name })))];
    // Unlike `navigate`, this doesn't bring the stack's tab to the front.
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  };
}
