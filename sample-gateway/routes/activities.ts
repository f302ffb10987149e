import {activityGoods} from '../data/activities';
import {type Coupon, coupons, receivedCoupon} from '../data/coupons';
import {goodsByIds, skuIdOf} from '../data/goods';
import {activityById} from '../data/promotions';
import {type Call, get, memberPost, post, Refusal} from '../route';
import {heldCoupons} from '../state/coupons';
import {ordersOf} from '../state/orders';
import {listPrice} from '../state/prices';
import {goodsRow} from './goods';

/** Whether a coupon can be taken: 0 who asks isn't logged in, 1 not by this member, 2 yes, 3 it has been. */
const NOT_FOR_HIM = 1;
const TAKEN = 3;

const COUPON = {shopId: 'id', belongType: 'number', couponId: 'number'} as const;
const IDS = {ids: 'ids'} as const;

export const activityRoutes = [
  get('/marketing/mobile/activity/activityCardAdorn', IDS, ({ids}) => goodsOnOffer(ids)),
  get('/marketing/mobile/activity/storeActivityCardAdorn', IDS, ({ids}) => goodsOnOffer(ids)),
  get('/marketing/adorn/activityGoodsAdorn', {...IDS, provinceCode: 'id?', cityCode: 'id?'}, ({ids}) =>
    goodsOnOffer(ids),
  ),
  post('/marketing/mobile/activity/platformActivityPageAdorn', {}, (_, call) => pageGoods(call)),
  post('/marketing/mobile/activity/merchantActivityPageAdorn', {area: 'any'}, (_, call) => pageGoods(call)),

  memberPost(
    '/marketing/mobile/coupon/auto/receive',
    {shopId: 'id', couponList: 'list'},
    ({couponList}, call) => {
      const held = heldCoupons(call);
      const fresh = coupons.filter(
        ({id}) => couponList.some(({couponId}) => couponId === id) && !held.has(id),
      );
      for (const {id} of fresh) held.add(id);
      return fresh.map(receivedCoupon);
    },
  ),
  memberPost('/marketing/mobile/coupon/receive', COUPON, ({couponId, belongType}, call) => {
    const coupon = coupons.find(coupon => coupon.id === couponId && coupon.belongType === belongType);
    if (!coupon) throw new Refusal('优惠券不存在或已领完');
    if (couponState(coupon, call) === NOT_FOR_HIM) throw new Refusal('仅限新会员领取');
    heldCoupons(call).add(couponId);
    return {canReceive: TAKEN};
  }),
];

/**
 * Goods under activities. Where one piece is enough, it costs what an order asks for; other prices hold for several, in
 * a group, or next to other goods, and are never higher than that.
 */
const goodsOnOffer = (ids: number[]) =>
  activityGoods(ids).map(row => {
    const isForOne = Boolean(activityById(row.activityList[0].id)?.rate);
    if (!isForOne && row.activityPrice === undefined) return row;
    const price = listPrice(goodsByIds([row.productId])[0]);
    const offered = isForOne ? price : Math.min(price, row.activityPrice!);
    return {...row, activityPrice: offered < row.price ? offered : undefined};
  });

/** The rows of an activity page: for each section that the app names, what the section's template lists. */
function pageGoods(call: Call) {
  if (!call.shopId) throw new Refusal('请求头 shopId 应为活动所属商城');
  const {area, ...sections} = call.given;
  return Object.fromEntries(
    Object.entries(sections).map(([name, entries]) => {
      if (!Array.isArray(entries)) throw new Refusal(`参数 ${name} 应为列表`);
      if (name === 'coupon') return [name, entries.flatMap(({id}) => couponRow(id, call))];
      return [name, name.startsWith('suggestProduct') ? suggested(entries) : goodsOnOffer(entries)];
    }),
  );
}

function couponRow(id: number, call: Call) {
  const coupon = coupons.find(coupon => coupon.id === id);
  if (!coupon) return [];
  return {...receivedCoupon(coupon), canReceive: couponState(coupon, call)};
}

export function couponState({id, isForNewMembers}: Coupon, call: Call) {
  if (!call.member) return 0;
  if (heldCoupons(call).has(id)) return TAKEN;
  return isForNewMembers && ordersOf(call).length ? NOT_FOR_HIM : 2;
}

const suggested = (ids: number[]) =>
  goodsByIds(ids)
    .map(goodsRow)
    .map(({id, name, mainPic, price, unitName, tagList}) => ({
      id,
      productId: id,
      productName: name,
      productImgUrl: mainPic,
      skuId: skuIdOf(id),
      price,
      unit: unitName,
      label: tagList.slice(0, 1),
    }));
