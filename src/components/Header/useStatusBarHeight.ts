import {Platform, StatusBar} from 'react-native';
import {initialWindowMetrics} from 'react-native-safe-area-context';

function measure(): number {
  // A browser has no status bar, only the air below it.
  if (Platform.OS === 'web') return 12;
  if (Platform.OS === 'android') return StatusBar.currentHeight ? StatusBar.currentHeight + 8 : 40;
  return initialWindowMetrics?.insets.top || 44;
}

/** How much room the phone's status bar needs at the top of a page, with a little air below it. */
export function useStatusBarHeight() {
  return {statusBarHeight: measure()};
}
