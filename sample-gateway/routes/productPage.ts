import {activityGoods, activityIds} from '../data/activities';
import {coupons, receivedCoupon} from '../data/coupons';
import {commentsOn, purchasesOf} from '../data/feedback';
import {allGoods, type Goods, goods} from '../data/goods';
import {pointsGoods} from '../data/points';
import {activityTag, promotionsOf} from '../data/promotions';
import {commodityRecord, hasMemberPrice, isOnShelf, MEMBER_FACTOR, skuById} from '../data/skus';
import {type Call, get, memberGet, memberPost, page, post, Refusal} from '../route';
import {collect, collectedGoods, uncollect} from '../state/collection';
import {commentsAbout} from '../state/comments';
import {GROUP_SIZE, groupRecord, isSoldInGroups, openGroups} from '../state/groups';
import {priceOfOne} from '../state/prices';
import {heldLines} from '../state/purchaseList';
import {noteVisit} from '../state/visits';
import {couponState} from './activities';

const DAY = 86_400_000;
const GROUP_PURCHASE = 9;
const FLASH_SALE = 'secKill';

const findGoods = (id: number): Goods | undefined =>
  [...allGoods, ...pointsGoods].find(entry => entry.id === id);

function allComments(goodsId: number, call: Call) {
  const entry = findGoods(goodsId);
  return entry ? [...commentsAbout(goodsId, call), ...commentsOn(entry)] : [];
}

function commentsPage(
  {productId, starLevel, ...paging}: Record<'productId' | 'starLevel' | 'current' | 'pageSize', number>,
  call: Call,
) {
  return page(
    allComments(productId, call).filter(
      ({star}) => !starLevel || starLevel === (star > 3 ? 3 : star === 3 ? 2 : 1),
    ),
    paging,
  );
}

function commentCounts({productId}: {productId: number}, call: Call) {
  const stars = allComments(productId, call).map(({star}) => star);
  return {
    avgStar: stars.length ? stars.reduce((sum, star) => sum + star, 0) / stars.length : 0,
    rows: [5, 4, 3, 2, 1].map(star => ({star, sum: stars.filter(other => other === star).length})),
  };
}

/** All that the page of one goods shows of it. */
function detailOf(entry: Goods | undefined) {
  if (!entry) throw new Refusal('商品不存在或已下架');
  const picture = (variant: number) => entry.mainPic.replace('.svg', `-${variant}.svg`);
  const isWeighed = entry.unitName === '袋' || entry.unitName === '盒';
  const record = commodityRecord(entry);
  return {
    ...record,
    logistics: {...record.logistics, sendAddress: entry.memberId},
    sellingPoint: entry.tagList,
    sendCycle: entry.id % 3,
    channelSold: Math.round(entry.sold / 4),
    subUnitName: isWeighed ? '100克' : undefined,
    unitPricePicList: record.unitPricePicList.map(sku => ({
      ...sku,
      commodityUnitPriceAndPicId: sku.id,
      priceRate: isWeighed ? 20 : undefined,
    })),
    commodityRemark: {
      video: [],
      imageList: [3, 1, 2].map(imageType => ({imageType, url: picture(imageType + 2)})),
    },
  };
}

function opened(goods: Goods | undefined, call: Call) {
  const detail = detailOf(goods);
  noteVisit(detail.id, call);
  return detail;
}
const bySku = ({commoditySkuId}: {commoditySkuId: number}, call: Call) =>
  opened(skuById(commoditySkuId)?.goods, call);
const byId = ({commodityId}: {commodityId: number}, call: Call) => opened(findGoods(commodityId), call);

type TagQuery = {productId: number; skuId?: number; memberId: number; filterGroup?: boolean};

/** The window in which goods on flash sale are cheap, each day anew. */
function flashSaleOf(goodsId: number) {
  const rows = activityGoods(activityIds(FLASH_SALE, 9)) as {
    productId: number;
    secKillStartTime: number;
    secKillEndTime: number;
  }[];
  const row = rows.find(({productId}) => productId === goodsId);
  return {seckillStartTime: row?.secKillStartTime, seckillEndTime: row?.secKillEndTime};
}

const groupTag = {
  activityId: 812,
  activityType: GROUP_PURCHASE,
  belongType: 1,
  preferentialTag: '拼团',
  preferentialTagDesc: `${GROUP_SIZE}人团`,
  canUseCoupon: 0,
};

/** The activities and coupons of goods, and what one piece costs under them. */
function tagsOf({productId, skuId, memberId, filterGroup}: TagQuery, call: Call) {
  const sku = skuById(skuId ?? 0);
  if (!sku || sku.goods.id !== productId) throw new Refusal('商品不存在');
  const inGroup = filterGroup === false && isSoldInGroups(productId);
  const {handPrice = 0, groupHandPrice = 0, basePrice = 0} = priceOfOne(sku, inGroup);
  const promotions = promotionsOf(productId);
  const tags = promotions.map(promotion => activityTag(productId, promotion));
  const now = Date.now();
  const groupRows = inGroup ? [{...groupTag, startTime: now - DAY, endTime: now + 9 * DAY}] : [];
  const isOnFlashSale = promotions.some(({name}) => name === FLASH_SALE);
  const isCheaper = handPrice > 0 && handPrice < basePrice;
  return {
    promotionPrice: isCheaper ? handPrice : 0,
    preferentialPrice: groupHandPrice || (isOnFlashSale ? handPrice : 0),
    tagDetailList: [...groupRows, ...tags],
    couponList: coupons
      .filter(coupon => (coupon.memberId ?? memberId) === memberId)
      .filter(({limits}) => !limits || limits.productIds?.includes(productId))
      .map(({id, ...coupon}) => ({
        ...receivedCoupon({id, ...coupon}),
        couponId: id,
        completeReceive: couponState({id, ...coupon}, call),
      })),
    canUseCoupon: isOnFlashSale ? 0 : 1,
    ...(isOnFlashSale && flashSaleOf(productId)),
  };
}

/** Goods under an activity may be limited; what stands in the purchase list counts as well when more is added. */
function checkQuantity(
  {
    operateType,
    productId,
    skuId,
    quantity,
  }: Record<'operateType' | 'productId' | 'skuId' | 'quantity', number>,
  call: Call,
) {
  const sku = skuById(skuId);
  if (!sku || !isOnShelf(sku.goods)) throw new Refusal('商品已下架');
  const limit = Math.min(...promotionsOf(productId).flatMap(({restrictNum}) => restrictNum ?? []));
  const isAdded = operateType === 1 && call.member;
  const lines = isAdded ? heldLines({...call, member: call.member!, token: call.token ?? ''}) : [];
  const held = lines.filter(line => line.skuId === skuId).reduce((sum, {count}) => sum + count, 0);
  if (held + quantity > limit) throw new Refusal(`每人限购${limit}件`);
}

/** A price for each day, the last one today's. Some goods are so new that they have none. */
function priceRecord({commoditySkuId, days}: {commoditySkuId: number; days: number}) {
  const sku = skuById(commoditySkuId);
  if (!sku) throw new Refusal('商品不存在');
  const {id} = sku.goods;
  const price = Math.min(...Object.values(sku.unitPrice));
  const count = id % 5 === 4 ? 0 : days;
  const today = new Date().setHours(0, 0, 0, 0);
  const commodityPriceRecordList = Array.from({length: count}, (_, index) => {
    const ago = count - 1 - index;
    const change = ago ? 1 + (((id + Math.floor(ago / 4)) * 7) % 9) / 40 : 1;
    return {dateTimeStamp: today - ago * DAY, price: Math.round(price * change * 10) / 10};
  });
  return {minPrice: price, commodityPriceRecordList};
}

function collectOne(id: number, call: Call, isWanted: boolean) {
  if (!findGoods(id)) throw new Refusal('商品不存在');
  if (isWanted) collect([id], call);
  else uncollect(id, call);
}

const PAGING = {current: 'id', pageSize: 'id'} as const;
const DETAIL = {commodityId: 'id'} as const;
const SKU = {commoditySkuId: 'id'} as const;
const CHANNEL = {channelMemberId: 'id'} as const;
const COLLECT = {commodityId: 'id', type: 'id'} as const;
const COLLECT_OF_CHANNEL = {channelCommodityId: 'id', type: 'id', channelMemberId: 'id'} as const;
const CHECKED = {
  operateType: 'number',
  shopId: 'id',
  productId: 'number',
  skuId: 'number',
  commodityType: 'number',
  quantity: 'number',
  upperMemberId: 'number',
  upperRoleId: 'number',
} as const;

export const productPageRoutes = [
  get('/search/mobile/shop/store/getCommodityDetail', DETAIL, byId),
  get('/search/mobile/shop/store/getCommodityDetailBySkuId', SKU, bySku),
  get('/search/mobile/shop/channel/getCommodityDetail', {...DETAIL, ...CHANNEL}, byId),
  get('/search/mobile/shop/channel/getCommodityDetailBySkuId', {...SKU, ...CHANNEL}, bySku),

  memberGet(
    '/member/manage/upper/credit/param/get',
    {parentMemberId: 'id', parentMemberRoleId: 'id'},
    ({parentMemberId}) => {
      const ofVendor = goods.find(({memberId}) => memberId === parentMemberId);
      return {parameter: ofVendor && hasMemberPrice(ofVendor) ? MEMBER_FACTOR : 1};
    },
  ),
  memberPost(
    '/marketing/mobile/activity/goods/detail/tag',
    {
      shopId: 'id',
      productId: 'number',
      memberId: 'number',
      roleId: 'number',
      skuId: 'id?',
      filterGroup: 'flag?',
    },
    tagsOf,
  ),
  memberPost('/marketing/mobile/activity/goods/check/quantity', CHECKED, checkQuantity),

  memberGet('/search/shop/commodityCollect/getCommodityCollect', DETAIL, ({commodityId}, call) => ({
    isCollect: collectedGoods(call).includes(commodityId),
  })),
  memberPost('/search/shop/commodityCollect/saveCommodityCollect', COLLECT, ({commodityId}, call) =>
    collectOne(commodityId, call, true),
  ),
  memberPost('/search/shop/commodityCollect/deleteCommodityCollect', COLLECT, ({commodityId}, call) =>
    collectOne(commodityId, call, false),
  ),
  memberPost(
    '/search/mobile/shop/commodityCollectChannel/deleteCommodityCollect',
    COLLECT_OF_CHANNEL,
    ({channelCommodityId}, call) => collectOne(channelCommodityId, call, false),
  ),

  get('/product/mobile/priceCurveSet/getIsShowPriceCurve', DETAIL, ({commodityId}) => commodityId % 4 !== 0),
  get('/product/mobile/commodity/getPriceRecord', {...SKU, days: 'id'}, priceRecord),

  get(
    '/member/mobile/comment/mall/trade/history/page',
    {shopType: 'id?', productId: 'id', starLevel: 'id', ...PAGING},
    commentsPage,
  ),
  get('/member/mobile/comment/mall/trade/summary', {shopType: 'id?', productId: 'id'}, commentCounts),
  get(
    '/order/mobile/common/product/history/page',
    {shopId: 'id?', productId: 'id', ...PAGING},
    ({productId, ...paging}) => {
      const entry = findGoods(productId);
      return page(entry ? purchasesOf(entry) : [], paging);
    },
  ),

  post(
    '/marketing/mobile/activity/order/group/purchase/list',
    {productId: 'number', current: 'id', pageSize: 'id'},
    ({productId, ...paging}, call) => page(openGroups(productId, call), paging),
  ),
  post('/marketing/mobile/activity/order/group/purchase/detail', {id: 'number'}, ({id}, call) => {
    const group = groupRecord(id, call);
    if (!group) throw new Refusal('该团不存在');
    return group;
  }),
];
