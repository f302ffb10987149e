import type {CommodityDetail} from '@/api/types/commodity';
import type {Digits} from '@/api/types/common';
import {page, type RouteEntry} from '@/services/route';

/** Goods that the buyer has chosen to have for points, and the shop that they come from. */
export type PointsOrderData = {
  /** 0 or missing: no shop is known. */
  storeId?: number;
  storePic?: string;
  storeName?: string;
  supplyMembersId: number;
  supplyMembersRoleId: number;
  supplyMembersName?: string;
  commodity: PointsCommodity;
};

type PointsCommodity = Pick<
  CommodityDetail,
  'commodityAreaList' | 'isAllArea' | 'logistics' | 'memberId' | 'memberRoleId' | 'minOrder'
> & {
  commodityId: number;
  commodityName: string;
  commodityLogo: string;
  brand?: string;
  category?: string;
  unit: string;
  isMemberPrice?: 0 | 1;
  deliveryType: number;
  skuItem: {
    skuid: number;
    commodityUnitPriceAndPicId?: number;
    /** The values of the specification, joined with "；". */
    attributeName: string;
    unitName: string;
    count: number;
    /** Points for one piece. */
    showPrice: number;
  };
};

export type PointsParams = {
  /** As a main tab it has no way back to show. */
  IntegralMall: {hasBack?: boolean} | undefined;
  IngralCommodityList: {categoryId: Digits; categoryName: string};
  /** The shop's owner, who keeps the buyer's points. */
  ShopPointExchangeDetail: {memberId?: Digits; memberRoleId?: Digits};
  MyIntegral: undefined;
  /** A row of the points accounts. */
  IntegralDetail: {validateId: number; memberId: number};
  IntegralOrder: {orderData: PointsOrderData};
};

export const pointsRoutes: RouteEntry<PointsParams>[] = [
  {code: 'IntegralMall', component: page(() => import('./IntegralMall'))},
  {
    code: 'IngralCommodityList',
    component: page(() => import('./IngralCommodityList')),
    needs: ['categoryId'],
  },
  {
    code: 'ShopPointExchangeDetail',
    component: page(() => import('./ShopPointExchangeDetail')),
    needs: ['memberId'],
  },
  {code: 'MyIntegral', component: page(() => import('./MyIntegral'))},
  {
    code: 'IntegralDetail',
    component: page(() => import('./IntegralDetail')),
    needs: ['validateId', 'memberId'],
  },
  {code: 'IntegralOrder', component: page(() => import('./IntegralOrder')), needs: ['orderData']},
];
