import type {CommoditySearch} from '@/api/types/commodity';
import type {Digits} from '@/api/types/common';
import type {ShopProfile} from '@/api/types/mall';
import {page, type RouteEntry} from '@/services/route';
import type {SellerLayout} from '@/stores/shopTypes';

/** What each tab of a shop's home is given; every page that can be a tab there takes it. */
export type ShopTabParams = {
  /** The shop's id, under each name that a tab reads. */
  shopId: Digits;
  id: Digits;
  storeId: Digits;
  /** The record arrives after the tabs are drawn. */
  shopInfo?: ShopProfile;
  logo?: string;
  memberId?: number;
  memberRoleId?: number;
  memberName?: string;
  type: 'shop';
};

type CommodityListParams = {
  /** The owner: a shop's own id in an ordinary mall, the member id in a self-operated mall and in a channel. */
  id?: Digits;
  /** A category of the owner's own tree. */
  categoryId?: Digits;
  categoryName?: string;
  brandId?: Digits;
  brandName?: string;
  /** Lists these goods alone. */
  idInList?: CommoditySearch['idInList'];
};

type ShopPointExchangeParams = {
  shopId?: Digits;
  /** The shop's owner, who keeps the buyer's points. */
  memberId?: Digits;
  memberRoleId?: Digits;
  logo?: string;
  memberName?: string;
};

export type ShopParams = {
  /** The shop's own id; in a channel the member id of its vendor. */
  ShopHome: {shopId: Digits};
  /** Without an id the shop that was visited last. */
  ShopIndex: {shopId?: Digits} | undefined;
  CommodityList: CommodityListParams;
  /** The owner of the categories, as in `CommodityList`, and the first-level category to show first. */
  CommonClassify: {id?: Digits; categoryId?: Digits};
  ShopPointExchange: ShopPointExchangeParams;
  ShopAbout: {shopInfo?: ShopProfile; type: SellerLayout};
  /** With an `id` it is the tab of a shop's home and shows that shop, else the member in `shopInfo`. */
  ShopApply: {id?: Digits; shopInfo?: ShopProfile};
  ShopMemberApply: {shopInfo?: ShopProfile; type?: SellerLayout};
};

export const shopRoutes: RouteEntry<ShopParams>[] = [
  {code: 'ShopHome', component: page(() => import('./ShopHome')), needs: ['shopId']},
  {code: 'ShopIndex', component: page(() => import('./ShopIndex'))},
  {code: 'CommodityList', component: page(() => import('./CommodityList'))},
  {code: 'CommonClassify', component: page(() => import('./CommonClassify'))},
  {code: 'ShopPointExchange', component: page(() => import('./ShopPointExchange'))},
  {code: 'ShopAbout', component: page(() => import('./ShopAbout'))},
  {code: 'ShopApply', component: page(() => import('./ShopApply'))},
  {code: 'ShopMemberApply', component: page(() => import('./ShopMemberApply'))},
];
