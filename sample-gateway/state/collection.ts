import {type Call, kept} from '../route';

/** Goods that members have in their collection, newest first, by the member. */
const collections = kept(() => new Map<number, number[]>());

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
