import { useEffect, useEffectEvent } from 'react';
import { useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { tellBookingFailure } from './tellBookingFailure';

/** `useLoad` that tells why it failed and offers another try, unless another screen lies above by then. */
export function useBookingLoad<Value>(load: () => Promise<Value>) {
  const navigation = useNavigation();
  const loaded = useLoad(load);
  const { cause, reload } = loaded;
  const tell = useEffectEvent(() => {
    if (navigation.isFocused()) tellBookingFailure(cause, reload);
  });
  useEffect(() => {
    if (cause) tell();
  }, [cause]);
  return loaded;
}
