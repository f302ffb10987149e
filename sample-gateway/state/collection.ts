import {type Call, kept} from '../route';

/** Goods that members have in their collection, newest first, by the member. */
const collections = kept(() => new Map([[3001, [1044, 1088, 1045, 1120]]]));

export const collectedGoods = (call: Call): number[] => collections(call).get(call.member!.memberId) ?? [];

export function collect(goodsIds: number[], call: Call) {
  const others = collectedGoods(call).filter(id => !goodsIds.includes(id));
  collections(call).set(call.member!.memberId, [...goodsIds, ...others]);
}

export const uncollect = (goodsId: number, call: Call) =>
  collections(call).set(
    call.member!.memberId,
    collectedGoods(call).filter(id => id !== goodsId),
  );

/** Shops that members have in their collection, newest first, by the member. */
const shopCollections = kept(() => new Map([[3001, [2003, 2009]]]));

export const collectedShops = (call: Call): number[] =>
  shopCollections(call).get(call.member?.memberId ?? 0) ?? [];

export function collectShop(shopId: number, isWanted: boolean, call: Call) {
  const others = collectedShops(call).filter(id => id !== shopId);
  shopCollections(call).set(call.member!.memberId, isWanted ? [shopId, ...others] : others);
}
