import type { Ref } from 'react';
import type { ScrollViewInstance } from 'react-native';
import {
  type KeyboardAwareScrollViewProps,
  KeyboardAwareScrollView as Scroll,
} from 'react-native-keyboard-controller';

type Props = KeyboardAwareScrollViewProps & { ref?: Ref<ScrollViewInstance> };

/** Keeps the focused input above the on-screen keyboard, and with it the first line of what is said below it. */
export const KeyboardAwareScrollView = (props: Props) => (
  <Scroll
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    bottomOffset={24}
    {...(props as KeyboardAwareScrollViewProps)}
  />
);
