import {
  activity,
  categoryGoods,
  categoryPage,
  channelPage,
  checkedActivity,
  checkedCategory,
  type Destination,
  fixedPage,
  news,
  plainPage,
  pointsGoods,
  pointsMall,
  selfMallProfile,
  shop,
  shopCategory,
  shopPage,
  shopPoints,
  spotGoods,
  webPage,
} from './destinations';
import {clientMall, enterpriseMall, selfMall} from './mallSwitches';

export type HomeKind = 'enterprise' | 'client' | 'channel' | 'self' | 'shop';

/** What each `type` of a link stands for. A type that a home does not list leads nowhere. */
type LinkTable = Record<number, Destination | undefined>;

export const BANNER_LINKS: Record<HomeKind, LinkTable> = {
  enterprise: {1: spotGoods, 2: activity, 3: pointsGoods, 4: shop, 5: news, 6: webPage},
  client: {1: spotGoods, 2: checkedActivity, 3: pointsGoods, 4: shop},
  channel: {1: spotGoods, 2: pointsGoods},
  self: {1: spotGoods, 2: activity, 3: pointsGoods, 5: news},
  shop: {1: spotGoods, 2: activity, 3: pointsGoods},
};

export const SHORTCUT_LINKS: Record<HomeKind, LinkTable> = {
  enterprise: {
    1: enterpriseMall,
    2: activity,
    3: checkedCategory('Classify'),
    4: shop,
    5: fixedPage({
      1: plainPage('FindShop'),
      2: plainPage('PopularShop'),
      3: plainPage('NewTabar'),
      4: pointsMall,
    }),
    6: webPage,
  },
  client: {
    1: clientMall,
    2: checkedActivity,
    3: checkedCategory('SearchPage'),
    4: shop,
    5: fixedPage({
      1: plainPage('FindShop'),
      2: plainPage('PopularShop'),
      4: pointsMall,
    }),
    6: webPage,
  },
  channel: {
    1: categoryPage,
    2: activity,
    3: fixedPage({
      1: pointsMall,
      2: channelPage('ShopAbout'),
      3: channelPage('ShopMemberApply'),
      4: plainPage('NewTabar'),
      5: plainPage('RecentDeal'),
    }),
    4: webPage,
  },
  self: {
    1: categoryGoods,
    2: activity,
    3: fixedPage({
      1: pointsMall,
      2: selfMallProfile,
      3: selfMallProfile,
      4: plainPage('NewTabar'),
    }),
    4: webPage,
    5: selfMall,
  },
  shop: {
    1: shopCategory,
    2: activity,
    3: fixedPage({1: shopPoints, 2: shopPage('ShopAbout'), 3: shopPage('ShopMemberApply')}),
    4: webPage,
  },
};
