import { useEffect, useEffectEvent } from 'react';
import { useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { tellBookingFailure } from './tellBookingFailure';

/** Like `useLoad`, but shows an alert with the reason of a failure and a retry, unless another screen is in front. */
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
