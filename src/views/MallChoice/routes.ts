import {UnbuiltPage} from '@/components/UnbuiltPage';
import {page, type RouteEntry} from '@/services/route';
import type {ShopAndSiteRecord} from '@/stores/shopTypes';

export type MallChoiceParams = {
  ShopAndSite: undefined;
  /** The self-operated mall whose merchants the buyer chooses from. */
  ShopAndSiteList: {siteInfo: ShopAndSiteRecord};
  SwitchCity: object | undefined;
  SearchChannelMall: object | undefined;
  JoinCode: object | undefined;
};

export const mallChoiceRoutes: RouteEntry<MallChoiceParams>[] = [
  {code: 'ShopAndSite', component: page(() => import('./ShopAndSite'))},
  {code: 'ShopAndSiteList', component: page(() => import('./ShopAndSiteList'))},
  {code: 'SwitchCity', component: UnbuiltPage},
  {code: 'SearchChannelMall', component: UnbuiltPage},
  {code: 'JoinCode', component: UnbuiltPage},
];
