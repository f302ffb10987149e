import {page} from '@/services/route';
import type {ShopAndSiteRecord} from '@/stores/shopTypes';

const load = () => import('./BottomNavigation');

/** The page of the main tabs. */
export const MainTabs = page(load);

/** Makes its code ready, and that of the mall's home page, while another page shows. */
export async function preloadMainTabs(mall: ShopAndSiteRecord | null) {
  const [{preloadHome}] = await Promise.all([load(), MainTabs.preload()]);
  await preloadHome(mall);
}
