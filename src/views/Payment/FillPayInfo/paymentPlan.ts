import type {Instalment, PaymentFindResult} from '@/api/types/order';
import type {PayWayOption, PayWays} from '@/components/Payment';
import {cleanEntry} from '@/components/RowForm/cleanEntry';
import {addMoney, multiplyMoney, subtractMoney, writeMoney} from '@/services/money';
import {instalmentsOf} from '@/services/order/instalments';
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
  withAmounts(
    (payNodes ?? []).map(({payNode, payRate}, index) => {
      const payRatio = multiplyMoney(payRate, 100);
      return {payCount: index + 1, payNode, payRatio, payPrice: 0, payWay: null};
    }),
    total,
  );

/** The plan with the amounts that follow from its ratios. */
export function withAmounts(plan: PayNode[], total: number): PayNode[] {
  const ratios = plan.map(({payRatio}) => payRatio);
  const amounts = instalmentsOf(total, ratios);
  return plan.map((node, place) => ({...node, payPrice: writeMoney(amounts[place])}));
}

/** The plan with a ratio that was typed. */
export function withRatio(plan: PayNode[], payCount: number, typed: string, total: number): PayNode[] {
  const payRatio = cleanEntry('quantity', typed);
  return withAmounts(
    plan.map(node => (node.payCount === payCount ? {...node, payRatio} : node)),
    total,
  );
}

/** The same where of two payments the other one takes the rest. */
export function withRatioOf(plan: PayNode[], payCount: number, typed: string, total: number): PayNode[] {
  const changed = withRatio(plan, payCount, typed, total);
  const other = plan.length === 2 && plan.find(node => node.payCount !== payCount);
  const rest = subtractMoney(100, cleanEntry('quantity', typed));
  return other && rest >= 0 ? withRatio(changed, other.payCount, String(rest), total) : changed;
}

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
