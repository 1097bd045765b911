import { CommonActions, useRoute } from '@react-navigation/native';
import { useNavigation } from './useNavigation';

/**
 * Returns a function that ends a form's flow: the given pages replace everything above the first page of the form's stack,
 * so that the form can't be sent again. Pages that the user has opened above the form stay instead of the given ones. A user
 * who is in another tab, or has left the form, stays where they are.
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
