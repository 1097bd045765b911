import { useEffect, useEffectEvent } from 'react';
import { tellReason } from '../../services/replies';
import { useNavigation } from '../../utils/useNavigation';

/** Shows an alert about a failed load, unless another screen is on top by then. */
export function useTellFailure(cause: unknown, fallback: string) {
  const navigation = useNavigation();
  const tell = useEffectEvent(() => {
    if (navigation.isFocused()) tellReason(cause, fallback);
  });
  useEffect(() => {
    if (cause) tell();
  }, [cause]);
}
