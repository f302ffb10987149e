import type {SetMeal} from '@/api/types/marketing';
import {exchangeBatch, repeatBatch, setMealBatch} from './batches';

test('sets go into the purchase list led by their first goods', () => {
  const goodsList = [
    {skuId: 7, num: 1},
    {skuId: 8, num: 3},
  ];
  const meal = {id: 0, setMealId: 2, setMealName: '', purchaseCommodityType: 2};
  expect(setMealBatch({groupNo: 2, goodsList} as SetMeal)).toEqual([
    {...meal, commodityUnitPriceId: 7, count: 1, isMain: true},
    {...meal, commodityUnitPriceId: 8, count: 3, isMain: false, parentSkuId: 7},
  ]);
  const exchange = {id: 0, setMealId: 7, purchaseCommodityType: 4, count: 1};
  expect(exchangeBatch(7, [12, 15])).toEqual([
    {...exchange, commodityUnitPriceId: 7, isMain: true},
    {...exchange, commodityUnitPriceId: 12, isMain: false, parentSkuId: 7},
    {...exchange, commodityUnitPriceId: 15, isMain: false, parentSkuId: 7},
  ]);
});

test('an order is bought once more without its gifts', () => {
  const product = (productId: number, priceType: number) => ({
    productId,
    skuId: productId * 10,
    quantity: 2,
    priceType,
  });
  expect(repeatBatch({products: [product(5, 1), product(6, 4)] as never})).toEqual([
    {id: 5, commodityUnitPriceId: 50, count: 2},
  ]);
});
