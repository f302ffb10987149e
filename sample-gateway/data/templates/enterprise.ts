import {categories} from '../goods';
import {ENTERPRISE_MALL, INDUSTRY_MALL} from '../malls';
import {shops} from '../shops';
import {banner, bestSold, departmentShortcuts, picksOf, shortcut, tab} from './parts';

/** What a banner opens. */
const BANNER = {goods: 1, activity: 2, pointsGoods: 3, shop: 4, news: 5, web: 6};
/** What a shortcut opens. The fixed pages are 1 shop finder, 2 popular shops, 3 news, 4 points mall. */
const SHORTCUT = {mall: 1, activity: 2, category: 3, shop: 4, page: 5, web: 6};
const SHOWCASE = {goods: 1, activity: 2, shops: 4, brands: 6};
const RECOMMENDED = {goods: 1, shops: 2, brands: 3, news: 4};
const HAND_PICKED = 3;

const top = (style: number, placeholder: string) => ({
  style,
  status: true,
  details: [
    {type: 2, name: '进货单', content: '', status: true},
    {type: 3, name: '客服', content: '', status: true},
    {type: 4, name: '搜索框', content: placeholder, status: true},
  ],
});

const bottom = {
  details: [
    tab(1, '首页', 'home'),
    tab(2, '分类', 'category'),
    tab(3, '进货单', 'cart'),
    tab(4, '消息', 'message'),
    tab(5, '我的', 'person'),
  ],
};

const recommendedShops = (ids: number[]) => ids.map(id => ({shopId: id, productIds: picksOf(id)}));

const brandGroups = categories.slice(0, 6).map(({id, name, imageUrl}, index) => ({
  id,
  name,
  imageUrl,
  brandIds: shops.slice(index * 3, index * 3 + 3).map(shop => shop.brandId),
}));

export const enterpriseTemplate = {
  templateId: 501,
  shopId: ENTERPRISE_MALL,
  adornContent: {
    top: top(0, '搜索商品、品牌或店铺'),
    advert: {
      status: true,
      details: [
        banner('office', {type: BANNER.activity, id: 901}),
        banner('tools', {type: BANNER.goods, id: 1056}),
        banner('safety', {type: BANNER.activity, id: 902}),
        banner('tea', {type: BANNER.shop, id: 2019}),
        banner('points', {type: BANNER.pointsGoods, id: 5001}),
        banner('channel', {type: BANNER.news, id: 606}),
        banner('clean', {type: BANNER.web, url: '/pictures/head/clean.svg'}),
      ],
    },
    navList: {
      status: true,
      details: [
        ...departmentShortcuts(SHORTCUT.category, [301, 302, 303, 304, 309]),
        shortcut('促销专场', 'fire-1', {type: SHORTCUT.activity, id: 901}),
        shortcut('找店铺', 'store-2', {type: SHORTCUT.page, id: 1}),
        shortcut('人气好店', 'crown-3', {type: SHORTCUT.page, id: 2}),
        shortcut('采购资讯', 'news-4', {type: SHORTCUT.page, id: 3}),
        shortcut('积分商城', 'coin-5', {type: SHORTCUT.page, id: 4}),
        shortcut('工业品商城', 'swap-0', {type: SHORTCUT.mall, id: INDUSTRY_MALL}),
        shortcut('海岚旗舰店', 'star-2', {type: SHORTCUT.shop, id: 2001}),
        ...departmentShortcuts(SHORTCUT.category, [310]),
        shortcut('服务承诺', 'service-1', {type: SHORTCUT.web, url: '/pictures/screen/guide3.svg'}),
      ],
    },
    showCase: {
      status: true,
      details: [
        {
          type: SHOWCASE.goods,
          id: bestSold([307], 12),
          name: '办公室零食铺',
          banner: '/pictures/tile/snack.svg',
          inner: '/pictures/head/snack.svg',
        },
        {
          type: SHOWCASE.activity,
          id: 902,
          name: '安全生产月',
          banner: '/pictures/tile/safety.svg',
          inner: '/pictures/head/safety.svg',
        },
        {
          type: SHOWCASE.shops,
          id: [2007, 2008, 2009].map(shopId => ({shopId, goodsId: picksOf(shopId)})),
          name: '工具好店',
          banner: '/pictures/tile/tools.svg',
          inner: '/pictures/head/tools.svg',
        },
        {
          type: SHOWCASE.brands,
          id: [301, 302, 305],
          name: '品牌精选',
          banner: '/pictures/tile/digital.svg',
          inner: '/pictures/head/digital.svg',
        },
      ],
    },
    recommendShops: {
      status: true,
      details: [2001, 2012, 2024].map(id => ({id, productIds: picksOf(id)})),
    },
    qualityRecommend: {
      status: true,
      details: [
        {type: RECOMMENDED.goods, title: '猜你想采', explain: '热销优选', manageWay: 2, num: 24},
        {
          type: RECOMMENDED.shops,
          title: '好店',
          explain: '诚信商家',
          details: recommendedShops([2004, 2010, 2014, 2022]),
        },
        {type: RECOMMENDED.brands, title: '品牌', explain: '源头直供', details: brandGroups},
        {
          type: RECOMMENDED.news,
          title: '资讯',
          explain: '采购指南',
          id: [601, 602, 603, 604, 605, 606, 607, 608],
        },
      ],
    },
    bottom,
  },
};

export const industryTemplate = {
  templateId: 505,
  shopId: INDUSTRY_MALL,
  adornContent: {
    top: top(1, '搜索工具、劳保、配件'),
    advert: {
      status: true,
      details: [
        banner('tools', {type: BANNER.activity, id: 903}),
        banner('safety', {type: BANNER.activity, id: 902}),
      ],
    },
    navList: {
      status: true,
      details: [
        ...departmentShortcuts(SHORTCUT.category, [303, 309]),
        shortcut('工具特卖', 'fire-1', {type: SHORTCUT.activity, id: 903}),
        shortcut('找店铺', 'store-2', {type: SHORTCUT.page, id: 1}),
        shortcut('返回企采', 'swap-0', {type: SHORTCUT.mall, id: ENTERPRISE_MALL}),
      ],
    },
    recommendShops: {status: true, details: [2007, 2008].map(id => ({id, productIds: picksOf(id)}))},
    qualityRecommend: {
      status: true,
      details: [
        {
          type: RECOMMENDED.goods,
          title: '工程优选',
          explain: '项目经理推荐',
          manageWay: HAND_PICKED,
          selectIds: bestSold([303, 309], 20),
        },
        {
          type: RECOMMENDED.shops,
          title: '厂家直营',
          explain: '源头工厂',
          details: recommendedShops([2009, 2024, 2025]),
        },
      ],
    },
    bottom,
  },
};
