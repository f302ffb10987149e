import {ownActivityIds} from '../activities';
import {coupons} from '../coupons';
import {type Goods, goods} from '../goods';
import {goodsUnder} from '../promotions';
import {categoryNames} from '../search';
import type {Shop} from '../shops';
import {skusOf} from '../skus';
import {banner, shortcut, tab} from './parts';

const BANNER = {goods: 1, activity: 2, pointsGoods: 3, nothing: 4};
const SHORTCUT = {category: 1, activity: 2, page: 3, web: 4};
const BEST_SELLING = 1;
const NEWEST = 2;
const HAND_PICKED = 3;

/** The poster that fits what a shop sells, by the department of its goods. */
const POSTERS = [
  'appliance',
  'digital',
  'tools',
  'office',
  'home',
  'outdoor',
  'snack',
  'clean',
  'safety',
  'baby',
];

/** What the shop sells under an activity; nothing where that is nothing. */
function promotion(marketingName: string, own: Goods[], title: string, explain: string) {
  const isLeft = (entry: Goods) => own.includes(entry) && skusOf(entry)[0].stockCount > 0;
  const ids = goodsUnder(marketingName).flatMap(entry => (isLeft(entry) ? entry.id : []));
  const details = {id: ownActivityIds(marketingName, ids), title, explain, icon: ''};
  return ids.length ? [{marketingName, details}] : [];
}

/** The home of a shop. Each third shop has kept to the app's own shortcuts, each seventh has set up no tabs. */
export function shopTemplate(shop: Shop) {
  const own = goods.filter(({storeId}) => storeId === shop.id).sort((one, other) => other.sold - one.sold);
  const [best] = own;
  const ownCoupons = coupons.filter(({memberId}) => memberId === shop.memberId);
  const department = best?.categoryIds[0] ?? 301;
  const poster = POSTERS[department - 301] ?? 'office';
  const categoryIds = [...new Set(own.map(entry => entry.categoryIds[2]))];
  return {
    header: {details: {backdrop: `/pictures/head/${poster}.svg`}},
    advert: {
      status: true,
      details: [
        banner(poster, {type: BANNER.goods, id: best?.id}),
        banner('points', {type: BANNER.pointsGoods, id: 5001}),
        banner('start', {type: BANNER.nothing}),
      ],
    },
    navList:
      shop.id % 3 === 0
        ? {status: true}
        : {
            status: true,
            details: [
              ...categoryIds.slice(0, 5).map(id => ({
                type: SHORTCUT.category,
                id,
                name: categoryNames.get(id) ?? '',
                icon: `/pictures/category/${id}.svg`,
                url: '',
              })),
              shortcut('限时活动', 'fire-1', {type: SHORTCUT.activity, id: 905}),
              shortcut('积分兑换', 'coin-3', {type: SHORTCUT.page, id: 1}),
              shortcut('公司介绍', 'store-2', {type: SHORTCUT.page, id: 2}),
              shortcut('成为会员', 'crown-5', {type: SHORTCUT.page, id: 3}),
              shortcut('服务承诺', 'service-0', {type: SHORTCUT.web, url: '/pictures/screen/guide3.svg'}),
            ],
          },
    marketing: [
      ...promotion('secKill', own, '限时秒杀', '每天上新，抢完即止'),
      ...promotion('specialOffer', own, '限时特价', '低至七折'),
      ...promotion('plummet', own, '大牌直降', '直降两成'),
      ...promotion('discount', own, '店铺折扣', '低至七五折'),
      ...promotion('fullQuantitySub', own, '满件立减', '多买多省'),
    ],
    commodity: {
      details: [
        {title: '店长推荐', manageWay: HAND_PICKED, idList: own.slice(0, 4).map(({id}) => id)},
        {title: '热销商品', manageWay: BEST_SELLING, num: 6},
        {title: '新品上架', manageWay: NEWEST, num: 6, categoryId: categoryIds[0]},
      ],
    },
    coupon: {
      status: ownCoupons.length > 0,
      details: {title: '进店有礼', id: ownCoupons.map(({id, belongType}) => ({id, belongType}))},
    },
    bottom:
      shop.id % 7 === 0
        ? undefined
        : {
            details: [
              tab(1, '首页', 'home'),
              tab(2, '全部商品', 'cart'),
              tab(3, '分类', 'category'),
              tab(5, '会员', 'person'),
              tab(6, '公司', 'store'),
            ],
          },
  };
}
