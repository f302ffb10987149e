import type {BuyerOrder} from '@/api/types/order';
import type {TextId} from '@/services/text';

/** What a press does: at once, in a popup, or on a page of its own. */
type Deed =
  'open' | 'buyAgain' | 'remove' | 'refund' | 'cancel' | 'evaluate' | 'afterSales' | 'followParcels';

export type CardButton = {
  label: TextId;
  does: Deed;
  /** The step that the order waits for. There is one at most, and it stands last. */
  isMain?: boolean;
};

type Flag = keyof BuyerOrder & `show${string}`;

const CANCEL: CardButton = {label: 'order.order.off', does: 'cancel'};
const AFTER_SALES: CardButton = {label: 'order.detail.saleApplication', does: 'afterSales'};
const FOLLOW: CardButton = {label: 'order.footBut.logisticsView', does: 'followParcels'};

/** What the gateway allows, in the order in which it is offered. */
const ALLOWED: [Flag, CardButton][] = [
  ['showBuyAgain', {label: 'order.detail.againPay', does: 'buyAgain'}],
  ['showDelete', {label: 'order.detail.del', does: 'remove'}],
  ['showRefund', {label: 'order.detail.refundment', does: 'refund'}],
  ['showModifyDeliverTime', {label: 'order.detail.editTime', does: 'open'}],
  ['showReceive', {label: 'order.detail.receiptSure', does: 'open'}],
  ['showReception', {label: 'order.detail.purchaseAdd', does: 'open'}],
  ['showPay', {label: 'order.detail.pay', does: 'open'}],
  ['showGradeTwo', {label: 'order.detail.audit', does: 'open'}],
  ['showGradeOne', {label: 'order.detail.audit', does: 'open'}],
  ['showComment', {label: 'order.detail.evaluation', does: 'evaluate'}],
  ['showAfterSales', AFTER_SALES],
  ['showSubmit', {label: 'order.detail.sub', does: 'open'}],
  ['showConfirmReception', {label: 'order.detail.purchaseAudit', does: 'open'}],
  ['showCancel', CANCEL],
];

/** The steps that bring an order on, the most pressing first. */
const STEPS: Flag[] = [
  'showPay',
  'showReceive',
  'showGradeOne',
  'showGradeTwo',
  'showSubmit',
  'showReception',
  'showConfirmReception',
  'showComment',
];

/** The lists of orders that wait for one step offer it on every card. */
const STEP_OF_TAB: Record<string, TextId | undefined> = {
  1: 'order.detail.audit',
  2: 'order.detail.audit',
  3: 'order.detail.subOrder',
  4: 'order.detail.toPay',
  6: 'order.detail.receiptSure',
};

const isOnItsWay = ({deliveries}: BuyerOrder) => (deliveries ?? []).some(({showReceive}) => showReceive);

function buttonsOfAll(order: BuyerOrder): CardButton[] {
  const step = STEPS.find(flag => order[flag]);
  const others = ALLOWED.filter(([flag]) => order[flag] && flag !== step).map(([, button]) => button);
  const main = ALLOWED.filter(([flag]) => flag === step).map(([, button]) => ({...button, isMain: true}));
  return [...others, ...(isOnItsWay(order) ? [FOLLOW] : []), ...main];
}

/** The buttons under an order's card, by the tab in which it stands. */
export function cardButtons(order: BuyerOrder, tab: string): CardButton[] {
  if (tab === '0') return buttonsOfAll(order);
  const step = STEP_OF_TAB[tab];
  const canCancel = order.showCancel && (tab === '3' || tab === '4');
  return [
    ...(canCancel ? [CANCEL] : []),
    ...(tab === '5' && order.showAfterSales ? [AFTER_SALES] : []),
    ...(tab === '5' && order.showInvite
      ? [{label: 'stockSellStorage.yaoqinghaoyou', does: 'open', isMain: true} as const]
      : []),
    ...(tab === '6' && isOnItsWay(order) ? [FOLLOW] : []),
    ...(step ? [{label: step, does: 'open', isMain: true} as const] : []),
  ];
}
