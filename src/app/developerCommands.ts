import {navigate} from '@/services/navigation';
import {IS_DEV} from '@/settings';
import {rootStore} from '@/stores';

/** In a development build the console opens any page: `app.open('InformationDetail', {informationId: 601})`. */
export function addDeveloperCommands() {
  if (IS_DEV) Object.assign(globalThis, {app: {open: navigate, stores: rootStore}});
}
