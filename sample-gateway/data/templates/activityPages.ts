import {activityIds, kinds} from '../activities';
import {coupons} from '../coupons';
import {ENTERPRISE_MALL} from '../malls';
import {bestSold} from './parts';

const PLATFORM = 1;
const MERCHANT = 2;

type Page = {
  id: number;
  name: string;
  type: number;
  poster: string;
  color: string;
  sections: string[];
  departments: number[];
};

const pages: Page[] = [
  {
    id: 901,
    name: '办公焕新季',
    type: PLATFORM,
    poster: 'office',
    color: '#2E6BE0',
    sections: ['hot', 'specialOffer', 'combination', 'fullMoneySub', 'setMeal'],
    departments: [304, 302],
  },
  {
    id: 902,
    name: '安全生产月',
    type: MERCHANT,
    poster: 'safety',
    color: '#E1492F',
    sections: ['secKill', 'fullQuantitySub', 'giveProduct', 'buySwap'],
    departments: [309, 303],
  },
  {
    id: 903,
    name: '年中大促会场',
    type: PLATFORM,
    poster: 'outdoor',
    color: '#E80047',
    // A page with every kind of section.
    sections: ['hot', ...kinds.map(kind => kind.name)],
    departments: [306, 305, 301],
  },
  {
    id: 904,
    name: '居家焕新',
    type: PLATFORM,
    poster: 'home',
    color: '#C96B4B',
    sections: ['secKill', 'plummet', 'groupPurchase', 'giveCoupon', 'attempt'],
    departments: [305, 307],
  },
  {
    id: 905,
    name: '自营店庆',
    type: MERCHANT,
    poster: 'appliance',
    color: '#157FA6',
    sections: ['discount', 'fullQuantityDiscount', 'preSale', 'bargain'],
    departments: [301],
  },
];

const TITLES: Record<string, string> = {
  hot: '热卖爆款',
  specialOffer: '限时特价',
  plummet: '大牌直降',
  fullQuantitySub: '满3件减20元',
  discount: '折扣好货',
  fullQuantityDiscount: '满5件8折',
  fullMoneySub: '满300减40',
  fullMoneyDiscount: '满500打9折',
  giveProduct: '买就送',
  giveCoupon: '下单赠券',
  morePiece: '2件8折',
  combination: '任选组合',
  secKill: '限时秒杀',
  groupPurchase: '三人团',
  fullSwap: '满额换购',
  buySwap: '加价换购',
  preSale: '新品预售',
  attempt: '0元试用',
  setMeal: '超值套餐',
  bargain: '砍价免费拿',
};

const section = (name: string) => {
  const ids = name === 'hot' ? activityIds('plummet', 4) : activityIds(name, 6);
  // Goods of a combination come in groups, of which the buyer takes some.
  return {
    title: TITLES[name],
    visible: true,
    childrenData: name === 'combination' ? [{childrenData: ids}] : ids,
  };
};

function layOut({id, name, type, poster, color, sections, departments}: Page) {
  const groups = departments.map((department, index) => ({
    title: index ? '更多好物' : '会场推荐',
    childrenData: bestSold([department], 6).map(goodsId => ({
      id: goodsId,
      label: goodsId % 2 ? ['会场价'] : ['包邮'],
    })),
  }));
  const blocks: [string, object][] = [
    ['top', {imageUrl: `/pictures/head/${poster}.svg`}],
    ['coupon', {childrenData: coupons.slice(0, 4).map(({id, belongType}) => ({id, belongType}))}],
    ...sections.map((name): [string, object] => [name, section(name)]),
    ['suggestProduct', {childrenData: groups}],
  ];
  return {
    id,
    name,
    type,
    shopId: ENTERPRISE_MALL,
    adornContent: {
      themeStyle: {props: {color}},
      ...Object.fromEntries(blocks.map(([key, props], index) => [key, {sort: index + 1, props}])),
    },
  };
}

export const activityPages = pages.map(layOut);
