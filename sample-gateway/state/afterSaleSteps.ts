import type {AfterSaleKind} from '../../src/services/afterSale/kinds';

/** The buyer's own step and the state between buyer and vendor, as the gateway numbers both. */
type Codes = [inner: number, outer: number];

const sameFor = (...codes: Codes): Record<'refund' | 'exchange', Codes> => ({refund: codes, exchange: codes});

/** Where an application can stand, in the order of the road, and who has to act. */
export const AFTER_SALE_STEPS = {
  draft: {name: '待提交申请单', by: 'buyer', codes: {...sameFor(1, 1), repair: [1, 1]}},
  asked: {name: '待供应商确认', by: 'vendor', codes: {...sameFor(2, 2), repair: [2, 2]}},
  /** The buyer can change and submit it again. */
  refused: {name: '供应商不接受申请', by: 'buyer', codes: {...sameFor(7, 3), repair: [7, 3]}},
  note: {name: '待新增退货发货单', by: 'buyer', codes: sameFor(8, 5)},
  noteReview: {name: '待审核退货发货单', by: 'buyer', codes: sameFor(9, 5)},
  logistics: {name: '待新增物流单', by: 'buyer', codes: sameFor(10, 6)},
  logisticsAsked: {name: '待确认物流单', by: 'vendor', codes: sameFor(11, 6)},
  logisticsRefused: {name: '不接受物流单', by: 'buyer', codes: {refund: [23, 6], exchange: [28, 6]}},
  send: {name: '待退货发货', by: 'buyer', codes: sameFor(12, 7)},
  arriving: {name: '待退货收货', by: 'vendor', codes: sameFor(15, 9)},
  receipt: {name: '待确认退货回单', by: 'buyer', codes: sameFor(16, 10)},
  payBack: {name: '待退款', by: 'vendor', codes: {refund: [17, 11]}},
  refund: {name: '待确认退款结果', by: 'buyer', codes: {refund: [18, 12]}},
  replacing: {name: '待换货发货', by: 'vendor', codes: {exchange: [21, 13]}},
  stock: {name: '待新增换货入库单', by: 'buyer', codes: {exchange: [22, 14]}},
  stockReview: {name: '待审核换货入库单', by: 'buyer', codes: {exchange: [23, 14]}},
  receive: {name: '待换货收货', by: 'buyer', codes: {exchange: [24, 15]}},
  complete: {
    name: '待确认售后完成',
    by: 'buyer',
    codes: {refund: [21, 14], exchange: [26, 17], repair: [6, 4]},
  },
  done: {name: '已完成', by: '', codes: {refund: [22, 15], exchange: [27, 18], repair: [8, 5]}},
} satisfies Record<string, {name: string; by: string; codes: Partial<Record<AfterSaleKind, number[]>>}>;

export type AfterSaleStep = keyof typeof AFTER_SALE_STEPS;

const ORDER = Object.keys(AFTER_SALE_STEPS) as AfterSaleStep[];

/** The steps that an application of this kind can come to. */
export const stepsOf = (kind: AfterSaleKind) => ORDER.filter(step => kind in AFTER_SALE_STEPS[step].codes);

export function statusOf(kind: AfterSaleKind, step: AfterSaleStep) {
  const {name, codes} = AFTER_SALE_STEPS[step];
  const [innerStatus, outerStatus] = (codes as Record<string, number[]>)[kind];
  return {innerStatus, innerStatusName: name, outerStatus, outerStatusName: name};
}

const TASKS: Record<AfterSaleKind, [name: string, role: string, until: AfterSaleStep][]> = {
  refund: [
    ['提交退货申请', '采购商', 'draft'],
    ['确认退货申请', '供应商', 'refused'],
    ['退货发货', '采购商', 'send'],
    ['退货收货', '供应商', 'arriving'],
    ['确认退款', '采购商', 'refund'],
    ['确认售后完成', '采购商', 'complete'],
  ],
  exchange: [
    ['提交换货申请', '采购商', 'draft'],
    ['确认换货申请', '供应商', 'refused'],
    ['退货发货', '采购商', 'send'],
    ['换货发货', '供应商', 'replacing'],
    ['换货收货', '采购商', 'receive'],
    ['确认售后完成', '采购商', 'complete'],
  ],
  repair: [
    ['提交维修申请', '采购商', 'draft'],
    ['确认并维修', '供应商', 'refused'],
    ['确认售后完成', '采购商', 'complete'],
  ],
};

/** The whole road of a kind, and how far this step has come on it. */
export const tasksOf = (kind: AfterSaleKind, step: AfterSaleStep) =>
  TASKS[kind].map(([taskName, roleName, until]) => ({
    taskName,
    roleName,
    isExecute: ORDER.indexOf(step) > ORDER.indexOf(until),
  }));
