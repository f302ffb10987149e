import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type WarehouseParams = {
  AddedPurchaseOrder: object | undefined;
  AddBill: object | undefined;
  ProductList: object | undefined;
  ProductListSelect: object | undefined;
  SelectGoods: object | undefined;
  SelectLogisticsGoods: object | undefined;
  InvoicesDetail: object | undefined;
  BillDetails: object | undefined;
  AddReturnInvoice: object | undefined;
  AddExchangeReturnInvoice: object | undefined;
  AddExchangeGRN: object | undefined;
  VerifyReturnInvoice: object | undefined;
  VerifyExchangeInvoice: object | undefined;
  VerifyExchangeGRN: object | undefined;
  ReturnInvoiceDetail: object | undefined;
  ExchangeInvoiceDetail: object | undefined;
  AddLogisticsBill: object | undefined;
  LogisticsListDetail: object | undefined;
  LogisticsBillDetail: object | undefined;
  RefundLogisticsDetails: object | undefined;
  ExchangeLogisticsDetails: object | undefined;
  ChooseLogisticsCompany: object | undefined;
};

export const warehouseRoutes: RouteEntry<WarehouseParams>[] = [
  {code: 'AddedPurchaseOrder', component: UnbuiltPage},
  {code: 'AddBill', component: UnbuiltPage},
  {code: 'ProductList', component: UnbuiltPage},
  {code: 'ProductListSelect', component: UnbuiltPage},
  {code: 'SelectGoods', component: UnbuiltPage},
  {code: 'SelectLogisticsGoods', component: UnbuiltPage},
  {code: 'InvoicesDetail', component: UnbuiltPage},
  {code: 'BillDetails', component: UnbuiltPage},
  {code: 'AddReturnInvoice', component: UnbuiltPage},
  {code: 'AddExchangeReturnInvoice', component: UnbuiltPage},
  {code: 'AddExchangeGRN', component: UnbuiltPage},
  {code: 'VerifyReturnInvoice', component: UnbuiltPage},
  {code: 'VerifyExchangeInvoice', component: UnbuiltPage},
  {code: 'VerifyExchangeGRN', component: UnbuiltPage},
  {code: 'ReturnInvoiceDetail', component: UnbuiltPage},
  {code: 'ExchangeInvoiceDetail', component: UnbuiltPage},
  {code: 'AddLogisticsBill', component: UnbuiltPage},
  {code: 'LogisticsListDetail', component: UnbuiltPage},
  {code: 'LogisticsBillDetail', component: UnbuiltPage},
  {code: 'RefundLogisticsDetails', component: UnbuiltPage},
  {code: 'ExchangeLogisticsDetails', component: UnbuiltPage},
  {code: 'ChooseLogisticsCompany', component: UnbuiltPage},
];
