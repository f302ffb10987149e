import {PublicApi} from '@/api';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';

type Step = {
  title: TextId;
  /** Takes the step with the order of that id. */
  label: TextId;
  send: (id: number) => Promise<ApiReply<unknown>>;
  success: TextId;
  /** The step may also turn the order down, with a reason. */
  rejectsAs?: 'WaitAuditOrderOne' | 'WaitAuditOrderTwo';
};

const TEXTS = 'workbench.purchaseOrder.common.auditDetail';

/** What is done with an order on the page of that code. */
export const STEPS = {
  WaitAddedOrderDetail: {
    title: 'workbench.purchaseOrder.waitAddedOrder',
    label: `${TEXTS}.tab.1.button.1`,
    send: id => PublicApi.postOrderMobileProcurementOrderSubmitExamine({id, state: -1}),
    success: `${TEXTS}.show.1`,
  },
  WaitAuditOrderOneDetail: {
    title: 'workbench.purchaseOrder.waitAuditOrderOne',
    label: 'workbench.approve',
    send: id => PublicApi.postOrderMobileProcurementOrderReviewed({id, state: 1}),
    success: `${TEXTS}.show.2`,
    rejectsAs: 'WaitAuditOrderOne',
  },
  WaitAuditOrderTwoDetail: {
    title: 'workbench.purchaseOrder.waitAuditOrderTwo',
    label: 'workbench.approve',
    send: id => PublicApi.postOrderMobileProcurementOrderReviewedTwo({id, state: 1}),
    success: `${TEXTS}.show.2`,
    rejectsAs: 'WaitAuditOrderTwo',
  },
  WaitFiledOrderDetail: {
    title: 'workbench.purchaseOrder.waitFiledOrder',
    label: `${TEXTS}.tab.1.button.2`,
    send: id => PublicApi.postOrderMobileProcurementOrderSubmit({id, state: -1}),
    success: `${TEXTS}.show.1`,
  },
  WaitArchiveOrderDetail: {
    title: 'workbench.purchaseOrder.waitArchiveOrder.detail',
    label: `${TEXTS}.tab.1.button.3`,
    send: id => PublicApi.postOrderMobileFiledOrderAdd({id}),
    success: `${TEXTS}.show.3`,
  },
} satisfies Record<string, Step>;

export type StepPage = keyof typeof STEPS;

export const stepOf = (page: StepPage): Step => STEPS[page];
