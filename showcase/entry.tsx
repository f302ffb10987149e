import {registerRootComponent} from 'expo';
import {drawnInPhoneFrame} from '@/platform/phoneFrame';
import {Showcase} from './Showcase';

if (!drawnInPhoneFrame()) registerRootComponent(Showcase);
