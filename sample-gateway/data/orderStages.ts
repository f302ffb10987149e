import type {BuyerOrder} from '../../src/api/types/order';
import type {WorkflowRecord} from '../../src/api/types/workflow';

type States = {
  /** Between buyer and vendor, and the buyer's own, as the buyer's pages number them. */
  outer: [status: number, name: string];
  inner: [status: number, name: string];
  /** The same two for the workbench. */
  external: number;
  interior: number;
  /** What the buyer can do. */
  shows: (keyof BuyerOrder & `show${string}`)[];
};

/** Where an order can stand, as the buyer's pages and the workbench number it. */
export const STAGES = {
  /** Written, but not yet handed to the audits. */
  draft: {
    outer: [1, '待提交订单'],
    inner: [1, '待提交审核'],
    external: 1,
    interior: 1,
    shows: ['showCancel'],
  },
  auditOne: {
    outer: [1, '待提交订单'],
    inner: [2, '待审核订单(一级)'],
    external: 1,
    interior: 2,
    shows: ['showGradeOne', 'showCancel'],
  },
  auditTwo: {
    outer: [1, '待提交订单'],
    inner: [4, '待审核订单(二级)'],
    external: 1,
    interior: 3,
    shows: ['showGradeTwo', 'showCancel'],
  },
  refusedOne: {
    outer: [1, '待提交订单'],
    inner: [3, '审核不通过(一级)'],
    external: 1,
    interior: 6,
    shows: ['showCancel'],
  },
  refusedTwo: {
    outer: [1, '待提交订单'],
    inner: [5, '审核不通过(二级)'],
    external: 1,
    interior: 7,
    shows: ['showCancel'],
  },
  submit: {
    outer: [1, '待提交订单'],
    inner: [6, '待提交订单'],
    external: 1,
    interior: 4,
    shows: ['showSubmit', 'showCancel'],
  },
  /** The supplier has accepted; both sign. */
  sign: {
    outer: [4, '待确认电子合同'],
    inner: [7, '待确认电子合同'],
    external: 3,
    interior: 20,
    shows: ['showCancel'],
  },
  pay: {
    outer: [6, '待支付'],
    inner: [8, '待支付订单'],
    external: 4,
    interior: 8,
    shows: ['showPay', 'showCancel'],
  },
  /** A bank transfer whose voucher is looked at. */
  payReview: {
    outer: [7, '待确认支付结果'],
    inner: [9, '待确认支付结果'],
    external: 5,
    interior: 10,
    shows: [],
  },
  /** The next instalment is due. */
  payRest: {
    outer: [8, '待支付尾款'],
    inner: [8, '待支付订单'],
    external: 23,
    interior: 8,
    shows: ['showPay'],
  },
  deliver: {
    outer: [9, '待发货'],
    inner: [10, '支付成功'],
    external: 6,
    interior: 10,
    shows: ['showModifyDeliverTime', 'showAfterSales'],
  },
  /** The goods have come, and go into the warehouse by a receipt that is looked at. */
  stockIn: {
    outer: [11, '待收货'],
    inner: [11, '订单待入库'],
    external: 9,
    interior: 14,
    shows: [],
  },
  stockAudit: {
    outer: [11, '待收货'],
    inner: [11, '订单入库待审核'],
    external: 9,
    interior: 16,
    shows: [],
  },
  receive: {
    outer: [11, '待收货'],
    inner: [12, '待确认收货'],
    external: 11,
    interior: 12,
    shows: ['showReceive', 'showAfterSales'],
  },
  /** The supplier has brought the goods himself. */
  receiveByHand: {
    outer: [11, '待收货'],
    inner: [12, '待手工收货'],
    external: 11,
    interior: 17,
    shows: ['showReceive', 'showAfterSales'],
  },
  archive: {
    outer: [14, '待归档'],
    inner: [18, '已确认收货'],
    external: 13,
    interior: 15,
    shows: ['showBuyAgain', 'showAfterSales'],
  },
  done: {
    outer: [100, '已完成'],
    inner: [19, '已归档'],
    external: 14,
    interior: 0,
    shows: ['showBuyAgain', 'showComment', 'showAfterSales'],
  },
  cancelled: {
    outer: [101, '已取消'],
    inner: [101, '取消订单'],
    external: -1,
    interior: -1,
    shows: ['showBuyAgain', 'showDelete'],
  },
} satisfies Record<string, States>;

export type Stage = keyof typeof STAGES;

/** What follows from the stage is not held. */
type Derived = 'outerStatus' | 'outerStatusName' | 'innerStatus' | 'quantities' | 'payTimes' | 'payTag';

export type HeldOrder = Omit<BuyerOrder, Derived> & {
  buyerId: number;
  stage: Stage;
  /** From then on its vendor goes on with it, in milliseconds; for orders that were paid here. */
  leavesAt?: number;
  /** When a purchase order wants its goods, in milliseconds. */
  wantedAt?: number;
  /** Brings back what was spent on it beside money, once it is cancelled. */
  giveBack?: () => void;
  /** What has been done with it on the workbench, newest first. Only an order with such records goes that way. */
  records?: WorkflowRecord[];
};
