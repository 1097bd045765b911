import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Returns a function for the links in a dialog's text: it closes the dialog, which would cover the new screen, and
 * opens that screen. Undefined for dialogs that the root mounts beside the navigators.
 */
export function useDialogLinks(leave?: () => void) {
  const navigation = useContext(NavigationContext);
  return (
    navigation &&
    ((route: string) => {
      leave?.();
      navigation.navigate(route as never);
    })
  );
}
