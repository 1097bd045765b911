import { StackActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useNavigation } from '../../utils/useNavigation';

/**
 * Ends a flow in the wallet, freshly loaded, from where Back leads to the home. Who is in another tab meanwhile stays
 * there, and finds the wallet in place of a form that could be sent again. Who has left the flow stays where they are.
 */
export function useEndInWallet() {
  const navigation = useNavigation();
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => {
    if (!isOpen.current) return;
    // Unlike `navigate`, these don't bring the home's tab to the front.
    navigation.dispatch(StackActions.popTo('Home'));
    navigation.dispatch(StackActions.push('SubsidyMain'));
  };
}
