/** @jest-environment node */
import {ACTIVITY_NAME_TO_NUMBER} from '@/services/order/activityKinds';
import type {ListLine, ShopMessage} from '@/services/order/shops';
import {isLocked} from './blocks';

const EXCHANGE = 4;
const SET_MEAL = 2;
const swap = {
  activityType: ACTIVITY_NAME_TO_NUMBER.fullSwap,
  concreteType: 8,
  ladders: [{limitValue: 3, list: [{skuId: 20}]}],
};

test.each([
  ['exchange goods below the threshold', EXCHANGE, 2, true],
  ['exchange goods that it admits', EXCHANGE, 3, false],
  ['goods of a set meal, which have no threshold', SET_MEAL, 1, false],
])('%s', (_, purchaseCommodityType, count, expected) => {
  const set = {purchaseCommodityType, setMealId: 5, estimatePrice: 8};
  const commodity = [
    {...set, id: 1, skuId: '10_1', isMain: true, count, activityDetails: [swap]},
    {...set, id: 2, skuId: '20_2', isMain: false, count: 1, parentSkuId: '5_1'},
  ] as unknown as ListLine[];
  expect(isLocked(commodity[1], {commodity} as ShopMessage)).toBe(expected);
});
