import { useEffect, useEffectEvent } from 'react';
import { tellReason } from '../../services/replies';
import { useNavigation } from '../../utils/useNavigation';

/** Tells why something couldn't be loaded, unless another screen lies above by then. */
export function useTellFailure(cause: unknown, fallback: string) {
  const navigation = useNavigation();
  const tell = useEffectEvent(() => {
    if (navigation.isFocused()) tellReason(cause, fallback);
  });
  useEffect(() => {
    if (cause) tell();
  }, [cause]);
}
