import type {PaymentNode} from '@/api/types/afterSale';
import {page, type Refreshing, type RouteEntry} from '@/services/route';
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
export type CountedGoods = Partial<ApplicableGoods> & {
  orderRecordId: number;
  productName: string;
  checked?: boolean;
  /** The one that belongs to the kind of application. */
  returnCount?: number;
  replaceCount?: number;
  repairCount?: number;
  refundAmount?: number;
  payList?: PaymentNode[];
  orderType?: number;
};

type CountPage = {
  dataSource: CountedGoods[];
  /** All lines go back, also those that are not `checked`. */
  onSubmit?: (result: {products: CountedGoods[]}) => void;
  /** For a new application; else goods of a saved one are chosen, too. */
  isAdd?: boolean;
  orderType?: number;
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
  RefundEditProducts: CountPage;
  ExchangeEditProducts: CountPage;
  RepairEditProducts: CountPage;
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

const apply = page(() => import('./Apply'));
const counts = page(() => import('./EditProducts'));
const bill = page(() => import('./SubmitApply'));
const finished = page(() => import('./SubmitFinished'));

const ownRoutes: RouteEntry<AfterSaleOwnParams>[] = [
  {code: 'ApplyAs', component: page(() => import('./ApplyAs')), needs: ['orderId']},
  {code: 'RefundApply', component: apply, needs: ['orderInfo']},
  {code: 'ExchangeApply', component: apply, needs: ['orderInfo']},
  {code: 'RepairApply', component: apply, needs: ['orderInfo']},
  {code: 'RefundSubmitApply', component: bill, needs: ['returnId']},
  {code: 'ExchangeSubmitApply', component: bill, needs: ['replaceId']},
  {code: 'RepairSubmitApply', component: bill, needs: ['repairId']},
  {code: 'RefundEditProducts', component: counts, needs: ['dataSource']},
  {code: 'ExchangeEditProducts', component: counts, needs: ['dataSource']},
  {code: 'RepairEditProducts', component: counts, needs: ['dataSource']},
  {code: 'RefundSubmitFinished', component: finished, needs: ['returnId']},
  {code: 'ExchangeSubmitFinished', component: finished, needs: ['replaceId']},
  {code: 'RepairSubmitFinished', component: finished, needs: ['repairId']},
  {code: 'RefundEditReturnmount', component: page(() => import('./RefundEditReturnmount'))},
];

export const afterSaleRoutes = [
  ...ownRoutes,
  ...afterSaleBatchesRoutes,
  ...afterSaleQueuesRoutes,
  ...afterSaleRecordsRoutes,
  ...afterSaleRefundsRoutes,
];
