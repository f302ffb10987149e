import {registerRootComponent} from 'expo';
import {drawnInPhoneFrame} from '@/platform/phoneFrame';
import {App} from './App';
import {addDeveloperCommands} from './developerCommands';

if (!drawnInPhoneFrame()) {
  addDeveloperCommands();
  registerRootComponent(App);
}
