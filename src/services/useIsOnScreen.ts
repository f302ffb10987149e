import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useSyncExternalStore} from 'react';

/** Whether the page around the caller is the one on screen. What stands outside of all pages always is. */
export function useIsOnScreen(): boolean {
  const page = useContext(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const stops = [page?.addListener('focus', tell), page?.addListener('blur', tell)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [page],
  );
  return useSyncExternalStore(subscribe, () => page?.isFocused() ?? true);
}
