import type {PriceCalculateItem} from '../../src/api/types/marketing';
import type {PurchaseBatchLine} from '../../src/api/types/purchase';
import {coupons, receivedCoupon} from '../data/coupons';
import {goodsByIds} from '../data/goods';
import {isOnShelf, skuById} from '../data/skus';
import {get, type MemberCall, memberGet, memberPost, Refusal} from '../route';
import {collect} from '../state/collection';
import {priceLines} from '../state/prices';
import {addBatch, addLine, changeCount, heldLines, purchaseRecord, removeLines} from '../state/purchaseList';
import {couponState} from './activities';

const ONE_LINE = {
  id: 'id?',
  commodityUnitPriceId: 'id?',
  count: 'number',
  purchaseCommodityType: 'number?',
  channelMemberId: 'id?',
} as const;

type OneLine = {
  id?: number;
  commodityUnitPriceId?: number;
  count: number;
  purchaseCommodityType?: number;
  channelMemberId?: number;
};

/** With a line's id its count changes, with an SKU goods are added. */
function saveLine({id, commodityUnitPriceId: skuId, count, ...line}: OneLine, call: MemberCall) {
  if (id) return changeCount(id, count, call);
  if (!skuId) throw new Refusal('缺少参数 commodityUnitPriceId');
  const purchaseCommodityType = line.purchaseCommodityType === 3 ? 3 : 1;
  return addLine({skuId, count, purchaseCommodityType, channelMemberId: line.channelMemberId}, call);
}

const linesOf = (call: MemberCall, channelMemberId?: number) =>
  heldLines(call)
    .filter(line => line.channelMemberId === channelMemberId)
    .map(purchaseRecord);

function collectGoods(ids: number[], call: MemberCall) {
  if (goodsByIds(ids).length < ids.length) throw new Refusal('商品不存在');
  collect(ids, call);
}

/** Goods that can't be ordered any more stop the whole order, by name. */
function checkVendors(vendors: Record<string, unknown>[]) {
  const products = vendors.flatMap(({products}) => products as {skuId: number}[]);
  if (!products.length) throw new Refusal('请选择商品');
  for (const {skuId} of products) {
    const sku = skuById(Number(skuId));
    if (!sku) throw new Refusal('商品不存在');
    if (!isOnShelf(sku.goods) || !sku.stockCount) throw new Refusal(`${sku.goods.name} 暂时无法购买`);
  }
}

const CHANNEL = {channelMemberId: 'id', channelMemberRoleId: 'id'} as const;
const COLLECTED = {commodityIdList: 'ids?', channelCommodityId: 'id?'} as const;

export const purchaseListRoutes = [
  memberGet('/search/mobile/shop/purchase/getPurchaseList', {}, (_, call) => linesOf(call)),
  memberGet('/search/shop/purchaseChannel/getPurchaseList', CHANNEL, ({channelMemberId}, call) =>
    linesOf(call, channelMemberId),
  ),
  memberPost('/search/shop/purchase/saveOrUpdatePurchase', ONE_LINE, saveLine),
  memberPost('/search/mobile/shop/purchase/saveOrUpdatePurchase', ONE_LINE, saveLine),
  memberPost('/search/mobile/shop/purchaseChannel/saveOrUpdatePurchase', ONE_LINE, saveLine),
  memberPost(
    '/search/mobile/shop/purchase/savePurchaseBatch',
    {purchaseBatchList: 'list'},
    ({purchaseBatchList}, call) => addBatch(purchaseBatchList as PurchaseBatchLine[], call),
  ),
  memberPost('/search/mobile/shop/purchase/deletePurchase', {idList: 'ids'}, ({idList}, call) =>
    removeLines(idList, call),
  ),
  memberPost('/search/mobile/shop/purchaseChannel/deletePurchase', {idList: 'ids'}, ({idList}, call) =>
    removeLines(idList, call),
  ),
  memberPost(
    '/search/mobile/shop/commodityCollect/saveCommodityCollect',
    {commodityId: 'id'},
    ({commodityId}, call) => collectGoods([commodityId], call),
  ),
  memberPost(
    '/search/mobile/shop/commodityCollect/saveBatchCommodityCollect',
    {commodityIdList: 'ids', type: 'id'},
    ({commodityIdList}, call) => collectGoods(commodityIdList, call),
  ),
  memberPost(
    '/search/mobile/shop/commodityCollectChannel/saveCommodityCollect',
    COLLECTED,
    ({commodityIdList, channelCommodityId}, call) =>
      collectGoods(commodityIdList ?? [channelCommodityId ?? 0], call),
  ),
  memberPost('/marketing/mobile/activity/goods/price/calculate', {list: 'list'}, ({list}) =>
    priceLines(list as PriceCalculateItem[]),
  ),
  memberPost('/order/mobile/create/check', {shopId: 'id', vendors: 'list'}, ({vendors}) =>
    checkVendors(vendors),
  ),
  get(
    '/marketing/mobile/coupon/list/by/shop',
    {shopId: 'id', memberId: 'id', roleId: 'id'},
    ({memberId}, call) =>
      coupons
        .filter(coupon => coupon.memberId === memberId)
        .map(coupon => ({
          ...receivedCoupon(coupon),
          couponId: coupon.id,
          completeReceive: couponState(coupon, call),
        })),
  ),
];
