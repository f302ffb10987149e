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
const preview = page(() => import('./OrderPreview'));

/** No page of the app opens `WaitAddedPurchaseOrderDetail`, `EditOrder` or `ReceiptsIssuedDetail`. */
export const purchaseOrderRoutes: RouteEntry<PurchaseOrderParams>[] = [
  {code: 'WaitAddedOrder', component: worklist},
  {code: 'WaitAddedOrderDetail', component: auditDetail, needs: ['id']},
  {code: 'WaitAddedOrderPreview', component: preview, needs: ['id']},
  {code: 'WaitAuditOrderOne', component: worklist},
  {code: 'WaitAuditOrderOneDetail', component: auditDetail, needs: ['id']},
  {code: 'WaitAuditOrderOnePreview', component: preview, needs: ['id']},
  {code: 'WaitAuditOrderTwo', component: worklist},
  {code: 'WaitAuditOrderTwoDetail', component: auditDetail, needs: ['id']},
  {code: 'WaitAuditOrderTwoPreview', component: preview, needs: ['id']},
  {code: 'WaitFiledOrder', component: worklist},
  {code: 'WaitFiledOrderDetail', component: auditDetail, needs: ['id']},
  {code: 'WaitFiledOrderPreview', component: preview, needs: ['id']},
  {code: 'WaitConfirmElectronicContracts', component: worklist},
  {
    code: 'WaitConfirmElectronicContractsDetail',
    component: page(() => import('./ConfirmContract')),
    needs: ['id'],
  },
  {code: 'WaitConfirmElectronicContractsPreview', component: preview, needs: ['id']},
  {code: 'WaitPayOrder', component: worklist},
  {code: 'WaitPayOrderDetail', component: page(() => import('./PayOrderDetail')), needs: ['id']},
  {code: 'WaitPayOrderPreview', component: preview, needs: ['id']},
  {code: 'WaitAddedPurchaseOrder', component: worklist},
  {
    code: 'WaitAddedPurchaseOrderDetail',
    component: page(() => import('./samples/WaitAddedPurchaseOrderDetail')),
  },
  {code: 'WaitAddedPurchaseOrderPreview', component: preview, needs: ['id']},
  {code: 'WaitComfirmCollectOrder', component: worklist},
  {code: 'WaitComfirmCollectOrderDetail', component: page(() => import('./ConfirmReceipt')), needs: ['id']},
  {code: 'WaitComfirmCollectOrderPreview', component: preview, needs: ['id']},
  {code: 'WaitArchiveOrder', component: worklist},
  {code: 'WaitArchiveOrderDetail', component: auditDetail, needs: ['id']},
  {code: 'WaitArchiveOrderPreview', component: preview, needs: ['id']},
  {code: 'PurchaseOrderInquire', component: page(() => import('./OrderRecords'))},
  {code: 'PurchaseOrderInquireDetail', component: preview, needs: ['id']},
  {code: 'PaymentInfo', component: page(() => import('./PaymentInfo'))},
  {code: 'GoodsDetail', component: page(() => import('./GoodsDetail'))},
  {code: 'GeneratedOrder', component: page(() => import('./GeneratedOrder')), needs: ['id']},
  {code: 'GeneratedOrderEdit', component: page(() => import('./GeneratedOrderEdit')), needs: ['id']},
  {code: 'EditOrder', component: page(() => import('./samples/EditOrder'))},
  {code: 'ReceiptsIssuedDetail', component: page(() => import('./samples/ReceiptsIssuedDetail'))},
];
