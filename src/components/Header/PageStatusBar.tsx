import {NavigationContext} from '@react-navigation/native';
import {StatusBar} from 'expo-status-bar';
import {useCallback, useContext, useSyncExternalStore} from 'react';

/** The colour of clock and battery above a page, for as long as that page is the one on screen. */
export function PageStatusBar({isLight}: {isLight: boolean}) {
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
  const isOnScreen = useSyncExternalStore(subscribe, () => page?.isFocused() ?? true);
  return isOnScreen ? <StatusBar style={isLight ? 'light' : 'dark'} /> : null;
}
