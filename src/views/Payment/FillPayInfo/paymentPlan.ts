import type {Instalment, PaymentFindResult} from '@/api/types/order';
import type {PayWayOption, PayWays} from '@/components/Payment';
import {addMoney, multiplyMoney, subtractMoney, writeMoney} from '@/services/money';
import type {TextId} from '@/services/text';

const ON_DELIVERY = '4-7';

/** A payment of the plan as it is filled in. A ratio that has been typed is text. */
export type PayNode = Partial<Omit<Instalment, 'payRatio' | 'payPrice' | 'payWay' | 'payCount'>> & {
  /** Its number, from 1. */
  payCount: number;
  payRatio: number | string;
  payPrice: number | string;
  payWay: number | null;
};

/** The plan as the gateway proposes it for an order of this amount. */
export const proposedPlan = ({payNodes}: PaymentFindResult, total: number): PayNode[] =>
  (payNodes ?? []).map(({payNode, payRate}, index) => {
    const payRatio = multiplyMoney(payRate, 100);
    return {payCount: index + 1, payNode, payRatio, payPrice: shareOf(total, payRatio), payWay: null};
  });

const shareOf = (total: number, ratio: number | string) => writeMoney(multiplyMoney(total, ratio, 0.01));

/** With a typed ratio the amount follows. */
export const withRatio = (node: PayNode, typed: string, total: number): PayNode => {
  const payRatio = typed.replace('%', '');
  return {...node, payRatio, payPrice: shareOf(total, payRatio)};
};

/** The plan with the amounts that follow from its ratios. */
export const withAmounts = (plan: PayNode[], total: number): PayNode[] =>
  plan.map(node => ({...node, payPrice: shareOf(total, node.payRatio || 0)}));

/** A ratio typed within a plan: of two payments the other one takes the rest. */
export const withRatioOf = (plan: PayNode[], payCount: number, typed: string, total: number): PayNode[] =>
  plan.map(node => {
    if (node.payCount === payCount) return withRatio(node, typed, total);
    const rest = subtractMoney(100, typed.replace('%', ''));
    return plan.length === 2 && rest >= 0 ? withRatio(node, String(rest), total) : node;
  });

/** A plan is paid later: what there is on credit or by transfer now doesn't matter. Nothing in it waits for delivery. */
export const plannedWays = ({online, other}: PayWays): PayWays => ({
  online,
  other: other.map(option => ({...option, disable: option.value === ON_DELIVERY, helper: ''})),
});

export function withPayWay(node: PayNode, {value, label}: PayWayOption): PayNode {
  const [payWay, channel] = value.split('-').map(Number);
  return {...node, payWay, channel, payWayName: label};
}

/** What keeps the plan from being confirmed. */
export function faultOf(plan: PayNode[]): TextId | undefined {
  const isOpen = plan.some(({payRatio, payWay}) => payRatio === 0 || payWay === null || payWay === undefined);
  if (isOpen) return 'purchaseOrder.qingtianxiezhifubilihe';
  return addMoney(...plan.map(({payRatio}) => payRatio)) === 100
    ? undefined
    : 'purchaseOrder.zhifubilixiangjiaxuyao';
}

/** The same for the plan of a purchase order, which needs a share and a way for each payment: `incomplete` says so. */
export function submitFaultOf(plan: PayNode[], incomplete: TextId): TextId | undefined {
  if (plan.some(({payWay, payRatio}) => !payWay || !(Number(payRatio) > 0))) return incomplete;
  return addMoney(...plan.map(({payRatio}) => payRatio)) === 100
    ? undefined
    : 'purchaseOrder.zhifubilixiangjiaxuyao';
}
