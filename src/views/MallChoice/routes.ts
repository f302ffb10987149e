import {page, type RouteEntry} from '@/services/route';
import type {ShopAndSiteInput, ShopAndSiteRecord} from '@/stores/shopTypes';

/** The mall to enter once a channel is found; without it the app stays in its current one. */
type ChannelMall = {siteInfo?: ShopAndSiteInput};

export type MallChoiceParams = {
  ShopAndSite: undefined;
  /** The self-operated mall whose merchants the buyer chooses from. */
  ShopAndSiteList: {siteInfo: ShopAndSiteRecord};
  SwitchCity: undefined;
  SearchChannelMall: ChannelMall | undefined;
  JoinCode: ChannelMall | undefined;
};

/** No page of the app opens `SearchChannelMall`. */
export const mallChoiceRoutes: RouteEntry<MallChoiceParams>[] = [
  {code: 'ShopAndSite', component: page(() => import('./ShopAndSite'))},
  {code: 'ShopAndSiteList', component: page(() => import('./ShopAndSiteList')), needs: ['siteInfo']},
  {code: 'SwitchCity', component: page(() => import('./SwitchCity'))},
  {code: 'SearchChannelMall', component: page(() => import('./SearchChannelMall'))},
  {code: 'JoinCode', component: page(() => import('./JoinCode'))},
];
