import type {SetMeal} from '@/api/types/marketing';
import type {BuyerOrder} from '@/api/types/order';
import type {PurchaseBatchLine, PurchaseCommodityType} from '@/api/types/purchase';
import {PRICE_TYPE_GIFT} from './constants';

type Piece = {skuId: number; num: number};
type SetTerms = {setMealId: number; setMealName?: string; purchaseCommodityType: PurchaseCommodityType};

/** Goods that go into the purchase list as one set: the first one leads the others. */
const setOf = ([leader, ...others]: Piece[], terms: SetTerms): PurchaseBatchLine[] => {
  const lineOf = ({skuId, num}: Piece) => ({id: 0, commodityUnitPriceId: skuId, count: num, ...terms});
  return [
    {...lineOf(leader), isMain: true},
    ...others.map(piece => ({...lineOf(piece), isMain: false, parentSkuId: leader.skuId})),
  ];
};

/** All goods of a set meal. */
export const setMealBatch = ({groupNo, goodsList}: SetMeal): PurchaseBatchLine[] =>
  goodsList.length ? setOf(goodsList, {setMealId: groupNo, setMealName: '', purchaseCommodityType: 2}) : [];

/** Main goods with those that the buyer takes along for little. */
export const exchangeBatch = (mainSkuId: number, chosenSkuIds: number[]): PurchaseBatchLine[] =>
  setOf(
    [mainSkuId, ...chosenSkuIds].map(skuId => ({skuId, num: 1})),
    {setMealId: mainSkuId, purchaseCommodityType: 4},
  );

/** What an order held, to be bought once more. Gifts come by themselves. */
export const repeatBatch = ({products}: Pick<BuyerOrder, 'products'>): PurchaseBatchLine[] =>
  products
    .filter(({priceType}) => priceType !== PRICE_TYPE_GIFT)
    .map(({productId, skuId, quantity}) => ({id: productId, commodityUnitPriceId: skuId, count: quantity}));
