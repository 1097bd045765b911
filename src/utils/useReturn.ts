import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import type { AppNavigation } from '../types/navigation';
import { useNavigation } from './useNavigation';

/**
 * Calls `refresh` when the user comes back to the application (in a browser: to its tab) and finds the screen in front,
 * since that gives the screen no new focus. `host` is the screen's navigation if the caller is in a tab within it.
 */
export function useReturn(refresh: () => unknown, host?: AppNavigation) {
  const own = useNavigation();
  const onReturn = useEffectEvent(() => {
    if ((host ?? own).isFocused()) refresh();
  });
  useEffect(() => {
    const changes = AppState.addEventListener('change', state => {
      if (state === 'active') onReturn();
    });
    return () => changes.remove();
  }, []);
}
