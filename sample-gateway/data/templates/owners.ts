import {channelOwners, merchantOwners, type Owner, ownerRecord} from '../owners';
import {shops} from '../shops';
import {banner, bestSold, departmentShortcuts, handPicked, marketing, shortcut, tab} from './parts';

const HAND_PICKED = 3;

/** The home of one merchant of the self-operated mall. A sale of its own has another banner in front. */
export function merchantTemplate(owner: Owner, isSale: boolean) {
  const [first, second] = owner === merchantOwners[0] ? ['appliance', 'digital'] : ['home', 'outdoor'];
  const own = merchantOwners.indexOf(owner) * 10;
  return {
    ...ownerRecord(owner),
    templateId: owner.memberId,
    adornContent: {
      advert: {
        status: true,
        details: [
          ...(isSale ? [banner('points', {type: 3, id: 5003})] : []),
          banner(first, {type: 2, id: 905}),
          banner(second, {type: 1, id: bestSold(owner.departments, 1)[0]}),
          banner('channel', {type: 5, id: 606}),
        ],
      },
      navList: {
        status: true,
        details: [
          ...departmentShortcuts(1, owner.departments),
          shortcut('店庆活动', 'fire-1', {type: 2, id: 905}),
          shortcut('积分商城', 'coin-3', {type: 3, id: 1}),
          shortcut('公司介绍', 'store-2', {type: 3, id: 2}),
          shortcut('企业资讯', 'news-4', {type: 3, id: 4}),
          shortcut('服务承诺', 'service-5', {type: 4, url: '/pictures/screen/guide3.svg'}),
          isSale
            ? shortcut('返回主店', 'swap-0', {type: 5, id: 9010 + own})
            : shortcut('内购会', 'swap-0', {type: 5, id: 9011 + own}),
        ],
      },
      marketing: [
        marketing('discount', '全场低至七五折'),
        marketing('fullMoneySub', '满300减40'),
        marketing('setMeal'),
        marketing('giveProduct', '买两件送一件'),
        marketing('preSale', '新品预订，定金翻倍'),
      ],
      brand: {
        status: true,
        details: {
          title: '精选品牌',
          explain: '享专属优惠',
          ids: shops.slice(own, own + 6).map(shop => shop.brandId),
        },
      },
      suggestProduct: {
        details: [
          {title: '店长推荐', explain: '热卖榜', type: 1, num: 16},
          {title: '上新', explain: '本周新品', type: 2, num: 12},
          {
            title: '回头客',
            explain: '买了又买',
            type: HAND_PICKED,
            customize: handPicked(bestSold(owner.departments, 8), ['复购率高'], ['包邮', '可开专票']),
          },
        ],
      },
      coupon: {status: true, details: {title: '自营店见面礼', id: [{id: 703, belongType: 2}]}},
    },
  };
}

export function channelTemplate(owner: Owner) {
  const index = channelOwners.indexOf(owner);
  return {
    ...ownerRecord(owner),
    templateId: owner.memberId,
    adornContent: {
      advert: {
        status: true,
        details: [
          banner('channel', {type: 1, id: bestSold(owner.departments, 1)[0]}),
          banner('points', {type: 2, id: 5004}),
        ],
      },
      // A channel that has set up no shortcuts gets the app's own.
      navList: index
        ? {status: true}
        : {
            status: true,
            details: [
              shortcut('分类频道', 'category-0', {type: 1, id: owner.memberId}),
              shortcut('渠道活动', 'fire-1', {type: 2, id: 903}),
              shortcut('积分商城', 'coin-3', {type: 3, id: 1}),
              shortcut('公司介绍', 'store-2', {type: 3, id: 2}),
              shortcut('成为会员', 'crown-5', {type: 3, id: 3}),
              shortcut('渠道资讯', 'news-4', {type: 3, id: 4}),
              shortcut('最近成交', 'star-0', {type: 3, id: 5}),
              shortcut('服务承诺', 'service-2', {type: 4, url: '/pictures/screen/guide3.svg'}),
            ],
          },
      marketing: [
        marketing('fullQuantityDiscount', '满五件八折'),
        marketing('morePiece', '任选两件，八折起'),
        marketing('combination', '任选三件，仅需69元'),
        marketing('bargain'),
      ],
      suggestProduct: {
        details: [
          {title: '渠道热供', explain: '现货速发', type: 1, num: 20},
          {
            title: '代理精选',
            explain: '利润款',
            type: HAND_PICKED,
            customize: handPicked(bestSold(owner.departments, 10), ['一件代发'], ['现货']),
          },
        ],
      },
      coupon: {status: true, details: {title: '补货红包', id: [{id: 706, belongType: 2}]}},
      bottom: {
        details: [
          tab(1, '首页', 'home'),
          tab(2, '分类', 'category'),
          tab(6, '进货单', 'cart'),
          tab(5, '消息', 'message'),
          tab(7, '我的', 'person'),
        ],
      },
    },
  };
}
