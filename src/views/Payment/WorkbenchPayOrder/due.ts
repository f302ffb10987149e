import {
  Alipay,
  Integralpay,
  type PayWayOption,
  type PayWayOptionValue,
  type PayWays,
  UnionPay,
} from '@/components/Payment/payWays';

/** The instalment that is paid. Its way may have been planned, and can be changed. */
export type Due = {
  paymentInformationId: number;
  sumPrice: number;
  payType?: number | string;
  payTypeId?: number | string;
};

const ON_DELIVERY = 4;
/** The workbench has no road for these. */
const CLOSED = [Integralpay, Alipay, UnionPay];

export const partsOf = (value: PayWayOptionValue) => value.split('-').map(Number) as [number, number];

/** The supplier's ways as this page offers them; cash on delivery only for an order that is paid so as a whole. */
export function offeredWays({online, other}: PayWays, plan: number | undefined): PayWays {
  const closed = (way: PayWayOption) =>
    CLOSED.includes(partsOf(way.value)[1]) ? {...way, disable: true, extra: ''} : way;
  return {
    online: online.map(closed),
    other: other.filter(({value}) => partsOf(value)[0] !== ON_DELIVERY || plan === ON_DELIVERY).map(closed),
  };
}

/** The way that is marked; none when it isn't offered, or can't be used. */
export function choiceOf({payType, payTypeId}: Partial<Due>, ways: PayWays): PayWayOptionValue | undefined {
  if (!payType || payTypeId === undefined || CLOSED.includes(Number(payTypeId))) return undefined;
  const value: PayWayOptionValue = `${Number(payType)}-${Number(payTypeId)}`;
  const offered = [...ways.online, ...ways.other].find(way => way.value === value);
  return offered && !offered.disable ? value : undefined;
}
