import type { ViewProps } from 'react-native';
import { KeyboardAvoidingView, KeyboardController } from 'react-native-keyboard-controller';

/** Follows the on-screen keyboard; without it nothing inside moves out of its way. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

/** Ends where the on-screen keyboard begins, wherever it lies, also in a window of its own. */
export const AboveKeyboard = (props: ViewProps) => (
  <KeyboardAvoidingView behavior="padding" automaticOffset {...props} />
);

export const isKeyboardOpen = () => KeyboardController.isVisible();
