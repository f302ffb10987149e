import {goods} from '../data/goods';
import {type Shop, shopRecord, shops} from '../data/shops';
import {get, page} from '../route';
import {goodsRow} from './goods';

const MOST_GOODS = 3;
/** Orders by credit. */
const RISING = 1;
const FALLING = 2;

const goodsOf = (shop: Shop) => goods.filter(({storeId}) => storeId === shop.id);

export const shopWithBestSellers = (shop: Shop) => ({
  ...shopRecord(shop),
  productList: goodsOf(shop)
    .sort((one, other) => other.sold - one.sold)
    .slice(0, MOST_GOODS)
    .map(goodsRow),
});

export const shopFinderRoutes = [
  get(
    '/template/mobile/memberShopMobile/memberShopList',
    {
      current: 'id',
      pageSize: 'id',
      memberName: 'text?',
      orderType: 'id?',
      categoryId: 'id?',
      provinceCode: 'id?',
      cityCode: 'id?',
    },
    ({memberName = '', orderType, categoryId, ...paging}) => {
      const found = shops.filter(
        shop =>
          memberName.split(/\s+/).every(word => `${shop.name}${shop.memberName}`.includes(word)) &&
          (!categoryId || goodsOf(shop).some(({categoryIds}) => categoryIds.includes(categoryId))),
      );
      const direction = orderType === RISING ? 1 : orderType === FALLING ? -1 : 0;
      found.sort((one, other) => direction * (one.creditPoint - other.creditPoint));
      return page(found.map(shopWithBestSellers), paging);
    },
  ),
];
