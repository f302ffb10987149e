import type {CommoditySearch} from '@/api/types/commodity';
import type {Digits} from '@/api/types/common';
import {page, type RouteEntry} from '@/services/route';

/** What a list is narrowed to from the start. A name is only the filter's label: the id is enough. */
type GoodsListParams = {
  categoryId?: Digits;
  categoryName?: string;
  brandId?: Digits;
  brandName?: string;
  /** The limits of a coupon. */
  categoryIdList?: number[] | null;
  brandIdList?: number[] | null;
  idInList?: CommoditySearch['idInList'] | null;
};

/** Goods to show. Links, QR codes and shared codes give all of it as text. */
type ProductParams = {
  commodityId: Digits;
  /** The SKU to show first. */
  skuId?: Digits;
  /** The channel that offers the goods. */
  channelMemberId?: Digits;
  /** The activity that the goods were found under; its type is a number of `services/order/activityKinds`. */
  activityType?: Digits;
  activityId?: Digits;
  /** 1 platform, 2 merchant. */
  belongType?: Digits;
  /** The team that a friend invites to, and the mall that it buys in. */
  h5TeamId?: Digits;
  h5ShopId?: Digits;
  /** What the tapped card shows: the page begins with it. */
  card?: {name?: string; picture?: string};
};

/** An activity, and the SKU whose buyer looks at it. */
type ActivityOfSku = {
  activityId: number;
  /** 1 platform, 2 merchant. */
  belongType: number;
  skuId: Digits;
};

export type GoodsParams = {
  StocksSourcingIndex: GoodsListParams | undefined;
  SoleSourcingIndex: GoodsListParams | undefined;
  StocksSourcingDetailGroup: ProductParams;
  StocksSourcingDetail: ProductParams;
  SoleSourcingDetail: ProductParams;
  PointsSourcingDetail: ProductParams;
  ShopStocksSourcingDetail: ProductParams;
  ShopSoleSourcingDetail: ProductParams;
  ShopPointsSourcingDetail: ProductParams;
  /** `shopType` is that of the current mall. */
  StocksSourcingEvaluateRecord: {commodityId: Digits; shopType?: number};
  /** `shopId` is that of the mall whose transactions count. */
  StocksSourcingTransactionRecord: {commodityId: Digits; shopId?: number; priceType?: number};
  SalesCampaignList: ActivityOfSku;
  ConponSimilarList: {couponId: number; belongType: number};
  /** `skuIds` are the exchange goods chosen so far, joined with ","; only the purchase list gives them. */
  ChangeProduct: ActivityOfSku & {skuIds?: string};
};

/** No page of the app opens `ShopStocksSourcingDetail`, `ShopSoleSourcingDetail` or `ShopPointsSourcingDetail`. */
export const goodsRoutes: RouteEntry<GoodsParams>[] = [
  {code: 'StocksSourcingIndex', component: page(() => import('./GoodsIndex'))},
  {code: 'SoleSourcingIndex', component: page(() => import('./GoodsIndex'))},
  {code: 'StocksSourcingDetailGroup', component: page(() => import('./ProductPage'))},
  {code: 'StocksSourcingDetail', component: page(() => import('./ProductPage'))},
  {code: 'SoleSourcingDetail', component: page(() => import('./ProductPage'))},
  {code: 'PointsSourcingDetail', component: page(() => import('./ProductPage'))},
  {code: 'ShopStocksSourcingDetail', component: page(() => import('./ProductPage'))},
  {code: 'ShopSoleSourcingDetail', component: page(() => import('./ProductPage'))},
  {code: 'ShopPointsSourcingDetail', component: page(() => import('./ProductPage'))},
  {code: 'StocksSourcingEvaluateRecord', component: page(() => import('./Records')), needs: ['commodityId']},
  {
    code: 'StocksSourcingTransactionRecord',
    component: page(() => import('./Records')),
    needs: ['commodityId'],
  },
  {
    code: 'SalesCampaignList',
    component: page(() => import('./PromotionGoods')),
    needs: ['activityId', 'skuId'],
  },
  {code: 'ConponSimilarList', component: page(() => import('./PromotionGoods')), needs: ['couponId']},
  {code: 'ChangeProduct', component: page(() => import('./ChangeProduct')), needs: ['activityId', 'skuId']},
];
