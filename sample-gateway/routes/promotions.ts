import {coupons, keptCoupons} from '../data/coupons';
import {allGoods, type Goods} from '../data/goods';
import {
  activityById,
  exchangeLadders,
  goodsUnder,
  type Promotion,
  promotionsOf,
  setMealsOf,
} from '../data/promotions';
import {findGoods} from '../data/search';
import {type Sku, skuById, skusOf} from '../data/skus';
import {post, Refusal} from '../route';
import {listPrice} from '../state/prices';
import {goodsRow} from './goods';

const DAY = 86_400_000;

const CITY = {provinceCode: 'id?', cityCode: 'id?'} as const;
const ACTIVITY = {shopId: 'id', activityId: 'number', belongType: 'number', skuId: 'id'} as const;

type ActivityFields = {activityId: number; belongType: number; skuId: number};
type CityFields = {provinceCode?: number; cityCode?: number};

/** The activity that is asked about, and the SKU that the buyer looks at. */
function asked({activityId, belongType, skuId}: ActivityFields): {sku: Sku; promotion: Promotion} {
  const sku = skuById(skuId);
  const promotion = activityById(activityId);
  if (!sku) throw new Refusal('商品不存在');
  if (!promotion || (promotion.belongType ?? 1) !== belongType) throw new Refusal('活动不存在或已结束');
  return {sku, promotion};
}

const today = () => new Date().setHours(0, 0, 0, 0);
const described = ({label, tag}: Promotion) => ({
  activityName: `${tag}活动`,
  activityDescription: label,
  startTime: today() - 3 * DAY,
  endTime: today() + 12 * DAY - 1000,
});

/** Goods as the pages of activities and coupons list them. Several at once may cost less than one alone. */
function promoted(entry: Goods, price = listPrice(entry), originalPrice = entry.price) {
  const {id, name, ...row} = goodsRow(entry);
  return {...row, productId: id, productName: name, skuId: skusOf(entry)[0].id, price, originalPrice};
}

function goodsOfActivity({productName, ...fields}: ActivityFields & CityFields & {productName?: string}) {
  const {promotion} = asked(fields);
  const {provinceCode, cityCode} = fields;
  const found = findGoods(goodsUnder(promotion.name), {name: productName, provinceCode, cityCode});
  return {...described(promotion), commodityList: found.map(entry => promoted(entry))};
}

function goodsToExchange(fields: ActivityFields) {
  const {sku, promotion} = asked(fields);
  const takesPart = promotionsOf(sku.goods.id).some(({activityId}) => activityId === fields.activityId);
  if (!takesPart) throw new Refusal('该商品未参加换购活动');
  const offered = exchangeLadders(sku.goods.id, promotion.name).flatMap(({list}) => list);
  return {
    ...described(promotion),
    mainGoods: {...promoted(sku.goods), skuId: sku.id},
    commodityList: offered.flatMap(({skuId, price, swapPrice}) => {
      const other = skuById(skuId)?.goods;
      return other ? {...promoted(other, swapPrice, price), skuId} : [];
    }),
  };
}

const optionsOf = (sku?: Sku) => (sku?.attributes ?? []).map(({value}) => value).join(' ');

/** The set meals of the goods, led by the SKU that the buyer looks at. */
function mealsWith(fields: ActivityFields) {
  const {sku, promotion} = asked(fields);
  const {id, name, mainPic, price} = sku.goods;
  if (promotion.name !== 'setMeal') return [];
  return setMealsOf(id).map(({groupNo, groupPrice, goodsSubsidiaryGroupDetailsList: others}) => {
    const full = others.reduce((sum, other) => sum + other.price * other.num, price);
    const lead = {productId: id, productName: name, productImgUrl: mainPic, skuId: sku.id, num: 1};
    const goodsList = [
      {...lead, type: optionsOf(sku)},
      ...others.map(({productId, productName, productImgUrl, num}) => {
        const skuId = productId * 100 + 1;
        return {productId, productName, productImgUrl, skuId, num, type: optionsOf(skuById(skuId))};
      }),
    ];
    return {
      groupNo,
      goodsList,
      totalNum: goodsList.reduce((sum, {num}) => sum + num, 0),
      totalAmount: groupPrice,
      discountAmount: Math.round((full - groupPrice) * 100) / 100,
    };
  });
}

type CouponFields = CityFields & {couponId: number; belongType: number; productName?: string};

function goodsForCoupon({couponId, belongType, productName, ...city}: CouponFields) {
  const coupon = [...coupons, ...keptCoupons].find(({id}) => id === couponId);
  if (coupon?.belongType !== belongType) throw new Refusal('优惠券不存在或已失效');
  const {productIds, categoryIds, brandIds} = coupon.limits ?? {};
  const ofVendor = allGoods.filter(
    ({memberId, priceType}) => priceType === 1 && (!coupon.memberId || coupon.memberId === memberId),
  );
  const found = findGoods(ofVendor, {
    ...city,
    name: productName,
    idInList: productIds,
    categoryIdList: categoryIds,
    brandIdList: brandIds,
  });
  return found.slice(0, 60).map(entry => promoted(entry));
}

export const promotionRoutes = [
  post(
    '/marketing/mobile/activity/goods/relation/tag',
    {...ACTIVITY, ...CITY, productName: 'text?'},
    goodsOfActivity,
  ),
  post('/marketing/mobile/activity/goods/relation/goods/list', {...ACTIVITY, ...CITY}, goodsToExchange),
  post('/marketing/mobile/activity/goods/setmeal/img/list', ACTIVITY, mealsWith),
  post('/marketing/mobile/activity/goods/setmeal/list', ACTIVITY, mealsWith),
  post(
    '/marketing/mobile/coupon/goods/list',
    {shopId: 'id', couponId: 'number', belongType: 'number', productName: 'text?', ...CITY},
    goodsForCoupon,
  ),
];
