// biome-ignore lint/style/noRestrictedImports: this is the one module that may use it.
import { Alert, type AlertButton, type AlertOptions } from 'react-native';
import { untilSignOut } from './alertAnswers';

/** Shows a system alert; callable anywhere, also outside components. Without buttons it offers "OK". */
export function showAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) {
  Alert.alert(
    title,
    message,
    buttons?.map(button => ({ ...button, onPress: untilSignOut(button.onPress) })),
    options && { ...options, onDismiss: untilSignOut(options.onDismiss) },
  );
}
