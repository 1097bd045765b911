import type { Ref } from 'react';
import type { ScrollViewInstance } from 'react-native';
import {
  type KeyboardAwareScrollViewProps,
  KeyboardAwareScrollView as Scroll,
} from 'react-native-keyboard-controller';

type Props = KeyboardAwareScrollViewProps & { ref?: Ref<ScrollViewInstance> };

/** Keeps the focused input above the on-screen keyboard, and also the first line of a message below the input. */
export const KeyboardAwareScrollView = (props: Props) => (
  <Scroll
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    bottomOffset={24}
    {...(props as KeyboardAwareScrollViewProps)}
  />
);
