import type {
  DeliveryBatch,
  RefundLine,
  RepairGoods,
  ReplaceGoodsLine,
  ReturnGoodsLine,
} from '@/api/types/afterSale';
import {page, type RouteEntry} from '@/services/route';

/** Goods of an application and how far they have travelled, in one direction. */
export type JourneyCount = {
  productName: string;
  /** How many go back, or are exchanged. */
  returnCount?: number;
  replaceCount?: number;
  deliveryCount: number;
  unDeliveryCount: number;
  receiveCount: number;
  differenceCount: number;
};

/** All that the page shows: it asks the gateway for nothing. */
export type Analysis = {
  data?: JourneyCount[];
  deliveryData?: DeliveryBatch[];
  type?: 'refund' | 'exchange';
  roleType?: 'sender' | 'addressee';
};

/** The line of a repair, with what the order knows of the goods. */
export type RepairLine = RepairGoods &
  Partial<Pick<ReturnGoodsLine, 'category' | 'brand' | 'purchaseCount'>> & {repairReason?: string};

export type AfterSaleRecordsParams = {
  RefundRecords: undefined;
  ExchangeRecords: undefined;
  RepairRecords: undefined;
  RefundDetails: {returnId: number};
  ExchangeDetails: {replaceId: number};
  RepairDetails: {repairId: number};
  RefundProductDetails: {record: ReturnGoodsLine};
  ExchangeProductDetails: {record: ReplaceGoodsLine; orderType?: number};
  RepairProductDetails: {record: RepairLine};
  RefundAnalysis: Analysis | undefined;
  ExchangeAnalysis: Analysis | undefined;
  RefundDetailsList: {data: RefundLine[]};
  /** The addresses of the files that belong to an application. */
  VoucherList: {dataSource: string[]};
};

const records = page(() => import('./RecordList'));
const details = page(() => import('./Details'));
const productDetails = page(() => import('./ProductDetails'));
const analysis = page(() => import('./Analysis'));

/** No page of the app opens `RepairProductDetails`, `RefundAnalysis`, `ExchangeAnalysis` or `RefundDetailsList`. */
export const afterSaleRecordsRoutes: RouteEntry<AfterSaleRecordsParams>[] = [
  {code: 'RefundRecords', component: records},
  {code: 'ExchangeRecords', component: records},
  {code: 'RepairRecords', component: records},
  {code: 'RefundDetails', component: details, needs: ['returnId']},
  {code: 'ExchangeDetails', component: details, needs: ['replaceId']},
  {code: 'RepairDetails', component: details, needs: ['repairId']},
  {code: 'RefundProductDetails', component: productDetails, needs: ['record']},
  {code: 'ExchangeProductDetails', component: productDetails, needs: ['record']},
  {code: 'RepairProductDetails', component: productDetails, needs: ['record']},
  {code: 'RefundAnalysis', component: analysis},
  {code: 'ExchangeAnalysis', component: analysis},
  {code: 'RefundDetailsList', component: page(() => import('./RefundDetailsList')), needs: ['data']},
  {code: 'VoucherList', component: page(() => import('./VoucherList'))},
];
