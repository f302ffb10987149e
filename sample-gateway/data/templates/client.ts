import {kinds} from '../activities';
import {CLIENT_MALL, OUTLET_MALL} from '../malls';
import {banner, bestSold, departmentShortcuts, handPicked, marketing, shortcut, tab} from './parts';

const BANNER = {goods: 1, activity: 2, pointsGoods: 3, shop: 4};
/** The fixed pages are 1 shop finder, 2 popular shops, 4 points mall. */
const SHORTCUT = {mall: 1, activity: 2, category: 3, shop: 4, page: 5, web: 6};
const HAND_PICKED = 3;

const bottom = {
  details: [
    tab(1, '首页', 'home'),
    tab(2, '分类', 'category'),
    tab(3, '购物车', 'cart'),
    tab(5, '消息', 'message'),
    tab(4, '我的', 'person'),
  ],
};

/** A customer mall's page is its marketing list, from top to bottom. */
export const clientTemplate = {
  templateId: 502,
  shopId: CLIENT_MALL,
  adornContent: {
    marketing: [
      {
        marketingName: 'advert',
        details: [
          banner('home', {type: BANNER.activity, id: 904}),
          banner('digital', {type: BANNER.goods, id: 1036}),
          banner('baby', {type: BANNER.shop, id: 2027}),
          banner('points', {type: BANNER.pointsGoods, id: 5002}),
        ],
      },
      {
        marketingName: 'category',
        status: true,
        details: [
          ...departmentShortcuts(SHORTCUT.category, [301, 302, 305, 306, 307, 308, 310]),
          shortcut('每日秒杀', 'fire-1', {type: SHORTCUT.activity, id: 904}),
          shortcut('积分好礼', 'coin-3', {type: SHORTCUT.page, id: 4}),
          shortcut('特卖会场', 'swap-4', {type: SHORTCUT.mall, id: OUTLET_MALL}),
          shortcut('找店铺', 'store-2', {type: SHORTCUT.page, id: 1}),
          shortcut('人气好店', 'crown-5', {type: SHORTCUT.page, id: 2}),
          shortcut('云岭茶业', 'star-0', {type: SHORTCUT.shop, id: 2019}),
          shortcut('新人指南', 'gift-1', {type: SHORTCUT.web, url: '/pictures/screen/guide2.svg'}),
        ],
      },
      marketing('secKill', '每天上新，低至五折'),
      marketing('specialOffer'),
      marketing('groupPurchase', '三人成团，立省三成五'),
      marketing('setMeal'),
      marketing('plummet', '大牌直降两成'),
      marketing('giveCoupon', '满200元送30元券'),
      {
        marketingName: 'suggestProduct',
        details: [
          {title: '为你推荐', explain: '大家都在买', type: 1, num: 20},
          {title: '新品', explain: '刚刚上架', type: 2, num: 12},
          {
            title: '店长精选',
            explain: '用过才推荐',
            type: HAND_PICKED,
            customize: handPicked(bestSold([305, 306, 307], 12), ['店长推荐'], ['回购王', '包邮'], []),
          },
        ],
      },
    ],
    coupon: {
      status: true,
      details: {
        title: '送您三张优惠券',
        id: [
          {id: 701, belongType: 1},
          {id: 704, belongType: 1},
          {id: 705, belongType: 2},
        ],
      },
    },
    bottom,
  },
};

/** A sale with one card for every kind of marketing activity. */
export const outletTemplate = {
  templateId: 506,
  shopId: OUTLET_MALL,
  adornContent: {
    marketing: [
      {marketingName: 'advert', details: [banner('outdoor', {type: BANNER.activity, id: 903})]},
      {
        marketingName: 'category',
        status: true,
        details: [
          ...departmentShortcuts(SHORTCUT.category, [301, 303, 306]),
          shortcut('返回优选', 'swap-0', {type: SHORTCUT.mall, id: CLIENT_MALL}),
        ],
      },
      ...kinds.map(kind => marketing(kind.name)),
      {marketingName: 'suggestProduct', details: [{title: '全场热卖', explain: '', type: 1, num: 30}]},
    ],
    coupon: {status: true, details: {title: '特卖红包', id: [{id: 707, belongType: 1}]}},
    bottom,
  },
};
