import {type AfterSaleKind, refundOf} from '@/services/afterSale';
import type {TextId} from '@/services/text';
import type {CountedGoods} from '../routes';

type Settings = {
  countName: 'returnCount' | 'replaceCount' | 'repairCount';
  min: number;
  /** Titles of the page, the label of a count, and what is said when no goods, or none of some, are chosen. */
  texts: Record<'add' | 'edit' | 'count' | 'noGoods' | 'noCount', TextId>;
};

export const COUNTS: Record<AfterSaleKind, Settings> = {
  refund: {
    countName: 'returnCount',
    min: 0,
    texts: {
      add: 'shop.retreat.write',
      edit: 'shop.retreat.edit',
      count: 'shop.num.retreat',
      noGoods: 'shop.sales.retreatMin',
      noCount: 'shop.retreat.min',
    },
  },
  exchange: {
    countName: 'replaceCount',
    min: 0,
    texts: {
      add: 'shop.num.replaceEdit',
      edit: 'shop.num.replaceRevise',
      count: 'shop.num.replace',
      noGoods: 'shop.sales.min',
      noCount: 'shop.receipt.min',
    },
  },
  repair: {
    countName: 'repairCount',
    min: 0.001,
    texts: {
      add: 'shop.maintain.writeNum',
      edit: 'shop.maintain.editNum',
      count: 'shop.maintain.num',
      noGoods: 'shop.sales.maintainMin',
      noCount: 'shop.maintain.min',
    },
  },
};

/** A line with another count, and with what comes back for it. */
export function withCount(kind: AfterSaleKind, line: CountedGoods, count: number, orderType?: number) {
  const counted = {...line, [COUNTS[kind].countName]: count};
  if (kind !== 'refund') return counted;
  const {payList, amount} = refundOf(line, count, orderType);
  return {...counted, payList, refundAmount: amount};
}

/** Lines that aren't chosen need a count, too: they can be chosen again later. */
export function countFault(kind: AfterSaleKind, goods: CountedGoods[]): TextId | undefined {
  const {texts, countName} = COUNTS[kind];
  if (!goods.some(({checked}) => checked)) return texts.noGoods;
  return goods.some(line => !(Number(line[countName]) > 0)) ? texts.noCount : undefined;
}
