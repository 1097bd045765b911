import type { ReactNode } from 'react';
import { Keyboard, View } from 'react-native';

/** A touch that no control inside takes hides the keyboard. */
export function DismissKeyboard({ children }: { children?: ReactNode }) {
  const dismiss = () => {
    Keyboard.dismiss();
    return false;
  };
  return (
    <View style={{ flex: 1 }} onStartShouldSetResponder={dismiss}>
      {children}
    </View>
  );
}
