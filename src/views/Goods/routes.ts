import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type GoodsParams = {
  StocksSourcingIndex: object | undefined;
  SoleSourcingIndex: object | undefined;
  StocksSourcingDetailGroup: object | undefined;
  StocksSourcingDetail: object | undefined;
  SoleSourcingDetail: object | undefined;
  PointsSourcingDetail: object | undefined;
  ShopStocksSourcingDetail: object | undefined;
  ShopSoleSourcingDetail: object | undefined;
  ShopPointsSourcingDetail: object | undefined;
  StocksSourcingEvaluateRecord: object | undefined;
  StocksSourcingTransactionRecord: object | undefined;
  SalesCampaignList: object | undefined;
  ConponSimilarList: object | undefined;
  ChangeProduct: object | undefined;
};

export const goodsRoutes: RouteEntry<GoodsParams>[] = [
  {code: 'StocksSourcingIndex', component: UnbuiltPage},
  {code: 'SoleSourcingIndex', component: UnbuiltPage},
  {code: 'StocksSourcingDetailGroup', component: UnbuiltPage},
  {code: 'StocksSourcingDetail', component: UnbuiltPage},
  {code: 'SoleSourcingDetail', component: UnbuiltPage},
  {code: 'PointsSourcingDetail', component: UnbuiltPage},
  {code: 'ShopStocksSourcingDetail', component: UnbuiltPage},
  {code: 'ShopSoleSourcingDetail', component: UnbuiltPage},
  {code: 'ShopPointsSourcingDetail', component: UnbuiltPage},
  {code: 'StocksSourcingEvaluateRecord', component: UnbuiltPage},
  {code: 'StocksSourcingTransactionRecord', component: UnbuiltPage},
  {code: 'SalesCampaignList', component: UnbuiltPage},
  {code: 'ConponSimilarList', component: UnbuiltPage},
  {code: 'ChangeProduct', component: UnbuiltPage},
];
