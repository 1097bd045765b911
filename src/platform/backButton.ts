import { BackHandler } from 'react-native';

/**
 * Runs `handler` when the user presses back. If it returns false, the handler registered before it runs. Returns a
 * function that unregisters it.
 */
export function onBackPress(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** Only a browser needs to know how many steps back the navigation can take. */
export function followNavigation(_stepsBack: number, _goBack: () => void) {}
