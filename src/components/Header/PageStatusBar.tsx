import {StatusBar} from 'expo-status-bar';
import {useIsOnScreen} from '@/services/useIsOnScreen';

/** The colour of clock and battery above a page, for as long as that page is the one on screen. */
export function PageStatusBar({isLight}: {isLight: boolean}) {
  return useIsOnScreen() ? <StatusBar style={isLight ? 'light' : 'dark'} /> : null;
}
