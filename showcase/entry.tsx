import {registerRootComponent} from 'expo';
import {drawnInPhoneFrame} from '@/platform/phoneFrame';
import {drawFieldsAsOnPhones} from '@/platform/textFields';
import {Showcase} from './Showcase';

if (!drawnInPhoneFrame()) {
  drawFieldsAsOnPhones();
  registerRootComponent(Showcase);
}
