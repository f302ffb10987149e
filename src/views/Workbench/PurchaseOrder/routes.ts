import {UnbuiltPage} from '@/components/UnbuiltPage';
import {page, type RouteEntry} from '@/services/route';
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

const worklist = page(() => import('./OrderWorklist'));
const auditDetail = page(() => import('./AuditDetail'));

export const purchaseOrderRoutes: RouteEntry<PurchaseOrderParams>[] = [
  {code: 'WaitAddedOrder', component: worklist},
  {code: 'WaitAddedOrderDetail', component: auditDetail, needs: ['id']},
  {code: 'WaitAddedOrderPreview', component: UnbuiltPage},
  {code: 'WaitAuditOrderOne', component: worklist},
  {code: 'WaitAuditOrderOneDetail', component: auditDetail, needs: ['id']},
  {code: 'WaitAuditOrderOnePreview', component: UnbuiltPage},
  {code: 'WaitAuditOrderTwo', component: worklist},
  {code: 'WaitAuditOrderTwoDetail', component: auditDetail, needs: ['id']},
  {code: 'WaitAuditOrderTwoPreview', component: UnbuiltPage},
  {code: 'WaitFiledOrder', component: worklist},
  {code: 'WaitFiledOrderDetail', component: auditDetail, needs: ['id']},
  {code: 'WaitFiledOrderPreview', component: UnbuiltPage},
  {code: 'WaitConfirmElectronicContracts', component: worklist},
  {code: 'WaitConfirmElectronicContractsDetail', component: UnbuiltPage},
  {code: 'WaitConfirmElectronicContractsPreview', component: UnbuiltPage},
  {code: 'WaitPayOrder', component: worklist},
  {code: 'WaitPayOrderDetail', component: UnbuiltPage},
  {code: 'WaitPayOrderPreview', component: UnbuiltPage},
  {code: 'WaitAddedPurchaseOrder', component: worklist},
  {code: 'WaitAddedPurchaseOrderDetail', component: UnbuiltPage},
  {code: 'WaitAddedPurchaseOrderPreview', component: UnbuiltPage},
  {code: 'WaitComfirmCollectOrder', component: worklist},
  {code: 'WaitComfirmCollectOrderDetail', component: UnbuiltPage},
  {code: 'WaitComfirmCollectOrderPreview', component: UnbuiltPage},
  {code: 'WaitArchiveOrder', component: worklist},
  {code: 'WaitArchiveOrderDetail', component: auditDetail, needs: ['id']},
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
