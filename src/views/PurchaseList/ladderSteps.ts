import type {PriceLadder} from '@/api/types/commodity';
import {multiplyMoney, roundMoney} from '@/services/money';
import {asUnit, formatMessage, joinTexts} from '@/services/text';

export type LadderStep = {id: string; price: number; memberPrice: number; minimum: string};

type Priced = {unitPrice?: PriceLadder; unitName?: string; isMemberPrice?: boolean; parameter?: number};

/** "0-0" alone is one price for any quantity. */
export const hasLadder = ({unitPrice}: Priced) => {
  const [first] = Object.keys(unitPrice ?? {});
  return first !== undefined && first !== '0-0';
};

/** What goods cost by quantity, from the smallest on. */
export function ladderSteps(line: Priced): LadderStep[] {
  if (!hasLadder(line)) return [];
  const {unitPrice = {}, unitName: unit = '', isMemberPrice, parameter} = line;
  const steps = Object.entries(unitPrice)
    .map(([id, price]) => ({id, price, from: Number.parseFloat(id) || 0, to: Number(id.split('-')[1]) || 0}))
    .sort((one, other) => one.from - other.from);
  const rangeOf = (index: number) => {
    const {from, to} = steps[index];
    if (index === 0) return joinTexts(from + asUnit(unit), formatMessage({id: 'purchaseOrder.qipi'}));
    if (index === steps.length - 1) return `≥${from}${asUnit(unit)}`;
    return formatMessage({id: 'purchaseOrder.range', from, to, unit});
  };
  return steps.map(({id, price}, index) => ({
    id,
    price,
    memberPrice: isMemberPrice && parameter ? roundMoney(multiplyMoney(price, parameter)) : price,
    minimum: `(${rangeOf(index)})`,
  }));
}
