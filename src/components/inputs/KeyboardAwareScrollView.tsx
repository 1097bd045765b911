import type { Ref } from 'react';
import type { ScrollViewInstance } from 'react-native';
import type { KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller';

type Props = KeyboardAwareScrollViewProps & { ref?: Ref<ScrollViewInstance> };

/** Keeps the focused input above the on-screen keyboard. */
export function KeyboardAwareScrollView(props: Props) {
  // Brings an animation engine of 1 MB with it: loaded when a form is first drawn.
  const { KeyboardAwareScrollView: Scroll } =
    require('react-native-keyboard-controller') as typeof import('react-native-keyboard-controller');
  return (
    <Scroll
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...(props as KeyboardAwareScrollViewProps)}
    />
  );
}
