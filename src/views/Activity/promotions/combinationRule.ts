import {ACTIVITY_COMBINATION_NUMBER} from '@/services/order/activityKinds';
import {activityOf, type PromotionGoods} from '../promotionGoods';

/** So many goods of a combination for one price. */
export type CombinationRule = {count: number; price: number};

/** "69.9元任选3件". */
const LABEL = /(\d+(?:\.\d+)?)\s*元?\s*任选\s*(\d+)/;

/** What the activity of the goods says, else what stands on them. Without a rule there is nothing to offer. */
export function combinationRule([goods]: PromotionGoods[]): CombinationRule | undefined {
  const {num, price} = activityOf(goods, ACTIVITY_COMBINATION_NUMBER)?.activityDefined ?? {};
  const labels = (goods.tags ?? []).map(({name}) => LABEL.exec(String(name)) ?? []);
  return [[undefined, price, num], ...labels]
    .map(([, amount, pieces]) => ({count: Number(pieces), price: Number(amount)}))
    .find(rule => rule.count > 0 && rule.price > 0);
}
