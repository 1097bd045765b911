import type { Ref } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';

/** Browsers keep the focused input in view by themselves. */
export function KeyboardAwareScrollView(props: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  return <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled" {...props} />;
}
