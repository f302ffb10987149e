import {fnGetLimtArr, fnGetSkuId, isExchange, isLedBy, isSecondary} from '@/services/order/lines';
import {groupsOf, type LineGroup, type ListLine, type ShopMessage} from '@/services/order/shops';
import type {TextId} from '@/services/text';

/** Lines that are drawn together: one by itself, a set meal, or an exchange purchase. */
export type Block = {key: string; kind: LineGroup['kind']; ids: number[]};

export const blocksOf = (shop: ShopMessage): Block[] =>
  groupsOf(shop).flatMap<Block>(({key, kind, lines}) =>
    kind === 'lines'
      ? lines.map(({id}) => ({key: String(id), kind, ids: [id]}))
      : {key, kind, ids: lines.map(({id}) => id)},
  );

type Rule = (line: ListLine) => boolean;
const always: Rule = () => true;

const leads: Rule = line => !isSecondary(line);

/** How the lines of a block differ from others. */
export type BlockRules = {
  /** Can be swiped, to delete the line or to move it to the collection. */
  canSwipe: Rule;
  /** Its count can be changed; else it follows the main line. */
  hasStepper: Rule;
  hasLadder: Rule;
  hasGifts: boolean;
  /** When one line is deleted others go or change, so the whole list is loaded. */
  belongsTogether: boolean;
  /** Of the lines that the main one leads. */
  tag?: TextId;
};

export const BLOCK_RULES: Record<Block['kind'], BlockRules> = {
  lines: {canSwipe: always, hasStepper: always, hasLadder: always, hasGifts: true, belongsTogether: false},
  setMeal: {canSwipe: leads, hasStepper: leads, hasLadder: leads, hasGifts: false, belongsTogether: true},
  exchange: {
    canSwipe: always,
    hasStepper: always,
    hasLadder: always,
    hasGifts: true,
    belongsTogether: true,
    tag: 'payOrder.exchange',
  },
};

/** Exchange goods whose main line doesn't reach the activity's threshold. Known once they are priced. */
export function isLocked(line: ListLine, {commodity}: ShopMessage): boolean {
  if (!isExchange(line) || !isSecondary(line) || !line.estimatePrice) return false;
  const leader = commodity.find(other => isLedBy(line, other));
  return !leader || !fnGetLimtArr(leader).includes(fnGetSkuId(line.skuId));
}

/** A line that another leads shows the tick of that one. */
export const showsTick = (line: ListLine, {commodity, selectCommodity}: ShopMessage) =>
  commodity.some(
    other => (other === line || isLedBy(line, other)) && selectCommodity.includes(String(other.skuId)),
  );
