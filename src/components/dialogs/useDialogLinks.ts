import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Opens the screen that a link in a dialog's text names, having left the dialog, which would lie over it.
 * Dialogs that the root mounts beside the navigators have nowhere to go: their links do nothing.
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
