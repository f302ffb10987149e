import {registerRootComponent} from 'expo';
import {drawnInPhoneFrame} from '@/platform/phoneFrame';
import {drawTextAsOnPhones} from '@/platform/textLook';
import {Showcase} from './Showcase';

if (!drawnInPhoneFrame()) {
  drawTextAsOnPhones();
  registerRootComponent(Showcase);
}
