import type {PaymentNode} from '@/api/types/afterSale';
import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {Refreshing, RouteEntry} from '@/services/route';
import {type AfterSaleBatchesParams, afterSaleBatchesRoutes} from './Batches/routes';
import {type AfterSaleQueuesParams, afterSaleQueuesRoutes} from './Queues/routes';
import {type AfterSaleRecordsParams, afterSaleRecordsRoutes} from './Records/routes';
import {type AfterSaleRefundsParams, afterSaleRefundsRoutes} from './Refunds/routes';

/** The order that goods are sent back from. */
export type ApplicationOrder = {
  supplierMemberId: number;
  supplierRoleId: number;
  supplierName: string;
  orderType: number;
  shopId: number;
  logo: string;
};

/** Goods of an order that an application can be made for. */
export type ApplicableGoods = {
  orderId: number;
  /** The order line, by which goods are told apart. */
  orderRecordId: number;
  orderNo: string;
  productId: string;
  productName: string;
  category: string;
  brand: string;
  unit: string;
  purchasePrice: number;
  purchaseCount: number;
  skuPic: string;
  skuId: number;
  processKey: string;
  isHasTax: number;
  taxRate: number;
  contractId?: number;
  contractNo?: string;
  associated: string;
  associatedProductId: string;
  associatedProductName: string;
  associatedType: string;
  associatedCategory: string;
  associatedBrand: string;
  associatedUnit: string;
  /** How many can still be sent in. */
  remaining: number;
};

/** Goods whose counts are chosen on a page of their own. Those of a saved application know less of their order. */
type Countable<Counts> = Partial<ApplicableGoods> & {
  orderRecordId: number;
  productName: string;
  checked?: boolean;
} & Counts;

export type RefundCount = Countable<{returnCount: number; refundAmount?: number; payList?: PaymentNode[]}>;
export type ExchangeCount = Countable<{replaceCount: number; orderType?: number}>;
export type RepairCount = Countable<{repairCount: number}>;

type CountPage<Line> = {
  dataSource: Line[];
  /** All lines go back, also those that are not `checked`. */
  onSubmit?: (result: {products: Line[]}) => void;
  /** For a new application; else goods of a saved one are chosen, too. */
  isAdd?: boolean;
};

type NewApplication = {orderInfo: ApplicationOrder; basicData: ApplicableGoods[]};

/** All chosen goods share the order's `processKey`. */
type NewReturn = NewApplication & {orderInfo: {processKey: string}};

type AfterSaleOwnParams = {
  ApplyAs: {orderId: number; orderMode?: number};
  RefundApply: NewReturn;
  ExchangeApply: NewReturn;
  RepairApply: NewApplication;
  /** With `isEdit` a saved application is changed; else it is read and submitted. */
  RefundSubmitApply: {returnId: number; isEdit?: boolean};
  ExchangeSubmitApply: {replaceId: number; isEdit?: boolean};
  RepairSubmitApply: {repairId: number; isEdit?: boolean};
  RefundEditProducts: CountPage<RefundCount> & {orderType: number};
  ExchangeEditProducts: CountPage<ExchangeCount>;
  RepairEditProducts: CountPage<RepairCount>;
  RefundSubmitFinished: Refreshing & {returnId: number};
  ExchangeSubmitFinished: Refreshing & {replaceId: number};
  RepairSubmitFinished: Refreshing & {repairId: number};
  /** Shows how much of each payment is refunded. */
  RefundEditReturnmount: {payList?: PaymentNode[]};
};

export type AfterSaleParams = AfterSaleOwnParams &
  AfterSaleBatchesParams &
  AfterSaleQueuesParams &
  AfterSaleRecordsParams &
  AfterSaleRefundsParams;

const ownRoutes: RouteEntry<AfterSaleOwnParams>[] = [
  {code: 'ApplyAs', component: UnbuiltPage},
  {code: 'RefundApply', component: UnbuiltPage},
  {code: 'ExchangeApply', component: UnbuiltPage},
  {code: 'RepairApply', component: UnbuiltPage},
  {code: 'RefundSubmitApply', component: UnbuiltPage},
  {code: 'ExchangeSubmitApply', component: UnbuiltPage},
  {code: 'RepairSubmitApply', component: UnbuiltPage},
  {code: 'RefundEditProducts', component: UnbuiltPage},
  {code: 'ExchangeEditProducts', component: UnbuiltPage},
  {code: 'RepairEditProducts', component: UnbuiltPage},
  {code: 'RefundSubmitFinished', component: UnbuiltPage},
  {code: 'ExchangeSubmitFinished', component: UnbuiltPage},
  {code: 'RepairSubmitFinished', component: UnbuiltPage},
  {code: 'RefundEditReturnmount', component: UnbuiltPage},
];

export const afterSaleRoutes = [
  ...ownRoutes,
  ...afterSaleBatchesRoutes,
  ...afterSaleQueuesRoutes,
  ...afterSaleRecordsRoutes,
  ...afterSaleRefundsRoutes,
];
