import {registerRootComponent} from 'expo';
import {preventAutoHideAsync} from 'expo-splash-screen';
import {drawnInPhoneFrame} from '@/platform/phoneFrame';
import {App} from './App';
import {addDeveloperCommands} from './developerCommands';

if (!drawnInPhoneFrame()) {
  // The phone's own splash picture stays up until the first page is known.
  preventAutoHideAsync().catch(() => undefined);
  addDeveloperCommands();
  registerRootComponent(App);
}
