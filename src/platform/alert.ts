// biome-ignore lint/style/noRestrictedImports: this is the one module that may use it.
import { Alert, type AlertButton, type AlertOptions, AppState, Platform } from 'react-native';
import { untilSignOut } from './alertAnswers';

/** Functions that show an alert again after a later one has replaced it. */
const displaced: (() => void)[] = [];

/**
 * Shows a system alert; callable anywhere, also outside components. Without buttons it offers "OK". Android shows
 * only one alert at a time, so an alert that a later one replaces comes back after it. An iPhone stacks them.
 */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options: AlertOptions = {},
) {
  const answer = (act: AlertButton['onPress']) => {
    const answerNow = untilSignOut(act);
    return () => {
      answerNow();
      displaced.pop()?.();
    };
  };
  const own = buttons.map(button => ({ ...button, onPress: answer(button.onPress) }));
  const show = untilSignOut(() =>
    // An alert that isn't cancelable is dismissed only when another one replaces it.
    Alert.alert(title, message, own, {
      ...options,
      onDismiss: options.cancelable ? answer(options.onDismiss) : () => displaced.push(show),
    }),
  );
  whenInFront(show);
}

/** Android never shows an alert that is opened in the background, so it waits for the application to return. */
function whenInFront(show: () => void) {
  if (Platform.OS !== 'android' || AppState.currentState !== 'background') return show();
  const changes = AppState.addEventListener('change', state => {
    if (state !== 'active') return;
    changes.remove();
    show();
  });
}
