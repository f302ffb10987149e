import type {WarehouseReceiptLine} from '@/api/types/warehouse';
import {page, type Refreshing, type RouteEntry} from '@/services/route';

/** Goods of an application that a line of a warehouse bill can stand for. */
export type BillableGoods = {
  productId: number | string;
  productName: string;
  productPrice: number;
  purchaseCount: number;
  /** The order line, by which goods are told apart. */
  productRecordId: number;
  orderNo: string;
};

/** A line of a warehouse bill that is being written; until it stands for goods of the order, those fields are 0 or "". */
export type BillLine = BillableGoods & {
  /** Tells the lines of one bill apart; the gateway doesn't know it. */
  billId: number;
  goodId: number;
  goodName: string;
  goodCode: string;
  goodSpecifications: string;
  goodCategory: string;
  goodBrand: string;
  goodUnit: string;
  goodCostPrice: number;
  count: number;
  amount: number;
};

/** Goods of a logistics order that is being written; the figures are as typed. */
export type ShipmentLine = {
  productId: number;
  productName: string;
  productCategoryName: string;
  productBrandName: string;
  productUnitName: string;
  amount: string;
  carton: string;
  weight: string;
  volume: string;
};

/** A logistics order for a new shipment: 2 of a warehouse bill, 4 of goods that go back for others, 6 of a return. */
export type ShipmentSource = {createType: 2 | 4 | 6; invoicesId: number};

/** The entry for a company that is not listed has a `key`. */
export type LogisticsCompany = {name: string; key?: string};

type ReceiptLines = {orderId: number; onProduct?: (lines: WarehouseReceiptLine[]) => void};

/**
 * An id that only some rows of a list have. Its page must be given it, and says that there is nothing to show when
 * it is missing.
 */
type RowId = number | undefined;

export type WarehouseParams = {
  /** A new warehouse receipt of a purchase order, whose `id` it takes. */
  AddedPurchaseOrder: {id: number; refresh?: () => void};
  /** A new bill for an application; `batch` and `no` are only shown. */
  AddBill: Refreshing & {
    /** 5 return delivery, 8 receipt of an exchange, 11 return delivery of an exchange. */
    invoicesTypeId: 5 | 8 | 11;
    /** The application: 2 exchange, 3 return; and its id. */
    relevanceInvoices: 2 | 3;
    relevanceInvoicesId: number;
    batch?: number;
    no?: string;
    source?: number;
  };
  /** `count` is the tab that is shown first. */
  ProductList: ReceiptLines & {count?: 0 | 1};
  /** The second tab is spelt so. */
  ProductListSelect: ReceiptLines & {
    _list?: WarehouseReceiptLine[];
    tab?: 'productList' | 'selProudctList';
  };
  SelectGoods: {productData: BillableGoods[]; value?: BillLine[]; onSubmit?: (lines: BillLine[]) => void};
  SelectLogisticsGoods: ShipmentSource & {value?: ShipmentLine[]; onSubmit?: (lines: ShipmentLine[]) => void};
  /** The `id` is that of the delivery batch. */
  InvoicesDetail: {param: {id: number; storageNo: string}};
  BillDetails: {billId?: number; invoicesNo?: string};
  AddReturnInvoice: Refreshing & {returnId: number};
  AddExchangeReturnInvoice: Refreshing & {replaceId: number};
  AddExchangeGRN: Refreshing & {replaceDeliveryId: RowId; replaceId: number};
  VerifyReturnInvoice: Refreshing & {returnDeliveryId: RowId; returnApplyId: number};
  VerifyExchangeInvoice: Refreshing & {returnDeliveryId: RowId; replaceApplyId: number};
  VerifyExchangeGRN: Refreshing & {replaceDeliveryId: RowId; replaceApplyId: number};
  ReturnInvoiceDetail: {returnDeliveryId: RowId};
  ExchangeInvoiceDetail: {returnDeliveryId: RowId};
  /** With a `logisticsId` it changes that order. */
  AddLogisticsBill: Refreshing & (ShipmentSource | {logisticsId: RowId});
  /** The `code` is the order's number. */
  LogisticsListDetail: {code: string};
  LogisticsBillDetail: {logisticsId: RowId};
  RefundLogisticsDetails: {logisticsId: RowId};
  ExchangeLogisticsDetails: {logisticsId: RowId};
  /** `defaultValue` is the name chosen so far. */
  ChooseLogisticsCompany: {defaultValue?: string; onCallback?: (company: LogisticsCompany) => void};
};

const receiptGoods = page(() => import('./ReceiptGoods'));
const noteForm = page(() => import('./NoteForm'));
const noteDetail = page(() => import('./NoteDetail'));
const logisticsDetail = page(() => import('./LogisticsDetail'));

/** No page of the app opens `ProductList`, `SelectLogisticsGoods` or `BillDetails`. */
export const warehouseRoutes: RouteEntry<WarehouseParams>[] = [
  {code: 'AddedPurchaseOrder', component: page(() => import('./AddedPurchaseOrder')), needs: ['id']},
  {
    code: 'AddBill',
    component: page(() => import('./AddBill')),
    needs: ['invoicesTypeId', 'relevanceInvoicesId'],
  },
  {code: 'ProductList', component: receiptGoods, needs: ['orderId']},
  {code: 'ProductListSelect', component: receiptGoods, needs: ['orderId']},
  {code: 'SelectGoods', component: page(() => import('./SelectGoods')), needs: ['productData']},
  {
    code: 'SelectLogisticsGoods',
    component: page(() => import('./SelectLogisticsGoods')),
    needs: ['createType', 'invoicesId'],
  },
  {code: 'InvoicesDetail', component: page(() => import('./InvoicesDetail')), needs: ['param']},
  {code: 'BillDetails', component: page(() => import('./BillDetails'))},
  {code: 'AddReturnInvoice', component: noteForm, needs: ['returnId']},
  {code: 'AddExchangeReturnInvoice', component: noteForm, needs: ['replaceId']},
  {code: 'AddExchangeGRN', component: noteForm, needs: ['replaceDeliveryId', 'replaceId']},
  {code: 'VerifyReturnInvoice', component: noteDetail, needs: ['returnDeliveryId', 'returnApplyId']},
  {code: 'VerifyExchangeInvoice', component: noteDetail, needs: ['returnDeliveryId', 'replaceApplyId']},
  {code: 'VerifyExchangeGRN', component: noteDetail, needs: ['replaceDeliveryId', 'replaceApplyId']},
  {code: 'ReturnInvoiceDetail', component: noteDetail, needs: ['returnDeliveryId']},
  {code: 'ExchangeInvoiceDetail', component: noteDetail, needs: ['returnDeliveryId']},
  {code: 'AddLogisticsBill', component: page(() => import('./LogisticsForm'))},
  {code: 'LogisticsListDetail', component: logisticsDetail, needs: ['code']},
  {code: 'LogisticsBillDetail', component: logisticsDetail, needs: ['logisticsId']},
  {code: 'RefundLogisticsDetails', component: logisticsDetail, needs: ['logisticsId']},
  {code: 'ExchangeLogisticsDetails', component: logisticsDetail, needs: ['logisticsId']},
  {code: 'ChooseLogisticsCompany', component: page(() => import('./LogisticsCompanies'))},
];
