import {page} from '@/services/route';
import type {RootStore} from '@/stores/rootStore';

const load = () => import('./BottomNavigation');

/** The page of the main tabs. */
export const MainTabs = page(load);

/** Makes its code ready, and the mall's home page, while another page shows. */
export async function preloadMainTabs(store: RootStore) {
  const [{preloadHome}] = await Promise.all([load(), MainTabs.preload()]);
  await preloadHome(store);
}
