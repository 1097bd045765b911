import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useSyncExternalStore } from 'react';
import { areStacked, withoutWindows } from '../../platform/windows';

/**
 * Whether a window that is to be shown may be: never over another screen, which a tapped notice opens at any time.
 * It comes back with its own one. Those that the root mounts beside the navigators belong to none.
 */
export function useOwnScreen(isWanted: boolean): boolean {
  const navigation = useContext(NavigationContext);
  const follow = useCallback(
    (onChange: () => void) => {
      const stops = (['focus', 'blur'] as const).map(event => navigation?.addListener(event, onChange));
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', event => {
        if (event.defaultPrevented || !areStacked()) return;
        event.preventDefault();
        withoutWindows(() => navigation.dispatch(event.data.action));
      }),
    [navigation],
  );
  // A closed window stays the same, so that a change of screens draws none of them anew.
  return useSyncExternalStore(follow, () => isWanted && navigation?.isFocused() !== false);
}
