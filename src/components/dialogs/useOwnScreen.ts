import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useSyncExternalStore } from 'react';
import { areStacked, withoutWindows } from '../../platform/windows';

/**
 * Whether a wanted window may show now: only while its own screen is in front. A tapped notice may open another
 * screen at any time. Windows that the root mounts beside the navigators have no screen, and may always show.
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
  // For a closed window this is always false, so a change of screens redraws none of them.
  return useSyncExternalStore(follow, () => isWanted && navigation?.isFocused() !== false);
}
