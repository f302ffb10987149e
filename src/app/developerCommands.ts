import {navigate} from '@/services/navigation';
import {IS_DEV} from '@/settings';
import {rootStore} from '@/stores';
import {rootRoutes} from './routes';

/** The codes of all pages. */
const pages = () => rootRoutes.map(({code}) => code as string);

/** In a development build the console opens any page: `app.open('InformationDetail', {informationId: 601})`. */
export function addDeveloperCommands() {
  if (!IS_DEV) return;
  const app = {open: navigate, stores: rootStore, pages};
  // On a wide screen the app stands in a frame, and the console speaks to the page around it.
  for (const place of [globalThis, globalThis.parent]) Object.assign(place ?? {}, {app});
}
