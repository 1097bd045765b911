// biome-ignore lint/style/noRestrictedImports: this is the one module that may use it.
import { Alert, type AlertButton, type AlertOptions, AppState, Platform } from 'react-native';
import { untilSignOut } from './alertAnswers';

/** What lost its place on the screen to another alert. */
const displaced: (() => void)[] = [];

/**
 * Shows a system alert; callable anywhere, also outside components. Without buttons it offers "OK". Android shows one
 * at a time: where an iPhone lays a second one over the first, there the first one comes back after it.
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
    // Nobody but another alert takes away one that has to be answered.
    Alert.alert(title, message, own, {
      ...options,
      onDismiss: options.cancelable ? answer(options.onDismiss) : () => displaced.push(show),
    }),
  );
  whenInFront(show);
}

/** Android never shows what comes while the application is in the background. */
function whenInFront(show: () => void) {
  if (Platform.OS !== 'android' || AppState.currentState !== 'background') return show();
  const changes = AppState.addEventListener('change', state => {
    if (state !== 'active') return;
    changes.remove();
    show();
  });
}
