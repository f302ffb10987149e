import type {CommoditySearch} from '@/api/types/commodity';
import type {Digits} from '@/api/types/common';
import {page, type RouteEntry} from '@/services/route';
import type {SellerLayout} from '@/stores/shopTypes';

/** What the results are narrowed to from the start. A name is only the filter's label: the id is enough. */
type SearchPageParams = {
  /** 1 goods only, 2 shops only; without it both, as tabs. */
  type?: 1 | 2;
  categoryId?: Digits;
  categoryName?: string;
  brandId?: Digits;
  brandName?: string;
  /** 1 spot, 2 consulting, 3 points. */
  priceType?: number;
};

type ShopSearchParams = {
  type: SellerLayout;
  /** The seller: of the type "shop" the shop's own id, of all others the member id. */
  shopId?: Digits;
  /** A category of the seller's own tree. */
  categoryId?: Digits;
  categoryName?: string;
  /** Lists these goods alone. */
  idInList?: CommoditySearch['idInList'];
  /** 2: goods whose freight the buyer pays. Only for the type "shop". */
  carriageType?: number;
};

export type SearchParams = {
  SearchPage: SearchPageParams | undefined;
  ShopSearch: ShopSearchParams;
  /** The first-level category to show first. */
  Classify: {categoryId?: Digits} | undefined;
};

export const searchRoutes: RouteEntry<SearchParams>[] = [
  {code: 'SearchPage', component: page(() => import('./SearchPage'))},
  {code: 'ShopSearch', component: page(() => import('./ShopSearch'))},
  {code: 'Classify', component: page(() => import('./Classify'))},
];
