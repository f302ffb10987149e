import type {
  DeliveryBatch,
  RefundLine,
  RepairGoods,
  ReplaceGoodsLine,
  ReturnGoodsLine,
} from '@/api/types/afterSale';
import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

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
type Analysis = {
  data?: JourneyCount[];
  deliveryData?: DeliveryBatch[];
  type?: 'refund' | 'exchange';
  roleType?: 'sender' | 'addressee';
};

/** The line of a repair, with what the order knows of the goods. */
type RepairLine = RepairGoods &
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

export const afterSaleRecordsRoutes: RouteEntry<AfterSaleRecordsParams>[] = [
  {code: 'RefundRecords', component: UnbuiltPage},
  {code: 'ExchangeRecords', component: UnbuiltPage},
  {code: 'RepairRecords', component: UnbuiltPage},
  {code: 'RefundDetails', component: UnbuiltPage},
  {code: 'ExchangeDetails', component: UnbuiltPage},
  {code: 'RepairDetails', component: UnbuiltPage},
  {code: 'RefundProductDetails', component: UnbuiltPage},
  {code: 'ExchangeProductDetails', component: UnbuiltPage},
  {code: 'RepairProductDetails', component: UnbuiltPage},
  {code: 'RefundAnalysis', component: UnbuiltPage},
  {code: 'ExchangeAnalysis', component: UnbuiltPage},
  {code: 'RefundDetailsList', component: UnbuiltPage},
  {code: 'VoucherList', component: UnbuiltPage},
];
