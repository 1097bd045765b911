import { BackHandler } from 'react-native';

/**
 * Runs `handler` when the user presses back; it answers whether it took care of the press. The handler
 * registered last is asked first. Returns the way to unregister.
 */
export function onBackPress(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** Only a browser needs to know how many steps back the navigation can take. */
export function followNavigation(_stepsBack: number, _goBack: () => void) {}
