import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';
import type {DocumentParams} from '../documentParams';

/** The steps of a purchase order, each by the code of the list of orders that wait for it. */
export type OrderStep =
  | 'WaitAddedOrder'
  | 'WaitAuditOrderOne'
  | 'WaitAuditOrderTwo'
  | 'WaitFiledOrder'
  | 'WaitConfirmElectronicContracts'
  | 'WaitPayOrder'
  | 'WaitAddedPurchaseOrder'
  | 'WaitComfirmCollectOrder'
  | 'WaitArchiveOrder';

export type PurchaseOrderParams = Record<Exclude<OrderStep, 'WaitConfirmElectronicContracts'>, undefined> &
  Record<`${Exclude<OrderStep, 'WaitAddedPurchaseOrder'>}Detail`, DocumentParams> &
  Record<`${OrderStep}Preview` | 'PurchaseOrderInquireDetail', Pick<DocumentParams, 'id'>> & {
    /** A new `reload`, even an empty one, makes the list load anew: a contract has been signed. */
    WaitConfirmElectronicContracts: {reload?: object} | undefined;
    /** A sample; the step itself is taken on `AddedPurchaseOrder`. */
    WaitAddedPurchaseOrderDetail: undefined;
    PurchaseOrderInquire: undefined;
    /** Shows the instalments that the opener has put into `paymentInfoStore`. */
    PaymentInfo: undefined;
    /** Shows the order line that the opener has put into `productInfoStore`. */
    GoodsDetail: undefined;
    /** Makes an order from a quotation, whose `id` it takes. */
    GeneratedOrder: DocumentParams;
    GeneratedOrderEdit: DocumentParams;
    EditOrder: undefined;
    ReceiptsIssuedDetail: undefined;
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
