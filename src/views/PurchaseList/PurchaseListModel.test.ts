/** @jest-environment node */
import {PublicApi} from '@/api';
import type {PriceCalculateItem} from '@/api/types/marketing';
import {Toast} from '@/components/kit';
import {PurchaseListModel} from './PurchaseListModel';

const reply = (data: unknown, code = 1000, message = '') => ({code, message, data}) as never;
const row = (id: number, memberId = 7, more: object = {}) => ({
  id,
  count: 2,
  stockCount: 50,
  isPublish: true,
  purchaseCommodityType: 1,
  commodityUnitPrice: {
    id: id * 10,
    unitPrice: {'1-9': 10, '10-99': 8},
    attributeAndValueList: [],
    commodity: {id, memberId, memberRoleId: 1, storeId: memberId * 100, logistics: {carriageType: 1}},
  },
  ...more,
});

/** An answer that arrives when the test says so. */
function held() {
  let answer: (value: never) => void = () => {};
  const promise = new Promise<never>(resolve => {
    answer = resolve;
  });
  return {promise, answer};
}
const calm = () => new Promise(resolve => setTimeout(resolve));

const priced = (price: number) => (items: PriceCalculateItem[]) =>
  Promise.resolve(reply(items.map(({purchaseId, skuId}) => ({purchaseId, skuId, handPrice: price}))));

const tell = jest.spyOn(Toast, 'show').mockReturnValue(1);
const ask = jest.spyOn(PublicApi, 'getSearchMobileShopPurchaseGetPurchaseList');
const calculate = jest.spyOn(PublicApi, 'postMarketingMobileActivityGoodsPriceCalculate');
const save = jest.spyOn(PublicApi, 'postSearchMobileShopPurchaseSaveOrUpdatePurchase');

const user = {shopAndSite: {shopId: 88, shopType: 1}, currentMemberSuperChannel: null} as never;
let list: PurchaseListModel;
const lineOf = (id: number) =>
  Object.values(list.shops)
    .flatMap(({commodity}) => commodity)
    .find(line => line.id === id)!;

beforeEach(async () => {
  jest.clearAllMocks();
  ask.mockResolvedValue(reply([row(1), row(2), row(3, 8)]));
  calculate.mockImplementation(priced(9) as never);
  save.mockResolvedValue(reply(null));
  list = new PurchaseListModel(user);
  await list.load();
  await calm();
});

test('the goods that a page names come up ticked and priced', async () => {
  list = new PurchaseListModel(user, {storeId: 700, skuIds: [20, 30]});
  await list.load();
  await calm();
  expect(list.totals).toMatchObject({allType: 1, allNumber: 2, allPrice: 18, originalPrice: 20});
});

test('a count that is still being typed goes to checkout', async () => {
  list.tick('shopId_7', 1);
  list.typeCount(lineOf(1), 1);
  list.typeCount(lineOf(1), 12);
  expect([list.totals.allNumber, save.mock.calls]).toEqual([2, []]);
  list.endTyping();
  expect(list.totals.allNumber).toBe(12);
  expect(save.mock.calls).toEqual([[{id: 1, count: 12}]]);
});

test('only the newest prices count, and the newest list; what was ticked meanwhile stays', async () => {
  const first = held();
  calculate.mockReturnValueOnce(first.promise);
  list.tick('shopId_7', 1);
  list.tick('shopId_7', 2);
  await calm();
  first.answer(reply([{purchaseId: 1, skuId: 10, handPrice: 1}]));
  await calm();
  expect(list.totals.allPrice).toBe(36);

  const [old, fresh] = [held(), held()];
  ask.mockReturnValueOnce(old.promise).mockReturnValueOnce(fresh.promise);
  list.load();
  list.load();
  list.tick('shopId_8', 3);
  list.changeCount(lineOf(3), 12);
  fresh.answer(reply([row(1), row(3, 8)]));
  await calm();
  old.answer(reply([]));
  await calm();
  expect(list.tickedLines).toMatchObject([{id: 3, count: 12, newPrice: 8}]);
});

test('what was ordered cannot be ordered again while a new list is on its way, not even ticked anew', async () => {
  const fresh = held();
  ask.mockReturnValueOnce(fresh.promise);
  list.tick('shopId_7', 1);
  list.load();
  expect(list.tickedLines).toEqual([]);
  list.tick('shopId_7', 1);
  const toCheckout = list.havePrices().then(() => list.tickedLines);
  await calm();
  fresh.answer(reply([row(2), row(3, 8)]));
  expect(await toCheckout).toEqual([]);
});

test('a list that could not be had anew is asked for again before anything in it is ordered', async () => {
  ask.mockRejectedValueOnce({status: 3000});
  await list.load();
  list.tick('shopId_7', 1);
  list.tick('shopId_7', 2);
  ask.mockRejectedValueOnce({status: 3000});
  expect(await list.havePrices()).toBe(false);
  ask.mockResolvedValueOnce(reply([row(2), row(3, 8)]));
  expect(await list.havePrices()).toBe(true);
  expect(list.tickedLines).toMatchObject([{id: 2}]);
});

test('a line has one save at a time, the last count last; a refused one goes back, the ticks stay', async () => {
  list.tick('shopId_7', 1);
  const first = held();
  save.mockReturnValueOnce(first.promise);
  for (const count of [3, 4, 5]) list.changeCount(lineOf(1), count);
  expect(save).toHaveBeenCalledTimes(1);
  first.answer(reply(null));
  await calm();
  expect(save.mock.calls.map(([body]) => body)).toEqual([
    {id: 1, count: 3},
    {id: 1, count: 5},
  ]);

  save.mockResolvedValueOnce(reply(null, 1001, '库存不足'));
  list.changeCount(lineOf(1), 40);
  await calm();
  expect(tell).toHaveBeenCalledWith('库存不足');
  expect(list.tickedLines).toMatchObject([{id: 1, count: 5, newPrice: 10}]);
});

test('prices that could not be had are asked for again before the buyer goes on', async () => {
  calculate.mockRejectedValueOnce(new Error('offline'));
  list.tick('shopId_7', 1);
  await calm();
  expect(list.prices).toBe('missing');
  expect(await list.havePrices()).toBe(true);
  expect(list.totals.allPrice).toBe(18);
});

test('a capped line is told, saved at what is allowed, and loses its tick', async () => {
  calculate.mockResolvedValueOnce(reply([{purchaseId: 1, skuId: 10, enableQuantity: 1}]));
  list.tick('shopId_7', 1);
  await calm();
  expect(tell).toHaveBeenCalledWith('该商品，您最多购买1件');
  expect(save).toHaveBeenCalledWith({id: 1, count: 1});
  expect([lineOf(1).count, list.tickedLines]).toEqual([1, []]);
});

test('all lines are ticked at once, and a deleted one takes only itself away', async () => {
  list.tickAll();
  expect(list.isAllTicked).toBe(true);
  list.drop(lineOf(1));
  await calm();
  expect(list.tickedLines.map(({id}) => id)).toEqual([2, 3]);
  expect(ask).toHaveBeenCalledTimes(1);
  list.drop(lineOf(2));
  expect(Object.keys(list.shops)).toEqual(['shopId_8']);
  expect(ask).toHaveBeenCalledTimes(2);
});
