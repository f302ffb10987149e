/** @jest-environment node */
import type {PriceCalculateItem} from '../../src/api/types/marketing';
import {activityIds, kinds} from '../data/activities';
import {goods} from '../data/goods';
import {members} from '../data/members';
import type {MemberCall} from '../route';
import {activityRoutes} from '../routes/activities';
import {goodsRow} from '../routes/goods';
import {priceLines} from './prices';
import {addBatch, addLine, changeCount, heldLines, purchaseRecord, removeLines} from './purchaseList';

const item = (productId: number, quantity: number, more: Partial<PriceCalculateItem> = {}) =>
  ({
    productId,
    skuId: productId * 100 + 1,
    quantity,
    parentSkuId: '',
    groupNo: '',
    notJoinList: [],
    purchaseId: productId,
    ...more,
  }) as unknown as PriceCalculateItem;

test.each([
  ['its ladder', [item(1135, 10)], {handPrice: 84.55}],
  ['a regular customer’s share', [item(1033, 1)], {goodsPrice: 69, handPrice: 65.55}],
  ['a reduced price', [item(1001, 2)], {handPrice: 90.3, saleTotalAmount: 77.4}],
  ['pieces that reach a threshold together', [item(1075, 4), item(1202, 1)], {handPrice: 36}],
  ['pieces that do not', [item(1075, 4)], {handPrice: 45, giveList: [{num: 1}]}],
  [
    'no less for a piece that came with a set meal',
    [item(1075, 4), item(1202, 1, {groupNo: 1, parentSkuId: 113401})],
    {handPrice: 45},
  ],
  ['a flash sale, up to its limit', [item(1187, 6)], {enableQuantity: 5}],
  ['nothing once sold out', [item(1004, 1)], {enableQuantity: 0}],
  ['nothing off the shelf', [item(1045, 1)], {enableQuantity: 0}],
  ['a set meal by its main goods', [item(1134, 2, {groupNo: 11341})], {setMealList: [{num: 2}, {num: 2}]}],
  ['less than by their ladders in a set meal', [item(1134, 10, {groupNo: 11341})], {saleTotalAmount: 346.5}],
  ['little next to its main goods', [item(1132, 1, {parentSkuId: 113101}), item(1131, 2)], {handPrice: 27.6}],
])('goods cost %s', (_, lines, price) => expect(priceLines(lines)[0]).toMatchObject(price));

test('lists say what an order of one piece costs', () => {
  const others = goods.filter(entry => {
    const [{handPrice, basePrice}] = priceLines([item(entry.id, 1)]);
    const {price, min, preferentialPrice = price} = goodsRow(entry);
    const shown = [price, min, preferentialPrice];
    return entry.priceType === 1 && shown.some(amount => amount !== (handPrice ?? basePrice));
  });
  expect(others).toEqual([]);
});

test('no activity offers goods for more than they cost alone', () => {
  const {answer} = activityRoutes[0];
  const offered = answer({ids: kinds.flatMap(({name}) => activityIds(name, 9))} as never, {} as never) as {
    productId: number;
    activityPrice?: number;
  }[];
  const tooDear = offered.filter(({productId, activityPrice = 0}) => {
    const [{handPrice = 0}] = priceLines([item(productId, 1)]);
    return activityPrice > handPrice;
  });
  expect(tooDear).toEqual([]);
});

const newCall = () => ({world: {log() {}}, member: members[1]}) as unknown as MemberCall;

test('the purchase list grows by what is added, refuses what is not there, and gives up whole sets', () => {
  const call = newCall();
  addLine({skuId: 100101, count: 1, purchaseCommodityType: 1}, call);
  addLine({skuId: 100101, count: 2, purchaseCommodityType: 1}, call);
  const [{id}] = heldLines(call);
  expect(heldLines(call)).toMatchObject([{count: 3}]);
  expect(() => changeCount(id, 100_000, call)).toThrow('库存不足');
  expect(() => addLine({skuId: 104501, count: 1, purchaseCommodityType: 1}, call)).toThrow('已下架');

  const set = {id: 0, count: 1, setMealId: 1, purchaseCommodityType: 2} as const;
  addBatch(
    [
      {...set, commodityUnitPriceId: 113401, isMain: true},
      {...set, commodityUnitPriceId: 113501, isMain: false},
    ],
    call,
  );
  expect(heldLines(call).map(purchaseRecord)).toMatchObject([
    {setMealId: 11341, isMain: true, goodsCartResponse: {topActivityDetail: {activityType: 15}}},
    {setMealId: 11341, isMain: false},
    {id, count: 3},
  ]);
  removeLines([heldLines(call)[0].id], call);
  expect(heldLines(call)).toMatchObject([{id}]);
});

test('exchange goods are chosen anew next to the same main goods', () => {
  const call = newCall();
  addLine({skuId: 113101, count: 2, purchaseCommodityType: 1}, call);
  const set = {id: 0, count: 1, setMealId: 113101, purchaseCommodityType: 4} as const;
  for (const skuId of [113201, 113301]) {
    addBatch(
      [
        {...set, commodityUnitPriceId: 113101, isMain: true},
        {...set, commodityUnitPriceId: skuId, isMain: false},
      ],
      call,
    );
  }
  expect(heldLines(call)).toMatchObject([
    {skuId: 113101, count: 2, isMain: true},
    {skuId: 113301, count: 1, isMain: false},
  ]);
});
