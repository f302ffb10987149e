import {registerRootComponent} from 'expo';
import {hideFocusRing} from '@/platform/focusRing';
import {drawnInPhoneFrame} from '@/platform/phoneFrame';
import {Showcase} from './Showcase';

if (!drawnInPhoneFrame()) {
  hideFocusRing();
  registerRootComponent(Showcase);
}
