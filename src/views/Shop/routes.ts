import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type ShopParams = {
  ShopHome: object | undefined;
  ShopIndex: object | undefined;
  CommodityList: object | undefined;
  CommonClassify: object | undefined;
  ShopPointExchange: object | undefined;
  ShopAbout: object | undefined;
  ShopApply: object | undefined;
  ShopMemberApply: object | undefined;
};

export const shopRoutes: RouteEntry<ShopParams>[] = [
  {code: 'ShopHome', component: UnbuiltPage},
  {code: 'ShopIndex', component: UnbuiltPage},
  {code: 'CommodityList', component: UnbuiltPage},
  {code: 'CommonClassify', component: UnbuiltPage},
  {code: 'ShopPointExchange', component: UnbuiltPage},
  {code: 'ShopAbout', component: UnbuiltPage},
  {code: 'ShopApply', component: UnbuiltPage},
  {code: 'ShopMemberApply', component: UnbuiltPage},
];
