import { CommonActions, useRoute } from '@react-navigation/native';
import { showAlert } from '../../platform/alert';
import { useNavigation } from '../../utils/useNavigation';

/**
 * Ends a flow on the given pages, from where Back leads to the home. Who is in another tab meanwhile stays there, and
 * finds those pages in place of a form that could be sent again. Pages that lie over the form stay, and who has left it
 * stays where they are: whoever isn't brought along is told what was `done`.
 */
export function useEndFlow(...pages: string[]) {
  const navigation = useNavigation();
  const { key } = useRoute();
  return (done?: string | false) => {
    if (done && !navigation.isFocused()) showAlert('Saluvia', done);
    const state = navigation.getState();
    const place = state.routes.findIndex(route => route.key === key);
    if (place < 0) return;
    const over = state.routes.slice(place + 1);
    const routes = [state.routes[0], ...(over.length ? over : pages.map(name => ({ name })))];
    // Unlike `navigate`, this doesn't bring the home's tab to the front.
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  };
}

/** Freshly loaded, it shows what was asked for. */
export const useEndInWallet = () => useEndFlow('SubsidyMain');
