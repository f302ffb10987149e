import {navigate} from '@/services/navigation';
import {IS_DEV} from '@/settings';
import {rootStore} from '@/stores';
import {rootRoutes} from './routes';

/** The codes of all pages. */
const pages = () => rootRoutes.map(({code}) => code as string);

/** In a development build the console opens any page: `app.open('InformationDetail', {informationId: 601})`. */
export function addDeveloperCommands() {
  if (IS_DEV) Object.assign(globalThis, {app: {open: navigate, stores: rootStore, pages}});
}
