import {registerRootComponent} from 'expo';
import {preventAutoHideAsync} from 'expo-splash-screen';
import {LogBox} from 'react-native';
import {pressByKey} from '@/platform/keyPresses';
import {drawnInPhoneFrame} from '@/platform/phoneFrame';
import {App} from './App';

// Pages hand one another functions; nothing stores the page stack.
if (__DEV__) LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

if (!drawnInPhoneFrame()) {
  // The phone's own splash picture stays up until our first page stands.
  preventAutoHideAsync().catch(() => undefined);
  pressByKey();
  registerRootComponent(App);
}
