import type { ViewProps } from 'react-native';
import { KeyboardAvoidingView, KeyboardController } from 'react-native-keyboard-controller';

/** Tracks the on-screen keyboard: only components inside this provider can move out of its way. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

/** A view that ends where the on-screen keyboard begins, wherever the view lies, even in a modal window. */
export const AboveKeyboard = (props: ViewProps) => (
  <KeyboardAvoidingView behavior="padding" automaticOffset {...props} />
);

export const isKeyboardOpen = () => KeyboardController.isVisible();
