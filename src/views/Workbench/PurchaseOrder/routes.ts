import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type PurchaseOrderParams = {
  WaitAddedOrder: object | undefined;
  WaitAddedOrderDetail: object | undefined;
  WaitAddedOrderPreview: object | undefined;
  WaitAuditOrderOne: object | undefined;
  WaitAuditOrderOneDetail: object | undefined;
  WaitAuditOrderOnePreview: object | undefined;
  WaitAuditOrderTwo: object | undefined;
  WaitAuditOrderTwoDetail: object | undefined;
  WaitAuditOrderTwoPreview: object | undefined;
  WaitFiledOrder: object | undefined;
  WaitFiledOrderDetail: object | undefined;
  WaitFiledOrderPreview: object | undefined;
  WaitConfirmElectronicContracts: object | undefined;
  WaitConfirmElectronicContractsDetail: object | undefined;
  WaitConfirmElectronicContractsPreview: object | undefined;
  WaitPayOrder: object | undefined;
  WaitPayOrderDetail: object | undefined;
  WaitPayOrderPreview: object | undefined;
  WaitAddedPurchaseOrder: object | undefined;
  WaitAddedPurchaseOrderDetail: object | undefined;
  WaitAddedPurchaseOrderPreview: object | undefined;
  WaitComfirmCollectOrder: object | undefined;
  WaitComfirmCollectOrderDetail: object | undefined;
  WaitComfirmCollectOrderPreview: object | undefined;
  WaitArchiveOrder: object | undefined;
  WaitArchiveOrderDetail: object | undefined;
  WaitArchiveOrderPreview: object | undefined;
  PurchaseOrderInquire: object | undefined;
  PurchaseOrderInquireDetail: object | undefined;
  PaymentInfo: object | undefined;
  GoodsDetail: object | undefined;
  GeneratedOrder: object | undefined;
  GeneratedOrderEdit: object | undefined;
  EditOrder: object | undefined;
  ReceiptsIssuedDetail: object | undefined;
};

export const purchaseOrderRoutes: RouteEntry<PurchaseOrderParams>[] = [
  {code: 'WaitAddedOrder', component: UnbuiltPage},
  {code: 'WaitAddedOrderDetail', component: UnbuiltPage},
  {code: 'WaitAddedOrderPreview', component: UnbuiltPage},
  {code: 'WaitAuditOrderOne', component: UnbuiltPage},
  {code: 'WaitAuditOrderOneDetail', component: UnbuiltPage},
  {code: 'WaitAuditOrderOnePreview', component: UnbuiltPage},
  {code: 'WaitAuditOrderTwo', component: UnbuiltPage},
  {code: 'WaitAuditOrderTwoDetail', component: UnbuiltPage},
  {code: 'WaitAuditOrderTwoPreview', component: UnbuiltPage},
  {code: 'WaitFiledOrder', component: UnbuiltPage},
  {code: 'WaitFiledOrderDetail', component: UnbuiltPage},
  {code: 'WaitFiledOrderPreview', component: UnbuiltPage},
  {code: 'WaitConfirmElectronicContracts', component: UnbuiltPage},
  {code: 'WaitConfirmElectronicContractsDetail', component: UnbuiltPage},
  {code: 'WaitConfirmElectronicContractsPreview', component: UnbuiltPage},
  {code: 'WaitPayOrder', component: UnbuiltPage},
  {code: 'WaitPayOrderDetail', component: UnbuiltPage},
  {code: 'WaitPayOrderPreview', component: UnbuiltPage},
  {code: 'WaitAddedPurchaseOrder', component: UnbuiltPage},
  {code: 'WaitAddedPurchaseOrderDetail', component: UnbuiltPage},
  {code: 'WaitAddedPurchaseOrderPreview', component: UnbuiltPage},
  {code: 'WaitComfirmCollectOrder', component: UnbuiltPage},
  {code: 'WaitComfirmCollectOrderDetail', component: UnbuiltPage},
  {code: 'WaitComfirmCollectOrderPreview', component: UnbuiltPage},
  {code: 'WaitArchiveOrder', component: UnbuiltPage},
  {code: 'WaitArchiveOrderDetail', component: UnbuiltPage},
  {code: 'WaitArchiveOrderPreview', component: UnbuiltPage},
  {code: 'PurchaseOrderInquire', component: UnbuiltPage},
  {code: 'PurchaseOrderInquireDetail', component: UnbuiltPage},
  {code: 'PaymentInfo', component: UnbuiltPage},
  {code: 'GoodsDetail', component: UnbuiltPage},
  {code: 'GeneratedOrder', component: UnbuiltPage},
  {code: 'GeneratedOrderEdit', component: UnbuiltPage},
  {code: 'EditOrder', component: UnbuiltPage},
  {code: 'ReceiptsIssuedDetail', component: UnbuiltPage},
];
